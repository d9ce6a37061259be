/*
 * Shows the page of a video player in a web frame as wide as the screen, centred on black, at the
 * address that comes with the route.
 */
import {StyleSheet, View} from 'react-native'
import {WebFrame} from '@/platform/web-frame'
import type {ScreenProps} from '@zv/navigation/ScreenProps'

declare module '@zv/base/routes/routes' {
  interface RouteParams {
    /** The page of a player, which may load here. */
    AGENT_VIDEO_SCREEN: {title?: string; address: string}
  }
}

/** An agent introduces themselves. */
export const AgentVideoScreen = ({route: {params}}: Pick<ScreenProps<'AGENT_VIDEO_SCREEN'>, 'route'>) => (
  <View style={styles.page}>
    <WebFrame source={{uri: params.address}} title={params.title ?? ''} style={styles.player} />
  </View>
)

/**
 * A width of 390 gives the player a height of about 219.
 */
const styles = StyleSheet.create({
  page: {flex: 1, justifyContent: 'center', backgroundColor: '#000000'},
  player: {width: '100%', aspectRatio: 16 / 9},
})
