namespace Veltrane.Client;

// The player's office: rooms, and who lives in them.
public static partial class ZVCPacketHandlersLobby
{
    static ZVCOfficeData? Office => UserData?.OfficeData;

    public static void OnRecv(ZVMPacket_OFFICE_OPEN_SECTION_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && UserData is { } user)
        {
            user.m_InventoryData.UpdateItemInfo(sPacket.costItems);
            user.OfficeData.UpdateSectionData(sPacket.sectionId, sPacket.newRooms);
            // TODO(ZVCUIOfficeMapFront): UpdateSectionLockState(sectionId), and the minimap's UpdateRoomStateInSection(sectionId)
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_OPEN_ROOM_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && UserData is { } user)
        {
            user.m_InventoryData.UpdateItemInfo(sPacket.costItems);
            user.OfficeData.UpdateRoomData(sPacket.room);
            // TODO(ZVCUIOfficeMapFront): the minimap's UpdateRoomStateAll()
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_SET_ROOM_NAME_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            Office?.UpdateRoomData(sPacket.room);
            // TODO(ZVCUIOfficeMapFront): the minimap's UpdateRoomInfo(room)
            // TODO(ZVCUIPopupOfficeMemberEdit): UpdateRoomName(room.name) while it is open
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_SET_ROOM_UNIT_ACK sPacket)
    {
        if (!Check(sPacket.errorCode))
        {
            return;
        }

        UserData?.m_ArmyData.UpdateUnitData(sPacket.units);
        sPacket.rooms.ForEach(static room => Office?.UpdateRoomData(room));
        // TODO(ZVCUIOfficeMapFront): while it is open, the minimap's UpdateRoomInfo(room) for each
        // TODO(ZVCUIOffice): OnRoomUnitUpdated() while it is open
        Prompts.Say("SI_DP_OFFICE_ASSIGN_COMPLETE");
    }

    public static void OnRecv(ZVMPacket_OFFICE_TAKE_HEART_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && sPacket.unit is { } unit)
        {
            UserData?.m_ArmyData.UpdateData(unit);
            // TODO(ZVCUIOffice): OnUnitTakeHeart(unit) while it is open
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_PARTY_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && UserData is { } user)
        {
            user.m_ArmyData.UpdateUnitData(sPacket.units);
            user.m_InventoryData.UpdateItemInfo(sPacket.costItems);
            user.GetReward(sPacket.rewardData);
            // TODO(ZVCUIOffice): while it is open, its OnPartyFinished in place of null
            ZVCUIPopupOfficePartyStart.Instance?.Open(sPacket.rewardData, sPacket.units, null);
        }
    }
}
