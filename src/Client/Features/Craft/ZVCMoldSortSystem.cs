using static Veltrane.Client.ZVCMoldSortSystem.eSortOption;

namespace Veltrane.Client;

/// <summary>The molds of one crafting tab, filtered and sorted. Unlike the other lists it reads the player's data anew at every filtering.</summary>
public sealed partial class ZVCMoldSortSystem(List<ZVCMoldSortSystem.eSortOption>? lstMoldOption = null)
{
    bool m_bDescendingOrder = true;

    public HashSet<eFilterOption> FilterSet { get; private set; } = [];

    public List<eSortOption> lstSortOption { get; private set; } = lstMoldOption ?? EQUIP_CRAFTABLE_SORT_LIST_DESC;

    public List<ZVMMoldItemData> lstSortedList { get; private set; } = [];

    /// <summary>For display; empty for an unknown id.</summary>
    public static ZVMMoldItemData MakeTempMoldData(int moldID) =>
        ZVMItemManager.GetItemMoldTempletByID(moldID) is null ? new() : new(moldID, 1);

    public eSortOption GetCurActiveOption() => lstSortOption.ElementAtOrDefault(1);

    public string GetSortName() => GetSortName(GetCurActiveOption());

    public void FilterList(HashSet<eFilterOption>? setFilterOption, ZVM_CRAFT_TAB_TYPE type)
    {
        if (setFilterOption is not null)
        {
            FilterSet = setFilterOption;
            Filtering(type);
            Sort(GetCurActiveOption());
        }
    }

    /// <summary>Called after the tab or the inventory has changed.</summary>
    public void Update(ZVM_CRAFT_TAB_TYPE type)
    {
        Filtering(type);
        SortMoldDataList();
    }

    /// <summary>By the order that the option stands for, in the direction that the player has chosen.</summary>
    public bool Sort(eSortOption selectedSortOption)
    {
        var option =
            GetDescendingBySorting(selectedSortOption) == m_bDescendingOrder ? selectedSortOption : ChangeSortOption(selectedSortOption);
        if (GetSortOption(option) is { Count: > 0 } order)
        {
            lstSortOption = order;
            SortMoldDataList();
        }

        return true;
    }

    public void OnCheckAscend(bool bAscend, Action? sortEndCallBack = null)
    {
        m_bDescendingOrder = !bAscend;
        Sort(GetSortKey(GetCurActiveOption()) is null ? Craftable_High : GetCurActiveOption());
        sortEndCallBack?.Invoke();
    }

    /// <summary>Smaller comes first.</summary>
    static int SortKey(ZVMMoldItemData mold, eSortOption option) =>
        ZVMItemManager.GetItemMoldTempletByID(mold.m_MoldID) is not { } templet
            ? 0
            : option switch
            {
                Craftable_Low => CanCraft(mold) ? 1 : 0,
                Tier_Low => templet.m_Tier,
                Rarity_Low => (int)templet.m_Grade,
                // A permanent mold is never used up, so holding one counts for nothing.
                HaveMold_Last => !templet.m_bPermanent && mold.m_Count > 0 ? 1 : 0,
                EquipType_FIrst => (int)templet.m_RewardEquipPosition,
                UnitType_First => (int)templet.m_RewardEquipUnitType,
                ID_First => mold.m_MoldID,
                Craftable_High or Tier_High or Rarity_High => -SortKey(mold, ChangeSortOption(option)),
                HaveMold_First => -SortKey(mold, HaveMold_Last),
                EquipType_Last => -SortKey(mold, EquipType_FIrst),
                UnitType_Last => -SortKey(mold, UnitType_First),
                ID_Last => -mold.m_MoldID,
                _ => 0,
            };

    void SortMoldDataList()
    {
        var chain = new ZVCDataComparerer<ZVMMoldItemData>();
        foreach (var option in lstSortOption)
        {
            chain.AddFunc((lhs, rhs) => SortKey(lhs, option).CompareTo(SortKey(rhs, option)));
        }

        lstSortedList.Sort(chain);
    }
}
