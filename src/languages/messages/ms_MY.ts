/*
 * Holds the Malay wording of the messages beside the large table. `setBaseLanguage` builds the
 * lookup from a language's messages and table once, keeps it in `loaded`, and takes it from there
 * when the person comes back to that language. The camera's and the closing page's words reach the
 * platform as an object, the other texts are looked up by path. A text that Malay lacks is taken
 * from English, never from Indonesian, however close the two are.
 */
import type { MessageTable } from '../keys';

/**
 * Rename a key here and its text is no longer found: the lookup asks for the English path and
 * shows the English text instead. A placeholder is filled by its name, so `{{value}}` must stay as
 * it is; `messages.proof` with the value 2 reads "Bukti 2".
 */
const ms_MY: MessageTable = {
  messages: {
    platform: {
      camera: {
        camera: 'Kamera',
        gettingReady: 'Sedang disediakan…',
        firstTime: 'Tanpa cermin mata, topi atau pelitup muka, dan pastikan muka terang',
        nobody: 'Letakkan muka di dalam petak',
        tooFar: 'Datang lebih dekat',
        aside: 'Gerakkan muka ke tengah',
        several: 'Sila pastikan hanya satu muka di dalam petak',
        tooDark: 'Terlalu gelap: terangkan muka',
        keepInSquare: 'Kekalkan muka di dalam petak',
        othersNobody: 'Halakan kamera ke arah muka',
        othersUnmarked: 'Pastikan semua muka masuk dalam foto',
        pressButton: 'Tekan butang untuk mengambil foto',
        takePicture: 'Ambil foto',
        turnCamera: 'Kamera lain',
        saving: 'Menyimpan…',
        notSaved: 'Foto tidak dapat disimpan',
        notSavedHelp: 'Kosongkan sedikit ruang pada peranti ini, kemudian cuba lagi.',
        missing: 'Tiada kamera ditemui',
        missingHelp: 'Sambungkan kamera, kemudian cuba lagi.',
        busy: 'Kamera sedang digunakan',
        busyHelp: 'Tutup aplikasi atau halaman lain yang menggunakannya, kemudian cuba lagi.',
        deniedHelp: 'Benarkan kamera di sebelah alamat halaman ini, kemudian cuba lagi.',
        notLoaded: 'Kamera tidak dapat dimuatkan',
        notLoadedHelp: 'Semak rangkaian, kemudian cuba lagi.',
        tryAgain: 'Cuba lagi',
      },
      closingPage: {
        isClosed: '{{value}} telah ditutup',
        startAgain: 'Mula semula',
      },
    },
    position: {
      denied: 'Akses lokasi ditolak',
      denied_advice: 'Tapak anda ditemui melalui lokasi peranti ini. Benarkan aplikasi ini menggunakannya, kemudian cuba lagi.',
      approximate: 'Lokasi tepat anda diperlukan',
      approximate_advice: 'Aplikasi ini hanya dibenarkan menggunakan lokasi anggaran, yang tidak dapat menunjukkan tapak anda. Benarkan lokasi tepat dalam tetapan aplikasi, kemudian cuba lagi.',
      unavailable: 'Lokasi anda tidak dapat ditemui',
      unavailable_advice: 'Hidupkan lokasi pada peranti ini, kemudian cuba lagi.',
      timeout: 'Pencarian lokasi anda mengambil masa terlalu lama',
      timeout_advice: 'Pergi ke luar atau ke tepi tingkap, kemudian cuba lagi.',
      searching: 'Mencari lokasi anda…',
      saved_without: 'Kehadiran anda disimpan tanpa lokasi kerana lokasi tidak ditemui. Sila hidupkan lokasi anda.',
      needed: 'Lokasi anda tidak ditemui. Sila hidupkan lokasi untuk aplikasi ini, kemudian sahkan muka anda sekali lagi.',
    },
    marking: {
      unknown_shifts: 'Syif anda tidak dapat dimuatkan',
      unreadable: 'Foto tidak dapat dibaca. Sila sahkan muka anda sekali lagi.',
      stored_unreadable: 'Foto kehadiran ini tidak dapat dibaca. Sila tandakan kehadiran anda sekali lagi.',
      not_kept: 'Kehadiran ini tidak dapat dihantar atau disimpan pada telefon ini. Sila tandakan sekali lagi.',
      start_refused: 'Permulaan syif ini ditolak, jadi penamatnya tidak dikira. Sila tambah syif ini pada log kehadiran anda.',
    },
    proof: 'Bukti {{value}}',
    card_picture_failed: 'Gambar kad tidak dapat dimuatkan',
    goes_on: 'Ini masih berjalan. Anda boleh teruskan: jika gagal, anda akan diberitahu.',
  },
};

/**
 * `ms_MY` is the one Malay code in `tables`; another, such as `ms_SG`, has no loader and shows
 * English.
 */
export default ms_MY;
