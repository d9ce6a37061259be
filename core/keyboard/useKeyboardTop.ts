import {useEffect, useState} from 'react'
import {Keyboard} from 'react-native'

/** Where on the screen the keyboard begins, while it shows. */
export function useKeyboardTop() {
  const [top, setTop] = useState<number>()
  useEffect(() => {
    // Android tells only afterwards.
    const listeners = (['keyboardWillShow', 'keyboardDidShow', 'keyboardWillHide', 'keyboardDidHide'] as const).map(name =>
      Keyboard.addListener(name, ({endCoordinates}) => setTop(name.endsWith('Show') ? endCoordinates.screenY : undefined)),
    )
    return () => listeners.forEach(listener => listener.remove())
  }, [])
  return top
}
