/*
 * Switches the unit file between its four tabs and lets the player choose another unit for the
 * growth tabs. TabOf ties each state to its toggle, panel, texts, gate, tutorial and backdrop, and
 * the other methods read from there. Toggles lead to ChangeState, which turns locked tabs away,
 * stores the new state and only then refreshes the screen, since the refresh reads m_curUIState.
 * OnSelectUnit opens the spare picker, whose answers come back through OnUnitSortList and
 * OnUnitSelected. InitTabs has to run before the toggles have any effect.
 */
using static Veltrane.Client.ZVC_SCEN_UNIT_LIST;
using static Veltrane.Client.ZVCUIUnitInfo.UNIT_INFO_TAB_STATE;

namespace Veltrane.Client;

public sealed partial class ZVCUIUnitInfo
{
    /// <summary>
    /// NONE until the first ChangeState. Set it nowhere but there, or toggle, panel and backdrop
    /// fall out of step.
    /// </summary>
    UNIT_INFO_TAB_STATE m_curUIState;

    public ZVCUIComToggle m_tglInfo = null!;
    public ZVCUIComToggle m_tglNegotiation = null!;
    public ZVCUIComToggle m_tglLimitBreak = null!;
    public ZVCUIComToggle m_tglSkillTrain = null!;
    public SceneObject m_objNegotiationLock = null!;
    public SceneObject m_objLimitBreakLock = null!;
    public SceneObject m_objSkillTrainLock = null!;
    public ZVCUIUnitInfoInfo m_ZVCUIUnitInfoInfo = null!;
    public ZVCUIUnitInfoNegotiation m_ZVCUIUnitInfoNegotiation = null!;
    public ZVCUIUnitInfoLimitBreak m_ZVCUIUnitInfoLimitBreak = null!;
    public ZVCUIUnitInfoSkillTrain m_ZVCUIUnitInfoSkillTrain = null!;
    public SceneObject m_UnitInfoControlBtn = null!;
    public ZVCUIComStateButton m_ChangeBtn = null!;
    public Image m_BG = null!;
    public Sprite m_spFileBG = null!;
    public Sprite m_spPersonnelBG = null!;
    public Sprite m_spLabBG = null!;

    public override string MenuName => ZVCStringTable.GetString(TabOf(m_curUIState).Title);

    public override string GuideTempletID => TabOf(m_curUIState).Guide;

    /// <summary>
    /// Skill training also spends IMI_INFORMATION, so that item is put in front of the usual ones.
    /// </summary>
    public override IReadOnlyList<int> UpsideMenuShowResourceList =>
        m_curUIState == SKILL_TRAIN ? [ZVMMain.IMI_INFORMATION, .. DEFAULT_RESOURCE_LIST] : DEFAULT_RESOURCE_LIST;

    public SceneObject? GetSkillLevelSlotRect(int index) => m_ZVCUIUnitInfoSkillTrain.m_Panel.GetSkillLevelSlotRect(index);

    static UNIT_INFO_TAB_STATE TabFor(eUIOpenReserve reserve) =>
        reserve switch
        {
            eUIOpenReserve.UnitNegotiate => NEGOTIATION,
            eUIOpenReserve.UnitLimitbreak => LIMIT_BREAK,
            eUIOpenReserve.UnitSkillTraining => SKILL_TRAIN,
            _ => BASE,
        };

