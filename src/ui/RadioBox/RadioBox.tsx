import { View } from 'react-native';

import { SelectionBox, type SelectionProps, selectionState } from '../SelectionBox/SelectionBox';
import type { ColorName } from '../theme/colors';
import type { TypographyWeight } from '../theme/typography';
import { containerStyleNamesEnum, innerStyleNamesEnum, useStyles } from './styles';

interface RadioBoxProps extends SelectionProps {
  /** The colour when chosen, in place of the current channel's. */
  selectedColor?: ColorName;
  /** Of the title. Otherwise it is bold when chosen. */
  weight?: TypographyWeight;
}

export function RadioBox({ selectedColor, weight, ...rest }: RadioBoxProps) {
  const styles = useStyles(selectedColor);
  const state = selectionState(rest);
  return (
    <SelectionBox
      {...rest}
      role="radio"
      titleWeight={weight ?? (rest.checked ? 'bold' : 'regular')}
      frameStyle={styles[containerStyleNamesEnum[state]]}
      mark={<View style={styles[innerStyleNamesEnum[state]]} />}
    />
  );
}
