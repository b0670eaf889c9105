import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { useGetMerchant } from '#/services/channel/merchant';
import { useSalesChannelId } from '#/services/channel/salesChannelQuery';
import { parseDateSlash } from '#/services/format/date';
import { MainButton } from '#/ui/BottomBar/BottomBar';
import { EmptyPage } from '#/ui/EmptyPage/EmptyPage';
import { Body, Caption, CustomText, Heading, Label } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { FailedPage } from '#/ui/TroublePage/FailedPage';

import type { Coupon, useGetAllCouponQuery } from '../data/coupon';
import { FoldLink } from '../FoldLink/FoldLink';
import { OfferBadges } from '../OfferBadges/OfferBadges';
import { channelBadgesOfCoupon } from '../rules/offerBadges';
import { DiscountLine } from '../Ticket/DiscountLine';
import { Ticket } from '../Ticket/Ticket';
import { useNoOffers } from '../useNoOffers';

interface CouponDetailViewProps {
  query: ReturnType<typeof useGetAllCouponQuery>;
  coupon?: Coupon;
  buttonText: string;
  handleNavigate: (coupon: Coupon) => void;
}

export function CouponDetailView({
  query,
  coupon,
  buttonText,
  handleNavigate,
}: CouponDetailViewProps) {
  const empty = useNoOffers('coupon');
  if (!coupon) {
    if (query.isFetching) return null;
    return query.isError ? <FailedPage onRetry={query.refetch} /> : <EmptyPage {...empty} />;
  }
  return (
    <View style={styles.page}>
      <ScrollView>
        <Banner coupon={coupon} />
        <Description coupon={coupon} />
      </ScrollView>
      <MainButton text={buttonText} onPress={() => handleNavigate(coupon)} />
    </View>
  );
}

function Banner({ coupon }: { coupon: Coupon }) {
  const translate = useTranslate();
  const { themeColor } = useTheme();
  const date = parseDateSlash(coupon.expireDate);
  return (
    <View style={[styles.banner, { backgroundColor: colors[themeColor] }]}>
      <Ticket
        ground={themeColor}
        stub={
          date && (
            <>
              <Caption textAlign="center">{translate('couponDetail.validity')}</Caption>
              <CustomText typography="Caption1" weight="bold" color="BW-jet">
                {date}
              </CustomText>
            </>
          )
        }
      >
        <Label numberOfLines={2}>{coupon.title}</Label>
        <DiscountLine coupon={coupon} />
      </Ticket>
    </View>
  );
}

/** From so many letters on, a description can be folded. */
const LONG = 221;

function Description({ coupon }: { coupon: Coupon }) {
  const translate = useTranslate();
  const merchant = useGetMerchant();
  const channelIds = useSalesChannelId();
  const [isOpen, setOpen] = useState(true);
  const { description = '', expireDate } = coupon;
  const date = parseDateSlash(expireDate);
  return (
    <View style={styles.content}>
      <OfferBadges badges={channelBadgesOfCoupon(coupon, merchant, channelIds)} />
      {description !== '' && (
        <>
          <Heading>{translate('couponDetail.title')}</Heading>
          <View style={!isOpen && styles.folded}>
            <Body numberOfLines={isOpen ? undefined : 3}>{description}</Body>
          </View>
        </>
      )}
      {date && (
        <View>
          <Label>{translate('couponDetail.expireDate')}</Label>
          <Body>{date}</Body>
        </View>
      )}
      {description.length >= LONG && <FoldLink isOpen={isOpen} onPress={() => setOpen(!isOpen)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  banner: { paddingVertical: 24, paddingHorizontal: 16 },
  content: { gap: 12, padding: 16 },
  folded: { height: 60, overflow: 'hidden' },
});
