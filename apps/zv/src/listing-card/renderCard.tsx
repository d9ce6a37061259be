import {NavigationContext} from '@react-navigation/native'
import type {ReactElement, ReactNode} from 'react'
import {AutomationTestIdProvider} from '@/core/automation/AutomationTestIdProvider'
import type {LocaleCode} from '@/core/config/markets'
import {initializeI18n} from '@/core/i18n/older/t'
import {AnalyticsContext, type Analytics} from '@zv/analytics/useAnalytics'
import {renderInKit} from '@zv/kit/renderInKit'
import {TranslationProvider} from '@zv/base/providers/TranslationProvider'
import {AppStore} from '@zv/base/store/AppStore'
import '@zv/base/store/coreMembers'
import '@zv/listings/members'
import {StoreContext} from '@zv/base/store/StoreContext'
import {cardTexts} from './texts/cardTexts'

/** For tests: draws a card as a screen of the app would, and keeps what it reports and opens. */
export async function renderCard(card: ReactElement, locale: LocaleCode = 'en-SG') {
  await Promise.all([initializeI18n(locale), cardTexts.load()])
  const store = new AppStore()
  store.appState.locale = locale
  const events: [name: string, record: object][] = []
  const opened: unknown[][] = []
  const analytics = new Proxy({}, {get: (_, name: string) => (record: object) => events.push([name, record])}) as Analytics
  const open = (...route: unknown[]) => opened.push(route)
  const inApp = (children: ReactNode) => (
    <StoreContext value={store}>
      <TranslationProvider>
        <AnalyticsContext value={analytics}>
          <AutomationTestIdProvider>
            <NavigationContext value={{push: open, navigate: open} as never}>{children}</NavigationContext>
          </AutomationTestIdProvider>
        </AnalyticsContext>
      </TranslationProvider>
    </StoreContext>
  )
  const {rerender, ...drawn} = renderInKit(inApp(card))
  return {...drawn, events, opened, rerender: (next: ReactElement) => rerender(inApp(next))}
}
