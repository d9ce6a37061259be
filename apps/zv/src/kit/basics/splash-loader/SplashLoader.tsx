import {ActivityIndicator, StyleSheet, Text, useWindowDimensions, View} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {defaultWord} from '@/design-system/internal/defaultWords'
import {Modal} from '@/platform/modal'

interface SplashLoaderProps {
  isVisible?: boolean
  /** Percent; without it a spinner shows. */
  progress?: number
  id?: string
}

/** Covers the app while an update loads. It stands outside the app's providers, so it uses no kit text and no theme. */
export function SplashLoader({isVisible = false, progress, id}: SplashLoaderProps) {
  const {width, height} = useWindowDimensions()
  const idOf = (part: string) => injectViewId(id && `${id}-splash-loader-${part}`)

  return (
    <Modal transparent statusBarTranslucent visible={isVisible} aria-label={defaultWord('loading')} {...idOf('modal')}>
      <View style={[styles.container, {bottom: height * 0.3}]} {...idOf('container')}>
        {progress === undefined ? (
          <ActivityIndicator accessible accessibilityLabel={defaultWord('loading')} size="large" color="white" />
        ) : (
          <View style={{width: width * 0.55}} {...idOf('progress-bar-container')}>
            <Text style={styles.text} {...idOf('progress-text')}>
              {progress}%
            </Text>
            <View style={styles.bar} {...idOf('progress-bar')}>
              <View style={[styles.fill, {width: `${progress}%`}]} />
            </View>
          </View>
        )}
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  container: {position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center', justifyContent: 'flex-end'},
  text: {color: 'black', alignSelf: 'flex-end', marginBottom: 8},
  bar: {height: 6, borderRadius: 5, overflow: 'hidden', backgroundColor: '#F2F2F2'},
  fill: {height: '100%', backgroundColor: '#42BA84'},
})
