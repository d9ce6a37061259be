import {StyleSheet, View} from 'react-native'
import {Text} from '../text/Text'
import type {ElevationToken} from '../theme/VandraTheme'
import {DefaultSurfaceForeground} from './DefaultSurfaceForeground'
import {Surface} from './Surface'

const shadows: ElevationToken[] = [
  'soft/down/small',
  'soft/down/medium',
  'soft/down/large',
  'hard/down/small',
  'hard/down/large',
  'soft/up/small',
]

export const stories = [
  {
    title: 'Shadows',
    render: () => (
      <View style={styles.grid}>
        {shadows.map(elevation => (
          <Surface key={elevation} elevation={elevation} borderRadius="medium" style={styles.card}>
            <Text typography="caption/xs">{elevation}</Text>
          </Surface>
        ))}
      </View>
    ),
  },
  {
    title: 'Pressable, and disabled',
    render: () => (
      <View style={styles.grid}>
        {[false, true].map(disabled => (
          <Surface.Pressable
            key={String(disabled)}
            role="button"
            disabled={disabled}
            borderWidth={1}
            borderRadius="small"
            backgroundColor={state => (state.disabled ? 'fill/inactive/primary' : 'fill/active/secondary')}
            foregroundColor={DefaultSurfaceForeground}
            elevation={state => (state.disabled || state.pressed ? undefined : 'hard/down/small')}
            style={styles.card}
          >
            {state => <Text typography="label/s">{state.pressed ? 'Pressed' : disabled ? 'Disabled' : 'Press me'}</Text>}
          </Surface.Pressable>
        ))}
      </View>
    ),
  },
]

const styles = StyleSheet.create({grid: {flexDirection: 'row', flexWrap: 'wrap', gap: 16}, card: {padding: 16}})
