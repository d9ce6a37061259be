import type {StackNavigationProp} from '@react-navigation/stack'
import type {RouteKey} from '@zv/base/routes/routes'
import type {ParamList, ParamsOf} from './RouteParams'

/** What a screen navigates with: `useNavigation<AppNavigation>()`. */
export type AppNavigation = StackNavigationProp<ParamList>

/** What a screen is handed: `function FilterScreen({route, navigation}: ScreenProps<'FILTER'>)`. */
export interface ScreenProps<Key extends RouteKey> {
  navigation: AppNavigation
  route: {key: string; name: string; params: Readonly<ParamsOf<Key>>}
}
