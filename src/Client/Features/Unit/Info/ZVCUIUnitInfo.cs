/*
 * Shows one unit at a time and lets the player leaf through the list it was opened from. Open
 * stores the unit, hands the list to the carousel, then picks a tab. When another unit comes up,
 * the carousel calls ChangeUnit, which swaps the stored unit and runs UpdateUnitData to pass it to
 * the summary, the actions, the recall mark, the current tab and the detail popup if that is open.
 * The stored unit and m_curUIState are the state that these steps share. InitUI must have bound
 * the carousel and the tabs before the first Open.
 */
using static Veltrane.Client.ZVC_SCEN_UNIT_LIST;

namespace Veltrane.Client;

/// <summary>A unit's file: its picture, among those of the list that it was opened from, and tabs that show it and make it stronger.</summary>
[ScreenLayout("ab_ui_zvm_ui_unit_info", "ZVM_UI_UNIT_INFO", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIUnitInfo : SingleScreen<ZVCUIUnitInfo>
{
    /// <summary>
    /// Room kept free for the tabs on the right of the figure, before TallColumn's scale is
    /// applied.
    /// </summary>
    const float PanelMargin = 992;
    const float TrophyMargin = 80;

    ZVMUnitData? m_ZVMUnitData;
    bool m_bShowFierceInfo;

    public UnitCarousel m_Carousel = null!;
    public ZVCUICharInfoSummary m_ZVCUICharInfoSummary = null!;
    public UnitActions m_Actions = null!;
    public RecallMark m_RecallMark = null!;
    public GrowthBanner m_Banner = null!;

    /// <summary>Stands in place of the tabs for a trophy, which neither fights nor grows.</summary>
    public SceneObject m_UnitInfoBlock = null!;
    public Label m_lbTrophy = null!;
    public Sprite m_spTrophyBG = null!;

    /// <summary>What such a trophy has no use for.</summary>
    public List<SceneObject> m_lstFightersOnly = [];

    public delegate void OnRemoveFromDeck(ZVMUnitData unitData);

    /// <param name="onRemoveFromDeck">No button of the file asks for it.</param>
    public void Open(
        ZVMUnitData cZVMUnitData,
        OnRemoveFromDeck? onRemoveFromDeck,
        OpenOption? openOption = null,
        eUIOpenReserve ReserveUI = eUIOpenReserve.Nothing
    )
    {
        Object.Show();
        ZVCPopupUnitInfoDetail.CheckInstanceAndClose();
        (m_ZVMUnitData, m_bShowFierceInfo, m_curUIState) = (cZVMUnitData, openOption?.m_bShowFierceInfo == true, UNIT_INFO_TAB_STATE.NONE);
        // The stored unit is set before this call, so if the carousel reports the same unit back,
        // ChangeUnit sees an equal UID and does nothing.
        m_Carousel.SetUnits(MakeUnitList(openOption, cZVMUnitData), cZVMUnitData.m_UnitUID);
        ChangeState(TabFor(ReserveUI));
        UpdateTabLocks();
        UIOpened();
    }

    public ZVMUnitData? GetZVMUnitData() => m_ZVMUnitData;

    /// <summary>
    /// Decides in UpdateUnitData whether the trophy layout replaces the tabs.
    /// </summary>
    public bool IsBlockedUnit() => GrowthCandidates.IsTrainer(m_ZVMUnitData);

    public void SetUnitAnimation(ZVCASUIUnitIllust.eAnimation animation)
    {
        m_Carousel.CurrentView?.SetAnimation(animation, loop: false);
        // Only these two animations, the outcomes of a negotiation, come with a voice; others play
        // silently.
        if (animation is ZVCASUIUnitIllust.eAnimation.UNIT_LAUGH or ZVCASUIUnitIllust.eAnimation.UNIT_IDLE)
        {
            var isGreat = animation == ZVCASUIUnitIllust.eAnimation.UNIT_LAUGH;
            ZVCUIVoiceManager.PlayVoice(isGreat ? VOICE_TYPE.VT_NEGOTITATE_SUCCESS_GREAT : VOICE_TYPE.VT_NEGOTITATE_SUCCESS, m_ZVMUnitData);
        }
    }

    public override void CloseInternal()
    {
        m_Carousel.BannerCleanUp();
        m_Banner.Close();
        Object.Hide();
        ZVCPopupUnitInfoDetail.CheckInstanceAndClose();
        ZVCUIPopupIllustView.CheckInstanceAndClose();
        ZVCUIInventory.LoadedInstance?.ClearCachingData();
        m_ZVCUIUnitInfoInfo.Clear();
        m_ZVCUIUnitInfoLimitBreak.Clear();
        m_ZVCUIUnitInfoSkillTrain.Clear();
        m_ZVCUIUnitInfoNegotiation.Clear();
        // TabOf reads this state for the backdrop, so a closed screen must not keep the last tab
        // as its current one.
        m_curUIState = UNIT_INFO_TAB_STATE.NONE;
    }

    public override void Hide()
    {
        m_Banner.Close();
        base.Hide();
    }

    public override void UnHide()
    {
        base.UnHide();
        UpdateTabLocks();
        CheckTutorial();
    }

    protected override void InitUI()
    {
        InitTabs();
        m_Carousel.Init(ChangeUnit);
        m_Actions.Init();
        m_ZVCUICharInfoSummary.Init(true);
        ZVCUtil.SetBindFunction(m_ChangeBtn, OnSelectUnit);
    }

    /// <summary>
    /// Joins the UIDs of both lists in the option and adds the shown unit, so it is in the list
    /// even without an option. Distinct keeps the first place of each: UIDs 5, 7 with units 7, 9
    /// and shown unit 9 give 5, 7, 9. Records are looked up afresh in the army, and a UID without
    /// one drops out.
    /// </summary>
    static List<ZVMUnitData> MakeUnitList(OpenOption? option, ZVMUnitData shown)
    {
        var army = ZVCScenManager.CurrentUserData()?.m_ArmyData;
        long[] uids =
        [
            .. option?.m_UnitUIDList ?? [],
            .. option?.m_lstUnitData.Select(static unit => unit.m_UnitUID) ?? [],
            shown.m_UnitUID,
        ];
        return [.. uids.Distinct().Select(uid => army?.GetUnitOrTrophyFromUID(uid)).OfType<ZVMUnitData>()];
    }

    void ChangeUnit(ZVMUnitData unit)
    {
        // Compares UIDs, not records, so a newer record of the same unit does not get in this way.
        if (unit.m_UnitUID != m_ZVMUnitData?.m_UnitUID)
        {
            m_ZVMUnitData = unit;
            // The banner tells of the previous unit's growth and must not stay beside the new one.
            m_Banner.Close();
            UpdateUnitData();
        }
    }

    /// <summary>Without panels beside it the figure has the middle, and stands clear of its name.</summary>
    void ShowAsTrophy(bool isTrophy)
    {
        m_UnitInfoBlock.SetActive(isTrophy);
        m_lstFightersOnly.ForEach(part => part.SetActive(!isTrophy));
        m_lbTrophy.Text = ZVMUnitManager.GetUnitTempletBase(m_ZVMUnitData)?.GetUnitDesc() ?? "";
        // A tab's backdrop is looked up only for a unit that is no trophy, so m_curUIState must
        // then name a tab.
        m_BG.Sprite = isTrophy ? m_spTrophyBG : TabOf(m_curUIState).Backdrop;
        var scale = GetComponent<TallColumn>()?.Scale ?? 1;
        // With a scale of 0.5 the offset is -496 beside the panels and -40 for a trophy. Without a
        // TallColumn the scale is 1.
        m_Carousel.Object.OffsetMax = new((isTrophy ? -TrophyMargin : -PanelMargin) * scale, 0);
    }

    void UpdateUnitData()
    {
        if (m_ZVMUnitData is not { } unit)
        {
            return;
        }

        m_ZVCUICharInfoSummary.SetData(unit);
        m_Actions.SetData(unit);
        m_RecallMark.SetData(unit);
        ShowAsTrophy(IsBlockedUnit());
        UpdateTab(unit);
        if (ZVCPopupUnitInfoDetail.IsInstanceOpen)
        {
            ZVCPopupUnitInfoDetail.Instance?.SetData(unit);
        }
    }
}
