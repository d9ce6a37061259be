import {useState} from 'react'
import {StyleSheet, View, type LayoutChangeEvent, type ViewProps} from 'react-native'
import {TransitionView} from '../internal/Transition'
import {useVandra} from '../theme/useVandra'
import type {ColorToken} from '../theme/VandraTheme'

/** Only a quarter of the way to the second colour shows at the end of the filled part. */
const GRADIENT_LENGTH = '381%'

interface ProgressBarProps extends Omit<ViewProps, 'style'> {
  percentage?: number
  /** For grounds on which the usual one can't be seen. */
  railColor?: ColorToken
}

/** A rail whose filled part glides to each new percentage. */
export function ProgressBar({percentage = 0, railColor = 'fill/neutral/primary', onLayout, children, ...props}: ProgressBarProps) {
  const {borderRadius, color, gradient} = useVandra()
  const [railWidth, setRailWidth] = useState(0)
  const filled = Math.max(0, Math.min(percentage, 100))
  const [first, second] = gradient('double/greenBlue')
  const measure = (event: LayoutChangeEvent) => {
    onLayout?.(event)
    setRailWidth(event.nativeEvent.layout.width)
  }
  return (
    <View
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(filled)}
      {...props}
      onLayout={measure}
      style={[styles.rail, {backgroundColor: color(railColor), borderRadius: borderRadius('full')}]}
    >
      <TransitionView
        transition={{width: 200}}
        easing="ease-in-out"
        style={[
          styles.fill,
          {width: (railWidth * filled) / 100, backgroundImage: `linear-gradient(90deg, ${first} 0%, ${second} ${GRADIENT_LENGTH})`},
        ]}
      />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  rail: {overflow: 'hidden', minHeight: 4},
  fill: {position: 'absolute', top: 0, bottom: 0, left: 0},
})
