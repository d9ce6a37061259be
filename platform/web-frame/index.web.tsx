import {StyleSheet, View} from 'react-native'
import {canEmbed} from './canEmbed'
import type {WebFrameProps} from './types'

export {canEmbed} from './canEmbed'
export type {WebFrameProps} from './types'

/** Scripts run, but can't reach the app around them, open windows or lead it away. */
function permissionsOf(source: WebFrameProps['source']) {
  // A site that isn't ours may keep its own origin: players need their storage.
  const isForeign = 'uri' in source && new URL(source.uri).origin !== location.origin
  return isForeign ? 'allow-scripts allow-same-origin' : 'allow-scripts'
}

export function WebFrame({source, title, style}: WebFrameProps) {
  if ('uri' in source && !canEmbed(source.uri)) return null
  return (
    <View style={[styles.frame, style]}>
      <iframe
        title={title}
        src={'uri' in source ? source.uri : undefined}
        srcDoc={'html' in source ? source.html : undefined}
        sandbox={permissionsOf(source)}
        allow="fullscreen; gyroscope; accelerometer"
        loading="lazy"
        referrerPolicy="strict-origin-when-cross-origin"
        style={{position: 'absolute', width: '100%', height: '100%', border: 0}}
      />
    </View>
  )
}

const styles = StyleSheet.create({frame: {overflow: 'hidden'}})
