/*
 * Draws a place's name as a button that looks like a search field, and leaves the press to the
 * parent.
 */
import {StyleSheet} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {SearchMagnifyingGlassOutline} from '@/design-system/icons/SearchMagnifyingGlassOutline'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {FIELD_HEIGHT} from '@kvt/kit/FieldBar'

/** Names the place whose sales are shown, and leads to the others. */
export const PlaceField = ({name, onPress}: {name: string; onPress: () => void}) => (
  <Surface.Pressable
    role="button"
    backgroundColor="fill/neutral/primary"
    foregroundColor={DefaultSurfaceForeground}
    borderRadius="small-medium"
    style={styles.field}
    onPress={onPress}
  >
    <Icon icon={SearchMagnifyingGlassOutline} width={20} height={20} />
    <Text typography="body/s" numberOfLines={1} style={styles.text}>
      {name}
    </Text>
  </Surface.Pressable>
)

/**
 * The height is the one `FieldBar` exports, so both stay alike when it changes. The field fills
 * its row, and the text takes what the icon leaves, so a long name is cut to one line instead of
 * pushing the icon out.
 */
const styles = StyleSheet.create({
  field: {flexGrow: 1, flexShrink: 1, height: FIELD_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12},
  text: {flex: 1},
})
