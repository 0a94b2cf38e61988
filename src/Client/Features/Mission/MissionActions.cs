namespace Veltrane.Client;

public static class MissionActions
{
    extension(ZVMMissionTemplet mission)
    {
        public void Claim() =>
            ZVCPacketSender.Send_ZVMPacket_MISSION_COMPLETE_REQ(mission.m_MissionTabId, mission.m_GroupId, mission.m_MissionID);

        /// <summary>Goes where the mission can be done.</summary>
        public void Follow() => ZVCContentManager.MoveToShortCut(mission.m_ShortCutType, mission.m_ShortCut);
    }
}
