import {StyleSheet} from 'react-native'
import type {MediaType} from '@/core/market-data/codes'
import {WebFrame} from '@/platform/web-frame'
import {MediaOverlay} from './MediaOverlay'

/** A player without a still picture of its own. It is played on the listing's page. */
export const EmbedVideo = ({uri, mediaClass}: {uri: string; mediaClass: MediaType}) => (
  <>
    <WebFrame source={{uri}} title="" isInert style={StyleSheet.absoluteFill} />
    <MediaOverlay mediaClass={mediaClass} />
  </>
)
