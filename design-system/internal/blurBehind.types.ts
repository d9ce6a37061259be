import type {ReactNode} from 'react'
import type {ViewStyle} from 'react-native'

/** Blurs what lies behind a view, up to an intensity of 100: `style` belongs on the view, `layer` under its content. */
export type BlurBehind = (intensity: number) => {style?: ViewStyle; layer?: ReactNode}
