import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { TeamHeader } from '@/ui/kit/header/TeamHeader';
import { BottomSlider } from '@/ui/kit/overlays/BottomSlider';
import { Page } from '@/ui/kit/page/Page';
import { texts } from '@/ui/kit/page/texts';
import { colors, font, size } from '@/ui/theme';
import { folderNameOf, getReceivedDate } from '../folders';
import { FileItem } from './FileItem';
import { PopupDoc } from './PopupDoc';
import { useDocumentCenter } from './useDocumentCenter';

/** The documents of one category, to view and to keep. */
export default function DetailPage() {
  const translate = useTranslate();
  const { data, loading, popup, closePopup, downloadFile } = useDocumentCenter();
  return (
    <Page header={<TeamHeader isBack />}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" style={styles.title}>
          {folderNameOf(data)}
        </Text>
        {!!data.desc && (
          <Text style={texts.detail}>
            {translate('fendra_app.document_center.you_can_access')} {data.desc}.
          </Text>
        )}
        <Text style={[texts.heading, styles.count]}>
          {data.list.length} {translate('fendra_app.document_center.documents')}
        </Text>
        {data.list.map((document) => (
          <FileItem
            key={document.documentId}
            fileName={document.name}
            timingText={getReceivedDate(document.updatedTimeStamp)}
            docType={document.documentType}
            onViewPress={() => void downloadFile('V', document)}
            onDownloadPress={() => void downloadFile('D', document)}
          />
        ))}
      </ScrollView>
      {loading && (
        <View role="progressbar" accessibilityLabel={translate('fendra_app.tavrel_and_shifts.loading')} style={styles.cover}>
          <ActivityIndicator size="large" color={colors.darkBlack} />
        </View>
      )}
      <BottomSlider
        isOpen={popup !== undefined}
        isPotrait
        sliderHeight={0.6}
        sliderStyles={styles.sheet}
        label={popup?.title}
        onClose={closePopup}
        outerPress={closePopup}
      >
        {popup && <PopupDoc data={popup} onClose={closePopup} />}
      </BottomSlider>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: size[8], paddingHorizontal: size[16], paddingBottom: 85 },
  title: { color: colors.navyBlue, ...font.interBold, fontSize: size[24], textTransform: 'capitalize' },
  count: { marginTop: size[8] },
  // The way back stays free.
  cover: { position: 'absolute', top: size[64], bottom: 0, left: 0, right: 0, alignItems: 'center', justifyContent: 'center' },
  // Above the card it lets presses through to the dimmed page, which close it.
  sheet: { justifyContent: 'flex-end', backgroundColor: colors.transparent, pointerEvents: 'box-none' },
});
