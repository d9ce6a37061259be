import {View} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {CrossedSmallDeleteRemoveOutline} from '@/design-system/icons/CrossedSmallDeleteRemoveOutline'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {textsFrom} from '@kvt/base/texts'

const t = textsFrom({remove: 'Remove {{title}}'})

interface SearchPillProps {
  title: string
  isHighlighted?: boolean
  onRemove: () => void
}

/** A place or station among those that are searched. */
export function SearchPill({title, isHighlighted = false, onRemove}: SearchPillProps) {
  const styles = useStyles()
  return (
    <View style={[styles.pill, isHighlighted && styles.highlighted]}>
      <Text typography="body/xs" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Surface.Pressable
        role="button"
        aria-label={t('remove', {title})}
        foregroundColor={DefaultSurfaceForeground}
        borderRadius="full"
        hitSlop={8}
        onPress={onRemove}
      >
        <Icon icon={CrossedSmallDeleteRemoveOutline} width={20} height={20} />
      </Surface.Pressable>
    </View>
  )
}

const useStyles = themedStyles(({color}) => ({
  pill: {
    maxWidth: 220,
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingLeft: 10,
    paddingRight: 6,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: color('surface'),
    backgroundColor: color('surface'),
  },
  highlighted: {borderColor: color('text/active/primary')},
  title: {flexShrink: 1},
}))
