import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {Circle, Path, Svg} from '@/platform/svg'
import {formatSaleMonth} from '@kvt/base/dates'
import {ringgit} from './figures'
import {t} from './texts'

const HEIGHT = 150
const EDGE = 10
/** The room of the prices beside it. */
const SCALE = 60

interface TrendChartProps {
  months: readonly {month: string; medianPrice?: number | null}[]
}

/** Round prices around all medians, and so far apart that a small change looks small. */
export function scaleOf(medians: readonly number[]): [low: number, high: number] {
  const highest = Math.max(...medians)
  const least = highest / 10
  const digits = 10 ** Math.floor(Math.log10(least))
  const step = Math.max(1, digits * [1, 2, 5, 10].find(factor => digits * factor >= least)!)
  const low = Math.floor(Math.min(...medians) / step) * step
  return [low, Math.max(Math.ceil(highest / step) * step, low + step)]
}

/** Where each month stands, and the ends of the scale. */
function trend(months: TrendChartProps['months'], width: number) {
  // As they are written: two months that read the same are as high.
  const medians = months.map(({medianPrice}) => Math.round(medianPrice ?? 0))
  const known = medians.filter(Boolean)
  const [low, high] = scaleOf(known)
  const step = (width - 2 * EDGE) / Math.max(1, months.length - 1)
  const heightOf = (value: number) => EDGE + ((high - value) / (high - low)) * (HEIGHT - 2 * EDGE)
  return {
    points: months.flatMap(({month}, index) => {
      const medianPrice = medians[index]
      return medianPrice
        ? [{month, medianPrice, x: EDGE + index * step, y: heightOf(medianPrice), isHighest: medianPrice === Math.max(...known)}]
        : []
    }),
    ends: [high, low].map(value => ({price: ringgit(value), y: heightOf(value)})),
  }
}

/** How the median has moved. A month without a sale has no point, and the line passes over it. */
export function TrendChart({months}: TrendChartProps) {
  const {color} = useVandra()
  const [width, setWidth] = useState(0)
  const {points, ends} = trend(months, width - SCALE)
  const highest = points.find(({isHighest}) => isHighest)
  // One month is no trend.
  if (!highest || points.length < 2) return null
  const line = points.map(({x, y}, index) => `${index ? 'L' : 'M'}${x} ${y}`).join(' ')
  const blue = color('fill/active/primary')
  const said = points.map(({month, medianPrice}) => t('chart_month', {month: formatSaleMonth(month), price: ringgit(medianPrice)}))
  return (
    <View style={{gap: 8}}>
      <Text typography="label/s">{t('chart_title')}</Text>
      <View
        accessible
        role="img"
        aria-label={said.join(', ')}
        style={{height: HEIGHT}}
        onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
      >
        {width > 0 && (
          <Svg width={width} height={HEIGHT}>
            <Path d={`${line} L${points.at(-1)!.x} ${HEIGHT} L${points[0].x} ${HEIGHT} Z`} fill={color('fill/active/secondary')} />
            {ends.map(({price, y}) => (
              <Path key={price} d={`M0 ${y} H${width - SCALE}`} stroke={color('border/active/secondary')} />
            ))}
            <Path d={line} fill="none" stroke={blue} strokeWidth={2} strokeLinejoin="round" />
            {points.map(({month, x, y}) => (
              <Circle
                key={month}
                cx={x}
                cy={y}
                r={month === highest.month ? 5 : 3}
                fill={month === highest.month ? blue : color('surface')}
                stroke={blue}
                strokeWidth={2}
              />
            ))}
          </Svg>
        )}
        {ends.map(({price, y}) => (
          <Text key={price} typography="caption/xs" color="text/active/secondary" style={[styles.end, {top: y - 8}]}>
            {price}
          </Text>
        ))}
      </View>
      <View style={styles.span}>
        <Text typography="caption/xs" color="text/active/secondary">
          {formatSaleMonth(months[0].month)}
        </Text>
        <Text typography="caption/xs" color="text/active/secondary">
          {formatSaleMonth(months.at(-1)!.month)}
        </Text>
      </View>
      <Text typography="body/xs">{t('chart_highest', {price: ringgit(highest.medianPrice), month: formatSaleMonth(highest.month)})}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  end: {position: 'absolute', right: 0},
  span: {flexDirection: 'row', justifyContent: 'space-between', marginRight: SCALE},
})
