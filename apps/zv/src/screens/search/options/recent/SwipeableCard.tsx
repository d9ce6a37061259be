import {type ReactNode, useState} from 'react'
import {PanResponder, StyleSheet, View} from 'react-native'
import {RoundButton} from '@/design-system/button/RoundButton'
import {Icon} from '@/design-system/icon/Icon'
import {DeleteRemoveGarbageWasteTrashCanOutline} from '@/design-system/icons/DeleteRemoveGarbageWasteTrashCanOutline'
import {TransitionView} from '@/design-system/internal/Transition'
import {Surface} from '@/design-system/surface/Surface'
import {paced} from '@/platform/pace'

const MOVE_MS = paced(200)
/** How far an open card has moved, and how much further a finger may take it. */
const OPEN = 72
const GIVE = 20

interface SwipeableCardProps {
  /** What the button behind the card does, for who can't see it. */
  deleteLabel: string
  onDelete: () => void
  children: ReactNode
}

/** A card that a swipe to the left moves off the button that deletes it. */
export function SwipeableCard({deleteLabel, onDelete, children}: SwipeableCardProps) {
  const [offset, setOffset] = useState(0)
  const [isDragged, setDragged] = useState(false)
  const [{panHandlers}] = useState(() => {
    let rest = 0
    const end = (reached: number) => {
      rest = reached < -OPEN / 2 ? -OPEN : 0
      setDragged(false)
      setOffset(rest)
    }
    return PanResponder.create({
      // A slanted move scrolls, and one to the right leaves the page.
      onMoveShouldSetPanResponderCapture: (_, {dx, dy}) => (rest ? Math.abs(dx) : -dx) > 12 && Math.abs(dx) > 2 * Math.abs(dy),
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => setDragged(true),
      onPanResponderMove: (_, {dx}) => setOffset(Math.min(0, Math.max(-OPEN - GIVE, rest + dx))),
      onPanResponderRelease: (_, {dx}) => end(rest + dx),
      onPanResponderTerminate: () => end(rest),
    })
  })
  return (
    <View style={styles.frame}>
      <Surface backgroundColor="fill/neutral/primary" style={styles.behind}>
        <RoundButton
          small
          appearance="light"
          aria-label={deleteLabel}
          // Whoever gets here without a finger sees it, too.
          onFocus={() => setOffset(-OPEN)}
          onBlur={() => setOffset(0)}
          onPress={onDelete}
        >
          <Icon icon={DeleteRemoveGarbageWasteTrashCanOutline} color="icon/error/primary" />
        </RoundButton>
      </Surface>
      <TransitionView transition={{transform: isDragged ? 0 : MOVE_MS}} style={{transform: [{translateX: offset}]}} {...panHandlers}>
        <Surface backgroundColor="surface">{children}</Surface>
      </TransitionView>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: {overflow: 'hidden'},
  behind: {...StyleSheet.absoluteFill, alignItems: 'flex-end', justifyContent: 'center', paddingEnd: 16},
})
