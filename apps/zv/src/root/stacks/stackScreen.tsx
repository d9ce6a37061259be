import {createNavigatorFactory} from '@react-navigation/native'
import type {StackNavigationOptions} from '@react-navigation/stack'
import type {ParamsOf} from '@zv/navigation/RouteParams'
import {ROUTES, type RouteKey} from '@zv/base/routes/routes'
import {screenOf} from '@zv/navigation/screenOf'
import type {ScreenKey} from '@zv/navigation/screenOf'

type Options<Key extends RouteKey> = StackNavigationOptions | ((props: {route: {params?: ParamsOf<Key>}}) => StackNavigationOptions)

interface Extras<Key extends RouteKey> {
  initialParams?: ParamsOf<Key>
  /** For routes that show one of several screens. */
  screen?: ScreenKey
}

// The element that describes a screen is the same one for every navigator.
const {Screen} = createNavigatorFactory(() => null)()

/** One screen of a stack: which one it is stands in `screens`. */
export function stackScreen<Key extends RouteKey>(key: Key, options?: Options<Key>, {initialParams, screen = key}: Extras<Key> = {}) {
  return <Screen key={key} name={ROUTES[key]} component={screenOf(screen)} options={options as object} initialParams={initialParams} />
}
