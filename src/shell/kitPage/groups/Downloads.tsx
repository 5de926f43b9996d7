/*
 * Offers two buttons that pass the same signed address to two download services, and shows below
 * them how many times the services have called back.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { config } from '@/platform/config';
import { downloadFile, downloadS3PDFFile } from '@/services/downloads';
import { AppButton } from '@/ui/kit';
import { Filling, Sample } from '../Sample';

const signedUrl = `${config.REACT_APP_CLOUND_FRONT_URL}/signed/Letter.pdf?signature=demo`;

export function Downloads() {
  const [ended, setEnded] = useState(0);
  // Adds to the latest count through an updater, so two downloads started from the same render and
  // ending close together still add 2, not 1.
  const count = () => setEnded((before) => before + 1);
  return (
    <Sample name="Files behind signed addresses">
      <View style={{ gap: 8 }}>
        <AppButton text="Save by downloadS3PDFFile" onClick={() => downloadS3PDFFile({ signedUrl, filename: 'Payslip' }, count)} />
        <AppButton
          text="Show by downloadFile"
          onClick={() => downloadFile({ signedUrl, filename: 'Letter.pdf', fileType: 'application/pdf' }, count)}
        />
      </View>
      <Filling>{ended} ended</Filling>
    </Sample>
  );
}
