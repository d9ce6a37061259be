/*
 * Shows a whole text on a scrolling screen, as HTML or as plain words. CollapsibleText hands over
 * the content as it got it, so contact details in plain text have to be masked here again.
 */
import {ScrollView} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {maskContactDetails} from '@kvt/base/maskContactDetails'
import {HtmlRenderer} from '@kvt/kit/HtmlRenderer'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'

/**
 * Merges this screen's parameters into the shared route types.
 */
declare module '@kvt/base/routes' {
  interface RouteParams {
    ContentDetails: {title: string; content: string; isHtml?: boolean}
  }
}

/** All of a text that another page shows the beginning of. */
export function ContentDetails({route: {params}}: ScreenProps<'ContentDetails'>) {
  const {content, isHtml} = params
  const {spacing} = useVandra()
  // Added to the padding so that the last line can scroll clear of the bottom edge of the phone.
  const {bottom} = useSafeAreaInsets()
  return (
    <ScrollView contentContainerStyle={{padding: spacing('x4'), paddingBottom: spacing('x4') + bottom}}>
      {isHtml ? <HtmlRenderer htmlString={content} /> : <Text typography="body/s">{maskContactDetails(content)}</Text>}
    </ScrollView>
  )
}
