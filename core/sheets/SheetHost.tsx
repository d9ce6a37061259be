import {BottomSheetModalProvider} from '@gorhom/bottom-sheet'
import {useState, type ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {OpenSheets} from './useModalSheet'

/** Sheets are drawn here, and see only what is provided above: it belongs innermost, inside the navigation container. */
export function SheetHost({children}: {children?: ReactNode}) {
  const [open, setOpen] = useState(0)
  return (
    <BottomSheetModalProvider>
      <View aria-hidden={open > 0} style={styles.page}>
        <OpenSheets value={setOpen}>{children}</OpenSheets>
      </View>
    </BottomSheetModalProvider>
  )
}

const styles = StyleSheet.create({page: {flex: 1}})
