/*
 * Draws one scrolling page, coloured and spaced by the theme, and reports after mounting that the
 * first screen is up; it takes no props.
 */
import {useEffect} from 'react'
import {ScrollView, StatusBar, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {firstScreenIsUp} from '@/core/first-screen/firstScreen'
import {HomeOpenHouseFill} from '@/design-system/icons/HomeOpenHouseFill'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'

/** Kelmora's first page, which says what there is so far. */
export function KelmoraApp() {
  const {color, spacing} = useVandra()
  // The insets replace the general padding at the top and bottom, so an inset of 0 leaves no gap
  // there.
  const {top, bottom} = useSafeAreaInsets()
  // The empty list makes this run after the first commit of a mount, not on every render.
  useEffect(firstScreenIsUp, [])
  return (
    <>
      <StatusBar barStyle="dark-content" />
      <ScrollView
        contentContainerStyle={[styles.page, {gap: spacing('x3'), padding: spacing('x5'), paddingTop: top, paddingBottom: bottom}]}
      >
        <View style={[styles.mark, {backgroundColor: color('fill/active/primary')}]}>
          <HomeOpenHouseFill width={32} height={32} fill={color('icon/static/primary')} />
        </View>
        <Text typography="title/s" role="heading">
          Kelmora
        </Text>
        <Text color="text/active/secondary" style={styles.text}>
          Homes across Malaysia. This app has no screens yet: its start, sign-in and data work, and search comes next.
        </Text>
      </ScrollView>
    </>
  )
}

/**
 * `flexGrow` stretches short content to the full height so that it can be centred; longer content
 * still scrolls.
 */
const styles = StyleSheet.create({
  page: {flexGrow: 1, alignItems: 'center', justifyContent: 'center'},
  mark: {width: 56, height: 56, borderRadius: 16, alignItems: 'center', justifyContent: 'center'},
  text: {textAlign: 'center', maxWidth: 320},
})
