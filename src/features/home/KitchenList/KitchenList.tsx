import { useNavigation } from '@react-navigation/native';

import { type CommerceArea, useGetKitchens } from '#/features/discovery/data/commerceArea';
import { filterKeys, writeFilter } from '#/features/discovery/data/restaurantFilter';
import { useTranslate } from '#/i18n/translate';
import { currentRouteName } from '#/services/navigation/navigationRef';
import { useAuthContext } from '#/services/session/auth.context';
import { Card } from '#/ui/Card/Card';
import { Carousel } from '#/ui/Carousel/Carousel';

import { kitchedSelectedEventForFirebase, kitchenItemClickEvent } from '../contentEvents';
import { useRefreshTurn } from '../data/refreshTurn';
import type { WidgetProps } from '../Widget/widgetProps';
import { KitchenCard } from './KitchenCard';

/** What kinds of restaurants there are around. */
export function KitchenList({ location, salesChannelId, merchant, ...turn }: WidgetProps) {
  const navigation = useNavigation();
  const translate = useTranslate();
  const { isLoggedIn } = useAuthContext();
  const query = useGetKitchens({
    salesChannelId,
    ...location,
    enabled: location !== undefined,
  });
  useRefreshTurn(turn, location && query);

  const kitchens = query.data;
  if (!kitchens?.length) return null;

  const open = ({ id, name }: CommerceArea, index: number) => {
    kitchenItemClickEvent(currentRouteName(), merchant, name, index, kitchens.length);
    kitchedSelectedEventForFirebase(merchant, isLoggedIn, name, index);
    writeFilter(filterKeys.KitchenListRestaurants, {});
    navigation.navigate('KitchenListRestaurants', { title: name, cuisineId: id });
  };

  return (
    <Card>
      <Carousel
        visibleHeader
        title={translate('home.cuisine.kitchens')}
        data={kitchens}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <KitchenCard name={item.name} image={item.image} onPress={() => open(item, index)} />
        )}
      />
    </Card>
  );
}
