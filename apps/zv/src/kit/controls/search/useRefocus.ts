import {NavigationContext} from '@react-navigation/native'
import {useContext, useEffect, type RefObject} from 'react'
import {paced} from '@/platform/pace'

/** A screen has slid into place by then. */
const TRANSITION_MS = paced(400)

interface RefocusOptions {
  autoFocus: boolean
  immediateKeyboard: boolean
}

/** Gives an input the focus again when its screen comes back into view. */
export function useRefocus(input: RefObject<{focus(): void; blur(): void} | null>, {autoFocus, immediateKeyboard}: RefocusOptions) {
  const navigation = useContext(NavigationContext)

  useEffect(() => {
    if (!navigation || !(autoFocus || immediateKeyboard)) return
    let wasLeft = false
    let timer: ReturnType<typeof setTimeout>

    function focus() {
      input.current?.focus()
      if (!immediateKeyboard) return
      // Android opens the keyboard for the second focus only.
      input.current?.blur()
      input.current?.focus()
    }
    const stopListening = [
      navigation.addListener('focus', () => {
        if (wasLeft) timer = setTimeout(focus, TRANSITION_MS)
      }),
      navigation.addListener('blur', () => {
        wasLeft = true
        clearTimeout(timer)
      }),
    ]
    return () => {
      clearTimeout(timer)
      stopListening.forEach(stop => stop())
    }
  }, [navigation, input, autoFocus, immediateKeyboard])
}
