/*
 * Reads the plan whose id is in the route and shows it in PlanView, or leaves the page to PageBody
 * while there is no plan to show. The insurance slice has room for one plan and the id it belongs
 * to, so the page compares that id with the route's before it uses the plan. The first load and a
 * refresh send the same request with different loading actions.
 */
import { useEffect } from 'react';
import { useTranslate } from '@/languages';
import { useParams } from '@/services/navigation';
import { openOutside } from '@/services/openOutside';
import { useAppDispatch, useAppSelector } from '@/store';
import { Page } from '@/ui/kit/page/Page';
import { PageBody } from '@/ui/kit/page/PageBody';
import { icons } from '@/ui/pictures';
import { Placeholders } from '../Placeholders';
import { toLoadFailure } from '../refusals';
import { getInsurancePlanDetails } from '../service';
import { logoOf } from '../tables';
import { PlanView } from './PlanView';

/** One plan: who is insured, what for, and how to claim. */
export default function InsurancePlanDetails() {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const { planId = '' } = useParams<'InsurancePlanDetails'>();
  const insurance = useAppSelector((state) => state.insurance);
  // When the page opens for plan B, the store may still hold plan A. The mismatch then counts as
  // loading and plan is null, so A's details don't show on B's page.
  const isOfPlan = insurance.insurancePlanId === planId;
  const plan = isOfPlan ? insurance.insurancePlanDetails : null;
  const isLoading = !isOfPlan || insurance.insurancePlanDetailsLoading;
  useEffect(() => {
    void dispatch(getInsurancePlanDetails(planId, 'INSURANCE_PLAN_DETAILS_LOADING'));
  }, [dispatch, planId]);

  // Goes with the pull-to-refresh flag, which isLoading leaves out, so that flag by itself doesn't
  // swap the plan for the placeholder.
  const refresh = () => void dispatch(getInsurancePlanDetails(planId, 'INSURANCE_PLAN_DETAILS_LOADING_PULL_TO_REFRESH'));
  const terms = plan?.planSnapshot;
  // The headphone icon is passed on only when there is a number, since its handler builds the tel:
  // address from it.
  const phoneNumber = terms?.claimDetails?.phoneNumber;
  return (
    <Page
      title={translate('fendra_app.insurance.plan_details.plan_details')}
      afterTitleIcon={logoOf(terms?.provider)}
      rightIcon={phoneNumber ? icons.headphone : undefined}
      rightIconLabel={translate('fendra_app.insurance.plan_details.for_help_call')}
      onPressRightIcon={() => void openOutside(`tel:${phoneNumber}`)}
    >
      {plan && terms && !isLoading ? (
        <PlanView
          plan={plan}
          terms={terms}
          planId={planId}
          isRefreshing={insurance.insurancePlanDetailsLoadingPullToRefresh}
          onRefresh={refresh}
        />
      ) : (
        <PageBody
          isLoading={isLoading}
          error={toLoadFailure(insurance.insurancePlanDetailsError)}
          isRefreshing={insurance.insurancePlanDetailsLoadingPullToRefresh}
          onLoad={refresh}
          onRefresh={refresh}
          placeholder={<Placeholders />}
        />
      )}
    </Page>
  );
}
