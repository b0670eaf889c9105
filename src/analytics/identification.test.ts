/*
 * Checks which id the events are filed under, what a sparsely known user yields as properties, and
 * that the digest agrees with Node's own. Only the reader of the installation's id is mocked. The
 * rest of the platform module stays real, so its calls can be read back through the recorder.
 */
import { createHash } from 'node:crypto';

import { readAppInstanceId } from '#/platform/eventAnalytics';
import { recorded } from '#/platform/recorder';

import { getAppInstanceId, handleSha256, setUserForFirebase } from './identification';

jest.mock('#/platform/eventAnalytics', () => ({
  ...jest.requireActual('#/platform/eventAnalytics'),
  readAppInstanceId: jest.fn(async () => 'installation'),
}));

/**
 * Lists the ids in the order they were set, so a test sees overwritten owners as well as the last
 * one.
 */
const userIds = () => recorded('eventAnalytics', 'setUserId').map(({ values }) => values[0]);

describe('whose events they are', () => {
  it('names a guest by the installation, and a user by their id', async () => {
    await expect(getAppInstanceId()).resolves.toBe('installation');
    expect(recorded('eventAnalytics', 'setUserProperties')).toEqual([]);
    setUserForFirebase(true, { uid: '7' }, []);
    await getAppInstanceId();
    expect(userIds()).toEqual(['installation', '7', 'installation']);
  });

  it('keeps the user when the installation answers late', async () => {
    // Left unawaited: the call has already noted its count when the user is set, so its answer
    // comes too late and must be dropped.
    const late = getAppInstanceId();
    setUserForFirebase(true, { uid: '7' }, []);
    await late;
    expect(userIds()).toEqual(['7']);
  });

  it('keeps whoever it was when the installation does not answer', async () => {
    // Rejects a single call. The error is caught and logged, so the promise resolves to undefined
    // and no id is set.
    jest.mocked(readAppInstanceId).mockRejectedValueOnce(new Error('no service'));
    await expect(getAppInstanceId()).resolves.toBeUndefined();
    expect(userIds()).toEqual([]);
  });
});

it('describes a user of whom little is known', () => {
  setUserForFirebase(true, { telephoneNumber: '+905551112233', isSmsPermitted: true }, undefined);
  expect(recorded('eventAnalytics', 'setUserProperties')[0]?.values).toStrictEqual([
    {
      uid: '',
      user_loyalty: 'nonLoyalty',
      user_status: 'Login',
      user_type_1: '',
      user_age: '',
      user_gender: 'No Gender',
      user_phone: createHash('sha256').update('+905551112233').digest('hex').slice(0, 36),
      sms_permission: 'ON',
      email_permission: 'OFF',
      notification_permission: 'OFF',
      veskopay_count: '',
      coupon_count: '',
      campaign_count: '',
      earn_count: '',
      last_transaction_restaurant: '',
      email_approved: 'false',
    },
  ]);
});

it('digests texts of every length as others do', () => {
  // Lengths run from 0 to 129, which crosses SHA-256's 64-byte blocks. Up to six two-byte letters
  // in front make the byte length differ from the text length.
  const texts = Array.from({ length: 130 }, (_, length) =>
    'ğ'.repeat(length % 7).padEnd(length, '5'),
  );
  texts.slice(1).forEach((text) => {
    expect(handleSha256(text)).toBe(createHash('sha256').update(text).digest('hex'));
  });
  expect(handleSha256('')).toBe('');
});
