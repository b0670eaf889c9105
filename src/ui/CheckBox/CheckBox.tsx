import { View } from 'react-native';

import { SelectionBox, type SelectionProps, selectionState } from '../SelectionBox/SelectionBox';
import type { ColorName } from '../theme/colors';
import type { TypographyWeight } from '../theme/typography';
import { containerStyleNamesEnum, innerStyleNamesEnum, useStyles } from './styles';

interface CheckBoxProps extends SelectionProps {
  /** The colour when ticked, in place of the current channel's. */
  color?: ColorName;
  weight?: TypographyWeight;
}

export function CheckBox({ color, weight = 'bold', ...rest }: CheckBoxProps) {
  const styles = useStyles(color);
  const state = selectionState(rest);
  return (
    <SelectionBox
      {...rest}
      role="checkbox"
      titleWeight={weight}
      frameStyle={styles[containerStyleNamesEnum[state]]}
      mark={<View style={styles[innerStyleNamesEnum[state]]} />}
    />
  );
}
