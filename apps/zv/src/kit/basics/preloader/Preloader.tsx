import {ActivityIndicator} from 'react-native'
import {defaultWord} from '@/design-system/internal/defaultWords'
import {useTheme} from '../../styles/theme'
import {View} from '../view/View'

interface PreloaderProps {
  size?: 'small' | 'large'
  color?: string
  id?: string
}

export function Preloader({size = 'large', color, id}: PreloaderProps) {
  const {colors} = useTheme()
  return (
    <View style={{alignItems: 'center', padding: 16}} id={id}>
      <ActivityIndicator accessible accessibilityLabel={defaultWord('loading')} size={size} color={color ?? colors.zv_brand_primary_high} />
    </View>
  )
}
