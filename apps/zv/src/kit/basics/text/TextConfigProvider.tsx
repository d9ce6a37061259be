import {createContext, useContext, useMemo, useState, type ReactNode} from 'react'
import {useTheme} from '../../styles/theme'
import {createTextTheme, type TextTheme} from './TextTheme'

// Every market and language starts at the same size.
const START_REM = 16

export interface TextConfig {
  rem: number
  theme: TextTheme
  changeRem(rem: number): void
}

export const textConfigContext = createContext<TextConfig | null>(null)

export function TextConfigProvider({children}: {children?: ReactNode}) {
  const {colors} = useTheme()
  const [rem, changeRem] = useState(START_REM)
  const config = useMemo(() => ({rem, theme: createTextTheme(rem, colors), changeRem}), [rem, colors])
  return <textConfigContext.Provider value={config}>{children}</textConfigContext.Provider>
}

export function useTextConfig(): TextConfig {
  const config = useContext(textConfigContext)
  if (!config) throw new Error('useTextConfig must be used within a Provider.')
  return config
}
