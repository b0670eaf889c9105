import deliveryAtTheAddress from '../../assets/animations/delivery_at_the_address.json';
import deliveryGettingReady from '../../assets/animations/delivery_getting_ready.json';
import deliveryOnTheWay from '../../assets/animations/delivery_on_the_way.json';
import deliveryReceived from '../../assets/animations/delivery_received.json';
import logo from '../../assets/animations/logo.json';
import pickUpBadge from '../../assets/animations/pick_up_badge.json';
import pickUpGettingReady from '../../assets/animations/pick_up_getting_ready.json';
import pickUpReceived from '../../assets/animations/pick_up_received.json';
import splashLogo from '../../assets/animations/splash_logo.json';

/** The app's moving pictures. */
export const animations = {
  splash_logo: splashLogo,
  logo,
  pick_up_badge: pickUpBadge,
  delivery_received: deliveryReceived,
  delivery_getting_ready: deliveryGettingReady,
  delivery_on_the_way: deliveryOnTheWay,
  delivery_at_the_address: deliveryAtTheAddress,
  pick_up_received: pickUpReceived,
  pick_up_getting_ready: pickUpGettingReady,
};
