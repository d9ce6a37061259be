import {Pressable, StyleSheet} from 'react-native'
import {Icon} from '../icon/Icon'
import {ChevronLeftSmallOutline} from '../icons/ChevronLeftSmallOutline'
import {ChevronRightSmallOutline} from '../icons/ChevronRightSmallOutline'
import {baseVandra} from '../theme/useVandra'

export const SCROLL_BUTTON_WIDTH = 48

type Props = {side: 'left' | 'right'; disabled: boolean; onPress: () => void}

/** This button is for mouse and finger only: keyboard and screen reader bring a tab into view by going to it. */
export const ScrollButton = ({side, disabled, onPress}: Props) => (
  <Pressable aria-hidden tabIndex={-1} disabled={disabled} onPress={onPress} style={styles.button}>
    <Icon
      icon={side === 'left' ? ChevronLeftSmallOutline : ChevronRightSmallOutline}
      color={disabled ? 'icon/inactive/primary' : 'icon/active/secondary'}
    />
  </Pressable>
)

const styles = StyleSheet.create({
  button: {
    width: SCROLL_BUTTON_WIDTH,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: baseVandra.color('border/active/secondary'),
    backgroundColor: baseVandra.color('fill/neutral/secondary'),
  },
})
