import { QueryView } from '#/ui/Query/QueryView';
import { useScreen } from '#/ui/Screen/useScreen';

import { useFaqQuery } from '../data/faq';
import { FaqView } from './FaqView';

export function FaqScreen() {
  const { navigation } = useScreen<'FaqScreen'>();
  return (
    <QueryView query={useFaqQuery()}>
      {(groups) => (
        <FaqView groups={groups} onPress={(title) => navigation.navigate('FaqDetail', { title })} />
      )}
    </QueryView>
  );
}
