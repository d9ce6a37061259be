/*
 * Shows what the sales of a place come to: median price, median per square foot, trend and
 * explanation, under a heading with place, kind and period. `Snapshot` picks these from the search
 * and the snapshot, and leaves each median to `Median`. It loads nothing itself, so the snapshot
 * must have come before it is drawn.
 */
import {View} from 'react-native'
import {Divider} from '@/design-system/divider/Divider'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {YearlyChange} from '@kvt/kit/YearlyChange'
import type {TransactionSearch} from '@kvt/search/TransactionSearch'
import {Explanation, intervalOf} from './Explanation'
import {isKnown, isSoldByLand, ringgit} from './figures'
import {typeSoldIn} from './filterFields'
import {t} from './texts'
import type {MedianPrice, TransactionSnapshot} from './transactionQueries'
import {TrendChart} from './TrendChart'

interface MedianProps {
  title: string
  /** What is behind the figure. */
  note?: string
  item?: MedianPrice | null
}

function Median({title, note, item}: MedianProps) {
  // A missing item leaves every figure undefined, and the title still stands. The range below is
  // compared as written, so bounds that `ringgit` writes alike are not shown as a range.
  const {lower, median, upper, yoy, n} = item ?? {}
  return (
    <View style={{gap: 4}}>
      <Text typography="body/s" color="text/active/secondary">
        {title}
      </Text>
      <Text typography="title/s">{ringgit(median)}</Text>
      {note ? <Text typography="body/xs">{note}</Text> : null}
      <YearlyChange percent={yoy} sales={n} isSpelledOut />
      {lower && upper && ringgit(lower) !== ringgit(upper) ? (
        <Text typography="body/xs" color="text/active/secondary">
          {t('middle_half', {lower: ringgit(lower), upper: ringgit(upper)})}
        </Text>
      ) : null}
    </View>
  )
}

/** What the sales of a place come to. */
export function Snapshot({search, snapshot}: {search: TransactionSearch; snapshot: TransactionSnapshot}) {
  const {spacing} = useVandra()
  const {price, pricePerSqft, transactionWindow, totalTransaction: total, trendingMedianPricePerSqft} = snapshot
  const {name: place, around, propertyConfig} = search
  const kind = search.kind || typeSoldIn(search)
  // Of one building, or of one type, it is known what was sold; other places have houses and flats, and of a farm only the tenure is told.
  const type = search.kind ? search.type : typeSoldIn(search)
  // Completes the key of the `psf_` note, which says what a square foot is of. A known type goes
  // before the category: a terraced house gives LAND and a condominium COMMERCIAL, though both are
  // RESIDENTIAL. Without one the category stands, so a farm known only as freehold gives
  // AGRICULTURE.
  const soldAs = isKnown(type) ? (isSoldByLand([type]) ? 'LAND' : 'COMMERCIAL') : propertyConfig.propertyCategoryType
  const interval = intervalOf(transactionWindow)
  return (
    <View style={{gap: spacing('x5'), padding: spacing('x4')}}>
      <View style={{gap: spacing('x1')}}>
        <Text role="heading" aria-level={2} typography="title/xs">
          {t('title_transactions', {place, category: t(propertyConfig.propertyCategoryType)})}
        </Text>
        <Text typography="body/xs" color="text/active/secondary">
          {[around !== place && around, kind, interval && t('transactions_interval', interval)].filter(Boolean).join(' · ')}
        </Text>
      </View>
      <Median title={t('median_price')} item={price} />
      <Median title={t('median_psf')} note={t(`psf_${soldAs}`)} item={pricePerSqft} />
      <TrendChart months={trendingMedianPricePerSqft ?? []} />
      <Explanation total={total} interval={interval} />
      <Divider />
    </View>
  )
}
