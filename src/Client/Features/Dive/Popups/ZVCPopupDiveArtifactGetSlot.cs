/*
 * Shows one offered artifact with its effect and its return price, and sends the request when it
 * is taken. InitUI gives the slot its place once, SetData changes the artifact with each offer,
 * and OnClickSelect serves both the button and the popup's own choice.
 */
using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Client;

/// <summary>An artifact that can be taken.</summary>
public sealed class ZVCPopupDiveArtifactGetSlot : Component
{
    /// <summary>
    /// The place in the popup's list, -1 until InitUI. The board is given it when the artifact is
    /// taken.
    /// </summary>
    int m_Index = -1;
    ZVMDiveArtifactTemplet? artifact;

    public ZVCUISlot m_ZVCUISlot = null!;
    public Label m_lbArtifactName = null!;
    public Label m_lbArtifactDesc = null!;
    public ZVCUIComStateButton m_csbtnSelect = null!;
    public SceneObject m_objNormal = null!;
    public SceneObject m_objNoMoreExistArtifact = null!;
    public Label m_lbReturnItemCount = null!;
    public Image m_imgReturnItemIcon = null!;

    public void InitUI(int index)
    {
        m_Index = index;
        m_ZVCUISlot.Init();
        m_ZVCUISlot.SetUseBigImg(true);
        ZVCUtil.SetBindFunction(m_csbtnSelect, OnClickSelect);
    }

    /// <summary>None: fewer were found than there are places.</summary>
    public void SetData(ZVMDiveArtifactTemplet? artifact)
    {
        // Stored even when null, so that an empty place does not keep the artifact of an earlier
        // offer and OnClickSelect ignores it.
        this.artifact = artifact;
        m_objNormal.SetActive(artifact is not null);
        m_objNoMoreExistArtifact.SetActive(artifact is null);
        if (artifact is null)
        {
            return;
        }

        m_lbArtifactName.Text = artifact.ArtifactName_Translated;
        m_lbArtifactDesc.Text = artifact.ArtifactMiscDesc_1_Translated;
        m_ZVCUISlot.SetDiveArtifactData(SlotData.MakeDiveArtifactData(artifact.ArtifactID, 1), false, false, false, null);
        m_lbReturnItemCount.Text = $"{artifact.ReturnPrice:N0}";
        m_imgReturnItemIcon.Sprite = ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(ZVMCommonConst.DiveArtifactReturnItemId);
    }

    public void OnClickSelect()
    {
        if (artifact is null)
        {
            return;
        }

        ZVCPacketSender.Send_ZVMPacket_DIVE_SELECT_ARTIFACT_REQ(artifact.ArtifactID);
        ZVCDiveGame.OpenedInstance?.SetLastSelectedArtifactSlotIndex(m_Index);
        // Stops the timer, which could otherwise send a second choice while the first is waiting
        // for its answer.
        ZVCPopupDiveArtifactGet.OpenedInstance?.InvalidAuto();
    }
}
