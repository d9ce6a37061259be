import {ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {HomeOpenHouseFill} from '@/design-system/icons/HomeOpenHouseFill'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'

declare module '@kvt/base/routes' {
  interface RouteParams {
    Home: undefined
  }
}

/** Kelmora's first page, which says what there is so far. */
export function HomeScreen() {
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
        Homes across Malaysia. What there is to see here comes next.
      </Text>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: {flexGrow: 1, alignItems: 'center', justifyContent: 'center'},
  mark: {width: 56, height: 56, borderRadius: 16, alignItems: 'center', justifyContent: 'center'},
  text: {textAlign: 'center', maxWidth: 320},
})
