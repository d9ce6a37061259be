import {useIsFocused} from '@react-navigation/native'
import {useEffect} from 'react'
import {type Ground, standOn} from '@/platform/status-bar'

/** Keeps the status bar readable on a ground that isn't the theme's, while the screen is in front. */
export function useDarkStatusBar(ground?: Ground) {
  const isFocused = useIsFocused()
  const {color, isDark = false} = ground ?? {}
  useEffect(() => (isFocused && color ? standOn({color, isDark}) : undefined), [isFocused, color, isDark])
}
