import { StyleSheet, View } from 'react-native';

import { Icon } from '#/ui/Icon/Icon';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import { LogoBar } from './LogoBar';

interface ServiceCheckProps {
  header?: string;
  content?: string;
}

/** Stands in place of the app while the service is closed. */
export const ServiceCheck = ({ header, content }: ServiceCheckProps) => (
  <View style={styles.page}>
    <LogoBar />
    <View style={styles.message}>
      <Icon source="service" />
      <CustomText typography="Headline2" weight="bold" color="BW-jet" textAlign="center">
        {header}
      </CustomText>
      <CustomText typography="Subtitle1" color="BW-stone" textAlign="center">
        {content}
      </CustomText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: colors['BW-white'] },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 },
});
