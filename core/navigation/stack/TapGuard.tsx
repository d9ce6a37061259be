import {useEffect, useState, type ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'

const DOUBLE_TAP_MS = 350

/** In browsers a press on nothing takes the focus from a field. */
const keepsFocus = {onMouseDown: (press: {preventDefault(): void}) => press.preventDefault()}

interface TapGuardProps {
  /** Whether a press led here. */
  isOpened: boolean
  children: ReactNode
}

export function TapGuard({isOpened, children}: TapGuardProps) {
  const [isGuarded, setGuarded] = useState(isOpened)
  useEffect(() => {
    const timer = setTimeout(() => setGuarded(false), DOUBLE_TAP_MS)
    return () => clearTimeout(timer)
  }, [])
  return (
    <>
      {children}
      {isGuarded && <View {...keepsFocus} style={StyleSheet.absoluteFill} />}
    </>
  )
}
