import {Text, View} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useLocale} from '@zv/base/hooks/useLocale'
import type {Explainer} from './cardConfig'

/** Says above a promoted card that it is one, and why it is shown here. */
export function PromotedHeader({explainer, id}: {explainer?: Explainer; id?: string}) {
  const {t} = useLocale()
  const styles = useStyles()
  const explainerText = explainer?.extractedText
  return (
    <View style={styles.header}>
      <View style={styles.heading}>
        <Text style={styles.title}>{t('explore_around')}</Text>
        <View style={styles.pill}>
          <Text numberOfLines={1} style={styles.promoted}>
            {t('promoted').toUpperCase()}
          </Text>
        </View>
      </View>
      {explainerText ? (
        <Text style={styles.explainer} {...injectViewId(id)}>
          {t(explainer.containsDistance ? 'explainerText.distance' : 'explainerText.price', {explainerText})}
        </Text>
      ) : null}
    </View>
  )
}

const useStyles = themedStyles(({typography, color, spacing, borderRadius}) => ({
  header: {gap: 10, paddingTop: spacing('x4'), paddingBottom: spacing('x3')},
  heading: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing('x2')},
  title: {...typography('label/l'), flexShrink: 1, color: color('text/static/secondary')},
  pill: {
    flexShrink: 1,
    justifyContent: 'center',
    minHeight: 25,
    paddingHorizontal: spacing('x2'),
    borderRadius: borderRadius('small'),
    backgroundColor: color('fill/neutral/tertiary'),
  },
  promoted: {...typography('caption/xs'), color: color('text/active/primary')},
  explainer: {...typography('label/xs'), color: color('text/static/secondary')},
}))
