import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useTranslate } from '#/i18n/translate';
import { CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

/** A page that has nothing to show but what it is called. */
export function TitlePage() {
  const translate = useTranslate();
  const { name, params } = useRoute();
  return (
    <View style={styles.page}>
      <CustomText typography="Headline1" weight="bold" color="BW-jet" textAlign="center">
        {textIn(params, 'title') ?? translate(textIn(params, 'label') ?? name)}
      </CustomText>
    </View>
  );
}

function textIn(params: object | undefined, name: string): string | undefined {
  const value: unknown = params && Reflect.get(params, name);
  return typeof value === 'string' ? value : undefined;
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 16,
    backgroundColor: colors['BW-white'],
  },
});
