import type {StyleProp, ViewStyle} from 'react-native'

export interface PdfViewProps {
  /** Address of the document. */
  uri: string
  /** Told which page is in sight, from 1, and how many there are. */
  onPage: (page: number, count: number) => void
  /** A link in the document was pressed. */
  onLink: (address: string) => void
  onError: () => void
  style?: StyleProp<ViewStyle>
}
