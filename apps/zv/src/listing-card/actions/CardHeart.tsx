import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {HeartFill} from '@/design-system/icons/HeartFill'
import {HeartOutline} from '@/design-system/icons/HeartOutline'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'

interface CardHeartProps {
  label: string
  isShortListed: boolean
  onPress: () => void
  id?: string
  style?: StyleProp<ViewStyle>
}

/** Keeps the home that its picture shows. */
export const CardHeart = ({id, label, isShortListed, onPress, style}: CardHeartProps) => (
  <Touchable id={id} aria-label={label} style={[cardAction, style]} onPress={onPress}>
    {isShortListed ? (
      <View style={styles.heart}>
        <Icon icon={HeartFill} color="icon/error/primary" />
      </View>
    ) : null}
    <Icon icon={HeartOutline} color="icon/active/tertiary" />
  </Touchable>
)

/** Large enough for a thumb, its sign where a margin of 16 would put it. */
export const cardAction = {padding: 12}

const styles = StyleSheet.create({heart: {position: 'absolute', top: 12, left: 12}})
