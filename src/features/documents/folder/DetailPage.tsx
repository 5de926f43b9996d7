/*
 * Lists the documents of the opened folder under a heading, and lets each be viewed or downloaded.
 * `useDocumentCenter` holds the state and does the work; the page passes presses to it and shows
 * what comes back. While a document is awaited a spinner lies over the list, and a popup from the
 * hook opens the bottom sheet that names the saved file's place.
 */
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { TeamHeader } from '@/ui/kit/header/TeamHeader';
import { Loading } from '@/ui/kit/loaders/Loading';
import { BottomSlider } from '@/ui/kit/overlays/BottomSlider';
import { atHand } from '@/ui/kit/page/loads';
import { Page } from '@/ui/kit/page/Page';
import { PagedList } from '@/ui/kit/page/PagedList';
import { texts } from '@/ui/kit/page/texts';
import { colors, font, size } from '@/ui/theme';
import { folderNameOf, getReceivedDate } from '../folders';
import type { DocumentFolder } from '../types';
import { FileItem } from './FileItem';
import { PopupDoc } from './PopupDoc';
import { useDocumentCenter } from './useDocumentCenter';

/** The documents of one category, to view and to keep. */
export default function DetailPage() {
  // `data` is the folder that came with the navigation, so the list is there at the first draw;
  // `loading` speaks of the documents being fetched, not of the list. `popup` drives both the
  // sheet and its content: `closePopup` sets it to undefined, which closes the sheet and removes
  // the card in one step. The row asks for mode 'V' and its download button for 'D'.
  const { data, loading, popup, closePopup, downloadFile } = useDocumentCenter();
  return (
    <Page header={<TeamHeader isBack />}>
      <PagedList
        {...atHand}
        rows={data.list}
        idOf={({ documentId }) => documentId}
        header={<About folder={data} />}
        contentContainerStyle={styles.content}
        renderItem={({ item }) => (
          <FileItem
            fileName={item.name}
            timingText={getReceivedDate(item.updatedTimeStamp)}
            docType={item.documentType}
            onViewPress={() => void downloadFile('V', item)}
            onDownloadPress={() => void downloadFile('D', item)}
          />
        )}
      />
      {loading && (
        <Loading style={styles.cover}>
          <ActivityIndicator size="large" color={colors.darkBlack} />
        </Loading>
      )}
      <BottomSlider
        isOpen={popup !== undefined}
        isPotrait
        hasOwnScroll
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

/**
 * Passed as the list's header, so it's part of the list rather than of the fixed page header. An
 * empty description leaves out its whole sentence, including the translated beginning, which would
 * make no sense alone. The count is the length of the list, so an empty folder shows 0.
 */
function About({ folder }: { folder: DocumentFolder }) {
  const translate = useTranslate();
  return (
    <View style={styles.about}>
      <Text accessibilityRole="header" style={styles.title}>
        {folderNameOf(folder)}
      </Text>
      {!!folder.desc && (
        <Text numberOfLines={4} style={texts.detail}>
          {translate('fendra_app.document_center.you_can_access')} {folder.desc}.
        </Text>
      )}
      <Text style={[texts.heading, styles.count]}>
        {folder.list.length} {translate('fendra_app.document_center.documents')}
      </Text>
    </View>
  );
}

/**
 * The sheet is transparent and pushes its content to the lower edge, because `PopupDoc` brings its
 * own white card with rounded corners.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: size[16], paddingBottom: 85 },
  about: { gap: size[8], paddingBottom: size[8] },
  title: { color: colors.navyBlue, ...font.interBold, fontSize: size[24], textTransform: 'capitalize' },
  count: { marginTop: size[8] },
  // The way back stays free.
  cover: {
    position: 'absolute',
    top: size[64],
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none', // another document can be opened meanwhile
  },
  // Lets presses above the card through to the dimmed page, which closes it.
  sheet: { justifyContent: 'flex-end', backgroundColor: colors.transparent, pointerEvents: 'box-none' },
});
