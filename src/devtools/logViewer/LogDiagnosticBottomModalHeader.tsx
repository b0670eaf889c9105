/*
 * The top line of the log sheet, with the title on one side and the environment's name from env on
 * the other, so a reader can tell which one the requests belong to.
 */
import { StyleSheet, View } from 'react-native';

import { env } from '#/services/env';
import { CustomText } from '#/ui/Text/Text';

export const LogDiagnosticBottomModalHeader = () => (
  <View style={styles.header}>
    <CustomText typography="Headline1" weight="bold" color="BW-jet" role="heading">
      Log Diagnostic
    </CustomText>
    <CustomText typography="Subtitle1" weight="medium" color="BW-stone">
      {env.ENV}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
});
