import type { Position } from '../../src/platform/position.types';
import type { UserAddress } from '../../src/features/address/data/userAddress';
import { type Session, ownerOf } from '../accounts/sessions';
import { distanceBetween, nearest } from '../places/distance';

/** So many addresses one user may save. */
const MAX_ADDRESSES = 10;

/** Somebody this close to an address, in metres, counts as being there. */
const NEAR = 500;

/** Where people want their orders: saved addresses of users, and the last known position of guests. */
export class Addresses {
  private readonly saved = new Map<string, UserAddress[]>();
  private readonly devicePositions = new Map<string, Position>();
  private nextId = 500;

  /** The address to which this user orders now. Guests have none. */
  activeAddressOf(session: Session): UserAddress | undefined {
    return this.listOf(session).find(({ selected }) => selected);
  }

  /** Where this session orders to: the active address, or for a guest the position of the phone. */
  positionOf(session: Session): Position | undefined {
    return session.kind === 'user' ? this.activeAddressOf(session) : this.devicePositionOf(session);
  }

  devicePositionOf(session: Session): Position | undefined {
    return this.devicePositions.get(ownerOf(session));
  }

  setDevicePosition(session: Session, position: Position): void {
    this.devicePositions.set(ownerOf(session), position);
  }

  /** The user's own addresses. An id that the list lacks belongs to nobody, as far as this user may know. */
  listOf(session: Session): UserAddress[] {
    return session.kind === 'user' ? (this.saved.get(session.userId) ?? []) : [];
  }

  find(session: Session, id: string): UserAddress | undefined {
    return this.listOf(session).find((address) => address.id === id);
  }

  isFull(userId: string): boolean {
    return (this.saved.get(userId)?.length ?? 0) >= MAX_ADDRESSES;
  }

  /** The first address is active in any case: a user with addresses always has one active. */
  add(userId: string, fields: Omit<UserAddress, 'id'> & { id?: string }): UserAddress {
    const others = this.saved.get(userId) ?? [];
    const address = withOpenAddress({
      forceAddressUpdate: false,
      isValidAddress: true,
      buildingName: undefined,
      floorNumber: undefined,
      description: undefined,
      ...fields,
      id: fields.id ?? String(this.nextId++),
      selected: false,
    });
    this.saved.set(userId, [...others, address]);
    return fields.selected || others.length === 0 ? this.activate(userId, address) : address;
  }

  /** A changed address counts as verified again. */
  update(address: UserAddress, fields: Partial<UserAddress>): UserAddress {
    const { id, selected } = address;
    const verified = { id, selected, forceAddressUpdate: false, isValidAddress: true };
    return Object.assign(address, withOpenAddress({ ...address, ...fields, ...verified }));
  }

  /** Gives the address that is active afterwards, if any is left. */
  remove(userId: string, id: string): UserAddress | undefined {
    const rest = (this.saved.get(userId) ?? []).filter((address) => address.id !== id);
    this.saved.set(userId, rest);
    const active = rest.find(({ selected }) => selected) ?? rest[0];
    return active && this.activate(userId, active);
  }

  activate(userId: string, address: UserAddress): UserAddress {
    for (const one of this.saved.get(userId) ?? []) one.selected = one === address;
    return address;
  }

  /** The user's address at which this position lies, if it lies at any. */
  nearestTo(session: Session, position: Position): UserAddress | undefined {
    const address = nearest(this.listOf(session), position);
    return address && distanceBetween(address, position) <= NEAR ? address : undefined;
  }
}

function withOpenAddress(address: UserAddress): UserAddress {
  const { neighbourhood, street, buildingNumber, floorNumber, flatNumber, district, city } =
    address;
  const parts = address.isComeOut
    ? [address.description, neighbourhood]
    : [
        neighbourhood,
        street,
        buildingNumber && `No: ${buildingNumber}`,
        floorNumber && `Kat: ${floorNumber}`,
        flatNumber && `Daire: ${flatNumber}`,
      ];
  const openAddress = [...parts, [district, city].filter(Boolean).join('/')]
    .filter(Boolean)
    .join(', ');
  return { ...address, openAddress };
}
