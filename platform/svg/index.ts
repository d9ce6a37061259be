export {Circle, ClipPath, Defs, Ellipse, G, LinearGradient, Mask, Path, Rect, Stop, Svg} from 'react-native-svg'
export type {SvgProps} from './types'
