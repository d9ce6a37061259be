import {useNavigation} from '@react-navigation/native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {headerTop} from '@/core/constants/layout'
import {NavBar} from '@/core/navigation/NavBar'

/** The way back while a screen loads or has failed. The first screen of a navigator has none. */
export function ResultNavHeader({title}: {title?: string}) {
  const navigation = useNavigation()
  const {top} = useSafeAreaInsets()
  return navigation.canGoBack() ? <NavBar title={title} style={{marginTop: headerTop(top)}} /> : null
}
