/*
 * Plays through a share with two boxes, a question and then a confirmation, and only logs the
 * picture paths.
 */
using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;

namespace Veltrane.Client;

public sealed partial class ZVCPMNone
{
    /// <summary>Shares with nobody, but asks as if it did.</summary>
    public sealed class MarketingNone : ZVCPMMarketing
    {
        public override void TrySnsShare(SNS_SHARE_TYPE sst, string capturePath, string thumbnailPath, OnComplete? onComplete)
        {
            Log.Debug($"TrySnsShare : {capturePath} / {thumbnailPath}");
            var title = ZVCStringTable.GetString("SI_DP_NOTICE");
            ZVCPopupOKCancel.OpenOKCancelBox(title, "이걸로 공유함?", () => ZVCPopupOKCancel.OpenOKBox(title, "공유했소", Finish), Finish);

            // Both boxes end here, so NPRC_OK does not tell whether the player agreed.
            void Finish() => onComplete?.Invoke(NPRC_OK);
        }
    }
}
