import { View } from 'react-native';

import { SelectionBox, type SelectionProps, selectionState } from '../SelectionBox/SelectionBox';
import type { ColorName } from '../theme/colors';
import { containerStyleNamesEnum, innerStyleNamesEnum, useStyles } from './styles';

export interface RadioBoxProps extends SelectionProps {
  /** The colour when chosen, in place of the current channel's. */
  selectedColor?: ColorName;
}

export function RadioBox({ selectedColor, ...rest }: RadioBoxProps) {
  const styles = useStyles(selectedColor);
  const state = selectionState(rest);
  return (
    <SelectionBox
      {...rest}
      role="radio"
      titleWeight={rest.checked ? 'bold' : 'regular'}
      frameStyle={styles[containerStyleNamesEnum[state]]}
      mark={<View style={styles[innerStyleNamesEnum[state]]} />}
    />
  );
}
