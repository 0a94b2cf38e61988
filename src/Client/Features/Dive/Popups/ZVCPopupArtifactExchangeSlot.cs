/*
 * Fills one cell of the exchange list from an artifact's id, with the artifact on one side and the
 * returned item's icon and amount on the other.
 */
using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Client;

/// <summary>An artifact, and what it is worth.</summary>
public sealed class ZVCPopupArtifactExchangeSlot : Component
{
    public ZVCUISlot m_ZVCUISlot = null!;
    public Image m_imgGetMiscItemIcon = null!;
    public Label m_lbGetMiscItemCount = null!;

    public void SetData(int artifactID)
    {
        m_ZVCUISlot.SetDiveArtifactData(SlotData.MakeDiveArtifactData(artifactID, 1), false, false, false, null);
        m_ZVCUISlot.SetOnClickAction(SlotClickType.Tooltip);
        m_imgGetMiscItemIcon.Sprite = ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(ZVMCommonConst.DiveArtifactReturnItemId);
        // An id without a templet leaves the amount label as it was.
        if (ZVMDiveArtifactTemplet.Find(artifactID) is { } artifact)
        {
            m_lbGetMiscItemCount.Text = $"{artifact.ReturnPrice:N0}";
        }
    }
}
