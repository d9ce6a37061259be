import type {GestureResponderEvent, TextProps} from 'react-native'

export type PressProps = (onPress: (event: GestureResponderEvent) => void, setPressed: (pressed: boolean) => void) => TextProps
