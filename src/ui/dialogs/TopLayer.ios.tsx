/** On iPhones a modal screen would cover an ordinary view. */
export { FullWindowOverlay as TopLayer } from 'react-native-screens';
