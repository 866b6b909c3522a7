import type { KeyboardTypeOptions, StyleProp, TextStyle } from 'react-native';
import type { AlertPositions } from '../../core/constants/options';
import type { IconName } from '../icons/Icon';
import type { OwnNavigation } from '../navigation/stack';
import type { Dispatch } from '../../state/store';

type Position = (typeof AlertPositions)[keyof typeof AlertPositions];

export type AlertButton = {
  text: string;
  /** Runs once the dialog has closed. */
  onPress?: () => void;
  style?: 'destructive';
};

export type PromptButton = Omit<AlertButton, 'onPress'> & {
  /** The positive button gets what was typed. */
  onPress?: (text: string) => void;
};

export type PromptOptions = {
  /** Only iPhones start with a text in the field. */
  defaultValue?: string;
  textType?: 'plain-text' | 'secure-text';
  type?: KeyboardTypeOptions;
  placeholder?: string;
};

export type TransientAlertOptions = {
  message: string;
  /** Seconds. */
  duration?: number;
  position?: Position;
};

export type ActionBarOptions = {
  message: string;
  messageStyle?: StyleProp<TextStyle>;
  actions: { text: string; onPress: () => void }[];
  /** Seconds. */
  duration?: number;
  position?: Position;
};

export type OverlayAlertButton = {
  text: string;
  /** Closes the panel itself, through the handle that it gets. */
  onPress: (dispatch: Dispatch, navigation: OwnNavigation) => void;
};

export type OverlayAlertOptions = {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  imageSource?: IconName;
  /** 100 by 100 where not given. */
  imageStyle?: { width: number; height: number };
  message?: string;
  /** Web addresses in the message stay plain. */
  isPlainText?: boolean;
  textStyle?: StyleProp<TextStyle>;
  buttons?: OverlayAlertButton | OverlayAlertButton[];
  buttonLabelStyle?: StyleProp<TextStyle>;
  alignButtonsHorizontally?: boolean;
};
