import {
  buildASTSchema,
  defaultFieldResolver,
  GraphQLError,
  type GraphQLFieldResolver,
  type GraphQLResolveInfo,
  graphql,
  isTypeDefinitionNode,
  isTypeExtensionNode,
  Kind,
  parse,
  print,
  specifiedScalarTypes,
  visit,
} from 'graphql'
import type {Answers, Call} from '../http/answers.ts'
import {BadRequest, oneOf, optional, record, recordWith, text} from '../http/checks.ts'
import {apple} from './apple.ts'
import {articlesTopic} from './articles.ts'
import {Asker, ServiceRefusal} from './Asker.ts'
import {bookmarks} from './bookmarks.ts'
import {enquiries} from './enquiries.ts'
import {listers} from './listers.ts'
import {listings} from './listings.ts'
import {projects} from './projects.ts'
import {recommendations} from './recommendations.ts'
import {reports} from './reports.ts'
import {sales} from './sales.ts'
import {suggestions} from './suggestions.ts'
import type {Topic} from './Topic.ts'
import {transacted} from './transacted.ts'
import {viewer} from './viewer.ts'

const topics: Topic[] = [
  apple,
  articlesTopic,
  bookmarks,
  enquiries,
  listers,
  listings,
  projects,
  recommendations,
  reports,
  sales,
  suggestions,
  transacted,
  viewer,
]

/**
 * Types that the real service is known to have by these names, for fragments and variables. What it calls the others we don't know: they get
 * new names at each start, so that nothing comes to rely on ours. A name joins the list once the real service is known to have it, never
 * because a question needs it.
 */
const publicNames = `
  Listing Media ChannelListingSummary SuggestionAdditionalRouteInfo SuggestionAdditionalStationInfo
  RollUpTransactionItem TransactionSearchDetail AcceptLanguage Channel ListingFilter PropertyConfig TransactionConfigInput
  EnquireInput LeadManagement ListingFeedbackInput UpdateViewerInput
`
  .trim()
  .split(/\s+/)

const standardNames = ['Query', 'Mutation', ...specifiedScalarTypes.map(({name}) => name)]

const release = Math.random().toString(36).slice(2, 7)
const nameOf = (name: string) => ([...publicNames, ...standardNames].includes(name) ? name : `${name}_${release}`)

const schema = buildASTSchema(
  visit(parse(['type Query', 'type Mutation', ...topics.map(({types}) => types)].join('\n')), {
    enter: node =>
      node.kind === Kind.NAMED_TYPE || isTypeDefinitionNode(node) || isTypeExtensionNode(node)
        ? {...node, name: {...node.name, value: nameOf(node.name.value)}}
        : undefined,
  }),
)
const rootValue = Object.assign({}, ...topics.map(({answers}) => answers))

const argumentNames = new Set(
  [schema.getQueryType()!, schema.getMutationType()!].flatMap(type =>
    Object.values(type.getFields()).flatMap(({args}) => args.map(({name}) => name)),
  ),
)

/** Forms send one set of variables to several questions, so each may hold what only another one takes. */
function variablesOf(query: string, sent: Record<string, unknown>) {
  const declared = new Map<string, string>()
  visit(parse(query), {
    VariableDefinition: ({variable, type}) => void declared.set(variable.name.value, print(type)),
  })
  const unknown = Object.keys(sent).find(name => !declared.has(name) && !argumentNames.has(name))
  if (unknown) throw new GraphQLError(`Variable "$${unknown}" is neither declared nor known to any question`)
  // Who opens a list may count its first page.
  return declared.get('pageToken') === 'String' && typeof sent.pageToken === 'number' ? {...sent, pageToken: String(sent.pageToken)} : sent
}

type Path = GraphQLResolveInfo['path']
const isWithinList = ({key, prev}: Path): boolean => typeof key === 'number' || (prev !== undefined && isWithinList(prev))

/** Null and its error come together, as from any service that finds a broken record. */
const withoutFirst: GraphQLFieldResolver<unknown, Asker> = async (...asked) => {
  const value = await defaultFieldResolver(...asked)
  const isOfRecords = Array.isArray(value) && value.some(item => typeof item === 'object')
  return isOfRecords && !isWithinList(asked[3].path) ? [new ServiceRefusal(500, 'This record can’t be read'), ...value.slice(1)] : value
}

/** Each market has a service of its own behind the same address. */
function refuseStrangers({context}: Call) {
  oneOf('vedidazev')(context.req.header('x-market'), 'the header x-market')
  if (!context.req.header('market')) throw new BadRequest('The header "market" is missing')
}

/** Whoever isn't let in gets a list of reasons, everybody else a text. */
const toldOf = (message: string, statusCode?: number) => ({
  message,
  statusCode,
  ...(statusCode === 401 ? {err: [message]} : {msg: message}),
})

/** The data service of the second app. It refuses what its schema doesn't know, as the real one does. */
export const graphqlService: Answers = {
  'POST /v1/graphql': async call => {
    refuseStrangers(call)
    const {
      query,
      variables = {},
      operationName,
    } = call.body(record({query: text, variables: optional(recordWith({})), operationName: optional(text)}))
    const asker = new Asker(call)
    const {unreadable, unauthorized} = call.world.switches.settings
    const ask = async () =>
      graphql({
        schema,
        rootValue,
        contextValue: asker,
        source: query,
        operationName,
        variableValues: variablesOf(query, variables),
        fieldResolver: unreadable ? withoutFirst : undefined,
      })
    const {data, errors = []} = await ask().catch(error => {
      if (error instanceof GraphQLError) return {data: undefined, errors: [error]}
      throw error
    })
    for (const cookie of asker.renewed) call.context.header('set-cookie', cookie, {append: true})
    const told = errors.map(({message, originalError: cause}) =>
      toldOf(message, cause instanceof ServiceRefusal ? cause.statusCode : undefined),
    )
    if (unauthorized) told.push(toldOf('Unauthorized', 401))
    return {data, errors: told.length ? told : undefined}
  },
}
