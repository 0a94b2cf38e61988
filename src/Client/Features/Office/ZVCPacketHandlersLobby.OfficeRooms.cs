namespace Veltrane.Client;

// The player's office: rooms, and who lives in them.
public static partial class ZVCPacketHandlersLobby
{
    static ZVCOfficeData? Office => UserData?.OfficeData;

    static IOfficeMinimap? Minimap => ZVCUIOfficeMapFront.LoadedInstance?.GetCurrentMinimap();

    public static void OnRecv(ZVMPacket_OFFICE_OPEN_SECTION_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && UserData is { } user)
        {
            user.m_InventoryData.UpdateItemInfo(sPacket.costItems);
            user.OfficeData.UpdateSectionData(sPacket.sectionId, sPacket.newRooms);
            ZVCUIOfficeMapFront.LoadedInstance?.UpdateSectionLockState(sPacket.sectionId);
            Minimap?.UpdateRoomStateInSection(sPacket.sectionId);
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_OPEN_ROOM_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && UserData is { } user)
        {
            user.m_InventoryData.UpdateItemInfo(sPacket.costItems);
            user.OfficeData.UpdateRoomData(sPacket.room);
            Minimap?.UpdateRoomStateAll();
            ZVCUIOfficeMapFront.LoadedInstance?.m_officeUpsideMenu.UpdateMinimapRoomInfo();
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_SET_ROOM_NAME_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            Office?.UpdateRoomData(sPacket.room);
            Minimap?.UpdateRoomInfo(sPacket.room);
            ZVCUIPopupOfficeMemberEdit.OpenedInstance?.UpdateRoomName(sPacket.room.name ?? "");
            ZVCUIOffice.OpenedInstance?.OnRoomRenamed();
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
        sPacket.rooms.ForEach(static room => Minimap?.UpdateRoomInfo(room));
        ZVCUIOffice.OpenedInstance?.OnRoomUnitUpdated();
        Prompts.Report("SI_DP_OFFICE_ASSIGN_COMPLETE");
    }

    public static void OnRecv(ZVMPacket_OFFICE_TAKE_HEART_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && sPacket.unit is { } unit)
        {
            UserData?.m_ArmyData.UpdateData(unit);
            ZVCUIOffice.OpenedInstance?.OnUnitTakeHeart(unit);
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_PARTY_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && UserData is { } user)
        {
            user.m_ArmyData.UpdateUnitData(sPacket.units);
            user.m_InventoryData.UpdateItemInfo(sPacket.costItems);
            user.GetReward(sPacket.rewardData);
            ZVCUIPopupOfficePartyStart.Instance?.Open(
                sPacket.rewardData,
                sPacket.units,
                static party => ZVCUIOffice.OpenedInstance?.OnPartyFinished(party)
            );
        }
    }
}
