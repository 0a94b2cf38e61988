namespace Veltrane.Client;

public static partial class ZVCPacketHandlersLobby
{
    public static void OnRecv(ZVMPacket_EQUIP_PRESET_LIST_ACK sPacket)
    {
        if (Check(sPacket.errorCode) && ZVCScenManager.CurrentUserData() is not null)
        {
            StorePresets(sPacket.presetDatas);
            // TODO(ZVCUIUnitInfo): with ZVCEquipPresetDataManager.OpenUI the screen takes the reply and opens its preset panel.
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
