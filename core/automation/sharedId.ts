import {injectGroupId, type TestIdProps} from './injectViewId'

/** For what both apps share: its test id is there in every build, and its label where ids are on. */
export const sharedId = (id?: string): TestIdProps => ({testID: id, ...injectGroupId(id)})
