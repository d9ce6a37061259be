import {StyleSheet, View} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {CrossedSmallDeleteRemoveOutline} from '@/design-system/icons/CrossedSmallDeleteRemoveOutline'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {textsFrom} from '@kvt/base/texts'

const t = textsFrom({remove: 'Remove {{title}}'})

interface SearchPillProps {
  title: string
  isHighlighted?: boolean
  onRemove: () => void
}

/** A place or station among those that are searched. */
export const SearchPill = ({title, isHighlighted = false, onRemove}: SearchPillProps) => (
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

const styles = StyleSheet.create({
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
    borderColor: '#FFFFFF',
    backgroundColor: '#FFFFFF',
  },
  highlighted: {borderColor: '#1D1F21'},
  title: {flexShrink: 1},
})
