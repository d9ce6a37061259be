import {StyleSheet, View} from 'react-native'
import {AnimationView} from '../internal/Animation'
import {defaultWord} from '../internal/defaultWords'
import {useVandra} from '../theme/useVandra'
import type {ColorToken} from '../theme/VandraTheme'

const ROUND_MS = 900
const FAINT = 0.2

interface AnimatedLoadingViewProps {
  /** Of a dot. */
  size?: number
  color?: ColorToken
}

/** Three dots that light up in turn: something short is under way, and there is nothing to wait for but an answer. */
export function AnimatedLoadingView({size = 10, color = 'fill/active/primary'}: AnimatedLoadingViewProps) {
  const vandra = useVandra()
  const dot = {width: size, height: size, margin: size / 3, borderRadius: size / 2, backgroundColor: vandra.color(color)}
  return (
    <View accessible role="progressbar" aria-label={defaultWord('loading')} style={styles.row}>
      {[1, 2, 3].map(turn => (
        <AnimationView
          key={turn}
          isEndless
          duration={ROUND_MS}
          steps={[0, 1, 2, 3].map(step => ({opacity: step === turn ? 1 : FAINT}))}
          style={dot}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({row: {flexDirection: 'row'}})
