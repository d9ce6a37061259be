import {ActivityIndicator} from 'react-native'
import {defaultWord} from '@/design-system/internal/defaultWords'
import {useTheme} from '../../styles/theme'
import {View} from '../view/View'
import {dynamicStyle} from './preloaderStyle'

interface PreloaderProps {
  size?: 'small' | 'large'
  color?: string
  id?: string
}

export function Preloader({size = 'large', color, id}: PreloaderProps) {
  const {colors, getCurrentThemeStyle} = useTheme()
  return (
    <View style={getCurrentThemeStyle(dynamicStyle).root} id={id}>
      <ActivityIndicator aria-label={defaultWord('loading')} size={size} color={color ?? colors.zv_brand_primary_high} />
    </View>
  )
}
