import {createContext, use, useState, type ReactNode} from 'react'
import {webLink} from '@/core/enquiry/contactLinks'
import {RedirectionModal} from './RedirectionModal'

const OpenLink = createContext<(address: string) => void>(() => {})

/** Opens a web page that an agent has typed the address of; anything else opens nothing. */
export const useOutsideLink = () => use(OpenLink)

/** A page has one way out for all its links. */
export function OutsideLinks({children}: {children: ReactNode}) {
  const [url, setUrl] = useState('')
  const [isVisible, setVisible] = useState(false)
  const open = (address: string) => {
    const link = webLink(address)
    setUrl(link)
    setVisible(link !== '')
  }
  return (
    <OpenLink value={open}>
      {children}
      <RedirectionModal url={url} isVisible={isVisible} onClosePress={() => setVisible(false)} />
    </OpenLink>
  )
}
