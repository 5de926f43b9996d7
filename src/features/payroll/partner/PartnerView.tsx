/*
 * Shows a web page and turns requests for documents into downloads. Each address passed to
 * shouldLoad is either let through or handed to save, which puts a loader over the page until the
 * download reports completion. A load failure replaces the web page altogether.
 */
import { useState } from 'react';
import { WebPage, type WebPageProps } from '@/platform/webPage';
import { downloadS3File } from '@/services/downloads';
import { networkError } from '@/ui/kit/feedback/explainFailure';
import { FailedPage } from '@/ui/kit/page/Failed';
import type { LoadFailure } from '@/ui/kit/page/loads';
import { PageLoader } from './PageLoader';

interface PartnerViewProps {
  source: WebPageProps['source'];
  title: string;
  /**
   * Spread last on the web page, so a setting replaces the prop of the same name given before it.
   */
  settings?: Partial<WebPageProps>;
  /** Runs when the person tries again after a failed page. */
  onRetry: () => void;
}

/**
 * Matches anywhere in the address and in either case, so "/Tax-Report?id=1" counts as a document.
 */
const isDocument = (address: string) => /download-pdf|tax-report/i.test(address);

/** A partner's page. The documents that it offers are saved, and the page stays. */
export function PartnerView({ source, title, settings, onRetry }: PartnerViewProps) {
  const [isSaving, setIsSaving] = useState(false);
  const [failure, setFailure] = useState<LoadFailure>(false);
  const save = (address: string) => {
    setIsSaving(true);
    void downloadS3File({ s3SignedURL: address, name: 'Document', onCompletion: () => setIsSaving(false) });
  };
  // Returning false keeps the web view on its current page while the document is saved.
  const shouldLoad = (address: string) => {
    if (!isDocument(address)) return true;
    save(address);
    return false;
  };
  // Nothing here resets the failure, so onRetry has to mount this view again, as the parents do by
  // changing a key.
  if (failure) return <FailedPage error={failure} onRetry={onRetry} />;
  return (
    <>
      <WebPage
        source={source}
        title={title}
        shouldLoad={shouldLoad}
        loading={'uri' in source ? <PageLoader /> : undefined}
        onError={({ isOffline }) => setFailure(isOffline ? networkError : true)}
        {...settings}
      />
      {isSaving && <PageLoader />}
    </>
  );
}
