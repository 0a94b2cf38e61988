/*
 * Turns rewards into slot data and spreads such data over a row of slots.
 * MakeSlotDataListFromReward gathers the parts of a reward in a fixed order of kinds, sorting
 * operators, equipment and molds with the comparisons below and merging misc items by ID.
 * SetSlotListData then fills the slots from a list. The two steps are separate, so a caller can
 * change the list in between.
 */
namespace Veltrane.Client;

public partial class ZVCUISlot
{
    /// <summary>Shows the data in the slots, one after the other, and hides the slots that are left.</summary>
    public static void SetSlotListData(
        IReadOnlyList<ZVCUISlot> lstSlot,
        IReadOnlyList<SlotData> lstData,
        bool bShowName,
        bool bShowNumber,
        bool bEnableLayoutElement,
        OnClick? onClick = null,
        params ReadOnlySpan<SlotClickType> clickTypes
    )
    {
        // Runs over the slots, not the data: with 3 slots and 5 entries the last two are not
        // shown, and with 2 entries the third slot is hidden.
        for (var i = 0; i < lstSlot.Count; i++)
        {
            lstSlot[i].SetActive(i < lstData.Count);
            if (i >= lstData.Count)
            {
                continue;
            }

            lstSlot[i].SetData(lstData[i], bShowName, bShowNumber, bEnableLayoutElement, onClick);
            if (clickTypes.Length > 0)
            {
                // Comes after the filling because it needs the slot's data. It clears the click
                // action first, so onClick has no effect once click types are given.
                lstSlot[i].SetOnClickAction(clickTypes);
            }
        }
    }

    /// <summary>The best first, kind by kind; what came in several parts is one.</summary>
    public static List<SlotData> MakeSlotDataListFromReward(ZVMRewardData? rewardData, bool bIncludeContractList = false)
    {
        var list = new List<SlotData>();
        if (rewardData is null)
        {
            return list;
        }

        // A missing contract list or a null contract adds no units. The units join the others
        // before sorting, so both sources are ranked together.
        var contracted = bIncludeContractList ? rewardData.contractList?.SelectMany(static contract => contract?.units ?? []) : null;
        list.AddRange(SlotData.MakeUnitData([.. rewardData.unitDataList, .. contracted ?? []], bSort: true));
        list.AddRange(Sorted(rewardData.operatorList, RewardOperatorSort).Select(SlotData.MakeUnitData));
        list.AddRange(Sorted(rewardData.equipItemDataList, RewardEquipSort).Select(SlotData.MakeEquipData));
        AddAmount(list, ZVMMain.IMI_USER_EXP, rewardData.userExp, rewardData.bonusRatioOfUserExp);
        AddAmount(list, ZVMMain.IMI_DAILY_REPEAT_POINT, rewardData.dailyMissionPoint);
        AddAmount(list, ZVMMain.IMI_WEEKLY_REPEAT_POINT, rewardData.weeklyMissionPoint);
        AddAmount(list, ZVMMain.IMI_ACHIEVE_POINT, rewardData.achievePoint);
        list.AddRange((rewardData.skinIdList ?? []).Select(SlotData.MakeSkinData));
        list.AddRange(Sorted(rewardData.moldItemDataList, RewardMoldSort).Select(SlotData.MakeMoldItemData));
        // Merged here but added last, after emoticons and interiors; invalid entries are logged at
        // this point.
        var miscItems = MergeMiscItems(rewardData.miscItemDataList);
        list.AddRange((rewardData.emoticonList ?? []).Select(static id => SlotData.MakeEmoticonData(id, 1)));
        list.AddRange((rewardData.interiors ?? []).Select(static interior => SlotData.MakeMiscItemData(interior.itemId, interior.count)));
        list.AddRange(miscItems);
        return list;
    }

    public static List<SlotData> MakeSlotDataListFromReward(ZVMAdditionalReward? additionalReward)
    {
        var list = new List<SlotData>();
        if (additionalReward is not null)
        {
            AddAmount(list, ZVMMain.IMI_GUILD_EXP, additionalReward.guildExpDelta);
            AddAmount(list, ZVMMain.IMI_GUILD_UNION_POINT, additionalReward.unionPointDelta);
            AddAmount(list, ZVMMain.IMI_EVENT_PASS_EXP, additionalReward.eventPassExpDelta);
        }

        return list;
    }

