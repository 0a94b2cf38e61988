namespace Veltrane.Model;

public static partial class ZVMItemManager
{
    public static ZVMItemMiscTemplet? GetItemMiscTempletByID(int itemMiscID) => ZVMItemMiscTemplet.Find(itemMiscID);

    public static ZVMEquipTemplet? GetEquipTemplet(int itemEquipID) => ZVMEquipTemplet.Find(itemEquipID);

    public static ZVMItemMoldTemplet? GetItemMoldTempletByID(int moldID) => ZVMItemMoldTemplet.Find(moldID);

    public static ZVMItemEquipSetOptionTemplet? GetEquipSetOptionTemplet(int setOptionID) => ZVMItemEquipSetOptionTemplet.Find(setOptionID);

    /// <summary>Uids of the pieces whose set option is active: of each set, as many as fill complete sets.</summary>
    public static HashSet<long> GetSetItemActivatedMark(ZVMEquipmentSet? equipmentSet)
    {
        ZVMEquipItemData?[] slots = [equipmentSet?.Weapon, equipmentSet?.Defence, equipmentSet?.Accessory, equipmentSet?.Accessory2];
        var active = new HashSet<long>();
        foreach (var group in slots.OfType<ZVMEquipItemData>().GroupBy(item => item.m_SetOptionId).Where(group => group.Key != 0))
        {
            if (GetEquipSetOptionTemplet(group.Key) is not { m_EquipSetPart: > 0 } setOption)
            {
                Log.Error($"SetOptionTemplet not exist! SetOptionID : {group.Key}");
                continue;
            }

            var inCompleteSets = group.Count() / setOption.m_EquipSetPart * setOption.m_EquipSetPart;
            active.UnionWith(group.Take(inCompleteSets).Select(item => item.m_ItemUid));
        }

        return active;
    }
}
