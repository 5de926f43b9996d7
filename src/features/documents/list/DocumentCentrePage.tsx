/*
 * Loads the documents once it is settled who the user is, groups them into folders and shows a
 * card for each. PageBody gets the loading, error and empty states from useFolders, and its scroll
 * events feed the toolbar through scrollY. Opening a folder passes its documents along, so the
 * next page starts with the list already loaded here.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/languages';
import { createEvent } from '@/services/events';
import { useAppSelector } from '@/store';
import { selectEmployeeId, selectOrgId, useErrorOf } from '@/store/selectors';
import { Page } from '@/ui/kit/page/Page';
import { PageBody } from '@/ui/kit/page/PageBody';
import { usePages } from '@/ui/kit/page/usePages';
import { size } from '@/ui/theme';
import { getUniqueDateString, toFolders } from '../folders';
import { getDocumentsList } from '../service';
import type { DocumentFolder } from '../types';
import { CollapsibleToolbarComponent } from './CollapsibleToolbarComponent';
import { DocumentCard } from './DocumentCard';
import { NoDocuments } from './NoDocuments';

/** The person's documents, a folder for each category. */
export default function DocumentCentrePage() {
  useTranslate(); // the folders' names follow the language
  const navigation = useNavigation();
  // Created once and kept for the life of the page; a new value on each render would cut the
  // toolbar off from the scrolling.
  const [scrollY] = useState(() => new Animated.Value(0));
  // Taken once when the page mounts, so the folders opened from it share one string.
  const [uniqueString] = useState(getUniqueDateString);
  const { rows, onLoad, ...loads } = useFolders();

  const open = (folder: DocumentFolder) => {
    createEvent('ZV_profile_my_documents_folder', { folder_name: folder.title });
    navigation.navigate('DocumentDetail', { data: folder, uniqueString });
  };
  // Titles can serve as keys because toFolders makes one folder for each category.
  return (
    <Page header={<CollapsibleToolbarComponent scrollY={scrollY} navigation={navigation} />}>
      <PageBody
        isLoading={loads.isLoading}
        error={loads.error}
        onLoad={onLoad}
        isEmpty={rows.length === 0}
        empty={<NoDocuments />}
        header={<View style={styles.underToolbar} />}
        contentStyle={styles.folders}
        onScroll={({ nativeEvent }) => scrollY.setValue(nativeEvent.contentOffset.y)}
      >
        {rows.map((folder) => (
          <DocumentCard key={folder.title} folder={folder} onPressDoc={() => open(folder)} />
        ))}
      </PageBody>
    </Page>
  );
}

function useFolders() {
  const orgId = useAppSelector(selectOrgId);
  const empId = useAppSelector(selectEmployeeId);
  // A failed user load counts as settled too: getDocumentsList then rejects for want of ids,
  // instead of the page waiting for ids that may not come.
  const isUserSettled = Boolean(useErrorOf('user', 'userData') || (orgId && empId));
  const pages = usePages(async () => ({ rows: toFolders(await getDocumentsList({ orgId, empId })), hasMore: false }));
  const { onLoad } = pages;
  // Loads again when either id changes. onLoad has to keep its identity between renders, or each
  // render would start another load.
  useEffect(() => {
    if (isUserSettled) onLoad();
  }, [isUserSettled, orgId, empId, onLoad]);
  return pages;
}

/**
 * The toolbar lies over the content, so this spacer clears its full height of 200 and leaves 10
 * more.
 */
const styles = StyleSheet.create({
  underToolbar: { height: 210 },
  folders: { gap: size[16], paddingHorizontal: size[16], paddingBottom: 90 },
});
