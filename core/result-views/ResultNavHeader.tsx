import {useNavigation} from '@react-navigation/native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {headerTop} from '@/core/navigation/barSizes'
import {NavBar} from '@/core/navigation/NavBar'
import {usePageTitle} from '@/core/navigation/usePageTitle'

/** The way back while a screen loads or has failed. The first screen of a navigator has none. */
export function ResultNavHeader({title}: {title?: string}) {
  const navigation = useNavigation()
  const {top} = useSafeAreaInsets()
  usePageTitle(title)
  return navigation.canGoBack() ? <NavBar isHeading title={title} style={{marginTop: headerTop(top)}} /> : null
}
