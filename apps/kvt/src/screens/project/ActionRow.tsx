import {StyleSheet, View} from 'react-native'
import {Divider} from '@/design-system/divider/Divider'
import {Icon, type SvgIcon} from '@/design-system/icon/Icon'
import {ChevronRightSmallOutline} from '@/design-system/icons/ChevronRightSmallOutline'
import {Surface} from '@/design-system/surface/Surface'
import {surfaceBackground} from '@/design-system/surface/surfaceBackground'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'

interface ActionRowProps {
  icon: SvgIcon
  title: string
  text: string
  onPress: () => void
}

/** A part of the page that is one thing to do. */
export function ActionRow({icon, title, text, onPress}: ActionRowProps) {
  const {spacing} = useVandra()
  return (
    <View style={{paddingHorizontal: spacing('x4')}}>
      <Divider />
      <Surface.Pressable
        role="button"
        backgroundColor={surfaceBackground}
        style={[styles.row, {gap: spacing('x3'), paddingVertical: spacing('x4')}]}
        onPress={onPress}
      >
        <Icon icon={icon} color="text/focus/primary" />
        <View style={styles.texts}>
          <Text typography="label/s">{title}</Text>
          <Text typography="body/xs" color="text/active/secondary">
            {text}
          </Text>
        </View>
        <Icon icon={ChevronRightSmallOutline} color="icon/inactive/primary" />
      </Surface.Pressable>
    </View>
  )
}

const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center'}, texts: {flex: 1}})
