import { useTranslate } from '#/i18n/translate';
import { ToggleSwitch } from '#/ui/ToggleSwitch/ToggleSwitch';

interface OutsideSwitchProps {
  isComeOut: boolean;
  onToggle: (isComeOut: boolean) => void;
}

/** To the door of a building, or to a spot outside. */
export function OutsideSwitch({ isComeOut, onToggle }: OutsideSwitchProps) {
  const translate = useTranslate();
  return (
    <ToggleSwitch
      type="segmentControl"
      checked={isComeOut}
      onToggle={onToggle}
      leftText={translate('addressAddForm.toggle.myAddress')}
      rightText={translate('addressAddForm.toggle.comeOut')}
      rightIcon="sun_fog"
    />
  );
}
