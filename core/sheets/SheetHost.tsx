import {BottomSheetModalProvider} from '@gorhom/bottom-sheet'

/** Sheets are drawn here, and see only what is provided above: it belongs innermost, inside the navigation container. */
export const SheetHost = BottomSheetModalProvider
