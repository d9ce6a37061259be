import type {ViewStyle} from 'react-native'
import {useTextScale} from '@/platform/text-scale'

/**
 * For a list whose top lies below a header, which is so high with texts of the usual size: what the keyboard of a browser reaches doesn't end
 * up there.
 */
export const useClearOfHeader = (height: number) => ({scrollPaddingTop: height * useTextScale()}) as ViewStyle
