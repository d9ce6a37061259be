/*
 * Draws a pressable box that opens the map of the agent's homes and records the press. The preview
 * inside is mounted only once the page has scrolled; until then the box holds just its corner
 * mark, at the same height.
 */
import {useAtomValue} from 'jotai'
import {StyleSheet} from 'react-native'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {lateSection} from '@/core/navigation/lateSection'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePush} from '@/core/navigation/usePush'
import {Icon} from '@/design-system/icon/Icon'
import {ExpandArrowEnlargeFill} from '@/design-system/icons/ExpandArrowEnlargeFill'
import {Surface} from '@/design-system/surface/Surface'
import {hasScrolledAtom} from '../state/hasScrolledAtom'
import {agentIdParamAtom} from '../state/params'
import {agentText} from '../texts/agentText'
import {AGENT_PROFILE_CATEGORY} from '../trackedAs'

/**
 * The preview reads this from here and is itself reached through a dynamic import; a static one
 * would close a circle between the two modules.
 */
export const MAP_HEIGHT = 240

const LateMapPreview = lateSection(() => import('./MapPreview').then(({MapPreview}) => MapPreview), MAP_HEIGHT)

/** The way to the map of the agent's homes. The map itself weighs much, and comes for those who read on. */
export function MapBox() {
  const track = useScreenEventTracker()
  const agentId = useAtomValue(agentIdParamAtom)
  // The page sets this on scrolling and doesn't take it back there, so the map stays once it has
  // come.
  const hasScrolled = useAtomValue(hasScrolledAtom)
  const openMap = usePush(SHARED_ROUTES.ACTIVE_LISTINGS_MAP_SCREEN)
  // Comes after the hooks, so that they run in the same order on each render.
  if (!openMap) return null
  return (
    <Surface.Pressable
      role="button"
      aria-label={agentText('open_map')}
      testID="map-preview"
      backgroundColor="fill/neutral/primary"
      borderRadius="medium"
      style={styles.box}
      onPress={() => {
        track(AGENT_PROFILE_CATEGORY, {action: 'click_active_listings_map'})
        openMap({agentId})
      }}
    >
      {hasScrolled && <LateMapPreview />}
      <Surface backgroundColor="surface" borderRadius="full" elevation="soft/down/small" style={styles.mark}>
        <Icon icon={ExpandArrowEnlargeFill} width={20} height={20} />
      </Surface>
    </Surface.Pressable>
  )
}

const styles = StyleSheet.create({
  box: {height: MAP_HEIGHT, overflow: 'hidden'},
  mark: {position: 'absolute', zIndex: 1, right: 12, bottom: 12, padding: 10},
})
