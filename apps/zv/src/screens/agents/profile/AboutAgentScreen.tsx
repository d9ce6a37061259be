/*
 * Shows an agent's whole description on a scrolling page: the text comes with the route, and
 * AboutText gets no onCut here, so it counts no lines and cuts nothing.
 */
import {ScrollView, StyleSheet} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {AboutText} from './AboutText'

declare module '@zv/base/routes/routes' {
  interface RouteParams {
    ABOUT_AGENT_SCREEN: {title?: string; description: string}
  }
}

/** All that an agent writes of themselves. */
export function AboutAgentScreen({route: {params}}: Pick<ScreenProps<'ABOUT_AGENT_SCREEN'>, 'route'>) {
  // An inset of 34 leaves 58 below the text, as 24 is added to it.
  const {bottom} = useSafeAreaInsets()
  return (
    <ScrollView style={styles.page} contentContainerStyle={[styles.content, {paddingBottom: bottom + 24}]}>
      <AboutText description={params.description} />
    </ScrollView>
  )
}

const styles = StyleSheet.create({page: {flex: 1}, content: {gap: 16, padding: 16}})