    /// <summary>
    /// Built anew on each call from the current fields. The default case covers NONE as well as
    /// BASE, so the menu name and guide have a value before a tab is chosen.
    /// </summary>
    Tab TabOf(UNIT_INFO_TAB_STATE state) =>
        state switch
        {
            NEGOTIATION => new(
                m_tglNegotiation,
                m_ZVCUIUnitInfoNegotiation,
                "SI_DP_NEGOTIATE",
                "ARTICLE_UNIT_NEGOTIATION",
                ContentsType.PERSONNAL_NEGO,
                TutorialPoint.UnitNegotiate,
                m_spPersonnelBG
            ),
            LIMIT_BREAK => new(
                m_tglLimitBreak,
                m_ZVCUIUnitInfoLimitBreak,
                "SI_DP_LAB_MENU_NAME_LDS_UNIT_LIMITBREAK",
                "ARTICLE_UNIT_LIMITBREAK",
                ContentsType.LAB_LIMITBREAK,
                TutorialPoint.UnitLimitBreak,
                m_spLabBG
            ),
            SKILL_TRAIN => new(
                m_tglSkillTrain,
                m_ZVCUIUnitInfoSkillTrain,
                "SI_DP_LAB_MENU_NAME_LDS_UNIT_SKILL_TRAIN",
                "ARTICLE_UNIT_TRAINING",
                ContentsType.LAB_TRAINING,
                TutorialPoint.UnitSkillTraining,
                m_spLabBG
            ),
            _ => new(
                m_tglInfo,
                m_ZVCUIUnitInfoInfo,
                "SI_DP_UNIT_INFO",
                "ARTICLE_UNIT_INFO",
                ContentsType.None,
                TutorialPoint.UnitInfo,
                m_spFileBG
            ),
        };

    void InitTabs()
    {
        m_ZVCUIUnitInfoInfo.Init();
        m_ZVCUIUnitInfoNegotiation.Init();
        m_ZVCUIUnitInfoLimitBreak.Init();
        m_ZVCUIUnitInfoSkillTrain.Init();
        foreach (var state in (UNIT_INFO_TAB_STATE[])[BASE, NEGOTIATION, LIMIT_BREAK, SKILL_TRAIN])
        {
            // A toggle also reports being switched off. It then passes the current state, which
            // ChangeState ignores, so only the toggle switched on has an effect.
            TabOf(state).Toggle.OnValueChanged.Add(isOn => ChangeState(isOn ? state : m_curUIState));
        }
    }

    void UpdateTabLocks()
    {
        m_objNegotiationLock.SetActive(TabOf(NEGOTIATION).IsLocked);
        m_objLimitBreakLock.SetActive(TabOf(LIMIT_BREAK).IsLocked);
        m_objSkillTrainLock.SetActive(TabOf(SKILL_TRAIN).IsLocked);
    }

    void ChangeState(UNIT_INFO_TAB_STATE newState)
    {
        if (newState == m_curUIState)
        {
            return;
        }

        if (TabOf(newState).IsLocked)
        {
            // The gate is read before newState is replaced below, so the message names the tab
            // that was asked for.
            ZVCContentManager.ShowLockedMessagePopup(TabOf(newState).Gate);
            // A tap on a locked NEGOTIATION from BASE falls back to BASE and changes nothing else.
            // Opening the file straight on a locked tab finds NONE and lands on BASE, which then
            // counts as a change.
            newState = m_curUIState == NONE ? BASE : m_curUIState;
        }

        // Runs even when the state stays the same, because the tap on a locked tab has already
        // moved the toggles.
        TabOf(newState).Toggle.Select(true, bForce: true, bImmediate: true);
        if (newState != m_curUIState)
        {
            // Stored first: the four calls below all depend on the new state.
            m_curUIState = newState;
            UpdateStateUI();
            UpdateUnitData();
            UpdateUpsideMenu();
            CheckTutorial();
        }
    }

    void UpdateStateUI()
    {
        // What the information tab has opened must not stay behind over another tab.
        if (m_curUIState != BASE)
        {
            ZVCPopupUnitInfoDetail.CheckInstanceAndClose();
            m_ZVCUIUnitInfoInfo.Clear();
        }

        // Relies on the enum running from BASE to SKILL_TRAIN without a gap; a new tab belongs
        // between them and needs a case in TabOf.
        for (var state = BASE; state <= SKILL_TRAIN; state++)
        {
            TabOf(state).Panel.Object.SetActive(state == m_curUIState);
        }

        // The control buttons belong to BASE, and the button for choosing another unit takes their
        // place on the growth tabs.
        m_UnitInfoControlBtn.SetActive(m_curUIState == BASE);
        m_ChangeBtn.Object.SetActive(m_curUIState != BASE);
        m_ZVCUICharInfoSummary.SetEnableLevelInfo(m_curUIState != BASE);
        m_BG.Sprite = TabOf(m_curUIState).Backdrop;
        m_Banner.Close();
    }

