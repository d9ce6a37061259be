import Pdf from 'react-native-pdf'
import type {PdfViewProps} from './types'

/** A document whose pages lie side by side. */
export const PdfView = ({uri, onPage, onLink, onError, style}: PdfViewProps) => (
  <Pdf
    source={{uri, cache: true}}
    trustAllCerts={false}
    horizontal
    enablePaging
    spacing={4}
    showsHorizontalScrollIndicator={false}
    enableAnnotationRendering
    enableDoubleTapZoom
    enableAntialiasing
    fitPolicy={2}
    onLoadComplete={count => onPage(1, count)}
    onPageChanged={onPage}
    onPressLink={onLink}
    onError={onError}
    style={[{backgroundColor: 'transparent'}, style]}
  />
)