    /// <summary>Awakened units, then high grades, then low numbers.</summary>
    public static int RewardUnitSort(ZVMUnitData a, ZVMUnitData b) => CompareUnits(a.m_UnitID, b.m_UnitID, static unit => unit.m_bAwaken);

    /// <summary>
    /// Operators have no awakened group, so grade and then number decide.
    /// </summary>
    public static int RewardOperatorSort(ZVMOperator a, ZVMOperator b) => CompareUnits(a.id, b.id, static _ => false);

    /// <summary>
    /// Crossing a and b in the tuples sorts grades downwards and IDs upwards in one comparison. For
    /// a with grade 3 and ID 50 against b with grade 2 and ID 10, it compares (2, 50) with (3, 10),
    /// which is negative, so a comes first.
    /// </summary>
    public static int RewardEquipSort(ZVMEquipItemData a, ZVMEquipItemData b) =>
        (GradeOf(b), a.m_ItemEquipID).CompareTo((GradeOf(a), b.m_ItemEquipID));

    public static int RewardMoldSort(ZVMMoldItemData a, ZVMMoldItemData b) => (GradeOf(b), a.m_MoldID).CompareTo((GradeOf(a), b.m_MoldID));

    /// <summary>
    /// An unknown mold gets -1 and so sorts behind known grades.
    /// </summary>
    static int GradeOf(ZVMMoldItemData item) => ZVMItemMoldTemplet.Find(item.m_MoldID) is { } mold ? (int)mold.m_Grade : -1;

    static int GradeOf(ZVMEquipItemData item) =>
        ZVMItemManager.GetEquipTemplet(item.m_ItemEquipID) is { } equip ? (int)equip.m_ZVM_ITEM_GRADE : -1;

    /// <summary>
    /// Ranks are compared b against a, which puts true before false and high grades before low
    /// ones. Unknown IDs rank as (false, -1) and come last; equal ranks fall back to the lower ID.
    /// </summary>
    static int CompareUnits(int a, int b, Func<ZVMUnitTempletBase, bool> goesFirst)
    {
        (bool First, int Grade) Rank(int id) =>
            ZVMUnitTempletBase.Find(id) is { } unit ? (goesFirst(unit), (int)unit.m_ZVM_UNIT_GRADE) : (false, -1);
        var order = Rank(b).CompareTo(Rank(a));
        return order != 0 ? order : a.CompareTo(b);
    }

    static List<T> Sorted<T>(IEnumerable<T>? items, Comparison<T> comparison)
    {
        // Sorts a copy, so the reward keeps its own order; null gives an empty list.
        List<T> sorted = [.. items ?? []];
        sorted.Sort(comparison);
        return sorted;
    }

    static void AddAmount(List<SlotData> list, int itemID, long amount, int bonusRate = 0)
    {
        // Amounts of 0 or less get no slot.
        if (amount > 0)
        {
            list.Add(SlotData.MakeMiscItemData(itemID, amount, bonusRate));
        }
    }

    /// <summary>In the order in which the items first came, each with the bonus of its first part.</summary>
    static List<SlotData> MergeMiscItems(IEnumerable<ZVMItemMiscData>? items)
    {
        var merged = new OrderedDictionary<int, SlotData>();
        foreach (var item in items ?? [])
        {
            // Such an entry is logged and left out, and the rest of the reward still appears.
            if (item.ItemID == 0 || item.TotalCount < 1)
            {
                Log.Error($"ItemID 0 or count 0 itemdata. any error?, ItemMiscID : {item.ItemID}, count : {item.TotalCount}");
            }
            else
            {
                // Writing to an existing key keeps its place, and the copy made by "with" keeps
                // the first part's bonus. Item 5 with 10, item 7 with 1 and item 5 with 20 become
                // item 5 with 30, then item 7 with 1.
                merged[item.ItemID] = merged.TryGetValue(item.ItemID, out var sum)
                    ? sum with
                    {
                        Count = sum.Count + item.TotalCount,
                    }
                    : SlotData.MakeMiscItemData(item, item.BonusRatio);
            }
        }

        return [.. merged.Values];
    }
}
