import {createNavigatorFactory} from '@react-navigation/native'
import type {StackNavigationOptions} from '@react-navigation/stack'
import type {ComponentType} from 'react'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES, type RouteKey} from '@zv/base/routes/routes'
import type {ParamsOf} from '@zv/navigation/RouteParams'
import {screenOf} from '@zv/navigation/screenOf'
import {entryOf, routesIn, type ScreenKey, type StackKey} from '@zv/navigation/screenTable'

type Options<Key extends RouteKey> = StackNavigationOptions | ((props: {route: {params?: ParamsOf<Key>}}) => StackNavigationOptions)

interface Own<Key extends RouteKey> {
  options?: Options<Key>
  initialParams?: ParamsOf<Key>
  /** Set for routes that show one of several screens. */
  screen?: ScreenKey
  /** Set for screens that come with the stack. */
  component?: ComponentType
}

// The element that describes a screen is the same one for every navigator.
const {Screen} = createNavigatorFactory(() => null)()

/** The screens of a stack as the table of screens has them, and what only the stack can say of some. */
export function useScreens(stack: StackKey, own: {[Key in RouteKey]?: Own<Key>} = {}) {
  const {t} = useLocale()
  return routesIn(stack).map(key => {
    const {options, initialParams, screen = key, component = screenOf(screen)} = (own[key] ?? {}) as Own<RouteKey>
    function optionsOf(props: {route: {params?: any}}): StackNavigationOptions {
      const title = props.route.params?.title ?? (entryOf(key).title && t(entryOf(key).title!))
      return {...(title && {title}), ...(typeof options === 'function' ? options(props) : options)}
    }
    return <Screen key={key} name={ROUTES[key]} component={component} options={optionsOf as object} initialParams={initialParams} />
  })
}
