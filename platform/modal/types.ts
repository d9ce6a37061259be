import type {ModalProps as PhoneModalProps} from 'react-native'

export interface ModalProps extends PhoneModalProps {
  /** It still slides or fades away. In browsers nobody can reach it any more. */
  isLeaving?: boolean
  /** It goes away and comes back with its page. Another page that opens doesn't close it for good. */
  isOfPage?: boolean
}
