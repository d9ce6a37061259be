import {View, type ViewProps} from 'react-native'
import {defaultWord} from '@/design-system/internal/defaultWords'

/** Holds the place of what is on its way: its shape tells those who see it, its name everybody else, who reach nothing within it. */
export const ToCome = (props: ViewProps) => <View accessible role="progressbar" aria-label={defaultWord('loading')} {...props} />
