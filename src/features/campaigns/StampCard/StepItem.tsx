import { StyleSheet, View } from 'react-native';

import { Icon } from '#/ui/Icon/Icon';
import { Picture } from '#/ui/Picture/Picture';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

interface StepItemProps {
  index: number;
  /** Whether the stamp is still to be earned. */
  isPicked: boolean;
  pickImage?: { url: string };
}

/** One stamp, with the line to the next. */
export const StepItem = ({ index, isPicked, pickImage }: StepItemProps) => (
  <View style={styles.step}>
    <View style={styles.box}>
      <Picture uri={pickImage?.url} fit="contain" style={styles.picture} />
      {isPicked && <View style={styles.veil} />}
      {isPicked ? (
        <View style={styles.number}>
          <CustomText typography="Caption1" weight="bold" color="green-5star">
            {index + 1}
          </CustomText>
        </View>
      ) : (
        <Icon source="radio_check" color="green-5star" size={20} containerStyle={styles.check} />
      )}
    </View>
    <View style={[styles.line, isPicked && styles.lineToCome]} />
  </View>
);

const styles = StyleSheet.create({
  step: { flexDirection: 'row', alignItems: 'center', paddingTop: 10 },
  box: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors['green-5star'],
  },
  picture: { width: 16, height: 39 },
  veil: { ...StyleSheet.absoluteFill, borderRadius: 10, backgroundColor: colors['BW-white-50'] },
  number: {
    position: 'absolute',
    top: -8,
    right: -8,
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 9,
    borderColor: colors['green-5star'],
    backgroundColor: colors['BW-white'],
  },
  check: {
    position: 'absolute',
    top: -10,
    right: -10,
    borderRadius: 10,
    backgroundColor: colors['BW-white'],
  },
  line: { width: 30, height: 2, backgroundColor: colors['green-5star'] },
  lineToCome: { backgroundColor: colors['green-seafoam'] },
});
