import {useIsFocused, useNavigationState, useRoute} from '@react-navigation/native'
import {useEffect, useEffectEvent, useRef, useState, type ComponentRef, type ReactNode} from 'react'
import {Keyboard, TextInput, View, type KeyboardMetrics} from 'react-native'
import {SafeAreaInsetsContext, useSafeAreaInsets} from 'react-native-safe-area-context'
import {showField} from '@/core/keyboard/showField'

/** Ends a screen where the keyboard begins, below whatever header: neither system makes the window smaller by itself. */
export function KeyboardRoom({children}: {children: ReactNode}) {
  const view = useRef<ComponentRef<typeof View>>(null)
  const [covered, setCovered] = useState(0)
  const insets = useSafeAreaInsets()
  const isFocused = useIsFocused()
  const {key} = useRoute()
  const holdsScreens = useNavigationState(({routes}) => routes.some(route => route.key === key && route.state))

  function makeRoom(keyboard?: KeyboardMetrics | null) {
    const field = TextInput.State.currentlyFocusedInput()
    // Sheets lie outside, and move by themselves. Nobody here knows of the fields in a web page.
    const isOurs = isFocused && !holdsScreens && (!field || view.current?.contains(field))
    if (!keyboard?.height || !isOurs) return setCovered(0)
    view.current?.measure((_x, _y, _width, height, _left, top) => setCovered(Math.max(0, top + height - keyboard.screenY)))
  }
  const follow = useEffectEvent(makeRoom)
  useEffect(() => {
    // Android tells only afterwards.
    const listeners = (['keyboardWillShow', 'keyboardDidShow', 'keyboardWillHide', 'keyboardDidHide'] as const).map(name =>
      Keyboard.addListener(name, event => {
        if (name.includes('Will')) Keyboard.scheduleLayoutAnimation(event)
        follow(name.endsWith('Show') ? event.endCoordinates : undefined)
      }),
    )
    return () => listeners.forEach(listener => listener.remove())
  }, [])

  useEffect(() => {
    if (covered) showField()
  }, [covered])

  return (
    <SafeAreaInsetsContext value={covered ? {...insets, bottom: 0} : insets}>
      <View ref={view} style={{flex: 1, paddingBottom: covered}} onLayout={() => makeRoom(Keyboard.metrics())}>
        {children}
      </View>
    </SafeAreaInsetsContext>
  )
}
