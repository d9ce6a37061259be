import {createContext, useCallback, useMemo, useState, type ReactNode} from 'react'
import type {LocaleCode} from '@/core/config/markets'
import {changeLanguage} from '@/core/i18n/changeLanguage'
import {t} from '@/core/i18n/older/t'
import type {AppState} from '@/core/older/AppState'
import {useStore} from '../hooks/useStore'

export interface Translation {
  currentLocale: LocaleCode
  /** The whole app changes at once, when the texts of the new language are there. Without them it stays as it is, and this fails. */
  updateLocale(locale: LocaleCode): Promise<void>
  t: typeof t
}

export const TranslationContext = createContext<Translation | null>(null)

export function TranslationProvider({children}: {children?: ReactNode}) {
  const {appState} = useStore()
  const [currentLocale, setCurrentLocale] = useState(() => appState.locale)
  // A new function each time, so that screens draw again once the texts are there.
  const [translate, setTranslate] = useState(() => t)
  const updateLocale = useCallback(
    async (locale: LocaleCode) => {
      await speak(appState, locale)
      setCurrentLocale(locale)
      setTranslate(() => t.bind(null) as typeof t)
    },
    [appState],
  )
  const translation = useMemo(() => ({currentLocale, updateLocale, t: translate}), [currentLocale, updateLocale, translate])
  return <TranslationContext value={translation}>{children}</TranslationContext>
}

async function speak(appState: AppState, locale: LocaleCode) {
  await changeLanguage(locale)
  appState.locale = locale
}
