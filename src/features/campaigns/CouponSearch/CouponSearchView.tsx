import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { EmptyPage } from '#/ui/EmptyPage/EmptyPage';
import { colors } from '#/ui/theme/colors';

import { CouponCard } from '../Coupons/CouponCard';
import { type Coupon, keyOfCoupon } from '../data/coupon';
import { useNothingFound } from '../useNothingFound';

interface CouponSearchViewProps {
  searchCouponText: string;
  /** Absent while nothing is searched for. */
  couponData?: Coupon[];
  history: ReactNode;
}

export function CouponSearchView({ searchCouponText, couponData, history }: CouponSearchViewProps) {
  const nothingFound = useNothingFound(searchCouponText);
  if (couponData?.length === 0) return <EmptyPage {...nothingFound} />;
  return (
    <ScrollView keyboardShouldPersistTaps="handled" style={styles.page}>
      {history}
      <View style={styles.found}>
        {couponData?.map((coupon, index) => (
          <CouponCard
            key={keyOfCoupon(coupon, index)}
            item={coupon}
            index={index}
            searchCouponText={searchCouponText}
          />
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors['BW-white'] },
  found: { gap: 12, padding: 16 },
});
