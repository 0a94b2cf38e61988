namespace Veltrane.Client;

public sealed partial class ZVCDiveGame
{
    /// <summary>The choice that is being answered; -1 for none of them.</summary>
    int m_LastSelectedArtifactSlotIndex = -1;

    public void SetLastSelectedArtifactSlotIndex(int index) => m_LastSelectedArtifactSlotIndex = index;

    public void OnRecv(ZVMPacket_DIVE_MOVE_FORWARD_ACK sPacket)
    {
        // TODO(ZVCDGArrival): the ship moves, and what has changed is shown when it arrives
        GetDiveGameData()?.UpdateDataByMove(sPacket.diveSyncData);
    }

    // TODO(ZVCDiveGameUnit): the squad's ship goes, and the next takes the lead
    public void OnRecv(ZVMPacket_DIVE_SUICIDE_ACK sPacket) { }

    // TODO(ZVCPopupDiveArtifactGet): the artifact flies into the list
    public void OnRecv(ZVMPacket_DIVE_SELECT_ARTIFACT_ACK sPacket) { }

    // TODO(ZVCDiveGame): DoNextThingByAuto, or the waiting move is called off
    public void OnRecv(ZVMPacket_DIVE_AUTO_ACK sPacket) { }

    public void OnRecv(ZVMPacket_DIVE_EXPIRE_NOT sPacket)
    {
        if (ZVMDiveTemplet.Find(sPacket.stageID) is { } stage)
        {
            DiveWays.LeaveOver(stage.IsEventDive);
        }
    }
}
