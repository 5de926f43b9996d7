/** They share most of their code, so they come over the network in one piece. */
export { default as InsuranceList } from './list/InsuranceList';
export { default as InsurancePlanDetails } from './plan/InsurancePlanDetails';
export { default as InsuranceHealthCard } from './healthCard/InsuranceHealthCard';
