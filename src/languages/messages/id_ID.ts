/*
 * Holds the Indonesian wording of the messages beside the large table. When a language is chosen,
 * its messages and its table are joined into one map of dotted paths, which `lookUp` reads. A path
 * without a text, or with an empty one, shows in English. The `platform` branch also goes straight
 * to `setPlatformWords`, past `lookUp`, so that fallback to English doesn't cover it there.
 */
import type { MessageTable } from '../keys';

/**
 * Only the words are translated; the names and their nesting stay as in English, because the paths
 * are built from them: `timeout_advice` under `position` is found as
 * `messages.position.timeout_advice`. `{{value}}` has to stay too, though it may move within its
 * sentence: `messages.proof` with the value 3 reads "Bukti 3".
 */
const id_ID: MessageTable = {
  messages: {
    platform: {
      camera: {
        camera: 'Kamera',
        gettingReady: 'Menyiapkan…',
        firstTime: 'Tanpa kacamata, topi, atau masker, dan wajah harus terang',
        nobody: 'Posisikan wajah di dalam kotak',
        tooFar: 'Mendekatlah',
        aside: 'Geser wajah ke tengah',
        several: 'Pastikan hanya satu wajah di dalam kotak',
        tooDark: 'Terlalu gelap: terangi wajah',
        keepInSquare: 'Jaga wajah tetap di dalam kotak',
        othersNobody: 'Arahkan kamera ke wajah',
        othersUnmarked: 'Pastikan semua wajah masuk dalam foto',
        pressButton: 'Tekan tombol untuk mengambil foto',
        takePicture: 'Ambil foto',
        turnCamera: 'Kamera lain',
        saving: 'Menyimpan…',
        notSaved: 'Foto tidak dapat disimpan',
        notSavedHelp: 'Kosongkan sedikit ruang di perangkat ini, lalu coba lagi.',
        missing: 'Kamera tidak ditemukan',
        missingHelp: 'Hubungkan kamera, lalu coba lagi.',
        busy: 'Kamera sedang digunakan',
        busyHelp: 'Tutup aplikasi atau halaman lain yang menggunakan kamera, lalu coba lagi.',
        deniedHelp: 'Izinkan kamera di samping alamat halaman ini, lalu coba lagi.',
        notLoaded: 'Kamera tidak dapat dimuat',
        notLoadedHelp: 'Periksa jaringan, lalu coba lagi.',
        tryAgain: 'Coba lagi',
      },
      closingPage: {
        isClosed: '{{value}} telah ditutup',
        startAgain: 'Mulai lagi',
      },
    },
    position: {
      denied: 'Akses lokasi ditolak',
      denied_advice: 'Lokasi kerja Anda ditemukan melalui lokasi perangkat ini. Izinkan aplikasi ini menggunakannya, lalu coba lagi.',
      approximate: 'Lokasi akurat Anda diperlukan',
      approximate_advice: 'Aplikasi ini hanya boleh menggunakan perkiraan lokasi, yang tidak dapat menunjukkan lokasi kerja Anda. Izinkan lokasi akurat di setelan aplikasi, lalu coba lagi.',
      unavailable: 'Lokasi Anda tidak ditemukan',
      unavailable_advice: 'Aktifkan lokasi di perangkat ini, lalu coba lagi.',
      timeout: 'Pencarian lokasi Anda terlalu lama',
      timeout_advice: 'Pergilah ke luar ruangan atau ke dekat jendela, lalu coba lagi.',
      searching: 'Mencari lokasi Anda…',
      saved_without: 'Kehadiran Anda disimpan tanpa lokasi karena lokasi tidak ditemukan. Silakan aktifkan lokasi Anda.',
      needed: 'Lokasi Anda tidak ditemukan. Silakan aktifkan lokasi untuk aplikasi ini, lalu verifikasi wajah Anda lagi.',
    },
    marking: {
      unknown_shifts: 'Shift Anda tidak dapat dimuat',
      unreadable: 'Foto tidak dapat dibaca. Silakan verifikasi wajah Anda lagi.',
      stored_unreadable: 'Foto kehadiran ini tidak dapat dibaca. Silakan tandai kehadiran Anda lagi.',
      not_kept: 'Kehadiran ini tidak dapat dikirim maupun disimpan di ponsel ini. Silakan tandai lagi.',
      start_refused: 'Awal shift ini ditolak, jadi akhir shift juga tidak dihitung. Silakan tambahkan shift ini ke data kehadiran Anda.',
    },
    proof: 'Bukti {{value}}',
    card_picture_failed: 'Gambar kartu tidak dapat dimuat',
    goes_on: 'Ini masih berjalan. Anda dapat melanjutkan: jika gagal, Anda akan diberi tahu.',
  },
};

/**
 * The outer `messages` level belongs to the export: the paths begin with it, and `show` reads the
 * platform's words from `messages.messages.platform`.
 */
export default id_ID;
