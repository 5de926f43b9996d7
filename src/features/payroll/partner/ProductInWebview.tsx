/*
 * Decides from the route and the stored product list which partner content to show: the chosen
 * menu item, the menu, a waiting screen or a single page. The order of the returns sets their
 * priority. Choosing from the menu pushes this same route with the item added, and that instance
 * then takes the first return. Both kinds of web content are keyed by one retry counter.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useTranslate } from '@/languages';
import { useParams, usePush } from '@/services/navigation';
import { listIn } from '@/services/requests';
import { isWebAddress } from '@/services/webAddress';
import { useAppSelector } from '@/store';
import { Error } from '@/ui/kit/feedback/Error';
import { Page } from '@/ui/kit/page/Page';
import { ScreenWaiting } from '@/ui/kit/page/ScreenStates';
import { colors, size } from '@/ui/theme';
import { MenuCard } from './MenuCard';
import { MenuItemPage } from './MenuItemPage';
import { PartnerView } from './PartnerView';
import type { PartnerParams } from './types';

/** A partner's pages in place of the app's own: a menu, what was chosen from it, or one page alone. */
export default function ProductInWebview() {
  const { uri: given, key, extraProps, item } = useChoice();
  const push = usePush();
  const tileName = useTileName(given);
  // Serves as the key of the content below. Raising it from 0 to 1 mounts the content anew, which
  // clears its failure and, for a menu item, signs on again.
  const [tries, setTries] = useState(0);
  const onRetry = () => setTries(tries + 1);
  // Waiting makes sense only without an address, since the product list may still bring one.
  const isLoading = useAppSelector(({ user }) => !given && user.loading.productConfig);
  // Stays empty without a key or when the product has no thirdPartyAppConfig. Both the item and
  // the menu are then skipped.
  const app = useAppSelector(({ user }) => key && user.productList?.[key]?.thirdPartyAppConfig);
  const menu = listIn(app ? app.containerConfig?.props?.section : undefined);
  // What isn't a web address is dropped here, so the single page ends in the error instead of
  // loading it.
  const uri = isWebAddress(given) ? given : undefined;

  // Has to come before the menu: the app of a chosen item still has its menu, which would
  // otherwise show again.
  if (app && item)
    return (
      <Page title={item.label}>
        <MenuItemPage
          key={tries}
          app={app}
          item={item}
          uri={uri}
          extraProps={extraProps}
          onRetry={onRetry}
        />
      </Page>
    );
  // A product with a menu shows it even when it has an address. The address only travels on to the
  // chosen item, as its fallback.
  if (menu.length)
    return (
      <Page title="Earnings Summary">
        <ScrollView contentContainerStyle={styles.menu}>
          {menu.map((entry) => (
            <MenuCard
              key={entry.targetPageType}
              item={entry}
              handleOnPressMenu={(chosen) => push('ProductInWebview', { uri, key, extraProps, item: chosen })}
            />
          ))}
        </ScrollView>
      </Page>
    );
  if (isLoading) return <ScreenWaiting />;
  return (
    <Page title={tileName}>
      {uri ? (
        <PartnerView key={tries} source={{ uri }} title={tileName} settings={extraProps} onRetry={onRetry} />
      ) : (
        <Error />
      )}
    </Page>
  );
}

/** The partner's page to show. After a reload the choice is lost, and the salary shows, the most frequent one. */
function useChoice(): PartnerParams {
  const params = useParams<'ProductInWebview'>();
  const uri = useAppSelector(({ user }) => user.productList?.SALARY?.redirectURL);
  // One parameter is enough to count as a choice, and the stored salary address then fills no
  // gaps. With none, the key SALARY also brings up that product's menu if it has one.
  return Object.keys(params).length > 0 ? params : { uri, key: 'SALARY' };
}

/** What the home page calls the product that opens with an address. */
function useTileName(uri?: string) {
  const translate = useTranslate();
  // The empty object lets the destructuring work before the product list has loaded.
  const { LEAVES, TAVREL_AND_SHIFTS } = useAppSelector(({ user }) => user.productList) ?? {};
  // The check for uri matters: without it, a missing address would equal a missing redirectURL and
  // give the page a wrong title.
  if (uri && uri === LEAVES?.redirectURL) return translate('fendra_app.home_page.leaves_and_holidays');
  if (uri && uri === TAVREL_AND_SHIFTS?.redirectURL) return translate('fendra_app.home_page.tavrel_and_shifts');
  return 'Earnings';
}

const styles = StyleSheet.create({ menu: { gap: size[12], padding: size[16], backgroundColor: colors.white } });
