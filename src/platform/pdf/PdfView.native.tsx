/*
 * Downloads the document into a cache folder made for this one effect, then hands the file's
 * address to the native renderer. A new address or an unmount runs the cleanup, which deletes the
 * folder, and `isLeft` tells that to a download still under way.
 */
import { Directory, File, Paths } from 'expo-file-system';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import PdfRendererView from 'react-native-pdf-renderer';
import type { PdfViewProps } from './types';

/** Pages can be drawn from a file alone. It is gone with the view. */
function useFetched({ address, onLoad, onError }: PdfViewProps) {
  const [file, setFile] = useState<File>();
  const show = useEffectEvent((fetched: File) => {
    setFile(fetched);
    onLoad();
  });
  const fail = useEffectEvent(onError);
  useEffect(() => {
    // The random part keeps two views of the same address apart, so one's cleanup can't delete the
    // other's file.
    const folder = new Directory(Paths.cache, 'pdf', String(Math.random()));
    let isLeft = false;
    const remove = () => folder.exists && folder.delete();
    folder.create({ intermediates: true });
    // A download may end after the cleanup: its file is then deleted instead of shown, and its
    // failure goes unreported.
    File.downloadFileAsync(address, new File(folder, 'document.pdf')).then(
      (fetched) => (isLeft ? remove() : show(fetched)),
      () => isLeft || fail(),
    );
    return () => {
      isLeft = true;
      remove();
    };
  }, [address]);
  return file;
}

export function PdfView(props: PdfViewProps) {
  const { onError, label, style } = props;
  const file = useFetched(props);
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={label} style={style}>
      {file && <PdfRendererView source={file.uri} onError={onError} />}
    </View>
  );
}
