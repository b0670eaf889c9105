import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { Animation } from '#/platform/Animation';
import { animations } from '#/ui/Animation/animations';
import { Icon } from '#/ui/Icon/Icon';
import { Row } from '#/ui/Row/Row';
import { CustomText, Heading } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { shadow } from '#/ui/theme/shadow';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { Touchable } from '#/ui/Touchable/Touchable';

import type { CourierTrackingInfo } from '../data/courierTracking';
import { COURIER_STEPS, courierStep, getCourierStatusText } from '../rules/courierTexts';
import { StepBar } from '../StepBar/StepBar';

interface OrderTrackingCardProps {
  data?: CourierTrackingInfo;
  onPressLiveSupport: () => void;
}

const deliverAnimation = [
  animations.delivery_on_the_way,
  animations.delivery_at_the_address,
  animations.delivery_at_the_address,
] as const;

/** How far the order has come, below the map. */
export function OrderTrackingCard({ data, onPressLiveSupport }: OrderTrackingCardProps) {
  const t = useTranslate();
  const { themeColor } = useTheme();
  const { text } = getCourierStatusText(data);
  const step = courierStep(data);
  const animation = deliverAnimation[step];

  return (
    <View style={styles.card}>
      <Row gap={8} style={styles.header}>
        <Heading style={styles.title}>{text && t(text)}</Heading>
        <Touchable onPress={onPressLiveSupport} style={styles.support}>
          <Icon source="live_support" color={themeColor} size={20} />
          <CustomText typography="Caption1" weight="bold" color={themeColor}>
            {t('coruierTrackingLiveSupport')}
          </CustomText>
        </Touchable>
      </Row>
      <StepBar
        labels={COURIER_STEPS.map((key) => t(key))}
        current={step}
        mark={<Animation source={animation} style={styles.animation} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: colors['BW-white'],
    ...shadow,
  },
  header: { paddingBottom: 12, borderBottomWidth: 1, borderBottomColor: colors['BW-lilia'] },
  title: { flex: 1 },
  support: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  animation: { width: 32, height: 32 },
});
