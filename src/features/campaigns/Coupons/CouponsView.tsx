import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { useAuthContext } from '#/services/session/auth.context';
import { MainButton } from '#/ui/BottomBar/BottomBar';
import { EmptyPage } from '#/ui/EmptyPage/EmptyPage';
import { InfinityScroll } from '#/ui/InfinityScroll/InfinityScroll';
import { QueryView } from '#/ui/Query/QueryView';
import { Heading } from '#/ui/Text/Text';

import { keyOfCoupon, type useGetAllCouponQuery } from '../data/coupon';
import { useNoOffers } from '../useNoOffers';
import { CouponCard } from './CouponCard';

interface CouponsViewProps {
  query: ReturnType<typeof useGetAllCouponQuery>;
  isCheckout: boolean;
  hasNoneToChoose: boolean;
  onPressAdd: () => void;
}

export function CouponsView({ query, isCheckout, hasNoneToChoose, onPressAdd }: CouponsViewProps) {
  const translate = useTranslate();
  const { isLoggedIn } = useAuthContext();
  const empty = useNoOffers('coupon', isCheckout);
  const isListed = !hasNoneToChoose && isLoggedIn;
  // Then the list's own button asks for it again, and stands alone.
  const hasFailed = isListed && !query.data && query.isError;

  return (
    <View style={styles.page}>
      <View style={styles.list}>
        {!isListed ? (
          <EmptyPage {...empty} />
        ) : (
          <QueryView query={query} empty={empty}>
            {(coupons) => (
              <InfinityScroll
                data={coupons}
                keyExtractor={keyOfCoupon}
                renderItem={({ item, index }) => <CouponCard item={item} index={index} />}
                ListHeaderComponent={isCheckout ? <Heading>{translate('coupons')}</Heading> : null}
                onRefresh={isCheckout ? undefined : query.refetch}
                isRefetching={query.isRefetching}
                contentContainerStyle={styles.content}
              />
            )}
          </QueryView>
        )}
      </View>
      {isLoggedIn && !hasFailed && (
        <MainButton text={translate('coupon.addCoupon')} onPress={onPressAdd} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { flex: 1 },
  content: { gap: 12 },
});
