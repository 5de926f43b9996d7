/*
 * Draws one declared item: a heading, the declared amount, the approved amount once the status is
 * APPROVED, and the row of proofs. Both amounts are picked per kind of item by amountsOf, so this
 * component reads no amount field itself. Proofs without a signedUrl get no tile. A picked
 * document goes back up through onUpload to uploadProofs, together with the year, client and item.
 */
import { StyleSheet, Text, View } from 'react-native';
import { listIn } from '@/services/requests';
import type { DeclaredTaxItem } from '@/store/types';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';
import { uploadProofs } from '../service/proofs';
import { renderApprovedAmount, renderDeclaredAmount } from './amounts';
import { RenderProofImages } from './RenderProofImages';

interface DeclaredItemProps {
  /**
   * Handed on whole to uploadProofs, which names the form part after its internalName and compares
   * later proof counts with its fileURI.
   */
  item: DeclaredTaxItem;
  year: string;
  clientId: string | number;
}

/** A declared item with its amounts and proofs. */
export const DeclaredItem = ({ item, year, clientId }: DeclaredItemProps) => (
  <View style={styles.item}>
    <Text accessibilityRole="header" style={texts.heading}>{[item.sectionDisplayName, item.displayName].filter(Boolean).join(' - ')}</Text>
    <View style={styles.amounts}>
      <View style={styles.column}>
        <Text style={texts.small}>Declared</Text>
        <Text style={[texts.label, styles.amount]}>{renderDeclaredAmount(item)}</Text>
      </View>
      <View style={styles.column}>
        {item.status === 'APPROVED' && (
          <>
            <Text style={[texts.small, styles.approvedCaption]}>Approved</Text>
            <Text style={[texts.label, styles.amount, styles.approved]}>{renderApprovedAmount(item)}</Text>
          </>
        )}
      </View>
    </View>
    <RenderProofImages
      addresses={listIn(item.fileURI).flatMap(({ signedUrl }) => signedUrl ?? [])}
      onUpload={(document) => uploadProofs({ year, clientId, item, document })}
    />
  </View>
);

/**
 * Both columns take flex 1, so the declared amount stays at half width while the approved column
 * is empty.
 */
const styles = StyleSheet.create({
  item: { gap: size[12], padding: size[16], borderBottomWidth: 1, borderBottomColor: colors.borderColor },
  amounts: { flexDirection: 'row', gap: size[16] },
  column: { flex: 1, gap: size[4] },
  amount: { minHeight: size[44], padding: size[12], borderRadius: size[8], backgroundColor: colors.blackFive },
  approvedCaption: { color: colors.successGreen },
  approved: { backgroundColor: colors.fadeGreen },
});
