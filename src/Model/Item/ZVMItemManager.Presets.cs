namespace Veltrane.Model;

public static partial class ZVMItemManager
{
    public static ZVMEquipPresetData GetNewEmptyPresetData(int presetIndex) =>
        new()
        {
            presetIndex = presetIndex,
            presetType = ZVM_EQUIP_PRESET_TYPE.NEPT_NONE,
            presetName = "",
            equipUids = [0, 0, 0, 0],
        };

    /// <summary>
    /// What the unit would wear, by place. It keeps its own piece where the preset has none, has one that is another's, or names a
    /// place that is not open.
    /// </summary>
    public static List<long> GetOutfitWithPreset(ZVMUnitData unit, IReadOnlyList<long> presetUids, ZVMInventoryData inventory)
    {
        List<long> outfit = [.. unit.EquipItemUids];
        foreach (var (place, uid) in presetUids.Take(unit.IsUnlockAccessory2() ? outfit.Count : outfit.Count - 1).Index())
        {
            if (inventory.GetItemEquip(uid) is { } piece && GetEquipTemplet(piece.m_ItemEquipID)?.CheckEquipEnable(unit.m_UnitID) == true)
            {
                // If the unit wears the piece in another place, it leaves that. This happens to accessories, which have two.
                outfit = outfit.ConvertAll(worn => worn == uid ? 0 : worn);
                outfit[place] = uid;
            }
        }

        return outfit;
    }
}
