import type {StackNavigationProp} from '@react-navigation/stack'
import type {NameOfRoute} from '@/core/navigation/routes'
import type {RouteKey, RouteParams} from '@kvt/base/routes'

export type ParamList = {[Key in RouteKey as NameOfRoute<Key>]: RouteParams[Key] | undefined}

/** What a screen navigates with: `useNavigation<AppNavigation>()`. */
export type AppNavigation = StackNavigationProp<ParamList>

/** What a screen is handed: `function MapDetailView({route, navigation}: ScreenProps<'MapDetailView'>)`. */
export interface ScreenProps<Key extends RouteKey> {
  navigation: AppNavigation
  route: {key: string; name: string; params: Readonly<RouteParams[Key]>}
}
