import {BuildProfile} from '@/core/config/BuildProfile'
import {Addressee} from '@/core/enquiry/Addressee'
import {pictureAddress} from '@kvt/kit/pictureAddress'
import type {Entity} from './Contact'

interface RecipientProps {
  entity: Pick<Entity, 'type' | 'name' | 'image' | 'logo'>
  /** In place of the name alone. */
  title?: string
  /** What else there is to know of them. */
  lines?: readonly (string | null | undefined)[]
}

/** Whom somebody writes to or calls. */
export function Recipient({entity, title, ...shown}: RecipientProps) {
  const isLogo = entity.type === 'developer' || !entity.image
  const media = isLogo ? entity.logo : entity.image
  return (
    <Addressee
      {...shown}
      source={pictureAddress(media, 'V150')}
      buildProfile={BuildProfile.Kelmora}
      isLogo={isLogo && Boolean(media)}
      name={title ?? entity.name}
    />
  )
}
