/*
 * Puts what a test wants to see into a real stack navigator within the app's providers, and
 * records events and unhandled navigation. A lone element becomes the screen HOME; of a table of
 * screens, the first key opens. Texts are loaded and the store's locale is set before drawing,
 * hence the await. Each call attaches the one navigationRef of TopLevelNavigationService, so
 * opened, open and goBack act on whichever container holds it at that time.
 */
import {NavigationContainer} from '@react-navigation/native'
import {act} from '@testing-library/react'
import {createContext, isValidElement, use, type ComponentType, type ReactElement} from 'react'
import {AutomationTestIdProvider} from '@/core/automation/AutomationTestIdProvider'
import type {LocaleCode} from '@/core/config/markets'
import {initializeI18n} from '@/core/i18n/older/t'
import {createStack} from '@/core/navigation/stack/createStack'
import {StoreContext} from '@/core/store/StoreContext'
import {AnalyticsContext, type Analytics} from '@zv/analytics/useAnalytics'
import {AlertProvider} from '@zv/base/providers/AlertProvider'
import {TranslationProvider} from '@zv/base/providers/TranslationProvider'
import {ROUTES, type RouteKey} from '@zv/base/routes/routes'
import {type AppStore, coreMembers} from '@zv/base/store/AppStore'
import {renderInKit} from '@zv/kit/testing/renderInKit'
import '../quietStateWarnings'
import {TopLevelNavigationService} from '../TopLevelNavigationService'

/** Those without a component lead to blank pages. */
type Screens = {[Key in RouteKey]?: ComponentType<any> | null}

interface Options {
  /** The parameters of the first screen. */
  params?: object
  locale?: LocaleCode
  /** One whose repositories answer as the test wants. */
  store?: AppStore
}

const {navigationRef} = TopLevelNavigationService
const Element = createContext<ReactElement | null>(null)
/**
 * The navigator holds on to a component, not an element. Reading the element from context lets
 * rerender replace it while the component, and with it the screen, stays the same.
 */
const Shown = () => use(Element)
const Blank = () => null

/**
 * For tests: draws an element, or the first of some screens, within the whole app.
 *
 *   const {opened, events} = await renderInApp({FILTER: FilterScreen}, {params: {searchCriteria}})
 */
export async function renderInApp(shown: ReactElement | Screens, options: Options = {}) {
  const {params, locale = 'en-SG', store = coreMembers.newStore()} = options
  await initializeI18n(locale)
  store.appState.locale = locale
  const events: [name: string, record: object][] = []
  // Answers to whatever method is asked for, so no list of events has to be kept up. Calling
  // trackClickBottomMenu({label: 'Home'}) adds ['trackClickBottomMenu', {label: 'Home'}] to events
  // and returns undefined.
  const analytics = new Proxy({}, {get: (_, name: string) => (record: object) => void events.push([name, record])}) as Analytics
  const screens: Screens = isValidElement(shown) ? {HOME: Shown} : shown
  const keys = Object.keys(screens) as RouteKey[]
  // Keys keep the order in which the test wrote them. Only this screen is given the params.
  const [first] = keys
  // Navigating to a route that the test didn't list ends up in onUnhandledAction, which notes its
  // payload here. A test can so list just the screens it draws and still see where they lead. An
  // action without a payload adds {}.
  const elsewhere: {name?: string; params?: object}[] = []
  // Made outside inApp, so that a rerender meets the same navigator and keeps what is open.
  const Stack = createStack()

  const inApp = (element: ReactElement | null) => (
    <StoreContext value={store}>
      <TranslationProvider>
        <AnalyticsContext value={analytics}>
          <AlertProvider>
            <AutomationTestIdProvider>
              <Element value={element}>
                <NavigationContainer ref={navigationRef} onUnhandledAction={({payload}) => void elsewhere.push(payload ?? {})}>
                  <Stack.Navigator initialRouteName={ROUTES[first]} screenOptions={{headerShown: false, animation: 'none'}}>
                    {keys.map(key => (
                      <Stack.Screen
                        key={key}
                        name={ROUTES[key]}
                        component={screens[key] ?? Blank}
                        initialParams={key === first ? params : undefined}
                      />
                    ))}
                  </Stack.Navigator>
                </NavigationContainer>
              </Element>
            </AutomationTestIdProvider>
          </AlertProvider>
        </AnalyticsContext>
      </TranslationProvider>
    </StoreContext>
  )
  const {rerender, ...drawn} = renderInKit(inApp(isValidElement(shown) ? shown : null))
  // In opened, routes of the stack come before those noted as elsewhere, whichever was opened
  // first. Going back takes a route off the stack, but the others stay noted.
  return {
    ...drawn,
    store,
    events,
    /** What was opened above the first screen, also of routes that are not among the screens. */
    opened: () => [...navigationRef.getRootState()!.routes.slice(1), ...elsewhere],
    // The cast lets a bare name through without the route's parameters. act has React apply the
    // updates before the test looks again.
    open: (key: RouteKey) => act(() => (navigationRef.navigate as (name: string) => void)(ROUTES[key])),
    goBack: () => act(() => navigationRef.goBack()),
    // Of use after an element only: a table of screens doesn't include Shown, so nobody would read
    // the new one.
    rerender: (next: ReactElement) => rerender(inApp(next)),
  }
}