    void UpdateTab(ZVMUnitData unit)
    {
        // Only the open tab is given the unit. A hidden panel keeps what it had, so it must be
        // filled again when it opens, and a new tab needs a case here.
        switch (m_curUIState)
        {
            case BASE:
                m_ZVCUIUnitInfoInfo.SetData(unit, m_bShowFierceInfo);
                break;
            case NEGOTIATION:
                m_ZVCUIUnitInfoNegotiation.SetData(unit);
                break;
            case LIMIT_BREAK:
                m_ZVCUIUnitInfoLimitBreak.SetData(unit);
                break;
            case SKILL_TRAIN:
                m_ZVCUIUnitInfoSkillTrain.SetData(unit);
                break;
        }
    }

    void CheckTutorial() => ZVCTutorialManager.TutorialRequired(TabOf(m_curUIState).Tutorial);

    void OnSelectUnit()
    {
        // Each growth tab has its own candidates, so the list offers units that suit the work at
        // hand.
        var options = m_curUIState switch
        {
            LIMIT_BREAK => GrowthCandidates.ForLimitBreak(m_ZVMUnitData),
            SKILL_TRAIN => GrowthCandidates.ForSkillTraining(m_ZVMUnitData),
            _ => GrowthCandidates.ForNegotiation(),
        };
        (options.strUpsideMenuName, options.strEmptyMessage) = (
            ZVCUtilString.GetMenuName(m_curUIState),
            ZVCUtilString.GetEmptyMessage(m_curUIState)
        );
        SparePicker.Open(options, OnUnitSelected, OnUnitSortList);
    }

    void OnUnitSortList(long UID, List<ZVMUnitData> unitUIDList)
    {
        // The picker's sorted list becomes the order for leafing. If Reachable gives null, the
        // carousel keeps the units it has.
        if (GrowthCandidates.Reachable(UID, unitUIDList) is { } units)
        {
            m_Carousel.SetUnits(units, UID);
        }
    }

    void OnUnitSelected(List<long> lstUnitUID)
    {
        // Without a usable pick the picker stays open and the shown unit remains.
        if (GrowthCandidates.Picked(lstUnitUID, nameof(ZVCUIUnitInfo)) is not { } unit)
        {
            return;
        }

        // Checked before the picker closes, so that the player can pick another unit straight
        // after the message.
        if (m_curUIState == LIMIT_BREAK && ZVMUnitLimitBreakManager.IsMaxLimitBreak(unit, bIsMaxTrancendence: true))
        {
            Prompts.Tell("SI_DP_ALREADY_LIMITBREAK_MAX");
            return;
        }

        SparePicker.Close();
        ChangeUnit(unit);
        // The greeting belongs to negotiation and is spoken by the unit just chosen, after the
        // change.
        if (m_curUIState == NEGOTIATION)
        {
            ZVCUIVoiceManager.PlayVoice(VOICE_TYPE.VT_NEGOTITATE_READY, unit);
        }
    }

    /// <summary>
    /// All that sets one tab apart from another, so that the methods above need few cases of their
    /// own.
    /// </summary>
    readonly record struct Tab(
        ZVCUIComToggle Toggle,
        Component Panel,
        string Title,
        string Guide,
        ContentsType Gate,
        TutorialPoint Tutorial,
        Sprite Backdrop
    )
    {
        /// <summary>
        /// Asked anew on each read, so content unlocked while the file is open counts at the next
        /// tap.
        /// </summary>
        public bool IsLocked => !ZVCContentManager.IsContentsUnlocked(Gate);
    }
}
