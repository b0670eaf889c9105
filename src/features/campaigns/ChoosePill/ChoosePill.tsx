import { StyleSheet } from 'react-native';

import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';
import { useTheme } from '#/ui/theme/ThemeProvider';
import { Touchable } from '#/ui/Touchable/Touchable';

interface ChoosePillProps {
  isSelected: boolean;
  text: string;
  onPress: () => void;
}

/** Uses an offer for the order, or takes it away again. */
export function ChoosePill({ isSelected, text, onPress }: ChoosePillProps) {
  const { themeColor } = useTheme();
  return (
    <Touchable
      onPress={onPress}
      style={[
        styles.pill,
        { borderColor: colors[themeColor] },
        isSelected && { backgroundColor: colors[themeColor] },
      ]}
    >
      <CustomText typography="Caption1" weight="bold" color={isSelected ? 'BW-white' : themeColor}>
        {text}
      </CustomText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-end',
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 16,
    backgroundColor: colors['BW-white'],
  },
});
