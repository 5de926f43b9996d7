import { useState } from 'react';
import { WebPage, type WebPageProps } from '@/platform/webPage';
import { downloadS3File } from '@/services/downloads';
import { PageLoader } from './PageLoader';

interface PartnerViewProps {
  source: WebPageProps['source'];
  title: string;
  settings?: Partial<WebPageProps>;
}

const isDocument = (address: string) => /download-pdf|tax-report/i.test(address);

/** A partner's page. The documents that it offers are saved, and the page stays. */
export function PartnerView({ source, title, settings }: PartnerViewProps) {
  const [isSaving, setIsSaving] = useState(false);
  const save = (address: string) => {
    setIsSaving(true);
    void downloadS3File({ s3SignedURL: address, name: 'Document', onCompletion: () => setIsSaving(false) });
  };
  const shouldLoad = (address: string) => {
    if (!isDocument(address)) return true;
    save(address);
    return false;
  };
  return (
    <>
      <WebPage source={source} title={title} shouldLoad={shouldLoad} {...settings} />
      {isSaving && <PageLoader />}
    </>
  );
}
