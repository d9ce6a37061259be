/*
 * Draws a dot of 8 by 8 in the active fill; the caller's style comes last and wins.
 */
import {View, type ViewProps} from 'react-native'
import {useVandra} from '../theme/useVandra'

export function BadgeDot({style, ...props}: ViewProps) {
  const {color, borderRadius} = useVandra()
  const dot = {width: 8, height: 8, backgroundColor: color('fill/active/primary'), borderRadius: borderRadius('small')}
  return <View style={[dot, style]} {...props} />
}
