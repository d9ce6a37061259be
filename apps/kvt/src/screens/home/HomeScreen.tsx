import {ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {Button} from '@/design-system/button/Button'
import {HomeOpenHouseFill} from '@/design-system/icons/HomeOpenHouseFill'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {ROUTES} from '@kvt/base/routes'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {newSearch} from '@kvt/search/Search'

declare module '@kvt/base/routes' {
  interface RouteParams {
    Home: undefined
  }
}

/** Kelmora's first page, which leads to the homes. */
export function HomeScreen({navigation}: ScreenProps<'Home'>) {
  const {color, spacing} = useVandra()
  const {top} = useSafeAreaInsets()
  return (
    <ScrollView contentContainerStyle={[styles.page, {gap: spacing('x3'), padding: spacing('x5'), paddingTop: top}]}>
      <View style={[styles.mark, {backgroundColor: color('fill/active/primary')}]}>
        <HomeOpenHouseFill width={32} height={32} fill={color('icon/static/primary')} />
      </View>
      <Text typography="title/s" role="heading">
        Kelmora
      </Text>
      <Text color="text/active/secondary" style={styles.text}>
        Homes across Malaysia
      </Text>
      <Button onPress={() => navigation.push(ROUTES.SearchResults, {search: newSearch('buy')})}>
        <Button.Text>Homes to buy</Button.Text>
      </Button>
      <Button type="secondary" onPress={() => navigation.push(ROUTES.SearchResults, {search: newSearch('rent')})}>
        <Button.Text>Homes to rent</Button.Text>
      </Button>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: {flexGrow: 1, alignItems: 'center', justifyContent: 'center'},
  mark: {width: 56, height: 56, borderRadius: 16, alignItems: 'center', justifyContent: 'center'},
  text: {textAlign: 'center', maxWidth: 320},
})
