namespace Veltrane.Client;

// What has turned up beside a city, and is given up or over.
public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_WORLDMAP_REMOVE_EVENT_DUNGEON_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && UserData?.m_WorldmapData.GetCityData(sPacket.cityID) is { } city)
        {
            city.worldMapEventGroup.Clear();
            ZVC_SCEN_WORLDMAP.OnRecv(sPacket);
        }
    }

    /// <summary>The raid or the dive itself goes with it.</summary>
    public static void OnRecv(ZVMPacket_WORLDMAP_EVENT_CANCEL_ACK sPacket)
    {
        // Also when it has ended meanwhile: then there is nothing left to confirm.
        ZVCPopupWorldmapEventOKCancel.CheckInstanceAndClose();
        if (!Check(sPacket.errorCode) || UserData is not { } user || user.m_WorldmapData.GetCityData(sPacket.cityID) is not { } city)
        {
            return;
        }

        var lost = city.worldMapEventGroup;
        switch (ZVMWorldMapEventTemplet.Find(lost.worldmapEventID)?.eventType)
        {
            case ZVM_WORLDMAP_EVENT_TYPE.WET_RAID:
                ScenManager.GetZVCRaidDataMgr().Remove(lost.eventUid);
                break;
            case ZVM_WORLDMAP_EVENT_TYPE.WET_DIVE when user.m_DiveGameData?.DiveUid == lost.eventUid:
                user.ClearDiveGameData();
                break;
        }

        lost.Clear();
        ZVC_SCEN_WORLDMAP.OnRecv(sPacket);
    }
}
