/*
 * Opens a menu item by requesting its sign-on page and running that HTML in a web view, with a
 * loader on top until the partner has had time to sign on. The hook makes the request once per
 * mount and holds its outcome, from which the page chooses between failure, web view and loader.
 * Trying again therefore needs the parent to mount this page anew in onRetry.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { failureMessage } from '@/services/requests';
import { useAppSelector } from '@/store';
import { selectEmployeeId, selectOrgId } from '@/store/selectors';
import { FailedPage } from '@/ui/kit/page/Failed';
import { PageLoader } from './PageLoader';
import { PartnerView } from './PartnerView';
import { openItem } from './service';
import type { MenuItem, PartnerApp, PartnerParams } from './types';

/** How long the partner's page has to sign on before it shows, in ms. */
const signOnTime = 4000;

interface MenuItemPageProps extends Pick<PartnerParams, 'uri' | 'extraProps'> {
  app: PartnerApp;
  item: MenuItem;
  onRetry: () => void;
}

/** What was chosen from the partner's menu. */
export function MenuItemPage({ app, item, uri, extraProps, onRetry }: MenuItemPageProps) {
  const { content, failure, isLoading } = useSignOn(app, item);
  // The sign-on HTML wins over the address. Until it arrives, or if it comes back empty, a given
  // uri is shown instead.
  const source = content ? { html: content } : uri ? { uri } : undefined;
  // Without a failure text this turns true only when loading has ended and there is still nothing
  // to show. During loading it stays false, so the loader stands alone.
  const error = failure ?? (!source && !isLoading);
  return (
    <View style={styles.body}>
      {error ? (
        <FailedPage error={error} onRetry={onRetry} />
      ) : (
        source && <PartnerView source={source} title={item.label} settings={extraProps} onRetry={onRetry} />
      )}
      {isLoading && <PageLoader />}
    </View>
  );
}

function useSignOn(app: PartnerApp, item: MenuItem) {
  const orgId = useAppSelector(selectOrgId);
  const empId = useAppSelector(selectEmployeeId);
  const [content, setContent] = useState<string>();
  const [failure, setFailure] = useState<string>();
  const [isLoading, setIsLoading] = useState(true);
  // Reads the current app, item and ids without making them dependencies, so a change in the store
  // doesn't sign on a second time.
  const open = useEffectEvent(() => openItem(app, item, { orgId, empId }));
  useEffect(() => {
    // Set on unmount, so that a late answer neither changes state nor starts a timer.
    let isLeft = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    open().then(
      (page) => {
        if (isLeft) return;
        setContent(page);
        // The HTML has to be mounted beneath the loader to run, so the loader goes 4000 ms after
        // the content is set. A failure removes it at once.
        timer = setTimeout(() => setIsLoading(false), signOnTime);
      },
      (error: unknown) => {
        if (isLeft) return;
        setFailure(failureMessage(error));
        setIsLoading(false);
      },
    );
    return () => {
      isLeft = true;
      clearTimeout(timer);
    };
  }, []);
  return { content, failure, isLoading };
}

const styles = StyleSheet.create({ body: { flex: 1 } });
