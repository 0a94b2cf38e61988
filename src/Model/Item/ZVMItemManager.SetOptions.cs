namespace Veltrane.Model;

// Set options: enough worn pieces of one set make it complete, and more may do so again. The first places fill up first.
public static partial class ZVMItemManager
{
    public static ZVMItemEquipSetOptionTemplet? GetEquipSetOptionTemplet(int optionID) => ZVMItemEquipSetOptionTemplet.Find(optionID);

    /// <inheritdoc cref="GetActivatedSetItem(ZVMEquipmentSet)"/>
    public static List<ZVMItemEquipSetOptionTemplet> GetActivatedSetItem(ZVMUnitData unitData, ZVMInventoryData? inventoryData) =>
        GetActivatedSetItem(unitData.GetEquipmentSet(inventoryData));

    /// <summary>The set options of the worn pieces, one entry for each complete set.</summary>
    public static List<ZVMItemEquipSetOptionTemplet> GetActivatedSetItem(ZVMEquipmentSet? equipmentSet)
    {
        var active = new List<ZVMItemEquipSetOptionTemplet>();
        if (equipmentSet is null)
        {
            return active;
        }

        ReadOnlySpan<int> sets =
        [
            SetOf(equipmentSet.Weapon),
            SetOf(equipmentSet.Defence),
            SetOf(equipmentSet.Accessory),
            SetOf(equipmentSet.Accessory2),
        ];
        for (var slot = 0; slot < sets.Length; slot++)
        {
            var set = sets[slot];
            if (set == 0 || sets[..slot].Contains(set))
            {
                continue;
            }

            if (FindWornSet(set) is { } option)
            {
                active.AddRange(Enumerable.Repeat(option, sets.Count(set) / option.m_EquipSetPart));
            }
        }

        return active;
    }

    /// <summary>Uids of the pieces whose set option is active: of each set, as many as fill complete sets.</summary>
    public static HashSet<long> GetSetItemActivatedMark(ZVMEquipmentSet? equipmentSet)
    {
        var active = new HashSet<long>();
        foreach (var group in Worn(equipmentSet).GroupBy(SetOf).Where(static group => group.Key != 0))
        {
            if (FindWornSet(group.Key) is { } option)
            {
                active.UnionWith(
                    group.Take(group.Count() / option.m_EquipSetPart * option.m_EquipSetPart).Select(static item => item.m_ItemUid)
                );
            }
        }

        return active;
    }

    /// <summary>Uids of the worn pieces of a set.</summary>
    /// <param name="equipmentSet">What the unit wears.</param>
    /// <param name="setOptionID">The set.</param>
    /// <param name="alsoUid">A piece that counts whatever its set is.</param>
    public static List<long> GetMatchedSetOptionItemList(ZVMEquipmentSet? equipmentSet, int setOptionID, long alsoUid = 0) =>
        [
            .. Worn(equipmentSet)
                .Where(item => item.m_SetOptionId == setOptionID || item.m_ItemUid == alsoUid)
                .Select(static item => item.m_ItemUid),
        ];

    /// <summary>How many pieces the set has together in which this one counts: all that it needs, or what is left over.</summary>
    public static int GetMatchingSetOptionItem(ZVMEquipItemData? itemData, ZVMEquipmentSet? equipmentSet) =>
        UsableSet(SetOf(itemData)) switch
        {
            null => 0,
            { m_EquipSetPart: 1 } => 1,
            var set => CountTogether(GetMatchedSetOptionItemList(equipmentSet, set.m_EquipSetID), itemData!.m_ItemUid, set.m_EquipSetPart),
        };

    /// <summary>What <see cref="GetMatchingSetOptionItem"/> would give if the piece had another set option.</summary>
    public static int GetExpactSetOptionMatchingCnt(ZVMEquipItemData? itemData, int newSetOptionID, ZVMEquipmentSet? equipmentSet) =>
        itemData is { m_OwnerUnitUID: > 0 } && UsableSet(newSetOptionID) is { } set
            ? CountTogether(
                GetMatchedSetOptionItemList(equipmentSet, newSetOptionID, itemData.m_ItemUid),
                itemData.m_ItemUid,
                set.m_EquipSetPart
            )
            : 1;

    public static bool IsActiveSetOptionItem(ZVMEquipItemData? itemData, ZVMEquipmentSet? equipmentSet) =>
        UsableSet(SetOf(itemData)) is { } set && GetMatchingSetOptionItem(itemData, equipmentSet) == set.m_EquipSetPart;

    static int SetOf(ZVMEquipItemData? item) => item?.m_SetOptionId ?? 0;

    static IEnumerable<ZVMEquipItemData> Worn(ZVMEquipmentSet? equipmentSet) => equipmentSet?.Items ?? [];

    /// <summary>A set of no pieces would be complete without end.</summary>
    static ZVMItemEquipSetOptionTemplet? UsableSet(int setID) =>
        GetEquipSetOptionTemplet(setID) is { m_EquipSetPart: > 0 } set ? set : null;

    static ZVMItemEquipSetOptionTemplet? FindWornSet(int setID)
    {
        var set = UsableSet(setID);
        if (set is null)
        {
            Log.Error($"SetOptionTemplet not exist! SetOptionID : {setID}");
        }

        return set;
    }

    static int CountTogether(List<long> together, long uid, int part)
    {
        var leftOver = together.Count % part;
        return together.IndexOf(uid) is >= 0 and var place && place < together.Count - leftOver ? part : leftOver;
    }
}
