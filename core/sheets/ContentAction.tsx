import {StyleSheet} from 'react-native'
import {sharedId} from '@/core/automation/sharedId'
import {Icon, type SvgIcon} from '@/design-system/icon/Icon'
import {Surface} from '@/design-system/surface/Surface'
import {surfaceBackground} from '@/design-system/surface/surfaceBackground'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {Picture} from '@/platform/picture'

interface ContentActionProps {
  title: string
  prefixIcon?: SvgIcon
  /** The address of a picture, where no icon stands for it. */
  prefixImage?: string
  onPress: () => void
  /** It says what has been done already. */
  isDisabled?: boolean
  testID?: string
}

/** An entry of a sheet that offers several things to do. */
export function ContentAction({title, prefixIcon, prefixImage, onPress, isDisabled, testID}: ContentActionProps) {
  const {spacing} = useVandra()
  return (
    <Surface.Pressable
      role="button"
      disabled={isDisabled}
      {...sharedId(testID)}
      backgroundColor={surfaceBackground}
      style={[styles.row, {gap: spacing('x3'), paddingVertical: spacing('x3')}]}
      onPress={onPress}
    >
      {prefixIcon ? (
        <Icon icon={prefixIcon} color={isDisabled ? 'icon/inactive/primary' : undefined} />
      ) : prefixImage ? (
        <Picture source={prefixImage} style={styles.image} />
      ) : null}
      <Text typography="body/s" color={isDisabled ? 'text/inactive/primary' : undefined} style={styles.title}>
        {title}
      </Text>
    </Surface.Pressable>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  image: {width: 24, height: 24},
  title: {flexShrink: 1},
})
