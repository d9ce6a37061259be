import {StyleSheet, View} from 'react-native'
import {LoadingModal} from '@/design-system/spinner/LoadingModal'
import {useTheme} from '../../styles/theme'
import {Preloader} from './Preloader'

interface FillScreenPreloaderProps {
  isVisible?: boolean
}

/** A veil over its parent. */
export function FillScreenPreloader({isVisible = false}: FillScreenPreloaderProps) {
  const {colors} = useTheme()
  if (!isVisible) return null
  return (
    <View style={[styles.veil, {backgroundColor: colors.zv_white}]}>
      <Preloader />
    </View>
  )
}

/** A veil over the whole window, which takes every touch and leaves only when told to. */
export const FillScreenPreloaderModal = ({isVisible = false}: FillScreenPreloaderProps) => <LoadingModal isVisible={isVisible} />

const styles = StyleSheet.create({
  veil: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', opacity: 0.4},
})
