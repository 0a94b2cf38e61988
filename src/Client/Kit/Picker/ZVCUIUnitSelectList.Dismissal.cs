namespace Veltrane.Client;

/// <remarks>For a dismissal the picker puts the caller's options aside and works for itself.</remarks>
public sealed partial class ZVCUIUnitSelectList
{
    const int REMOVE_UNIT_MAX = 1000;
    const int REMOVE_SHIP_MAX = 100;

    readonly List<ZVCUISlot> m_listBotSlot = [];
    UnitSelectListOptions m_prevOption;
    OnUnitSelectCommand? m_prevOnUnitSelectCommand;

    public SceneObject m_objMultipleSelectGetItem = null!;
    public ZVCUISlot m_pfbGainSlot = null!;

    public static List<ZVCUISlot.SlotData> MakeRemoveUnitItemGainList(List<long> lstUnitUID) =>
        UserData is { } user
            ?
            [
                .. Dismissal
                    .GainsOf(user.m_ArmyData, lstUnitUID)
                    .Select(static gain => ZVCUISlot.SlotData.MakeMiscItemData(gain.ID, gain.Count)),
            ]
            : [];

    public void CloseRemoveMode()
    {
        if (IsRemoveMode)
        {
            OnRemoveMode(false);
        }
    }

    public void OnRemoveMode(bool bValue)
    {
        if (bValue)
        {
            (m_prevOption, m_prevOnUnitSelectCommand, m_bLockModeEnabled) = (m_currentOption, m_dOnUnitSelectCommand, false);
            (m_currentOption, m_dOnUnitSelectCommand) = (MakeRemoveOptions(m_currentTargetUnitType, m_prevOption), RemoveUIDList);
            m_txtRemoveMsg.Text = ZVCStringTable.GetString(
                m_currentTargetUnitType == TargetTabType.Ship ? "SI_DP_REMOVE_SHIP_SELECT" : "SI_DP_REMOVE_UNIT_SELECT"
            );
        }
        else
        {
            (m_currentOption, m_dOnUnitSelectCommand, m_prevOnUnitSelectCommand) = (m_prevOption, m_prevOnUnitSelectCommand, null);
        }

        ClearMultipleSelect();
        UpdateUpsideMenu();
        ChangeUI();
        ProcessByType(m_currentTargetUnitType, bForceRebuildList: true);
    }

    static UnitSelectListOptions MakeRemoveOptions(TargetTabType tab, in UnitSelectListOptions before)
    {
        var options = new UnitSelectListOptions(tab, true, ZVM_DECK_TYPE.NDT_NORMAL)
        {
            bEnableRemoveUnitSystem = true,
            bShowRemoveItem = true,
            bShowHideDeckedUnitMenu = false,
            strUpsideMenuName = ZVCStringTable.GetString("SI_DP_REMOVE_UNIT"),
            iMaxMultipleSelect = tab == TargetTabType.Ship ? REMOVE_SHIP_MAX : REMOVE_UNIT_MAX,
            // Of the ships only the first one is kept for good; the others' ids mean nothing to the rules for units.
            setExcludeUnitID = tab == TargetTabType.Ship ? [.. ZVMConst.Ship.CoffinIds] : ZVCUnitSortSystem.GetDefaultExcludeUnitIDs(),
            bUseRemoveSmartAutoSelect = before.bUseRemoveSmartAutoSelect,
            dOnAutoSelectFilter = before.dOnAutoSelectFilter,
            dOnClose = before.dOnClose,
            m_bUseFavorite = before.m_bUseFavorite,
            setUnitFilterCategory = before.setUnitFilterCategory,
            setUnitSortCategory = before.setUnitSortCategory,
            setShipFilterCategory = before.setShipFilterCategory,
            setShipSortCategory = before.setShipSortCategory,
            setOperatorFilterCategory = before.setOperatorFilterCategory,
            setOperatorSortCategory = before.setOperatorSortCategory,
            strEmptyMessage = ZVCStringTable.GetString(
                tab switch
                {
                    TargetTabType.Ship => "SI_DP_REMOVE_SHIP_NO_EXIST_SHIP",
                    TargetTabType.Operator => "SI_PF_REMOVE_UNIT_NO_EXIST_OPERATOR",
                    TargetTabType.Trophy => "SI_DP_REMOVE_UNIT_NO_EXIST_TROPHY",
                    _ => "SI_DP_REMOVE_UNIT_NO_EXIST_UNIT",
                }
            ),
        };
        ref var units = ref options.m_SortOptions;
        units.bUseDeckedState = units.bUseLockedState = units.bUseDormInState = units.bIncludeSeizure = true;
        units.AdditionalExcludeFilterFunc = CheckCanRemove;
        units.PreemptiveSortFunc = static (a, b) => b.isSeized.CompareTo(a.isSeized);
        options.m_OperatorSortOptions.SetBuildOption(
            true,
            BUILD_OPTIONS.USE_LOCKED_STATE,
            BUILD_OPTIONS.USE_DECKED_STATE,
            BUILD_OPTIONS.INCLUDE_SEIZURE
        );
        return options;
    }

