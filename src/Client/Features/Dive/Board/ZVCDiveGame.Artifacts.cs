namespace Veltrane.Client;

// One of three artifacts flies from the choice into the list.
public sealed partial class ZVCDiveGame
{
    /// <summary>The choice that is being answered; -1 for none of them.</summary>
    int m_LastSelectedArtifactSlotIndex = -1;

    public void SetLastSelectedArtifactSlotIndex(int index) => m_LastSelectedArtifactSlotIndex = index;

    public void OnRecv(ZVMPacket_DIVE_SELECT_ARTIFACT_ACK _)
    {
        if (m_LastSelectedArtifactSlotIndex < 0)
        {
            ZVCPopupDiveArtifactGet.LoadedInstance?.FinishSkip();
            m_ZVCDiveGameHUD.m_ZVCDiveGameHUDArtifact.RefreshInvenry();
        }
        else
        {
            ZVCPopupDiveArtifactGet.OpenedInstance?.PlayOutroAni(m_LastSelectedArtifactSlotIndex);
            m_ZVCDiveGameHUD.m_ZVCDiveGameHUDArtifact.SetDummySlot();
        }
    }

    /// <summary>The list has made room: the artifact now knows where to fly.</summary>
    public void OnFinishScrollToArtifactDummySlot() =>
        ZVCPopupDiveArtifactGet.OpenedInstance?.SetEffectDestPos(m_ZVCDiveGameHUD.m_ZVCDiveGameHUDArtifact.GetLastItemSlotImgPos());

    public void OnArtifactEffectExplode()
    {
        var list = m_ZVCDiveGameHUD.m_ZVCDiveGameHUDArtifact;
        list.InvalidDummySlot();
        list.RefreshInvenry();
        list.UpdateTotalViewTextUI();
    }

    void OfferArtifacts(bool isAuto)
    {
        if (GetDiveGameData()?.Player?.PlayerBase.ReservedArtifacts is { } offered && ZVCPopupDiveArtifactGet.Instance is { } popup)
        {
            popup.InitUI(OnArtifactEffectExplode, OnFinishScrollToArtifactDummySlot);
            popup.Open(offered, isAuto, Resume);
        }
    }
}
