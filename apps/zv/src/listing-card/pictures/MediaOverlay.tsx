/*
 * Covers a page with a dark layer and a centred icon when its kind of media calls for one, and
 * draws nothing otherwise. `showsMediaOverlay` makes that decision; here only the icon is chosen,
 * with the play sign for whatever is not a virtual tour.
 */
import {View} from 'react-native'
import {injectGroupId} from '@/core/automation/injectViewId'
import {MediaType} from '@/core/market-data/codes'
import {showsMediaOverlay} from '@/core/text/videoLinks'
import {Icon} from '@/design-system/icon/Icon'
import {PlayGoFill} from '@/design-system/icons/PlayGoFill'
import {Three60VirtualTourFill} from '@/design-system/icons/Three60VirtualTourFill'
import {themedStyles} from '@/design-system/theme/themedStyles'

/** Tells a video or a tour from a picture. */
export function MediaOverlay({mediaClass, id}: {mediaClass?: MediaType; id?: string}) {
  // Stands before the early return, since hooks must run in the same order on each render.
  const styles = useStyles()
  if (!showsMediaOverlay(mediaClass)) return null
  return (
    <View style={styles.overlay} {...injectGroupId(id)}>
      <Icon
        icon={mediaClass === MediaType.VirtualTour ? Three60VirtualTourFill : PlayGoFill}
        color="icon/active/tertiary"
        width={32}
        height={32}
      />
    </View>
  )
}

const useStyles = themedStyles(() => ({
  overlay: {position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.6)'},
}))
