namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_EQUIP_PRESET_LIST_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && ZVCScenManager.CurrentUserData() is not null)
        {
            StorePresets(sPacket.presetDatas);
            if (ZVCEquipPresetDataManager.OpenUI)
            {
                ZVCUIUnitInfo.OpenedInstance?.OnRecv(sPacket);
            }
        }
    }

    public static void OnRecv(ZVMPacket_EQUIP_PRESET_CHANGE_INDEX_ACK sPacket)
    {
        if (Check(sPacket.errorCode))
        {
            // TODO(ZVCUIEquipPreset): an open panel stores the presets itself, and redraws.
            StorePresets(sPacket.presetDatas);
        }
    }

    // TODO(ZVCUIEquipPreset): an open panel stores the presets itself, and redraws.
    public static void OnRecv(ZVMPacket_EQUIP_PRESET_NOT sPacket) => StorePresets(sPacket.presetDatas);

    static void StorePresets(List<ZVMEquipPresetData> presets)
    {
        ZVCEquipPresetDataManager.ListEquipPresetData = [.. presets];
        ZVCEquipPresetDataManager.RefreshEquipUidHash();
    }
}
