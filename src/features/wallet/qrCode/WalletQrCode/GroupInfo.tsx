import { StyleSheet, View } from 'react-native';

import { Row } from '#/ui/Row/Row';
import { Caption, CustomText } from '#/ui/Text/Text';
import { colors } from '#/ui/theme/colors';

import type { InfoStep } from './infoLists';

/** Numbered steps, joined by a line. */
export const GroupInfo = ({ data }: { data: InfoStep[] }) => (
  <View style={styles.list}>
    {data.map(({ name }, index) => (
      <Row key={name} gap={12}>
        <View style={styles.badge}>
          {index > 0 && <View style={styles.line} />}
          <CustomText typography="Caption1" weight="bold" color="BW-jet">
            {index + 1}
          </CustomText>
        </View>
        <Caption color="BW-jet" style={styles.name}>
          {name}
        </Caption>
      </Row>
    ))}
  </View>
);

const GAP = 16;

const styles = StyleSheet.create({
  list: { gap: GAP },
  badge: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: colors['BW-lilia'],
  },
  line: {
    position: 'absolute',
    top: -GAP,
    width: 2,
    height: GAP,
    backgroundColor: colors['BW-lilia'],
  },
  name: { flex: 1 },
});
