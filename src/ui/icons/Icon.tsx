import { useId } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { useColorTheme } from '../theme';
import { bigLineIcons, lineIcons } from './lineIcons';
import { pictures } from './pictures';
import { spokenAs } from './spokenAs';

export type LineIconName = keyof typeof lineIcons | keyof typeof bigLineIcons;
type PictureName = keyof typeof pictures;
export type IconName = LineIconName | PictureName;

type Drawing = { width: number; height: number; source: string };

const LINES = 'fill="none" stroke="currentColor" stroke-linecap="round" stroke-linejoin="round"';
const OWN_COLORS = /#[0-9a-f]{3,6}/gi;
const NAMES_OF_PARTS = /\bid="|url\(#/g;

function has<Names extends object>(drawings: Names, name: IconName): name is IconName & keyof Names {
  return name in drawings;
}

function findDrawing(name: IconName): Drawing {
  if (has(lineIcons, name)) {
    return { width: 24, height: 24, source: `<g ${LINES} stroke-width="2">${lineIcons[name]}</g>` };
  }
  if (has(bigLineIcons, name)) {
    return { width: 64, height: 64, source: `<g ${LINES} stroke-width="3.5">${bigLineIcons[name]}</g>` };
  }
  const { width, height, body } = pictures[name];
  return { width, height, source: body };
}

/** `id`: a browser looks for the parts that a drawing names in the whole page, where a hidden screen may hold them, too. */
function makeSvg(name: IconName, isTinted: boolean, id: string): string {
  const { width, height, source } = findDrawing(name);
  const ownSource = source.replace(NAMES_OF_PARTS, `$&${id}`);
  const body = isTinted ? ownSource.replace(OWN_COLORS, 'currentColor') : ownSource;
  return `<svg viewBox="0 0 ${width} ${height}">${body}</svg>`;
}

type IconProps = {
  name: IconName;
  /** Width and height, 24 where not given. */
  size?: number;
  width?: number | `${number}%`;
  height?: number | `${number}%`;
  /** Line icons take the colour of texts, pictures their own colours, where not given. */
  color?: string;
  /** Read out in place of the drawing. Without it the drawing only decorates. */
  label?: string;
  /** Covers the whole area and cuts off what sticks out, instead of fitting in. */
  cover?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Any drawing of the app by its name. */
export function Icon({ name, size = 24, width = size, height = size, color, label, cover = false, style }: IconProps) {
  const { textColor } = useColorTheme();
  const id = useId();
  const override = {
    width: '100%',
    height: '100%',
    color: color ?? textColor,
    preserveAspectRatio: cover ? 'xMidYMin slice' : 'xMidYMid meet',
  };
  return (
    <View {...(label ? spokenAs(label) : { 'aria-hidden': true })} style={[{ width, height }, style]}>
      <SvgXml xml={makeSvg(name, color !== undefined, id)} override={override} />
    </View>
  );
}
