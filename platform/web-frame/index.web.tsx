import {StyleSheet, View} from 'react-native'
import {canEmbed} from './canEmbed'
import {permissionsOf} from './permissionsOf'
import type {WebFrameProps} from './types'

export {canEmbed} from './canEmbed'
export type {WebFrameProps} from './types'

export function WebFrame({source, title, isInert, style}: WebFrameProps) {
  if ('uri' in source && !canEmbed(source.uri)) return null
  return (
    <View style={[styles.frame, style]}>
      <iframe
        title={title}
        inert={isInert}
        src={'uri' in source ? source.uri : undefined}
        srcDoc={'html' in source ? source.html : undefined}
        sandbox={permissionsOf('uri' in source ? source.uri : undefined)}
        allow="fullscreen; gyroscope; accelerometer"
        loading="lazy"
        referrerPolicy="strict-origin-when-cross-origin"
        style={{position: 'absolute', width: '100%', height: '100%', border: 0}}
      />
    </View>
  )
}

const styles = StyleSheet.create({frame: {overflow: 'hidden'}})
