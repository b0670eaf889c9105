import { MainButton } from '#/ui/BottomBar/BottomBar';

interface OrderDetailBottomProps {
  buttonText: string;
  onPress: () => void;
}

/** The way on from an order: away from it, or the same once more. */
export const OrderDetailBottom = ({ buttonText, onPress }: OrderDetailBottomProps) => (
  <MainButton text={buttonText} onPress={onPress} />
);
