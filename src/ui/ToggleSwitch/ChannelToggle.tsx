import { useTranslate } from '#/i18n/translate';

import { ToggleSwitch } from './ToggleSwitch';

interface ChannelToggleProps {
  isPickup: boolean;
  onToggle: (isPickup: boolean) => void;
  /** Colours the half that is not selected as its own channel. */
  opposite?: boolean;
}

/** Chooses between delivery and take-away. */
export function ChannelToggle({ isPickup, ...rest }: ChannelToggleProps) {
  const t = useTranslate();
  return (
    <ToggleSwitch
      type="segmentControl"
      checked={isPickup}
      leftText={t('basket.toggle.delivery')}
      leftIcon="on_the_way"
      rightText={t('basket.toggle.pickup')}
      rightIcon="food"
      {...rest}
    />
  );
}
