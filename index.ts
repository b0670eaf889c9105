import 'react-native-gesture-handler';
import '#/i18n/localisationSetup';
import { registerRootComponent } from 'expo';

// A build without an environment shows the component catalogue. The condition stands here in full so that
// the bundler leaves out the branch that is not taken.
const Root =
  process.env.EXPO_PUBLIC_ENV === ''
    ? require('#/devtools/StoryBookApp').StoryBookApp
    : require('#/app/App').App;

registerRootComponent(Root);
