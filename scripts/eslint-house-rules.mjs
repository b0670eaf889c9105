/** The kit's own parts for which the app has better ones, and where these are. */
const REPLACED = {
  Text: '#/ui/Text/Text',
  TextInput: '#/ui/Input/Input',
  Image:
    '#/ui/Picture/Picture for pictures from the back end, #/ui/Icon/Icon or Illustration for the app’s own',
  ImageBackground: '#/ui/Picture/Picture',
  Button: '#/ui/Button/Button',
  Switch: '#/ui/ToggleSwitch/ToggleSwitch',
  Modal: '#/ui/Popup/Popup or #/ui/BottomSheet/CustomBottomSheet',
  RefreshControl: '#/ui/RefreshControl/RefreshControl',
  ActivityIndicator: 'useVeil of #/ui/Loading/veil',
  Alert: '#/ui/Popup/Popup, or a door in #/platform',
  Linking: 'a door in #/platform',
  AppState: 'a door in #/platform',
  BackHandler: 'a door in #/platform',
  useWindowDimensions: 'useWindowSize of #/platform/windowSize',
};

export const touchables = [
  'TouchableOpacity',
  'TouchableHighlight',
  'TouchableWithoutFeedback',
].map((name) => instead('react-native', name, '#/ui/Touchable/Touchable'));

const requests = {
  name: 'axios',
  message: 'Requests go through #/services/http, and its answer.ts says what has become of them.',
};

/** For src/app and src/features. */
export const screenImports = [
  ...touchables,
  ...Object.entries(REPLACED).map(([name, better]) => instead('react-native', name, better)),
  requests,
  ...['useQuery', 'useInfiniteQuery', 'useMutation'].map((name) =>
    instead('@tanstack/react-query', name, 'a hook of the topic’s own file in data/'),
  ),
];

/** For what draws nothing. */
export const dataImports = [
  requests,
  {
    name: 'react-native',
    message: 'data/ and rules/ draw nothing; what they need of the phone is in #/platform.',
    allowTypeImports: true,
  },
];

function instead(name, importName, better) {
  return { name, importNames: [importName], message: `Use ${better}.`, allowTypeImports: true };
}

const SHOWN =
  /^(title|text|label|description|header|message|placeholder|caption|helpText|buttonText|accessibilityLabel|aria-label)$/;
/** A key of the text tables has no blank and begins with a small letter. */
const WORDS = /\s\S|^\p{Lu}/u;
const COLOUR = /^(#[0-9a-f]{3,8}|(rgb|hsl)a?\(.*)$/i;

export const wordsAndColours = [
  {
    selector: 'JSXElement:not([openingElement.name.name=/Text$/]) > JSXText[value=/\\S/]',
    message: 'Phones crash on text that stands outside a text element. Use #/ui/Text/Text.',
  },
  {
    selector: 'JSXText[value=/\\p{L}/u]',
    message: 'Words come from the text tables: useTranslate().',
  },
  ...[
    `JSXAttribute[name.name=${SHOWN}] > Literal`,
    `Property[key.name=${SHOWN}] > Literal.value`,
  ].map((selector) => ({
    selector: `${selector}[value=${WORDS}]`,
    message: 'Words come from the text tables: useTranslate().',
  })),
  { selector: `Literal[value=${COLOUR}]`, message: 'Take a colour from #/ui/theme/colors.' },
];

/** For tests. */
export const realTime = [
  'NewExpression[callee.name=Promise] CallExpression[callee.name=setTimeout][arguments.1]',
  'CallExpression[callee.property.name=waitForTimeout]',
].map((selector) => ({
  selector,
  message: 'Wait for what people see, or for settled(); or set the time with fake timers.',
}));
