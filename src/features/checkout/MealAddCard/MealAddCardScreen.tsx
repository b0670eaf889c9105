import { useTranslate } from '#/i18n/translate';
import { CustomBottomSheet } from '#/ui/BottomSheet/CustomBottomSheet';
import { useForm } from '#/ui/Form/useForm';
import { useHeader } from '#/ui/Header/useHeader';
import { useScreen } from '#/ui/Screen/useScreen';

import { payByMealCard } from '../payByMealCard';
import { mealCardIdentityRules } from '../rules/mealCardIdentity';
import { isMealCardCode, type MealCardCode } from '../rules/mealCards';
import { MealAddCardView } from './MealAddCardView';
import { MealCardProperties } from './mealCardProperties';

/** The card of a provider with whom the user has saved none. */
export function MealAddCardScreen() {
  const { code } = useScreen<'MealAddCard'>().params.selectedPaymentType;
  return isMealCardCode(code) ? <NewCard code={code} /> : null;
}

function NewCard({ code }: { code: MealCardCode }) {
  const t = useTranslate();
  const properties = MealCardProperties[code];
  useHeader({ title: t(properties.title), backIconSource: 'clear' });

  // The provider looks at the card when the order is sent.
  const form = useForm({
    initial: { identity: '', saveCard: true },
    rules: mealCardIdentityRules(code),
    onSubmit: ({ identity, saveCard }) => {
      CustomBottomSheet.hide();
      payByMealCard({ code, identity: identity.replace(/\s/g, ''), saveMealCard: saveCard });
    },
  });
  return <MealAddCardView form={form} {...properties} />;
}
