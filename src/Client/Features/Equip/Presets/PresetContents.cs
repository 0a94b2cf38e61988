namespace Veltrane.Client;

/// <summary>What a preset holds of the signed-in player's equipment. Pieces that are gone count as empty places.</summary>
public static class PresetContents
{
    extension(ZVMEquipPresetData preset)
    {
        /// <summary>By place.</summary>
        public List<ZVMEquipItemData?> Pieces =>
            [
                .. Enumerable
                    .Range(0, (int)ITEM_EQUIP_POSITION.IEP_MAX)
                    .Select(place => Holdings.Equip(preset.equipUids.ElementAtOrDefault(place))),
            ];

        public List<long> HeldUids => preset.Pieces.ConvertAll(static piece => piece?.m_ItemUid ?? 0);

        /// <summary>Invalid while it is empty.</summary>
        public ZVM_UNIT_STYLE_TYPE Style =>
            preset.Pieces.Find(static piece => piece is not null)?.Templet?.m_EquipUnitStyleType ?? ZVM_UNIT_STYLE_TYPE.NUST_INVALID;
    }
}
