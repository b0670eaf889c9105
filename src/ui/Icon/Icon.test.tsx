import { fireEvent, render, screen } from '@testing-library/react';

import { press } from '#test/press';
import { Touchable } from '../Touchable/Touchable';
import { Icon } from './Icon';

it('leaves a press to the row around it unless it has its own', async () => {
  const onPressRow = jest.fn();
  const onPressIcon = jest.fn();
  render(
    <Touchable onPress={onPressRow}>
      <Icon source="heart" testID="plain" />
      <Icon source="trash" onPress={onPressIcon} accessibilityLabel="Sil" />
    </Touchable>,
  );
  fireEvent.click(screen.getByTestId('plain'));
  await press('Sil');
  expect(onPressRow).toHaveBeenCalledTimes(1);
  expect(onPressIcon).toHaveBeenCalledTimes(1);
});
