import type {RouteProp} from '@react-navigation/native'
import type {StackNavigationProp} from '@react-navigation/stack'
import type {ParamList, ParamsOf} from './RouteParams'
import type {ROUTES, RouteKey} from './routes'

export type AppNavigation = StackNavigationProp<ParamList>

/** What a screen is handed: `function FilterScreen({route, navigation}: ScreenProps<'FILTER'>)`. */
export interface ScreenProps<Key extends RouteKey> {
  navigation: AppNavigation
  route: Omit<RouteProp<ParamList, (typeof ROUTES)[Key]>, 'params'> & {params: Readonly<ParamsOf<Key>>}
}
