namespace Veltrane.Client;

// Furniture, finishes and presets of the player's office. Each reply brings the room as it now is.
public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_OFFICE_SET_ROOM_FLOOR_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            TakeRoom(sPacket.room, sPacket.updatedUnits);
            ZVCUIOffice.OpenedInstance?.OnApplyDecoration(sPacket.room.floorInteriorId);
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_SET_ROOM_WALL_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            TakeRoom(sPacket.room, sPacket.updatedUnits);
            ZVCUIOffice.OpenedInstance?.OnApplyDecoration(sPacket.room.wallInteriorId);
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_SET_ROOM_BACKGROUND_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            TakeRoom(sPacket.room, sPacket.updatedUnits);
            ZVCUIOffice.OpenedInstance?.OnApplyDecoration(sPacket.room.backgroundId);
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_ADD_FURNITURE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            TakeRoom(sPacket.room, sPacket.updatedUnits, sPacket.changedInterior);
            ZVCUIOffice.OpenedInstance?.OnAddFurniture(sPacket.room.id, sPacket.furniture);
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_UPDATE_FURNITURE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            TakeRoom(sPacket.room, []);
            ZVCUIOffice.OpenedInstance?.OnFurnitureMove(sPacket.room.id, sPacket.furniture);
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_REMOVE_FURNITURE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            TakeRoom(sPacket.room, sPacket.updatedUnits, sPacket.changedInterior);
            ZVCUIOffice.OpenedInstance?.OnRemoveFurniture(sPacket.room.id, sPacket.furnitureUid);
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_CLEAR_ALL_FURNITURE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            TakeRoom(sPacket.room, sPacket.updatedUnits, [.. sPacket.changedInteriors]);
            ZVCUIOffice.OpenedInstance?.OnRemoveAllFurnitures(sPacket.room.id);
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_PRESET_APPLY_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            TakeRoom(sPacket.room, sPacket.updatedUnits, [.. sPacket.changedInteriors]);
            ZVCUIOffice.OpenedInstance?.OnApplyPreset(sPacket.room);
            TellWhetherAllFits(Office?.GetPreset(sPacket.presetId), sPacket.room);
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_PRESET_APPLY_THEMA_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            TakeRoom(sPacket.room, sPacket.updatedUnits, [.. sPacket.changedInteriors]);
            ZVCUIOffice.OpenedInstance?.OnApplyPreset(sPacket.room);
            TellWhetherAllFits(ZVMOfficeThemePresetTemplet.Find(sPacket.themaIndex)?.OfficePreset, sPacket.room);
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_PRESET_ADD_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && UserData is { } user)
        {
            var before = user.OfficeData.GetPresetCount();
            user.OfficeData.SetPresetCount(sPacket.totalPresetCount);
            user.m_InventoryData.UpdateItemInfo(sPacket.costItemDatas);
            ZVCUIPopupOfficePresetList.OpenedInstance?.Refresh(-1);
            ZVCUIPopupOfficePresetList.OpenedInstance?.PlayUnlockEffect(sPacket.totalPresetCount - before);
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_PRESET_RESET_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            Office?.SetPreset(new() { presetId = sPacket.presetId, name = Office.GetPreset(sPacket.presetId)?.name });
            ZVCUIPopupOfficePresetList.OpenedInstance?.Refresh(sPacket.presetId);
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_PRESET_CHANGE_NAME_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            Office?.ChangePresetName(sPacket.presetId, sPacket.newPresetName ?? "");
            ZVCUIPopupOfficePresetList.OpenedInstance?.Refresh(sPacket.presetId);
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_PRESET_REGISTER_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            Office?.SetPreset(sPacket.preset);
            ZVCUIPopupOfficePresetList.OpenedInstance?.Refresh(sPacket.preset?.presetId ?? -1);
        }
    }

    static void TakeRoom(ZVMOfficeRoom room, List<ZVMUnitData> units, params List<ZVMInteriorData> interiors)
    {
        Office?.UpdateRoomData(room);
        Office?.UpdateInteriorData(interiors);
        UserData?.m_ArmyData.UpdateUnitData(units);
    }

    static void TellWhetherAllFits(ZVMOfficePreset? preset, ZVMOfficeRoom room)
    {
        if (preset is not null && ZVCOfficeManager.IsAllFurniturePlaced(preset, room))
        {
            Prompts.Report("SI_PF_OFFICE_DECO_MODE_PRESET_LOAD_COMPLETE");
        }
        else if (preset is not null)
        {
            Prompts.Say("SI_PF_OFFICE_DECO_MODE_PRESET_LOAD_ERROR");
        }
    }
}
