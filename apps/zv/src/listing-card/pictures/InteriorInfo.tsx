import {memo, type ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {injectGroupId} from '@/core/automation/injectViewId'

/** Darkens the foot of a picture, so that a white counter can be read on it. */
export const InteriorInfo = memo(function InteriorInfo({id, children}: {id?: string; children?: ReactNode}) {
  return (
    <View style={styles.shade} {...injectGroupId(id && `${id}-interior-info-gradient`)}>
      {children}
    </View>
  )
})

const styles = StyleSheet.create({
  shade: {
    position: 'absolute',
    inset: 0,
    pointerEvents: 'none',
    backgroundImage: 'linear-gradient(rgba(0, 0, 0, 0) 85%, rgba(0, 0, 0, 1))',
  },
})
