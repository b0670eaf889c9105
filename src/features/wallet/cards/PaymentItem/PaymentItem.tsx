import { WalletCardChoice } from '#/features/checkout/PaymentRow/WalletCardChoice';
import { Icon } from '#/ui/Icon/Icon';
import type { IconName } from '#/ui/Icon/icons';

interface PaymentItemProps {
  icon?: IconName;
  text: string;
  onPress: () => void;
  /** One of several cards to choose from; else the row leads somewhere. */
  isRadioSelect?: boolean;
  isSelected?: boolean;
  /** At the end of a row that is no choice. */
  selectIcon?: IconName;
}

/** A card of the wallet, wherever one is chosen or added. */
export const PaymentItem = ({
  icon = 'card',
  text,
  onPress,
  isRadioSelect = true,
  isSelected = true,
  selectIcon = 'add_circle',
}: PaymentItemProps) => (
  <WalletCardChoice
    icon={icon}
    iconColor="brand-red"
    text={text}
    // A person's cards differ in their last digits alone.
    isWrapped
    checked={isRadioSelect ? isSelected : undefined}
    right={<Icon source={selectIcon} color="BW-jet" size={24} />}
    onPress={onPress}
  />
);