    /// <summary>A seized unit's card cannot also say that it is locked or in use, so such a one is left out.</summary>
    static bool CheckCanRemove(ZVMUnitData unit) =>
        !unit.isSeized
        || (
            !unit.m_bLock
            && UserData is { } user
            && user.GetBackgroundUnitIndex(unit.m_UnitUID) < 0
            && user.m_ArmyData.GetDeckDataByUnitUID(unit.m_UnitUID) is null
            && user.m_WorldmapData.worldMapCityDataMap.Values.All(city => city.leaderUnitUID != unit.m_UnitUID)
        );

    static void RemoveShipList(List<long> uids, ZVMArmyData army)
    {
        if (uids.Count == 0)
        {
            Prompts.Tell("SI_DP_REMOVE_SHIP_NO_EXIST_SHIP");
        }
        else if (uids.Exists(uid => Dismissal.Find(army, uid)?.Kind.m_ZVM_UNIT_GRADE > ZVM_UNIT_GRADE.NUG_N))
        {
            Prompts.WarnForGood("SI_DP_REMOVE_SHIP_WARNING_MSG", Send);
        }
        else
        {
            Send();
        }

        void Send() => ZVCPacketSender.Send_ZVMPacket_SHIP_DIVISION_REQ(uids);
    }

    void RemoveUIDList(List<long> uids)
    {
        if (UserData?.m_ArmyData is not { } army)
        {
            return;
        }

        if (m_currentTargetUnitType == TargetTabType.Ship)
        {
            RemoveShipList(uids, army);
        }
        else if (uids.Count == 0)
        {
            Prompts.Tell(ShowsOperators ? "SI_PF_NO_EXIST_SELECTED_OPERATOR" : "SI_DP_NO_EXIST_SELECTED_UNIT");
        }
        else if (uids.Exists(uid => Dismissal.Find(army, uid) is null))
        {
            Prompts.Tell(ShowsOperators ? "SI_PF_NO_EXIST_OPERATOR" : "SI_DP_NO_EXIST_UNIT");
        }
        else if (
            m_currentTargetUnitType != TargetTabType.Trophy
            && uids.Exists(uid => Dismissal.Find(army, uid) is { IsWorthKeeping: true })
        )
        {
            Prompts.AskForGood(
                ShowsOperators ? "SI_PF_REMOVE_OPERATOR_WARNING" : "SI_DP_REMOVE_UNIT_WARNING",
                () => OpenRemoveConfirmPopup(uids)
            );
        }
        else
        {
            OpenRemoveConfirmPopup(uids);
        }
    }

    void OpenRemoveConfirmPopup(List<long> uids) =>
        ZVCPopupResourceConfirmBox.Instance?.OpenItemSlotList(
            ZVCUtilString.GET_STRING_NOTICE,
            ZVCStringTable.GetString(
                ShowsOperators ? "SI_PF_OPERATOR_REMOVE_CONFIRM_ONE_PARAM" : "SI_DP_POPUP_NOTICE_UNIT_REMOVE_ONE_PARAM",
                $"{uids.Count:N0}"
            ),
            MakeRemoveUnitItemGainList(uids),
            ShowsOperators
                ? () => ZVCPacketSender.Send_ZVMPacket_OPERATOR_REMOVE_REQ(uids)
                : () => ZVCPacketSender.Send_ZVMPacket_REMOVE_UNIT_REQ(uids),
            mustShowNum: true,
            bUseRed: true
        );

    void UpdateMultiSelectGetItemResult()
    {
        var gains = m_currentOption.bShowRemoveItem ? MakeRemoveUnitItemGainList(m_listSelectedUnit) : [];
        foreach (var (slot, gain) in m_listBotSlot.ShowCopies(gains, m_pfbGainSlot, m_objMultipleSelectGetItem, static slot => slot.Init()))
        {
            slot.SetData(gain, bShowName: false, bShowNumber: true, bEnableLayoutElement: true, null);
            slot.SetOnClickAction(ZVCUISlot.SlotClickType.ItemBox);
        }
    }
}
