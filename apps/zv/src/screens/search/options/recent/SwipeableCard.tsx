import {type ReactNode, useState} from 'react'
import {PanResponder, StyleSheet} from 'react-native'
import {RoundButton} from '@/design-system/button/RoundButton'
import {Icon} from '@/design-system/icon/Icon'
import {DeleteRemoveGarbageWasteTrashCanOutline} from '@/design-system/icons/DeleteRemoveGarbageWasteTrashCanOutline'
import {TransitionView} from '@/design-system/internal/Transition'
import {Surface} from '@/design-system/surface/Surface'
import {paced} from '@/platform/pace'

const MOVE_MS = paced(250)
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
  const [isLeaving, setLeaving] = useState(false)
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

  /** It fades first: the second press of a double tap would be one on the card that takes its place. */
  function leave() {
    if (isLeaving) return
    setLeaving(true)
    setTimeout(onDelete, MOVE_MS)
  }
  return (
    <TransitionView transition={{opacity: MOVE_MS}} style={[styles.frame, isLeaving && styles.leaving]}>
      <Surface backgroundColor="fill/neutral/primary" style={styles.behind}>
        <RoundButton
          small
          appearance="light"
          aria-label={deleteLabel}
          // Whoever gets here without a finger sees it, too. After a tap on another one it would be deleted by the next.
          onFocus={({target}) => (target as Partial<Element>).matches?.(':focus-visible') !== false && setOffset(-OPEN)}
          onBlur={() => setOffset(0)}
          onPress={leave}
        >
          <Icon icon={DeleteRemoveGarbageWasteTrashCanOutline} color="icon/error/primary" />
        </RoundButton>
      </Surface>
      <TransitionView transition={{transform: isDragged ? 0 : MOVE_MS}} style={{transform: [{translateX: offset}]}} {...panHandlers}>
        <Surface backgroundColor="surface">{children}</Surface>
      </TransitionView>
    </TransitionView>
  )
}

const styles = StyleSheet.create({
  frame: {overflow: 'hidden'},
  leaving: {opacity: 0},
  behind: {...StyleSheet.absoluteFill, alignItems: 'flex-end', justifyContent: 'center', paddingEnd: 16},
})
