import {useSharedValue} from 'react-native-reanimated'
import type {ScrollPosition} from './ScrollPosition.types'

export const useScrollPosition = (): ScrollPosition => useSharedValue(0)
