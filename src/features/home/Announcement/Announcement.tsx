/*
 * Shows the active announcements as cards and reports that they were viewed. Rendering and
 * reporting both start from the same data but run apart: the report goes out from an effect while
 * the page is in front, and the cards are filtered on each render.
 */
import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import type { Announcement as Entry } from '#/services/appSettings/appSettings';
import type { Merchant } from '#/services/channel/merchant';
import { useAuthContext } from '#/services/session/auth.context';
import { Card } from '#/ui/Card/Card';
import { ToastBase } from '#/ui/Toast/ToastBase';

import { viewInformationEvent } from '../contentEvents';

interface AnnouncementProps {
  data?: Entry[];
  /** The page's channel. */
  merchant: Merchant;
  style?: StyleProp<ViewStyle>;
}

/** What the operator has to tell everybody. */
export function Announcement({ data, merchant, style }: AnnouncementProps) {
  const { isLoggedIn } = useAuthContext();
  const isInFront = useIsFocused();
  const { name: page } = useRoute();
  // As an effect event it reads the latest channel, login state and page when it is called,
  // without these being dependencies. Logging in while the page is open therefore sends no second
  // report.
  const report = useEffectEvent(() =>
    viewInformationEvent(merchant, isLoggedIn, page, data?.[0]?.description),
  );
  // Runs again when the page comes back to the front or data is a new array, so each return to the
  // page is reported anew.
  useEffect(() => {
    if (isInFront) report();
  }, [isInFront, data]);

  // While data is undefined the chain yields undefined and nothing is drawn; an empty list draws
  // nothing either.
  return data
    ?.filter(({ isActive }) => isActive)
    .map(({ url, description }) => (
      // Several may share an icon.
      <Card key={url + description} style={[styles.card, style]}>
        <ToastBase type="error" iconUrl={url} text={description} />
      </Card>
    ));
}

const styles = StyleSheet.create({ card: { paddingHorizontal: 16 } });
