import {useIsFocused} from '@react-navigation/native'
import {useEffect, useRef, type ReactElement} from 'react'
import {StyleSheet, View, type GestureResponderEvent} from 'react-native'
import {isSecondOf, type Press} from './secondPress'

let last: Press | undefined

export function PressGuard({children}: {children: ReactElement}) {
  const isFocused = useIsFocused()
  /** The press that brought the page up, or led away from it. */
  const turn = useRef<Press>(undefined)
  useEffect(() => {
    turn.current = last
  }, [isFocused])

  function isSecond({nativeEvent: {timestamp, pageX, pageY}}: GestureResponderEvent) {
    const press = {at: timestamp, x: pageX, y: pageY}
    if (isSecondOf(turn.current, press)) return true
    last = press
    return false
  }
  // Who takes a touch here keeps it from buttons, but not from lists that scroll.
  return (
    <View style={styles.page} onStartShouldSetResponderCapture={isSecond}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({page: {flex: 1}})
