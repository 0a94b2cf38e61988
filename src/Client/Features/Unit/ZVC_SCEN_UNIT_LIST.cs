namespace Veltrane.Client;

/// <summary>The roster: all units, ships, operators and trophies, each of which opens its file.</summary>
public sealed class ZVC_SCEN_UNIT_LIST() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_UNIT_LIST)
{
    List<ZVMUnitData> m_UnitSortList = [];
    List<ZVMOperator> m_OperatorSortList = [];
    int m_SelectUnitIndex;
    UNIT_LIST_TAB m_reservedTab;
    eUIOpenReserve m_eUIOpenReserve;
    long m_reserveUnitUID;

    public enum UNIT_LIST_TAB
    {
        ULT_NORMAL,
        ULT_SHIP,
        ULT_OPERATOR,
        ULT_TROPHY,
    }

    /// <summary>A page of a unit's or ship's file.</summary>
    public enum eUIOpenReserve
    {
        Nothing,
        ShipRepair,
        ShipModule,
        UnitSkillTraining,
        UnitLimitbreak,
        UnitNegotiate,
    }

    static ZVMArmyData? Army => ZVCScenManager.CurrentUserData()?.m_ArmyData;

    /// <summary>Whether the file that the page belongs to is open in this scene already.</summary>
    public static bool CheckIgnoreReservedUI(eUIOpenReserve UIToOpen) =>
        ZVCScenManager.GetScenManager()?.GetNowScenID() == ZVM_SCEN_ID.NSI_UNIT_LIST
        && UIToOpen switch
        {
            eUIOpenReserve.ShipRepair => ZVCUIShipInfo.IsInstanceOpen,
            eUIOpenReserve.UnitSkillTraining or eUIOpenReserve.UnitLimitbreak or eUIOpenReserve.UnitNegotiate =>
                ZVCUIUnitInfo.IsInstanceOpen,
            _ => false,
        };

    public static void OnRemoveUnit(ZVMUnitData UnitData)
    {
        if (Army is { } army && army.GetUnitDeckPosition(ZVM_DECK_TYPE.NDT_NORMAL, UnitData.m_UnitUID, out var deck, out var slot))
        {
            ZVCPacketSender.Send_ZVMPacket_DECK_UNIT_SET_REQ(deck, (byte)slot, 0);
        }
    }

    /// <summary>For a shortcut that leads here. Its parameter is a tab's name or the uid of the unit or ship whose page it names.</summary>
    public void Reserve(ZVM_SHORTCUT_TYPE shortcut, string parameter, bool bForce)
    {
        var page = shortcut switch
        {
            ZVM_SHORTCUT_TYPE.SHORTCUT_UNIT_TRAINING => eUIOpenReserve.UnitSkillTraining,
            ZVM_SHORTCUT_TYPE.SHORTCUT_UNIT_LIMITBREAK => eUIOpenReserve.UnitLimitbreak,
            ZVM_SHORTCUT_TYPE.SHORTCUT_UNIT_NEGOTIATE => eUIOpenReserve.UnitNegotiate,
            ZVM_SHORTCUT_TYPE.SHORTCUT_SHIP_UPGRADE or ZVM_SHORTCUT_TYPE.SHORTCUT_SHIP_LEVELUP => eUIOpenReserve.ShipRepair,
            _ => eUIOpenReserve.Nothing,
        };
        if (page == eUIOpenReserve.Nothing)
        {
            SetReservedTab(Enum.TryParse<UNIT_LIST_TAB>(parameter, out var tab) ? tab : UNIT_LIST_TAB.ULT_NORMAL);
            return;
        }

        SetReservedTab(page == eUIOpenReserve.ShipRepair ? UNIT_LIST_TAB.ULT_SHIP : UNIT_LIST_TAB.ULT_NORMAL);
        SetOpenReserve(page, long.TryParse(parameter, out var uid) ? uid : 0, bForce);
    }

    /// <summary>For the next start of the scene.</summary>
    public void SetOpenReserve(eUIOpenReserve UIToOpen, long unitUID, bool bForce = false)
    {
        if (bForce || !CheckIgnoreReservedUI(UIToOpen))
        {
            (m_eUIOpenReserve, m_reserveUnitUID) = (UIToOpen, unitUID);
        }
    }

    public void SetReservedTab(UNIT_LIST_TAB tabType) => m_reservedTab = tabType;

    public override void ScenLoadUIComplete()
    {
        base.ScenLoadUIComplete();
        _ = ZVCUIUnitSelectList.Instance;
    }

