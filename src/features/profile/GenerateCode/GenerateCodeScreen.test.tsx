import { stack } from '#test/openNavigator';
import { openScreen } from '#test/openScreen';

it('has guests sign in, who have no code of their own', async () => {
  await openScreen('GenerateCodeScreen', {});
  expect(stack()).toBe('Signup');
});
