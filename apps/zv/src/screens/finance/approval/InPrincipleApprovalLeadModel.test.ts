/*
 * Drives the approval lead model through its public methods, then checks the answers, getters and
 * kept data that result. All cases but the last take a fresh model from opened(), whose repository
 * is a stub, so the arguments of a request can be inspected and no state passes between cases. The
 * last case builds the finance store and makes its network call reject, because the model itself
 * reports nothing and the report has to come from the layers below it.
 */
import {Result} from '@/core/older/network/OlderResult'
import {crashReporter} from '@/platform/crash-reporter'
import {nobody} from '../enquirer/enquirer'
import {financeMembers} from '../financeMembers'
import {type Answers, MortgagePlan, QueryType, QuestionOffer, QuestionPurchase, SearchStage} from './approvalAnswers'
import {InPrincipleApprovalLeadModel, QuestionIndex} from './InPrincipleApprovalLeadModel'

const DAY = 24 * 60 * 60 * 1000

/**
 * Hands out the stub beside the model, so that a case can check what was sent. The cast is there
 * because the stub does not have the full type that the constructor asks for.
 */
function opened() {
  const sendEnquiry = jest.fn(async () => new Result(true, {}, 201))
  return {sendEnquiry, model: new InPrincipleApprovalLeadModel({sendEnquiry} as never)}
}

// The cases that count days freeze and move the clock; without this, later cases would run on that
// faked time.
afterEach(() => jest.useRealTimers())

test('a changed answer drops what was answered for the old one', () => {
  const {model} = opened()
  model.updateMortgagePlan(MortgagePlan.NewPurchase)
  model.updatePropertyTimeLine(SearchStage.Searching)
  model.updatePurchaseTime(QuestionPurchase.High)
  model.updateNextStep(QueryType.Rates)
  expect(model).toMatchObject({enquiryType: 'LoanResults', activeQuestionIndex: QuestionIndex.NextStep})

  // Giving the same time again keeps the next step, since answerTime compares the new value with
  // the old one first. Shortlisted then carries over the offer plan alone, so the purchase time
  // and the next step become empty.
  model.updatePurchaseTime(QuestionPurchase.High)
  expect(model.answers.nextStep).toBe(QueryType.Rates)
  model.updatePropertyTimeLine(SearchStage.Shortlisted)
  expect(model.answers).toMatchObject({purchaseTime: '', nextStep: '', propertyTimeline: SearchStage.Shortlisted})
  // Yes leaves the offer question as the active one, because nothing is asked after it. No moves
  // on to the next step.
  model.updateOfferPlan(QuestionOffer.Yes)
  expect(model.activeQuestionIndex).toBe(QuestionIndex.OfferPlan)
  model.updateOfferPlan(QuestionOffer.No)
  expect(model.activeQuestionIndex).toBe(QuestionIndex.NextStep)

  model.updateMortgagePlan(MortgagePlan.Refinancing)
  expect(model).toMatchObject({enquiryType: 'Refinancing', answers: {propertyTimeline: '', offerPlan: ''}})
})

test('a time that is kept beside a changed answer is no dead end', () => {
  const {model} = opened()
  model.updateMortgagePlan(MortgagePlan.NewPurchase)
  model.updatePropertyTimeLine(SearchStage.Searching)
  expect(model.asksNextStep).toBe(false)
  model.updatePurchaseTime(QuestionPurchase.High)
  // Searching and Viewing both lead to the purchase time, so that answer survives the change while
  // the next step is cleared. The active question goes back to the purchase time, which leaves
  // asksNextStep as the one sign that the last question is still to be shown.
  model.updatePropertyTimeLine(SearchStage.Viewing)
  expect(model).toMatchObject({asksNextStep: true, answers: {purchaseTime: QuestionPurchase.High, nextStep: ''}})
})

