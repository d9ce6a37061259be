import type {StyleProp, ViewStyle} from 'react-native'
import {View} from '../../basics/view/View'
import {createStyle} from '../../styles/registry'
import {useTheme} from '../../styles/theme'
import {Dot} from './Dot'
import {dotSize, WINDOW_FROM} from './dotSize'

export interface DotIndicatorProps {
  curPage: number
  maxPage: number
  activeDotColor: string
  inactiveDotColor: string
  id?: string
  style?: StyleProp<ViewStyle>
}

interface DotRowProps extends DotIndicatorProps {
  fillTime?: number
  dotId?: (page: number) => string
}

/** Where one is among the pages of a picture carousel. */
export const DotIndicator = (props: DotIndicatorProps) => (
  <DotRow {...props} dotId={props.id ? () => `${props.id}-dot-indicator-dot` : undefined} />
)

export function DotRow({curPage, maxPage, activeDotColor, inactiveDotColor, id, style, fillTime, dotId}: DotRowProps) {
  const styles = useTheme().getCurrentThemeStyle(dynamicStyle)
  const current = Math.max(0, Math.min(curPage, maxPage - 1))
  // The neighbours of the visible ones are drawn as well: they grow into the row and shrink out of it.
  const first = Math.max(0, current - 5)
  const pages = Array.from({length: Math.min(maxPage, Math.max(6, current + 4)) - first}, (_, at) => first + at)

  return (
    <View id={id && maxPage >= WINDOW_FROM ? `${id}-dot-indicator` : undefined} style={[styles.row, style]} aria-hidden>
      {pages.map(page => (
        <Dot
          key={page}
          id={dotId?.(page)}
          size={dotSize(page, current, maxPage)}
          isActive={page === current}
          fillTime={page === current ? fillTime : undefined}
          activeColor={activeDotColor}
          inactiveColor={inactiveDotColor}
        />
      ))}
    </View>
  )
}

const dynamicStyle = createStyle(() => ({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 12},
}))