    public override void ScenStart()
    {
        base.ScenStart();
        if (ZVCUIUnitSelectList.Instance is not { } list)
        {
            return;
        }

        (m_UnitSortList, m_OperatorSortList) = ([], []);
        // Whoever came for a page without naming a unit gets that page of the unit that they pick.
        var page = m_reserveUnitUID == 0 ? m_eUIOpenReserve : eUIOpenReserve.Nothing;
        list.Open(MakeOptions(), uids => OpenUnitData(uids[0], page), OnUnitSortList, OnOperatorSortList);
        switch (m_reservedTab)
        {
            case UNIT_LIST_TAB.ULT_SHIP:
                list.OnSelectShipMode(true);
                break;
            case UNIT_LIST_TAB.ULT_OPERATOR:
                list.OnSelectOperatorMode(true);
                break;
            case UNIT_LIST_TAB.ULT_TROPHY:
                list.OnSelectTrophyMode(true);
                break;
        }

        if (m_eUIOpenReserve != eUIOpenReserve.Nothing)
        {
            OpenUnitData(m_reserveUnitUID, m_eUIOpenReserve);
        }

        (m_reservedTab, m_eUIOpenReserve) = (UNIT_LIST_TAB.ULT_NORMAL, eUIOpenReserve.Nothing);
    }

    public override void ScenEnd()
    {
        ZVCUIUnitSelectList.CheckInstanceAndClose();
        base.ScenEnd();
    }

    /// <summary>What may be picked for dismissal without a look: the common ones who have never fought.</summary>
    static bool FilterRemoveAuto(ZVMUnitData unitData) =>
        unitData.m_UnitLevel <= 1
        && ZVMUnitManager.GetUnitTempletBase(unitData) is { m_ZVM_UNIT_GRADE: ZVM_UNIT_GRADE.NUG_N or ZVM_UNIT_GRADE.NUG_R } templet
        && !templet.IsTrophy();

    static void MoveToHomeScene() => ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME, false);

    static ZVCUIUnitSelectList.UnitSelectListOptions MakeOptions()
    {
        var options = new ZVCUIUnitSelectList.UnitSelectListOptions(ZVM_UNIT_TYPE.NUT_NORMAL, false, ZVM_DECK_TYPE.NDT_DAILY)
        {
            bShowUnitShipChangeMenu = true,
            bEnableLockUnitSystem = true,
            bEnableRemoveUnitSystem = true,
            bUseRemoveSmartAutoSelect = true,
            dOnAutoSelectFilter = FilterRemoveAuto,
            bShowHideDeckedUnitMenu = false,
            bCanSelectUnitInMission = true,
            strUpsideMenuName = ZVCStringTable.GetString("SI_DP_MANAGEMENT"),
            dOnClose = MoveToHomeScene,
            setOperatorFilterCategory = ZVCPopupFilterOperator.MakeDefaultFilterCategory(ZVCOperatorSortSystem.FILTER_OPEN_TYPE.NORMAL),
            ShopShortcutTargetTab = "TAB_EXCHANGE_REMOVE_CARD",
            m_bUseFavorite = true,
        };
        ref var units = ref options.m_SortOptions;
        (units.lstDeckTypeOrder, units.bPushBackUnselectable) = ([ZVM_DECK_TYPE.NDT_NORMAL], false);
        units.bIgnoreWorldMapLeader = units.bIncludeSeizure = true;
        options.m_OperatorSortOptions.SetBuildOption(true, BUILD_OPTIONS.INCLUDE_SEIZURE, BUILD_OPTIONS.IGNORE_WORLD_MAP_LEADER);
        return options;
    }

    /// <summary>The unit's file leafs through this list, so it must not keep an old record.</summary>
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

    void OpenUnitData(long uid, eUIOpenReserve reserveUI)
    {
        var option = new ZVCUIUnitInfo.OpenOption(m_UnitSortList, m_SelectUnitIndex);
        if (Army?.GetUnitOrTrophyFromUID(uid) is { } unit)
        {
            ZVCUIUnitInfo.Instance?.Open(unit, OnRemoveUnit, option, reserveUI);
        }
        else if (Army?.GetShipFromUID(uid) is { } ship)
        {
            ZVCUIShipInfo.Instance?.Open(ship, Army.GetShipDeckIndex(ZVM_DECK_TYPE.NDT_NORMAL, uid), option, reserveUI);
        }
        else if (ZVCOperatorUtil.GetOperatorData(uid) is { } one)
        {
            ZVCUIOperatorInfo.Instance?.Open(one, new(m_OperatorSortList, m_SelectUnitIndex));
        }
    }
}
