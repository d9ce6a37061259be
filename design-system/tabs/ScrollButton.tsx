import {Pressable} from 'react-native'
import {Icon} from '../icon/Icon'
import {ChevronLeftSmallOutline} from '../icons/ChevronLeftSmallOutline'
import {ChevronRightSmallOutline} from '../icons/ChevronRightSmallOutline'
import {themedStyles} from '../theme/themedStyles'
import {SCROLL_BUTTON_WIDTH} from './tabsState'

export type ScrollButtonProps = {side: 'left' | 'right'; disabled: boolean; onPress: () => void}

/** This button is for mouse and finger only: keyboard and screen reader bring a tab into view by going to it. */
export function ScrollButton({side, disabled, onPress}: ScrollButtonProps) {
  const styles = useStyles()
  return (
    <Pressable aria-hidden tabIndex={-1} disabled={disabled} onPress={onPress} style={styles.button}>
      <Icon
        icon={side === 'left' ? ChevronLeftSmallOutline : ChevronRightSmallOutline}
        color={disabled ? 'icon/inactive/primary' : 'icon/active/secondary'}
      />
    </Pressable>
  )
}

const useStyles = themedStyles(({color}) => ({
  button: {
    width: SCROLL_BUTTON_WIDTH,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: color('border/active/secondary'),
    backgroundColor: color('fill/neutral/secondary'),
  },
}))
