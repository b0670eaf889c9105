// Browsers tell of touches anywhere.
export { View as GestureRoot } from 'react-native';
