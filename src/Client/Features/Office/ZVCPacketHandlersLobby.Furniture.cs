namespace Veltrane.Client;

// Furniture, finishes and presets of the player's office. Each reply brings the room as it now is.
public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_OFFICE_SET_ROOM_FLOOR_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            TakeRoom(sPacket.room, sPacket.updatedUnits);
            // TODO(ZVCUIOffice): OnApplyDecoration(room.floorInteriorId) while it is open
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_SET_ROOM_WALL_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            TakeRoom(sPacket.room, sPacket.updatedUnits);
            // TODO(ZVCUIOffice): OnApplyDecoration(room.wallInteriorId) while it is open
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_SET_ROOM_BACKGROUND_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            TakeRoom(sPacket.room, sPacket.updatedUnits);
            // TODO(ZVCUIOffice): OnApplyDecoration(room.backgroundId) while it is open
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_ADD_FURNITURE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            TakeRoom(sPacket.room, sPacket.updatedUnits, sPacket.changedInterior);
            // TODO(ZVCUIOffice): OnAddFurniture(room.id, furniture) while it is open
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_UPDATE_FURNITURE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            TakeRoom(sPacket.room, []);
            // TODO(ZVCUIOffice): OnFurnitureMove(room.id, furniture) while it is open
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_REMOVE_FURNITURE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            TakeRoom(sPacket.room, sPacket.updatedUnits, sPacket.changedInterior);
            // TODO(ZVCUIOffice): OnRemoveFurniture(room.id, furnitureUid) while it is open
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_CLEAR_ALL_FURNITURE_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            TakeRoom(sPacket.room, sPacket.updatedUnits, [.. sPacket.changedInteriors]);
            // TODO(ZVCUIOffice): OnRemoveAllFurnitures(room.id) while it is open
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_PRESET_APPLY_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            TakeRoom(sPacket.room, sPacket.updatedUnits, [.. sPacket.changedInteriors]);
            // TODO(ZVCUIOffice): OnApplyPreset(room) while it is open
            TellWhetherAllFits(Office?.GetPreset(sPacket.presetId), sPacket.room);
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_PRESET_APPLY_THEMA_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            TakeRoom(sPacket.room, sPacket.updatedUnits, [.. sPacket.changedInteriors]);
            // TODO(ZVCUIOffice): OnApplyPreset(room) while it is open
            TellWhetherAllFits(ZVMOfficeThemePresetTemplet.Find(sPacket.themaIndex)?.OfficePreset, sPacket.room);
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_PRESET_ADD_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && UserData is { } user)
        {
            user.OfficeData.SetPresetCount(sPacket.totalPresetCount);
            user.m_InventoryData.UpdateItemInfo(sPacket.costItemDatas);
            // TODO(ZVCUIPopupOfficePresetList): while it is open, Refresh(-1), then PlayUnlockEffect(how many more there are)
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_PRESET_RESET_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            Office?.SetPreset(new() { presetId = sPacket.presetId, name = Office.GetPreset(sPacket.presetId)?.name });
            // TODO(ZVCUIPopupOfficePresetList): Refresh(presetId) while it is open
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_PRESET_CHANGE_NAME_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            Office?.ChangePresetName(sPacket.presetId, sPacket.newPresetName ?? "");
            // TODO(ZVCUIPopupOfficePresetList): Refresh(presetId) while it is open
        }
    }

    public static void OnRecv(ZVMPacket_OFFICE_PRESET_REGISTER_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            Office?.SetPreset(sPacket.preset);
            // TODO(ZVCUIPopupOfficePresetList): while it is open, Refresh(preset.presetId), or -1 without a preset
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
        if (preset is not null)
        {
            Prompts.Say(
                ZVCOfficeManager.IsAllFurniturePlaced(preset, room)
                    ? "SI_PF_OFFICE_DECO_MODE_PRESET_LOAD_COMPLETE"
                    : "SI_PF_OFFICE_DECO_MODE_PRESET_LOAD_ERROR"
            );
        }
    }
}
