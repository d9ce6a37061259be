import {injectGroupId} from '@/core/automation/injectViewId'
import {TransitionView} from '@/design-system/internal/Transition'
import {paced} from '@/platform/pace'
import {View} from '../../basics/view/View'
import {createStyle} from '../../styles/registry'
import {useTheme} from '../../styles/theme'
import {DOT} from './dotSize'

const PILL = 4 * DOT
const RESIZE_MS = paced(300)
export const DOT_SWITCH_ANIMATION_DURATION = paced(500)

interface DotProps {
  size: number
  isActive: boolean
  /** Milliseconds in which the dot, stretched to a pill, fills up. */
  fillTime?: number
  activeColor: string
  inactiveColor: string
  id?: string
}

export function Dot({size, isActive, fillTime, activeColor, inactiveColor, id}: DotProps) {
  const styles = useTheme().getCurrentThemeStyle(dynamicStyle)
  const fills = fillTime !== undefined
  return (
    <TransitionView
      transition={{width: fills ? DOT_SWITCH_ANIMATION_DURATION : RESIZE_MS, height: RESIZE_MS, marginHorizontal: RESIZE_MS}}
      style={[
        styles.dot,
        {
          width: fills ? PILL : size,
          height: size,
          marginHorizontal: size && 3,
          backgroundColor: isActive && !fills ? activeColor : inactiveColor,
        },
      ]}
      {...injectGroupId(id)}
    >
      {isActive ? (
        <>
          <TransitionView
            transition={{transform: fillTime ?? 0}}
            easing="linear"
            style={[styles.fill, {backgroundColor: fills ? activeColor : undefined, transform: [{translateX: fills ? 0 : DOT - PILL}]}]}
          />
          <View style={[styles.cap, fills && {backgroundColor: activeColor}]} />
        </>
      ) : null}
    </TransitionView>
  )
}

const dynamicStyle = createStyle(() => ({
  dot: {overflow: 'hidden', borderRadius: DOT / 2},
  fill: {position: 'absolute', left: 0, width: PILL, height: DOT, borderRadius: DOT / 2},
  cap: {position: 'absolute', left: 0, width: DOT, height: DOT, borderRadius: DOT / 2},
}))
