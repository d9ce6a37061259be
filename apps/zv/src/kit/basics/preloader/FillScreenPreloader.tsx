import {defaultWord} from '@/design-system/internal/defaultWords'
import {Modal} from '@/platform/modal'
import {useTheme} from '../../styles/theme'
import {View} from '../view/View'
import {dynamicStyle} from './preloaderStyle'
import {Preloader} from './Preloader'

interface FillScreenPreloaderProps {
  isVisible?: boolean
}

/** A veil over its parent. */
export function FillScreenPreloader({isVisible = false}: FillScreenPreloaderProps) {
  const styles = useTheme().getCurrentThemeStyle(dynamicStyle)
  if (!isVisible) return null
  return (
    <View style={styles.fullScreenContainer}>
      <Preloader />
    </View>
  )
}

/** A veil over the whole window, which takes every touch and leaves only when told to. */
export function FillScreenPreloaderModal({isVisible = false}: FillScreenPreloaderProps) {
  const styles = useTheme().getCurrentThemeStyle(dynamicStyle)
  return (
    <Modal transparent hardwareAccelerated statusBarTranslucent visible={isVisible} aria-label={defaultWord('loading')}>
      <View style={styles.fullScreenModalContainer}>
        <Preloader />
      </View>
    </Modal>
  )
}
