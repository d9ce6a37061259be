import {View, type ViewProps} from '../view/View'

interface SpacerProps extends ViewProps {
  width?: number
  height?: number
}

export const Spacer = ({width, height, style, ...props}: SpacerProps) => (
  <View {...props} style={[width ? {width} : null, height ? {height} : null, style]} />
)
