import {ServiceRefusal} from './Asker.ts'
import type {Topic} from './Topic.ts'

/** Stands between the app and Apple, who has let somebody in. */
export const apple: Topic = {
  types: `
    type AppleTokens { refreshToken: String }
    extend type Query { appleTokens(authorizationCode: String!, platform: String!): AppleTokens }
    extend type Mutation { revokeAppleToken(refreshToken: String!, platform: String!): Boolean }
  `,
  answers: {
    appleTokens: ({authorizationCode}) => ({refreshToken: `apple-${authorizationCode}`}),
    revokeAppleToken({refreshToken}) {
      if (!refreshToken.startsWith('apple-')) throw new ServiceRefusal(400, 'Apple gave no such token')
      return true
    },
  },
}
