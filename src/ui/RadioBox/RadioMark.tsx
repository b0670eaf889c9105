import { View } from 'react-native';

import { SelectionFrame, selectionState } from '../SelectionBox/SelectionBox';
import { containerStyleNamesEnum, innerStyleNamesEnum, useStyles } from './styles';

interface RadioMarkProps {
  checked: boolean;
  disabled?: boolean;
}

/** What a radio box looks like. The row in which it stands takes the press, and has the role. */
export function RadioMark({ checked, disabled }: RadioMarkProps) {
  const styles = useStyles();
  const state = selectionState({ checked, disabled });
  return (
    <SelectionFrame
      checked={checked}
      frameStyle={styles[containerStyleNamesEnum[state]]}
      mark={<View style={styles[innerStyleNamesEnum[state]]} />}
    />
  );
}
