import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { useUserScroll } from '#/platform/userScroll';

import type { MenuProduct, MenuTab } from '../data/storeCatalog';
import { type MenuRow, type Sight, tabRectangles, viewableTab } from '../rules/menuRows';

/** How much of the menu stays free between a tab's first line and the strip. */
const CLEARANCE = 12;

interface MenuTabsInput {
  list: RefObject<FlatList<MenuRow> | null>;
  tabs: MenuTab[];
  search: string;
  /** The tab to open at. */
  tabId?: string;
  /** The height of the whole header, and of the part that stays at the top. */
  header: number;
  pinned: number;
}

/**
 * Keeps the strip of tabs and the menu together: the strip shows where the menu stands, and a pressed tab brings the
 * menu there. On that way the tabs that pass by don't count.
 */
export function useMenuTabs({ list, tabs, search, tabId, header, pinned }: MenuTabsInput) {
  const places = tabRectangles(tabs, header, pinned);
  const isFollowing = useRef(true);
  const hasUserScrolled = useRef(false);
  const sight = useRef<Sight>({ offset: 0, height: 0 });

  // A product that went into the basket makes a new list, too, but neither the tabs nor their products change.
  const ids = tabs.map(({ id, data }) => [id, data.map((section) => section.data.map(idOf))]);
  const version = JSON.stringify([search, tabId, ids]);
  const firstId = (tabs.find(({ id }) => id === tabId) ?? tabs[0])?.id;
  const [selected, setSelected] = useState({ version, id: firstId });
  if (selected.version !== version) setSelected({ version, id: firstId });
  const select = (index: number) => {
    const id = tabs[index]?.id;
    // A list that scrolls says the same again and again.
    setSelected((now) => (now.id === id && now.version === version ? now : { version, id }));
  };

  const scrollToTab = (index: number) => {
    const place = places[index];
    if (!place) return;
    isFollowing.current = false;
    glideTo(list.current, place.y - CLEARANCE, sight.current);
  };

  const selectTab = (index: number) => {
    hasUserScrolled.current = true;
    select(index);
    scrollToTab(index);
  };

  const openAtTab = useEffectEvent(() => {
    const index = tabs.findIndex(({ id }) => id === tabId);
    const top = header - pinned - CLEARANCE;
    if (index > 0) scrollToTab(index);
    else if (sight.current.offset > top) list.current?.scrollToOffset({ offset: top });
  });
  useEffect(() => openAtTab(), [version]);

  // Where a tab stands is known for certain only once the header has been measured.
  const correct = useEffectEvent(() => {
    if (!hasUserScrolled.current) openAtTab();
  });
  useEffect(() => correct(), [header]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement, contentSize } = nativeEvent;
    sight.current = { offset: contentOffset.y, height: layoutMeasurement.height };
    const isAtEnd = contentOffset.y + layoutMeasurement.height >= contentSize.height - 1;
    if (!isFollowing.current) return;
    const index =
      isAtEnd && contentOffset.y > 0 ? tabs.length - 1 : viewableTab(places, sight.current, pinned);
    if (index !== undefined) select(index);
  };

  const userScroll = useUserScroll(() => {
    isFollowing.current = true;
    hasUserScrolled.current = true;
  });

  const selectedIndex = Math.max(
    tabs.findIndex(({ id }) => id === selected.id),
    0,
  );
  return { selectedIndex, selectTab, onScroll, userScroll };
}

const idOf = ({ id }: MenuProduct) => id;

/** A long way is jumped but for the last part: all that lies on it would be drawn otherwise. */
function glideTo(list: FlatList<MenuRow> | null, offset: number, { offset: now, height }: Sight) {
  const way = offset - now;
  if (Math.abs(way) <= 2 * height) return list?.scrollToOffset({ offset, animated: true });
  list?.scrollToOffset({ offset: offset - Math.sign(way) * height, animated: false });
  requestAnimationFrame(() => list?.scrollToOffset({ offset, animated: true }));
}
