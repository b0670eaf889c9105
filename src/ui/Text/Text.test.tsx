import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';

import { CustomText } from './Text';

it('is pressed by pointer and key, unless it is disabled', async () => {
  const user = userEvent.setup();
  const onPress = jest.fn();
  const { rerender } = render(<CustomText onPress={onPress}>Tekrar gönder</CustomText>);
  const text = screen.getByRole('button', { name: 'Tekrar gönder' });
  await user.click(text);
  await user.keyboard('{Enter}');
  expect(onPress).toHaveBeenCalledTimes(2);

  rerender(
    <CustomText onPress={onPress} disabled>
      Tekrar gönder
    </CustomText>,
  );
  await user.click(text);
  await user.keyboard('{Enter}');
  expect(onPress).toHaveBeenCalledTimes(2);
  expect(text.getAttribute('aria-disabled')).toBe('true');
});
