import {useWindowDimensions, View, type ViewProps} from 'react-native'

/** Leaves some of the page in sight above a sheet; longer content scrolls inside it. */
export function SheetContent({style, ...props}: ViewProps) {
  const {height} = useWindowDimensions()
  return <View {...props} style={[{maxHeight: height * 0.75}, style]} />
}
