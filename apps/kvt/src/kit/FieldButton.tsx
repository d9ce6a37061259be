import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {SearchMagnifyingGlassOutline} from '@/design-system/icons/SearchMagnifyingGlassOutline'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {FIELD_HEIGHT} from './FieldBar'

interface FieldButtonProps {
  /** What is searched for, as words or in pieces. */
  children: ReactNode
  onPress: () => void
}

/** Looks like the field that it leads to. */
export const FieldButton = ({children, onPress}: FieldButtonProps) => (
  <Surface.Pressable
    role="button"
    backgroundColor="fill/neutral/primary"
    // Seen where the device chooses all colours.
    borderWidth={1}
    borderColor="fill/neutral/primary"
    foregroundColor={DefaultSurfaceForeground}
    borderRadius={useVandra().formsBorderRadius()}
    style={styles.field}
    onPress={onPress}
  >
    <Icon icon={SearchMagnifyingGlassOutline} width={20} height={20} />
    {typeof children === 'string' ? (
      <Text typography="body/s" numberOfLines={1} style={styles.text}>
        {children}
      </Text>
    ) : (
      children
    )}
  </Surface.Pressable>
)

const styles = StyleSheet.create({
  field: {
    flexGrow: 1,
    flexShrink: 1,
    height: FIELD_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    overflow: 'hidden',
  },
  text: {flex: 1},
})
