/*
 * Builds rows that send links through the app's own deep link handler, either typed by hand or
 * taken from a list of samples. The samples are put together once, when the module loads, from the
 * site and scheme of the build.
 */
import {useState} from 'react'
import type {Row} from '@/core/developer/Row'
import {Press, Typed} from '@/core/developer/rows'
import {buildConfig} from '@/platform/build-config'
import {useDeeplink} from '@zv/screens/links/useDeeplink'

const {WEB_URL: site, DEEPLINK_SCHEME: scheme} = buildConfig

const samples = {
  'New launches with a campaign': `${site}/new-launches?utm_campaign=launches&utm_source=newsletter`,
  'Homes for rent, from a letter': `${scheme}://${site.replace(':', '')}/homes-for-rent?utm_source=mail`,
  'A home that is gone': `${site}/listing/gone-1`,
  Picks: `${site}/picks`,
  'My enquiries': `${site}/my-enquiries`,
  'Selling a home': `${site}/sell`,
  'Another site': 'https://elsewhere.example/',
}

/** Links into the app, followed as if they came from outside. */
export function useLinkRows(): Row[] {
  const {handleLink} = useDeeplink()
  const [link, setLink] = useState('')
  // A typed link is trimmed when it is submitted, not while typing. The samples carry their
  // address in the row's words as well as their label.
  return [
    {
      words: 'Follow any link',
      shown: (
        <Typed
          label="Follow a link"
          placeholder="https://…"
          keyboardType="url"
          returnKeyType="go"
          value={link}
          onChangeText={setLink}
          onSubmitEditing={() => void handleLink(link.trim())}
        />
      ),
    },
    ...Object.entries(samples).map(([label, url]): Row => ({
      words: `${label} ${url}`,
      shown: <Press label={label} onPress={() => handleLink(url)} />,
    })),
  ]
}
