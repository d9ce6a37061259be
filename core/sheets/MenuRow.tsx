import {StyleSheet} from 'react-native'
import {Icon, type SvgIcon} from '@/design-system/icon/Icon'
import {Surface} from '@/design-system/surface/Surface'
import {surfaceBackground} from '@/design-system/surface/surfaceBackground'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'

interface MenuRowProps {
  icon: SvgIcon
  text: string
  onPress: () => void
  /** It says what has been done already. */
  isDisabled?: boolean
  testID?: string
}

/** An entry of a sheet that offers several things to do. */
export function MenuRow({icon, text, onPress, isDisabled, testID}: MenuRowProps) {
  const {spacing} = useVandra()
  return (
    <Surface.Pressable
      role="button"
      disabled={isDisabled}
      testID={testID}
      backgroundColor={surfaceBackground}
      style={[styles.row, {gap: spacing('x3'), paddingVertical: spacing('x3')}]}
      onPress={onPress}
    >
      <Icon icon={icon} color={isDisabled ? 'icon/inactive/primary' : undefined} />
      <Text typography="body/s" color={isDisabled ? 'text/inactive/primary' : undefined}>
        {text}
      </Text>
    </Surface.Pressable>
  )
}

const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center'}})
