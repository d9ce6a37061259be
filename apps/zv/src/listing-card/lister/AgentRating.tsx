import {Text, View} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {StarFavoriteAwardFill} from '@/design-system/icons/StarFavoriteAwardFill'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useVandra} from '@/design-system/theme/useVandra'
import type {ColorToken} from '@/design-system/theme/VandraTheme'
import {useLocale} from '@zv/base/hooks/useLocale'

interface AgentRatingProps {
  average?: number
  reviews?: number
  color?: ColorToken
  starColor?: ColorToken
  /** Stands behind a name. */
  isApart?: boolean
}

/** "★ 4.6 (47)", or nothing where nobody has rated the agent. */
export function AgentRating({average = 0, reviews = 0, isApart, ...colors}: AgentRatingProps) {
  const {t} = useLocale()
  const styles = useStyles()
  const color = {color: useVandra().color(colors.color ?? 'text/active/primary')}
  if (average <= 0 || reviews <= 0) return null
  return (
    <View accessible style={styles.row} role="img" aria-label={t('agent_rating', {average, reviews})}>
      {isApart ? <Text style={[styles.bar, color]}>|</Text> : null}
      <Icon icon={StarFavoriteAwardFill} color={colors.starColor ?? 'icon/brand/gold'} width={16} height={16} />
      <Text style={[styles.average, color]}>{average}</Text>
      <Text style={[styles.reviews, color]}>({reviews})</Text>
    </View>
  )
}

const useStyles = themedStyles(({typography, spacing}) => ({
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing('x1')},
  bar: typography('caption/xs'),
  average: typography('caption/m'),
  reviews: typography('body/xs'),
}))
