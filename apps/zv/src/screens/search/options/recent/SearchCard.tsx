/*
 * Draws one earlier search as a pressable card: an icon with the place in the first row, and what
 * was searched for as small badges in the second. It keeps no state, and the whole card reacts to
 * a press, not the single badges.
 */
import {StyleSheet, View} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {BadgeSmall} from '@/design-system/badge/BadgeSmall'
import {Icon, type SvgIcon} from '@/design-system/icon/Icon'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import type {ColorToken} from '@/design-system/theme/VandraTheme'
import {useLocale} from '@zv/base/hooks/useLocale'

/**
 * More texts than this are summed up in one further badge, so a card has five badges at the most.
 */
const MAX_BADGES = 4

interface SearchCardProps {
  icon: SvgIcon
  /**
   * Left out, the icon keeps its default colour.
   */
  iconColor?: ColorToken
  /** Where was searched. */
  title: string
  /** Tells places of one name apart. */
  kind?: string
  /** What was searched for, in short texts. */
  items: readonly string[]
  onPress: () => void
  /**
   * Marks the whole card for automation, while textId marks just the title in it.
   */
  id?: string
  textId?: string
}

/** An earlier search, to run again. */
export function SearchCard({icon, iconColor, title, kind, items, onPress, id, textId}: SearchCardProps) {
  const {t} = useLocale()
  // Negative for fewer than four items, hence the check for more than zero below.
  const remaining = items.length - MAX_BADGES
  // Six items give the first four and a badge that counts the remaining 2; four items give no such
  // badge. The texts serve as React keys, so items must differ from each other.
  const badges = [...items.slice(0, MAX_BADGES), ...(remaining > 0 ? [`+${t('remaining_badges', {remainingBadgesCount: remaining})}`] : [])]
  return (
    <Surface.Pressable role="button" foregroundColor={DefaultSurfaceForeground} style={styles.card} onPress={onPress} {...injectViewId(id)}>
      <View style={styles.title}>
        <Icon icon={icon} color={iconColor} width={16} height={16} />
        <Text typography="label/s" numberOfLines={1} style={styles.place} {...injectViewId(textId)}>
          {title}
        </Text>
        {kind ? (
          <Text typography="caption/xs" color="text/active/secondary" numberOfLines={1} style={styles.kind}>
            {kind}
          </Text>
        ) : null}
      </View>
      <Surface borderColor="border/active/secondary" borderBottomWidth={1} style={styles.badges}>
        {badges.map(text => (
          <BadgeSmall key={text} type="secondary" style={styles.badge}>
            <BadgeSmall.Text numberOfLines={1}>{text}</BadgeSmall.Text>
          </BadgeSmall>
        ))}
      </Surface>
    </Surface.Pressable>
  )
}

/**
 * The badges start 24 in, which is the icon's 16 and the gap of 8, and so line up with the title.
 */
const styles = StyleSheet.create({
  card: {gap: 8, paddingTop: 12, paddingHorizontal: 16},
  title: {flexDirection: 'row', alignItems: 'center', gap: 8},
  place: {flex: 1},
  kind: {maxWidth: '50%'},
  badges: {flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingStart: 24, paddingBottom: 12},
  badge: {maxWidth: '100%'},
})
