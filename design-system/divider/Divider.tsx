import {View, type ViewProps} from 'react-native'
import {useVandra} from '../theme/useVandra'

export function Divider({style, ...props}: ViewProps) {
  const {color} = useVandra()
  return <View style={[{height: 1, backgroundColor: color('border/active/secondary')}, style]} {...props} />
}
