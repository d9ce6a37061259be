import {type ReactNode, useState} from 'react'
import {View} from 'react-native'
import {useFooter} from '@/core/navigation/footer'

/** What stands below a page that scrolls. Passing messages leave it free. */
export function Foot({children}: {children: ReactNode}) {
  const [height, setHeight] = useState(0)
  useFooter(height)
  return <View onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height)}>{children}</View>
}
