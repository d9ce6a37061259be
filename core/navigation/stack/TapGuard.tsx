import {useIsFocused, type NavigationProp, type ParamListBase} from '@react-navigation/native'
import {useEffect, useState, type ReactElement, type ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'

const DOUBLE_TAP_MS = 350

/** In browsers a press on nothing takes the focus from a field. */
const keepsFocus = {onMouseDown: (press: {preventDefault(): void}) => press.preventDefault()}

interface TapGuardProps {
  /** The first screen of all comes up without a press. */
  isFirst: boolean
  children: ReactNode
}

function TapGuard({isFirst, children}: TapGuardProps) {
  const isFocused = useIsFocused()
  const [isGuarded, setGuarded] = useState(!isFirst)
  useEffect(() => {
    const timer = setTimeout(() => setGuarded(!isFocused), isFocused ? DOUBLE_TAP_MS : 0)
    return () => clearTimeout(timer)
  }, [isFocused])
  return (
    <>
      {children}
      {isGuarded && <View {...keepsFocus} style={StyleSheet.absoluteFill} />}
    </>
  )
}

interface Layout {
  navigation: Pick<NavigationProp<ParamListBase>, 'canGoBack'>
  children: ReactElement
}

/** One function for all screens: another one each time would draw them anew. */
export const guarded = ({navigation, children}: Layout) => <TapGuard isFirst={!navigation.canGoBack()}>{children}</TapGuard>
