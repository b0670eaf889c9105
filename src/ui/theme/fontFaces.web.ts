import { PlusJakartaSans_400Regular } from '@expo-google-fonts/plus-jakarta-sans/400Regular';
import { PlusJakartaSans_500Medium } from '@expo-google-fonts/plus-jakarta-sans/500Medium';
import { PlusJakartaSans_700Bold } from '@expo-google-fonts/plus-jakarta-sans/700Bold';
import { Asset } from 'expo-asset';

// Each face also names its weights: a browser thickens a face by itself when it is asked for a weight
// that the face doesn't claim. Texts stand in the system's font until the files are there.
const faces = [
  { family: 'PlusJakartaSans-Regular', weight: '400', file: PlusJakartaSans_400Regular },
  { family: 'PlusJakartaSans-Regular', weight: '700', file: PlusJakartaSans_700Bold },
  { family: 'PlusJakartaSans-Medium', weight: '500', file: PlusJakartaSans_500Medium },
  { family: 'PlusJakartaSans-Medium', weight: '700', file: PlusJakartaSans_700Bold },
  { family: 'PlusJakartaSans-Bold', weight: '700', file: PlusJakartaSans_700Bold },
];

const rules = document.createElement('style');
rules.textContent = faces
  .map(({ family, weight, file }) => {
    const { uri } = Asset.fromModule(file);
    return `@font-face { font-family: "${family}"; font-weight: ${weight}; src: url("${uri}"); font-display: swap; }`;
  })
  .join('\n');
document.head.append(rules);
