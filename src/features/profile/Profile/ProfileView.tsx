import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type { UserProfile } from '#/features/auth/data/profile';
import { useTranslate } from '#/i18n/translate';
import { MenuItem } from '#/ui/MenuItem/MenuItem';
import { colors } from '#/ui/theme/colors';

import { EmailBadge, NewBadge } from './badges';
import { HorizontalMenu } from './HorizontalMenu';
import { WalletCard } from './WalletCard';

type Destination =
  | 'qr'
  | 'orders'
  | 'favourites'
  | 'information'
  | 'addresses'
  | 'coupons'
  | 'cards'
  | 'settings'
  | 'invitation'
  | 'help';

interface ProfileViewProps {
  profile?: UserProfile;
  /** Nobody delivers take-away orders. */
  isPickup: boolean;
  hasPrizes: boolean;
  /** Hears of every press, before the page opens. */
  onPress: (title: string) => void;
  open: Record<Destination, () => void>;
}

export function ProfileView({ profile, isPickup, hasPrizes, onPress, open }: ProfileViewProps) {
  const t = useTranslate();

  const tiles = [
    { title: t('profile.horizontal.menu1'), icon: 'code_scan', onOpen: open.qr },
    { title: t('profile.horizontal.menu2'), icon: 'bill_list', onOpen: open.orders },
    {
      title: t('profile.horizontal.menu3'),
      icon: 'heart_outline',
      isNew: true,
      onOpen: open.favourites,
    },
    // There is no page for prizes yet.
    ...(hasPrizes
      ? [{ title: t('profile.horizontal.menu4'), icon: 'game_pad', isNew: true } as const]
      : []),
  ] as const;

  const row = (title: string, iconName: string, onOpen: () => void, badge?: ReactNode) => (
    <MenuItem
      title={title}
      iconName={iconName}
      badge={badge}
      onPress={() => {
        onPress(title);
        onOpen();
      }}
    />
  );

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <WalletCard />
      <HorizontalMenu tiles={tiles} onPress={onPress} />
      {row(
        t('profile.vertical.menu1'),
        'user_rounded',
        open.information,
        <EmailBadge profile={profile} />,
      )}
      {!isPickup && row(t('profile.vertical.menu2'), 'map_point_wave', open.addresses)}
      {row(t('profile.vertical.menu.ticket'), 'ticket_menu', open.coupons)}
      {row(t('profile.vertical.menu3'), 'card', open.cards)}
      {row(t('profile.vertical.menu4'), 'settings', open.settings)}
      {row(t('profile.vertical.menu5'), 'user_plus', open.invitation, <NewBadge />)}
      {row(t('profile.vertical.menu6'), 'dialog', open.help)}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors['BW-white'] },
  content: { gap: 12, padding: 16 },
});
