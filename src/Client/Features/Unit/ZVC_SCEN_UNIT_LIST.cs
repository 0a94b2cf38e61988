/*
 * Runs the roster scene on reservations: callers note a tab, a page and a unit beforehand, and the
 * scene's next start uses them. Reserve turns a shortcut and its text into such a note, while
 * SetOpenReserve and SetReservedTab take one directly. ScenStart opens the list, switches its
 * mode, opens the reserved file and only then clears tab and page, so that a note serves one
 * start. The list, the files and later unit updates go through one shared RosterFiles.
 */
namespace Veltrane.Client;

/// <summary>The roster: all units, ships, operators and trophies, each of which opens its file.</summary>
public sealed class ZVC_SCEN_UNIT_LIST() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_UNIT_LIST)
{
    readonly RosterFiles files = new();
    /// <summary>
    /// ULT_NORMAL is the enum's zero value, so a start without a reservation shows the units.
    /// </summary>
    UNIT_LIST_TAB m_reservedTab;
    eUIOpenReserve m_eUIOpenReserve;
    /// <summary>
    /// Read only together with m_eUIOpenReserve; 0 means that no unit was named.
    /// </summary>
    long m_reserveUnitUID;

    /// <summary>
    /// Reserve parses these names out of shortcut parameters, so a shortcut that still uses a
    /// renamed member's old name falls back to ULT_NORMAL.
    /// </summary>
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

    /// <summary>
    /// Looks for the unit in NDT_NORMAL decks only, and sends 0 in the unit's place for the slot it
    /// finds. For a unit in no such deck, or without an army, nothing is sent.
    /// </summary>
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
            // The text "ULT_SHIP" gives the ship tab; empty or unknown text gives ULT_NORMAL.
            // Upper and lower case have to match.
            SetReservedTab(Enum.TryParse<UNIT_LIST_TAB>(parameter, out var tab) ? tab : UNIT_LIST_TAB.ULT_NORMAL);
            return;
        }

        // SHORTCUT_SHIP_LEVELUP with "1234" reserves ULT_SHIP, ShipRepair and uid 1234. Text that
        // is no number gives uid 0, which ScenStart takes as no unit named. The tab is set even
        // where SetOpenReserve turns the page down.
        SetReservedTab(page == eUIOpenReserve.ShipRepair ? UNIT_LIST_TAB.ULT_SHIP : UNIT_LIST_TAB.ULT_NORMAL);
        SetOpenReserve(page, long.TryParse(parameter, out var uid) ? uid : 0, bForce);
    }

    /// <summary>For the next start of the scene.</summary>
    public void SetOpenReserve(eUIOpenReserve UIToOpen, long unitUID, bool bForce = false)
    {
        // When the page's file is open here already, the call changes nothing and an earlier
        // reservation stands; bForce skips that test.
        if (bForce || !CheckIgnoreReservedUI(UIToOpen))
        {
            (m_eUIOpenReserve, m_reserveUnitUID) = (UIToOpen, unitUID);
        }
    }

    public void SetReservedTab(UNIT_LIST_TAB tabType) => m_reservedTab = tabType;

    protected override ZVCUIBase?[] FirstScreens => [ZVCUIUnitSelectList.Instance];

    public override void ScenStart()
    {
        base.ScenStart();
        // Without the list nothing opens, and the reservations stay for a later start.
        if (ZVCUIUnitSelectList.Instance is not { } list)
        {
            return;
        }

        // Whoever came for a page without naming a unit gets that page of the unit that they pick.
        var page = m_reserveUnitUID == 0 ? m_eUIOpenReserve : eUIOpenReserve.Nothing;
        files.OpenList(list, MakeOptions(), page);
        // Switches the mode of a list that is open by now. ULT_NORMAL needs no case, as
        // MakeOptions already asks for NUT_NORMAL.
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

        // The uid is not reset afterwards: with the page back at Nothing it has no effect until
        // SetOpenReserve writes both again.
        if (m_eUIOpenReserve != eUIOpenReserve.Nothing)
        {
            files.Open(m_reserveUnitUID, m_eUIOpenReserve);
        }

        (m_reservedTab, m_eUIOpenReserve) = (UNIT_LIST_TAB.ULT_NORMAL, eUIOpenReserve.Nothing);
    }

    public override void ScenEnd()
    {
        ZVCUIUnitSelectList.CheckInstanceAndClose();
        base.ScenEnd();
    }

    static void MoveToHomeScene() => ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME, false);

    static ZVCUIUnitSelectList.UnitSelectListOptions MakeOptions()
    {
        // The shared options come first, because the assignments after this call override parts of
        // them.
        var options = RosterFiles.MakeOptions(ZVM_UNIT_TYPE.NUT_NORMAL, ZVM_DECK_TYPE.NDT_DAILY);
        (options.bShowUnitShipChangeMenu, options.bEnableLockUnitSystem, options.bEnableRemoveUnitSystem) = (true, true, true);
        options.dOnClose = MoveToHomeScene;
        options.setOperatorFilterCategory = ZVCPopupFilterOperator.MakeDefaultFilterCategory(ZVCOperatorSortSystem.FILTER_OPEN_TYPE.NORMAL);
        options.ShopShortcutTargetTab = "TAB_EXCHANGE_REMOVE_CARD";
        options.m_SortOptions.lstDeckTypeOrder = [ZVM_DECK_TYPE.NDT_NORMAL];
        return options;
    }

    public void OnUnitUpdate(long uid, ZVMUnitData unitData) => files.OnUnitUpdate(uid, unitData);
}
