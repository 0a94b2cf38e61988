namespace Veltrane.Client;

public static partial class EquipChange
{
    /// <param name="style">Of the preset's other pieces; invalid while it has none.</param>
    public static void OpenPresetChangeBoxOrChangeDirectIfEmpty(
        ZVMEquipItemData item,
        int presetIndex,
        ITEM_EQUIP_POSITION position,
        ZVM_UNIT_STYLE_TYPE style
    )
    {
        if (item.Templet is not { } templet)
        {
            return;
        }

        if (style != ZVM_UNIT_STYLE_TYPE.NUST_INVALID && style != templet.m_EquipUnitStyleType)
        {
            Prompts.Tell("SI_DP_EQUIP_PRESET_DIFFERENT_TYPE");
        }
        else if (!templet.IsValidEquipPosition(position))
        {
            Prompts.Tell("SI_DP_EQUIP_PRESET_DIFFERENT_POSITION");
        }
        else
        {
            CheckEquipChange(
                item,
                ZVCEquipPresetDataManager.ListEquipPresetData?.ElementAtOrDefault(presetIndex)?.equipUids ?? [],
                position,
                () => ZVCPacketSender.Send_ZVMPacket_EQUIP_PRESET_REGISTER_REQ(presetIndex, position, item.m_ItemUid)
            );
        }
    }
}
