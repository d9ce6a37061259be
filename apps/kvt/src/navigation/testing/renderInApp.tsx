/*
 * Gives tests a small app around an element or a few screens: safe area, theme, store, navigation
 * and messages. A lone element becomes the `Home` screen and reaches it through a context, while
 * screens are registered as they are. The result adds a list of what was opened and a way back to
 * the usual render helpers. All renders share one `navigationRef`, so it speaks for the app that
 * is mounted now.
 */
import {NavigationContainer} from '@react-navigation/native'
import {act, render} from '@testing-library/react'
import {createContext, isValidElement, use, type ComponentType, type ReactElement} from 'react'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {createStack} from '@/core/navigation/stack/createStack'
import {Members} from '@/core/store/Members'
import {StoreContext} from '@/core/store/StoreContext'
import {ROUTES, type RouteKey} from '@kvt/base/routes'
import {MessageHost} from '@kvt/kit/MessageHost'
import {ThemeProvider} from '@kvt/kit/theme'
import {navigationRef} from '../navigationRef'

type Screens = {[Key in RouteKey]?: ComponentType<any>}

/**
 * Carries the element to `Shown`, which can thus stay one constant component; a component made
 * anew on each draw would mount again and lose its state.
 */
const Element = createContext<ReactElement | null>(null)
const Shown = () => use(Element)
/**
 * Given up front, as no native side measures anything in a test and the provider holds its
 * children back until it has metrics.
 */
const metrics = {frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}}

/**
 * For tests: draws an element, or the first of some screens, within the whole app.
 *
 *   const {opened} = renderInApp({Settings: SettingsScreen})
 */
export function renderInApp(
  shown: ReactElement | Screens,
  {params, store = new Members().newStore()}: {params?: object; store?: object} = {},
) {
  const screens: Screens = isValidElement(shown) ? {Home: Shown} : shown
  // The order of the keys matters: the first screen is the one shown at the start, and only it
  // gets `params`.
  const keys = Object.keys(screens) as RouteKey[]
  // Collects the payloads of actions that no navigator handled, such as a push to a route that
  // isn't registered here.
  const elsewhere: {name?: string; params?: object}[] = []
  const Stack = createStack()
  const drawn = render(
    <SafeAreaProvider initialMetrics={metrics}>
      <ThemeProvider>
        <StoreContext value={store}>
          <Element value={isValidElement(shown) ? shown : null}>
            <NavigationContainer ref={navigationRef} onUnhandledAction={({payload}) => void elsewhere.push(payload ?? {})}>
              <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
                {keys.map((key, index) => (
                  <Stack.Screen key={key} name={ROUTES[key]} component={screens[key]!} initialParams={index ? undefined : params} />
                ))}
              </Stack.Navigator>
              <MessageHost />
            </NavigationContainer>
          </Element>
        </StoreContext>
      </ThemeProvider>
    </SafeAreaProvider>,
  )
  return {
    ...drawn,
    /** What was opened above the first screen, also of routes that are not among the screens. */
    opened: () => [...navigationRef.getRootState()!.routes.slice(1), ...elsewhere],
    // `act` lets React finish the change before the test looks again.
    goBack: () => act(() => navigationRef.goBack()),
  }
}