test.each([
  [0, false, false],
  [2, false, false],
  [4, true, false],
  [31, true, true],
])('%p days after the request', async (days, mortgageExpertReachedOut, resetToOnBoarding) => {
  // Must come before the request, so that the stored date and the later reads use the same faked
  // clock.
  jest.useFakeTimers()
  const {model} = opened()
  // A date of 0 counts as long ago, hence the reset, but not as an enquiry, hence no expert.
  expect(model).toMatchObject({mortgageExpertReachedOut: false, resetToOnBoarding: true})
  await model.sendEnquiry({...nobody, phone: '91234567'})
  // Nothing observes the model here, so MobX computes the getters afresh on each read and they see
  // the moved clock. After 4 days the 3 for the expert have passed but not the 30 for the answers;
  // after 31 both have.
  jest.setSystemTime(Date.now() + days * DAY)
  expect(model).toMatchObject({mortgageExpertReachedOut, resetToOnBoarding, data: {phone: '91234567'}})
})

test('who skips the questions is called by nobody, and asks later without them', async () => {
  const {model, sendEnquiry} = opened()
  model.updateMortgagePlan(MortgagePlan.Refinancing)
  // Skipping stores today's date but leaves the answers in place. The type still turns Generic,
  // because enquiryType looks at the skip before it looks at the plan.
  model.skip()
  expect(model).toMatchObject({enquiryType: 'Generic', resetToOnBoarding: false, hasEnquired: false})
  await model.sendEnquiry(nobody)
  // The refinancing answer given before the skip is withheld: sendEnquiry passes undefined in its
  // place. Success then clears the skip, which makes hasEnquired true.
  expect(sendEnquiry).toHaveBeenCalledWith(nobody, undefined)
  expect(model.hasEnquired).toBe(true)
})

test.each<[keyof Answers, string, (model: InPrincipleApprovalLeadModel) => void]>([
  ['mortgagePlan', MortgagePlan.Refinancing, model => model.updateMortgagePlan(MortgagePlan.Refinancing)],
  ['lockInPeriod', 'None', model => model.updateLockInPeriod('None')],
  ['propertyTimeline', SearchStage.Viewing, model => model.updatePropertyTimeLine(SearchStage.Viewing)],
  ['offerPlan', QuestionOffer.Yes, model => model.updateOfferPlan(QuestionOffer.Yes)],
  ['nextStep', QueryType.Rates, model => model.updateNextStep(QueryType.Rates)],
])('who changes their %s to "%s" after they have skipped is taken at their word', async (name, answer, change) => {
  const {model, sendEnquiry} = opened()
  model.updateMortgagePlan(MortgagePlan.NewPurchase)
  model.skip()
  // Each of these updates ends in take(), which undoes the skip and sets the date back to 0. That
  // is why hasEnquired stays false until a request succeeds, and why the answers are sent this
  // time.
  change(model)
  expect(model).toMatchObject({data: {skippedOnBoarding: false}, hasEnquired: false})
  await model.sendEnquiry(nobody)
  expect(sendEnquiry).toHaveBeenCalledWith(nobody, expect.objectContaining({[name]: answer}))
})

test('an enquiry that arrives after its user has signed out leaves no number behind', async () => {
  const {model} = opened()
  const sent = model.sendEnquiry({...nobody, phone: '91234567'})
  // The request has already noted the count of resets when this raises it. Once the answer arrives
  // the two counts differ, so neither the date nor the phone is stored.
  model.reset()
  await sent
  expect(model).toMatchObject({hasEnquired: false, data: {phone: ''}})
})

test('the finance team hears of a request that its own service has lost, but not whose it was', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const {inPrincipleApprovalLeadModel: model, networkService} = financeMembers.newStore()
  jest.spyOn(networkService, 'post').mockRejectedValue({message: {reason: 'down', email: 'ann@mail.example'}, status: 503})
  expect(await model.sendEnquiry({...nobody, email: 'ann@mail.example'})).toMatchObject({isSuccessful: false, status: 503})
  const [report] = crashReporter.reports
  expect(report).toMatchObject({message: expect.stringContaining('503'), tags: {team: 'fintech'}})
  // The address stands both in the enquirer and in the rejected message, so a leak by either way
  // would fail here.
  expect(JSON.stringify(report)).not.toContain('ann@')
})
