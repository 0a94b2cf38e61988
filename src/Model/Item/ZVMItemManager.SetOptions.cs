namespace Veltrane.Model;

public static partial class ZVMItemManager
{
    /// <summary>The set options of the worn pieces, one entry for each complete set.</summary>
    public static List<ZVMItemEquipSetOptionTemplet> GetActivatedSetItem(ZVMEquipmentSet? equipmentSet)
    {
        var active = new List<ZVMItemEquipSetOptionTemplet>();
        if (equipmentSet is null)
            return active;

        ReadOnlySpan<int> sets = [SetOf(equipmentSet.Weapon), SetOf(equipmentSet.Defence), SetOf(equipmentSet.Accessory), SetOf(equipmentSet.Accessory2)];
        for (var slot = 0; slot < sets.Length; slot++)
        {
            var set = sets[slot];
            if (set == 0 || sets[..slot].Contains(set))
                continue;
            if (GetEquipSetOptionTemplet(set) is { m_EquipSetPart: > 0 } option)
                active.AddRange(Enumerable.Repeat(option, sets.Count(set) / option.m_EquipSetPart));
            else
                Log.Error($"SetOptionTemplet not exist! SetOptionID : {set}");
        }

        return active;
    }

    static int SetOf(ZVMEquipItemData? item) => item?.m_SetOptionId ?? 0;
}
