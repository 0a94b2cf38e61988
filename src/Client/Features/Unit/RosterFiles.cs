using static Veltrane.Client.ZVC_SCEN_UNIT_LIST;

namespace Veltrane.Client;

/// <summary>Opens the file of whoever is picked in a list of the roster, in which one then leafs through that same list.</summary>
public sealed class RosterFiles
{
    List<ZVMUnitData> m_UnitSortList = [];
    List<ZVMOperator> m_OperatorSortList = [];
    int m_SelectUnitIndex;

    static ZVMArmyData? Army => ZVCScenManager.CurrentUserData()?.m_ArmyData;

    /// <summary>What may be picked for dismissal without a look: the common ones who have never fought.</summary>
    public static bool FilterRemoveAuto(ZVMUnitData unitData) =>
        unitData.m_UnitLevel <= 1
        && ZVMUnitManager.GetUnitTempletBase(unitData) is { m_ZVM_UNIT_GRADE: ZVM_UNIT_GRADE.NUG_N or ZVM_UNIT_GRADE.NUG_R } templet
        && !templet.IsTrophy();

    /// <summary>What every list for looking after the roster has in common.</summary>
    public static ZVCUIUnitSelectList.UnitSelectListOptions MakeOptions(ZVM_UNIT_TYPE type, ZVM_DECK_TYPE decks)
    {
        var options = new ZVCUIUnitSelectList.UnitSelectListOptions(type, false, decks)
        {
            bUseRemoveSmartAutoSelect = true,
            dOnAutoSelectFilter = FilterRemoveAuto,
            bShowHideDeckedUnitMenu = false,
            bCanSelectUnitInMission = true,
            strUpsideMenuName = ZVCStringTable.GetString("SI_DP_MANAGEMENT"),
            bNamedByTab = true,
            m_bUseFavorite = true,
        };
        ref var units = ref options.m_SortOptions;
        units.bPushBackUnselectable = false;
        units.bIgnoreWorldMapLeader = units.bIncludeSeizure = true;
        options.m_OperatorSortOptions.SetBuildOption(true, BUILD_OPTIONS.INCLUDE_SEIZURE, BUILD_OPTIONS.IGNORE_WORLD_MAP_LEADER);
        return options;
    }

    /// <param name="page">Of the file, for units and ships.</param>
    public void OpenList(ZVCUIUnitSelectList list, ZVCUIUnitSelectList.UnitSelectListOptions options, eUIOpenReserve page)
    {
        (m_UnitSortList, m_OperatorSortList, m_SelectUnitIndex) = ([], [], 0);
        list.Open(options, uids => Open(uids[0], page), OnUnitSortList, OnOperatorSortList);
    }

    public void Open(long uid, eUIOpenReserve page)
    {
        var option = new ZVCUIUnitInfo.OpenOption(m_UnitSortList, m_SelectUnitIndex);
        if (Army?.GetUnitOrTrophyFromUID(uid) is { } unit)
        {
            ZVCUIUnitInfo.Instance?.Open(unit, OnRemoveUnit, option, page);
        }
        else if (Army?.GetShipFromUID(uid) is { } ship)
        {
            ZVCUIShipInfo.Instance?.Open(ship, Army.GetShipDeckIndex(ZVM_DECK_TYPE.NDT_NORMAL, uid), option, page);
        }
        else if (ZVCOperatorUtil.GetOperatorData(uid) is { } one)
        {
            ZVCUIOperatorInfo.Instance?.Open(one, new(m_OperatorSortList, m_SelectUnitIndex));
        }
    }

    /// <summary>The unit's file leafs through the list, so it must not keep an old record.</summary>
    public void OnUnitUpdate(long uid, ZVMUnitData unitData)
    {
        if (m_UnitSortList.FindIndex(unit => unit.m_UnitUID == uid) is >= 0 and var index)
        {
            m_UnitSortList[index] = unitData;
        }
    }

    void OnUnitSortList(long UID, List<ZVMUnitData> unitUIDList) =>
        (m_UnitSortList, m_SelectUnitIndex) = (unitUIDList, Math.Max(0, unitUIDList.FindIndex(unit => unit.m_UnitUID == UID)));

    void OnOperatorSortList(long UID, List<ZVMOperator> operatorUIDList) =>
        (m_OperatorSortList, m_SelectUnitIndex) = (operatorUIDList, Math.Max(0, operatorUIDList.FindIndex(one => one.uid == UID)));
}
