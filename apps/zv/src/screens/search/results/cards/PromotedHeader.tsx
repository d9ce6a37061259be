/*
 * Draws a title row with the badge for paid results and, below it, at most one sentence of reason.
 * PromotedCard hands over the explainer that cardConfig made from the listing's label, or nothing
 * where the view model doesn't support it.
 */
import {Text, View} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {BadgeSmall} from '@/design-system/badge/BadgeSmall'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useLocale} from '@zv/base/hooks/useLocale'
import type {Explainer} from './cardConfig'

/** Says above a promoted card that it is one, and why it is shown here. */
export function PromotedHeader({explainer, id}: {explainer?: Explainer; id?: string}) {
  const {t} = useLocale()
  const styles = useStyles()
  // Null, undefined and an empty text all leave the sentence out. The flag picks one of two
  // translations: {extractedText: '500 m away', containsDistance: true} goes into
  // explainerText.distance.
  const explainerText = explainer?.extractedText
  return (
    <View style={styles.header}>
      <View style={styles.heading}>
        <Text style={styles.title}>{t('explore_around')}</Text>
        <BadgeSmall color="lightNeutral" backgroundColor="fill/neutral/secondary">
          <BadgeSmall.Text numberOfLines={1}>{t('promoted')}</BadgeSmall.Text>
        </BadgeSmall>
      </View>
      {explainerText ? (
        <Text style={styles.explainer} {...injectViewId(id)}>
          {t(explainer.containsDistance ? 'explainerText.distance' : 'explainerText.price', {explainerText})}
        </Text>
      ) : null}
    </View>
  )
}

/**
 * The title may shrink, so a long one gives way to the badge beside it.
 */
const useStyles = themedStyles(({typography, color, spacing}) => ({
  header: {gap: 10, paddingTop: spacing('x4'), paddingBottom: spacing('x3')},
  heading: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing('x2')},
  title: {...typography('label/l'), flexShrink: 1, color: color('text/static/secondary')},
  explainer: {...typography('label/xs'), color: color('text/static/secondary')},
}))
