/*
 * Shows one ship out of a list, with a carousel to move through the others, and keeps its panels
 * in step with the record. Open, a move of the carousel and an update of the shown ship lead to
 * SetData, which stores the ship and passes it to the summary, overview, repair and module panels.
 * Handlers read m_curShipData when they are clicked, while shownBefore holds the values that the
 * next update is compared with. InitUI binds those handlers and the tabs.
 */
using static Veltrane.Client.ZVC_SCEN_UNIT_LIST;

namespace Veltrane.Client;

/// <summary>A ship's file: its illustration, and beside it what it is, the shipyard, or its command modules.</summary>
[ScreenLayout("ab_ui_zvm_ui_ship_info", "ZVM_UI_SHIP_INFO", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIShipInfo : SingleScreen<ZVCUIShipInfo>
{
    /// <summary>A copy of the record as it was last shown, to tell what an update has changed.</summary>
    ZVMUnitData shownBefore = new();
    ZVMUnitData m_curShipData = new();
    List<ZVMUnitData> m_lstUnitData = [];

    public UnitCarousel m_Carousel = null!;
    public ZVCUIShipInfoSummary m_Summary = null!;
    public ShipOverview m_Overview = null!;
    public ZVCUIShipInfoRepair m_Repair = null!;
    public ZVCUIShipInfoCommandModule m_Module = null!;
    public ZVCUIShipInfoMoveType m_MoveType = null!;
    public RecallMark m_RecallMark = null!;
    public GrowthBanner m_Banner = null!;
    public ModuleSteps m_ModuleSteps = null!;
    public SceneObject m_objModuleUnlockFx = null!;
    public SceneObject m_objSeized = null!;
    public ZVCUIComToggle m_tglLock = null!;
    public ZVCUIComToggle m_tglMoveRange = null!;
    public ZVCUIComStateButton m_btnIllust = null!;
    public ZVCUIComStateButton m_btnPractice = null!;
    public ZVCUIComStateButton m_btnChangeShip = null!;
    public ZVCUIComStateButton m_btnGuide = null!;
    public string m_GuideStrID = "";

    public override string MenuName => ZVCStringTable.GetString(m_curUIState == State.INFO ? "SI_DP_SHIP_INFO" : "SI_DP_HANGAR_SHIPYARD");

    public override string GuideTempletID => m_curUIState == State.INFO ? "ARTICLE_SHIP_INFO" : "ARTICLE_SHIP_LEVELUP";

    static ZVMArmyData? Army => ZVCScenManager.CurrentUserData()?.m_ArmyData;

    /// <summary>
    /// The spread makes a separate list, so later removals leave the caller's list alone. Without
    /// an option the list is empty, and SetBannerUnit fills it with the ship. INFO is set before
    /// SetData, so CheckTabLock finds no module tab to leave midway.
    /// </summary>
    public void Open(
        ZVMUnitData shipData,
        ZVMDeckIndex deckIndex,
        ZVCUIUnitInfo.OpenOption? openOption = null,
        eUIOpenReserve ReserveUI = eUIOpenReserve.Nothing
    )
    {
        (m_lstUnitData, m_curUIState) = ([.. openOption?.m_lstUnitData ?? []], State.INFO);
        m_btnPractice.SetLock(ZVCScenManager.IsAwaited);
        HideEffects();
        SetData(shipData);
        // A squad of another kind says nothing about a place in a warfare squad.
        if (deckIndex.m_eDeckType == ZVM_DECK_TYPE.NDT_NORMAL)
        {
            // Comes after SetData, which writes the deck number found in the army and would
            // replace this one.
            SetDeckNumber(deckIndex);
        }

        ShowState();
        UIOpened();
        // The ship is already the current one, so the ChangeUnit call inside does nothing here.
        SetBannerUnit(shipData);
        // A reserved module tab that is still locked falls through to INFO, so the opening shows
        // no refusal message.
        ChangeState(
            ReserveUI switch
            {
                eUIOpenReserve.ShipRepair => State.REPAIR,
                eUIOpenReserve.ShipModule when ZVMShipManager.IsModuleUnlocked(shipData) => State.MODULE,
                _ => State.INFO,
            }
        );
    }

    public void ChangeUnit(ZVMUnitData shipData)
    {
        // Naming the ship already shown changes nothing, and its effects are left alone. For
        // another ship the army's record is preferred, and the given one serves if the army has
        // none.
        if (shipData.m_UnitUID != m_curShipData.m_UnitUID)
        {
            HideEffects();
            SetData(Army?.GetShipFromUID(shipData.m_UnitUID) ?? shipData);
            CheckTutorial();
        }
    }

    public void SetDeckNumber(ZVMDeckIndex deckIndex) => m_Summary.SetDeckNumber(deckIndex);

    public void OnRecv(ZVMPacket_DECK_SHIP_SET_ACK sPacket)
    {
        if (sPacket.shipUID == m_curShipData.m_UnitUID)
        {
            SetDeckNumber(sPacket.deckIndex);
        }
    }

    public void OnRecv(ZVMPacket_SHIP_UPGRADE_ACK sPacket) => m_Repair.OnRecv(sPacket);

    public override void RefreshPrices() => m_Repair.UpdateUI();

    public override void OnPeriodChange()
    {
        base.OnPeriodChange();
        m_RecallMark.SetData(m_curShipData);
    }

    public override void OnUnitUpdate(ZVMUserData.eChangeNotifyType eEventType, ZVM_UNIT_TYPE eUnitType, long uid, ZVMUnitData? unitData)
    {
        if (eEventType == ZVMUserData.eChangeNotifyType.Remove && uid != m_curShipData.m_UnitUID)
        {
            // With A shown from A, B and C, removing B leaves A and C in the carousel, and A stays
            // on screen.
            m_lstUnitData.RemoveAll(ship => ship.m_UnitUID == uid);
            SetBannerUnit(m_curShipData);
        }
        else if (eEventType == ZVMUserData.eChangeNotifyType.Update && unitData is not null && uid == m_curShipData.m_UnitUID)
        {
            // The comparisons need the old values, so they come before SetData, which overwrites
            // shownBefore.
            CelebrateLevels(shownBefore, unitData);
            // Lit only by the step from limit break 0 to 1; a step from 1 to 2, or an update that
            // leaves the level as it is, turns it off.
            m_objModuleUnlockFx.SetActive((shownBefore.m_LimitBreakLevel, unitData.m_LimitBreakLevel) is (0, 1));
            m_Carousel.Replace(unitData);
            SetData(unitData);
        }
    }

    public override void Hide()
    {
        HideEffects();
        base.Hide();
    }

    public override void UnHide()
    {
        base.UnHide();
        // Unlocks may have changed while the screen was hidden. The locks go first because they
        // can change the tab, from which the tutorial is chosen.
        CheckTabLock();
        CheckTutorial();
    }

    public override void CloseInternal()
    {
        ZVCUIPopupIllustView.CheckInstanceAndClose();
        m_Carousel.BannerCleanUp();
        base.CloseInternal();
    }

    protected override void InitUI()
    {
        InitTabs();
        m_Carousel.Init(ChangeUnit);
        m_Overview.Init(OpenSkillInfo);
        m_Repair.Init(OpenSkillInfo);
        m_Module.Init(OnClickModuleSetting);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglLock, OnLockToggle);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglMoveRange, m_MoveType.Object.SetActive);
        // The ship is looked up at the click, so one binding serves whichever ship is shown.
        ZVCUtil.SetBindFunction(m_btnIllust, () => ZVCUIPopupIllustView.Instance?.Open(m_curShipData));
        ZVCUtil.SetBindFunction(m_btnPractice, OnClickPractice);
        ZVCUtil.SetBindFunction(m_btnChangeShip, OpenShipPicker);
        ZVCUtil.SetBindFunction(m_btnGuide, () => ZVCUIPopUpGuide.Instance?.Open(m_GuideStrID));
    }

    /// <summary>
    /// The deep copy keeps shownBefore apart from the live record, so even a change made to that
    /// record in place can be told from what was shown.
    /// </summary>
    void SetData(ZVMUnitData ship)
    {
        (m_curShipData, shownBefore) = (ship, ship.DeepCopy());
        var kind = ZVMUnitTempletBase.Find(ship.m_UnitID);
        m_Summary.SetShipData(ship, kind, Army?.GetShipDeckIndex(ZVM_DECK_TYPE.NDT_NORMAL, ship.m_UnitUID) ?? ZVMDeckIndex.None);
        m_Overview.SetData(ship);
        m_Repair.SetData(ship);
        m_Module.SetData(ship);
        m_MoveType.SetData(kind?.m_ZVM_UNIT_STYLE_TYPE ?? default);
        m_RecallMark.SetData(ship);
        m_ModuleSteps.Object.SetActive(ship.ShipCommandModule.Count > 0);
        m_ModuleSteps.SetData(ship.ShipCommandModule.Count);
        m_objSeized.SetActive(ship.isSeized);
        m_tglLock.Select(ship.m_bLock, bForce: true, bImmediate: true);
        // Comes last because it may call ChangeState, which needs the new ship in m_curShipData.
        CheckTabLock();
    }

    void SetBannerUnit(ZVMUnitData ship)
    {
        // A list that lacks the ship is replaced by the ship alone, so the UID given to the
        // carousel is in its list.
        if (!m_lstUnitData.Exists(other => other.m_UnitUID == ship.m_UnitUID))
        {
            m_lstUnitData = [ship];
        }

        m_Carousel.SetUnits(m_lstUnitData, ship.m_UnitUID);
        ChangeUnit(ship);
    }

    void HideEffects()
    {
        m_Banner.Close();
        m_objModuleUnlockFx.Hide();
    }

    void CelebrateLevels(ZVMUnitData before, ZVMUnitData after)
    {
        // Going from level 10 to 12 plays the sound and the banner with both levels; an update
        // with an equal or lower level plays nothing.
        if (after.m_UnitLevel > before.m_UnitLevel)
        {
            ZVCSoundManager.PlaySound("FX_UI_SHIP_LEVEL_UP", 1, 0, 0);
            m_Banner.Play(
                ZVCStringTable.GetString("SI_SHIP_LEVELLED"),
                isLevelUp: true,
                ("SI_PF_GROWTH_LEVEL", before.m_UnitLevel, after.m_UnitLevel),
                ("SI_PF_GROWTH_POWER", ShipStats.PowerOf(before), ShipStats.PowerOf(after))
            );
        }
    }
}
