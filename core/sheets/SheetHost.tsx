import {BottomSheetModalProvider} from '@gorhom/bottom-sheet'
import {use, useState, type ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {InReach} from '@/platform/announce/InReach'
import {OpenSheets} from './useModalSheet'

/** Sheets are drawn here, and see only what is provided above: it belongs innermost, inside the navigation container. */
export function SheetHost({children}: {children?: ReactNode}) {
  const [open, setOpen] = useState(0)
  const isInReach = use(InReach)
  return (
    <BottomSheetModalProvider>
      <View aria-hidden={open > 0} style={styles.page}>
        <OpenSheets value={setOpen}>
          <InReach value={isInReach && open === 0}>{children}</InReach>
        </OpenSheets>
      </View>
    </BottomSheetModalProvider>
  )
}

const styles = StyleSheet.create({page: {flex: 1}})
