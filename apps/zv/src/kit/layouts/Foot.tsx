import type {ReactNode} from 'react'
import {View} from 'react-native'
import {useMeasuredFooter} from '@/core/navigation/useMeasuredFooter'

/** What stands below a page that scrolls. Passing messages leave it free. */
export const Foot = ({children}: {children: ReactNode}) => <View onLayout={useMeasuredFooter()}>{children}</View>
