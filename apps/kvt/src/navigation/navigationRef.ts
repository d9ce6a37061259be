import {createNavigationContainerRef} from '@react-navigation/native'
import type {ParamList} from './ScreenProps'

/** Navigation for code outside the screens, such as incoming links. */
export const navigationRef = createNavigationContainerRef<ParamList>()
