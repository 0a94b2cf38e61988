using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Client;

/// <summary>An artifact that is carried: what it is, and what it does.</summary>
public sealed class ZVCUIDiveGameArtifactSlot : Component
{
    public ZVCUISlot m_ZVCUISlot = null!;
    public Label m_lbName = null!;
    public Label m_lbDesc = null!;

    public void InitUI() => m_ZVCUISlot.Init();

    /// <summary>None leaves the place empty.</summary>
    public void SetData(ZVMDiveArtifactTemplet? artifact)
    {
        m_ZVCUISlot.Object.SetActive(artifact is not null);
        m_lbName.Text = artifact?.ArtifactName_Translated ?? "";
        m_lbDesc.Text = artifact?.ArtifactMiscDesc_1_Translated ?? "";
        if (artifact is not null)
        {
            m_ZVCUISlot.SetDiveArtifactData(SlotData.MakeDiveArtifactData(artifact.ArtifactID, 1), false, false, false, null);
            m_ZVCUISlot.SetOnClickAction(SlotClickType.Tooltip);
        }
    }
}
