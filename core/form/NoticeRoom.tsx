import {type ReactNode, useState} from 'react'
import {View} from 'react-native'

interface NoticeRoomProps {
  isSending: boolean
  /** Why the form below it could not be sent, if so. */
  children: ReactNode
}

/** Stays as high while the form is sent again: its button would leave the finger, and what lies below it take the second press. */
export function NoticeRoom({isSending, children}: NoticeRoomProps) {
  const [height, setHeight] = useState(0)
  if (children) return <View onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height)}>{children}</View>
  if (!isSending && height) setHeight(0)
  return isSending && height ? <View style={{height}} /> : null
}
