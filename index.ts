import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';

// Screens hand functions and elements to each other. Nothing ever stores the navigator's state.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);

// A build without an environment shows the component catalogue. The condition stands here in full so that
// the bundler leaves out the branch that is not taken.
const Root = process.env.EXPO_PUBLIC_ENV
  ? require('#/app/App').App
  : require('#/devtools/StoryBookApp').StoryBookApp;

registerRootComponent(Root);
