using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Client;

// Whom the player can choose from.
public sealed partial class ZVCUIPopupOfficeMemberEdit
{
    static readonly HashSet<eFilterCategory> TrophyFilters =
    [
        eFilterCategory.InRoom,
        eFilterCategory.Rarity,
        eFilterCategory.Locked,
        eFilterCategory.UnitType,
        eFilterCategory.UnitRole,
        eFilterCategory.UnitMoveType,
        eFilterCategory.UnitTargetType,
        eFilterCategory.Cost,
        eFilterCategory.SpecialType,
    ];

    static readonly HashSet<eFilterCategory> UnitFilters =
    [
        .. TrophyFilters,
        eFilterCategory.Loyalty,
        eFilterCategory.LifeContract,
        eFilterCategory.Level,
        eFilterCategory.Decked,
    ];

    UnitListOptions m_unitListOption;
    ZVCUnitSortSystem? m_unitSortSystem;
    UnitListType m_eUnitListType;

    /// <summary>The unit that a tutorial points at; 0 for none.</summary>
    int m_iTutorialUnitId;

    public enum UnitListType
    {
        Normal,
        Trophy,
    }

    /// <summary>Lists the unit that a tutorial points at first.</summary>
    public void SortSpecifitUnitFirst(int unitId)
    {
        m_iTutorialUnitId = unitId;
        ShowList();
    }

    public SceneObject? GetRectTransformUnitSlot(int unitId) => cells.Shown.FirstOrDefault(cell => cell.UnitId == unitId)?.Object;

    /// <summary>Trophies that can live in a room and have a small figure.</summary>
    static bool FilterUnusableTrophy(ZVMUnitData trophy) =>
        ZVMUnitManager.GetUnitTempletBase(trophy) is { m_bDorm: true, m_SpineSDName.Length: > 0 };

    UnitListOptions MakeListOptions() =>
        new()
        {
            eDeckType = ZVM_DECK_TYPE.NDT_NONE,
            bDescending = true,
            bPushBackUnselectable = true,
            bIncludeUndeckableUnit = true,
            lstSortOption = AddDefaultSortOptions([eSortOption.CustomDescend1], ZVM_UNIT_TYPE.NUT_NORMAL, bIsCollection: false),
            setFilterOption = [],
            lstCustomSortFunc = new() { [eSortCategory.Custom1] = (ZVCStringTable.GetString("SI_DP_OFFICE_ROOM_IN"), CompareFirst) },
        };

    /// <summary>Those of this room lead the list, during a lesson the one that it is about.</summary>
    int CompareFirst(ZVMUnitData e1, ZVMUnitData e2) => IsFirst(e2).CompareTo(IsFirst(e1));

    bool IsFirst(ZVMUnitData unit) => m_iTutorialUnitId != 0 ? unit.m_UnitID == m_iTutorialUnitId : unit.officeRoomId == m_iRoomId;

    void SwitchTo(UnitListType type, bool isOn)
    {
        if (isOn)
        {
            SelectUnitListType(type);
        }
    }

    void SelectUnitListType(UnitListType type)
    {
        m_eUnitListType = type;
        (type == UnitListType.Trophy ? m_tglTabTrophy : m_tglTabUnit).Select(true, bForce: true);
        ShowList();
    }

    void ShowList()
    {
        var options = m_unitListOption;
        if (m_eUnitListType == UnitListType.Trophy)
        {
            options.AdditionalExcludeFilterFunc = FilterUnusableTrophy;
            options.lstSortOption = [eSortOption.Rarity_High, eSortOption.UID_First];
            m_unitSortSystem = new ZVCGenericUnitSort(User, options, User?.m_ArmyData.m_dicMyTrophy.Values);
        }
        else
        {
            m_unitSortSystem = new ZVCUnitSort(User, options);
        }

        m_unitSortSystem.FilterList(options.setFilterOption, bHideDeckedUnit: false);

        // Filters hold for both tabs; favourites have a switch of their own.
        m_objFiltered.SetActive(m_unitSortSystem.FilterSet?.Any(static option => option != eFilterOption.Favorite) == true);
        m_loopScrollRect.TotalCount = m_unitSortSystem.SortedUnitList.Count;
        m_loopScrollRect.StopMovement();
        m_loopScrollRect.Repopulate();
    }

    void OnBtnFilter() =>
        ZVCPopupFilterUnit.Instance?.Open(
            m_eUnitListType == UnitListType.Trophy ? TrophyFilters : UnitFilters,
            m_unitSortSystem?.FilterSet,
            OnSelectFilter,
            m_unitSortSystem
        );

    void OnSelectFilter(HashSet<eFilterOption> setFilterOption)
    {
        if (m_tglFavorite is { m_bChecked: true })
        {
            setFilterOption.Add(eFilterOption.Favorite);
        }
        else
        {
            setFilterOption.Remove(eFilterOption.Favorite);
        }

        m_unitListOption.setFilterOption = setFilterOption;
        ShowList();
    }
}
