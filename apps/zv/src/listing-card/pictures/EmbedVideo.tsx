import {StyleSheet, View} from 'react-native'
import type {MediaType} from '@/core/market-data/codes'
import {WebFrame} from '@/platform/web-frame'
import {MediaOverlay} from './MediaOverlay'

/** A player without a still picture of its own. Presses go to the card, not into the player. */
export const EmbedVideo = ({uri, mediaClass}: {uri: string; mediaClass: MediaType}) => (
  <View style={[StyleSheet.absoluteFill, {pointerEvents: 'none'}]}>
    <WebFrame source={{uri}} title="" style={StyleSheet.absoluteFill} />
    <MediaOverlay mediaClass={mediaClass} />
  </View>
)
