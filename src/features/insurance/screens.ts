/** These screens share most of their code, so they load in one piece. */
export { default as InsuranceList } from './list/InsuranceList';
export { default as InsurancePlanDetails } from './plan/InsurancePlanDetails';
export { default as InsuranceHealthCard } from './healthCard/InsuranceHealthCard';
