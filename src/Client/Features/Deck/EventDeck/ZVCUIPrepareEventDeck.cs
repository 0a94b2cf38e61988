/*
 * Holds the state of one opening of the screen and ties the slots, the picker and the start button
 * together. Open chooses the layout, creates a fresh Draft, loads the stored deck into it and
 * draws everything. Later changes from the picker, a drag or the two setup buttons pass through
 * Edit, which redraws afterwards. The stage, the dungeon and the kind of contents are fixed by
 * Open and steer the price, the storage key and the resource bar. Draft is null until the first
 * successful Open.
 */
namespace Veltrane.Client;

/// <summary>Preparing a battle whose stage prescribes the deck: which places there are, who is lent, and what the rest must be like.</summary>
[ScreenLayout("ab_ui_zvm_ui_operation", "ZVM_UI_OPERATION_EVENTDECK", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIPrepareEventDeck : SingleScreen<ZVCUIPrepareEventDeck>
{
    public delegate void OnEventDeckConfirm(
        ZVMStageTemplet? stageTemplet,
        ZVMDungeonTempletBase? dungeonTempletBase,
        ZVMEventDeckData deck
    );

    /// <summary>
    /// Null when a dungeon is opened without a stage; Open demands at least one of the two.
    /// </summary>
    ZVMStageTemplet? m_StageTemplet;
    ZVMDungeonTempletBase? m_currentDungeonTempletBase;
    DeckContents m_eventDeckContents;
    OnEventDeckConfirm? dOnEventDeckConfirm;
    Action? dOnBackButtonEvent;

    public ZVCUIComStateButton m_cbtnAutoSetup = null!;
    public ZVCUIComStateButton m_cbtnClearAll = null!;
    public EventDeckBriefing m_Briefing = null!;
    public EventDeckConditions m_Conditions = null!;
    public Label m_lbPower = null!;

    /// <summary>The deck as it is edited in this opening.</summary>
    public EventDeckDraft Draft { get; private set; } = null!;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_EVENT_DECK");

    public override IReadOnlyList<int> UpsideMenuShowResourceList
    {
        get
        {
            if (m_eventDeckContents == DeckContents.SHADOW_PALACE)
            {
                return ZVCUIShadowPalace.m_lstUpsideResource;
            }

            // Listed resources come first and the price item is added once: [1, 2] with item 2
            // stays [1, 2], with item 5 becomes [1, 2, 5]. Without a list, a price item missing
            // from the default list goes in front of it; otherwise the battle list is used.
            int[] cost = Cost() is { ItemID: not 0 and var item } ? [item] : [];
            return EpisodeResources() is { Count: > 0 } listed ? [.. listed.Union(cost)]
                : cost.Except(DEFAULT_RESOURCE_LIST).Any() ? [.. cost, .. DEFAULT_RESOURCE_LIST]
                : BATTLE_RESOURCE_LIST;
        }
    }

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    static ZVCFierceBattleSupportDataMgr? Fierce => ZVCScenManager.GetScenManager()?.GetZVCFierceBattleSupportDataMgr();

    static bool OperatorEnabled => !ZVCOperatorUtil.IsHide();

    /// <summary>
    /// Stricter than OperatorEnabled: the operator panel can be visible while choosing one is still
    /// locked.
    /// </summary>
    static bool OperatorUnlocked => OperatorEnabled && ZVCOperatorUtil.IsActive();

    bool IsFierce => m_eventDeckContents == DeckContents.FIERCE_BATTLE_SUPPORT;

    public void Open(
        ZVMStageTemplet? stageTemplet,
        ZVMDungeonTempletBase? dungeonTempletBase,
        OnEventDeckConfirm? onEventDeckConfirm,
        Action? onBackButtonEvent,
        DeckContents eventDeckContents = DeckContents.NORMAL
    )
    {
        if (User is not { } user || (stageTemplet is null && dungeonTempletBase is null))
        {
            return;
        }

        // A stage of several phases has no dungeon of its own, whoever has opened it.
        if ((stageTemplet?.PhaseTemplet?.EventDeckTemplet ?? dungeonTempletBase?.EventDeckTemplet) is not { } layout)
        {
            Log.Error("Dungeon does not using eventDeck");
            return;
        }

        (m_StageTemplet, m_currentDungeonTempletBase, m_eventDeckContents) = (stageTemplet, dungeonTempletBase, eventDeckContents);
        (dOnEventDeckConfirm, dOnBackButtonEvent) = (onEventDeckConfirm, onBackButtonEvent);
        // The fields above must be set first, because the storage key is derived from them. IsKept
        // asks the support data at each call, so it follows changes made while the screen is open.
        Draft = new(layout, user) { IsKept = uid => IsFierce && Fierce?.IsBoundElsewhere(uid) == true };
        Draft.LoadDungeonDeck(GetCurEventDeckKey() is { } key ? StoredSettings.Store.GetString(key, "") : "");
        Object.Show();
        SetVisibleMultiplyRewardUI();
        SetVisibleRepeatOperUI();
        ShowDraft();
        UpdateEnterLimitUI();
        RefreshUIByContents();
        UIOpened();
        ZVCTutorialManager.TutorialRequired(TutorialPoint.EventDeck);
    }

    public void RefreshUIByContents() => m_Briefing.Show(m_StageTemplet, m_currentDungeonTempletBase, m_eventDeckContents);

    /// <summary>
    /// A handler given by the opener replaces Close, so it has to close the screen itself if that
    /// is wanted.
    /// </summary>
    public override void OnBackButton() => (dOnBackButtonEvent ?? Close)();

    public override void RefreshPrices() => UpdateAttackCost();

    public override void OnUnitUpdate(ZVMUserData.eChangeNotifyType eEventType, ZVM_UNIT_TYPE eUnitType, long uid, ZVMUnitData? unitData) =>
        ShowDraftIfIn(uid);

    public override void OnOperatorUpdate(ZVMUserData.eChangeNotifyType eEventType, long uid, ZVMOperator? operatorData) =>
        ShowDraftIfIn(uid);

    public override void Hide()
    {
        ResetDrag();
        base.Hide();
    }

    /// <summary>
    /// Besides hiding the screen, this drops the picker's cached options and the remembered slot
    /// type, so the next opening does not inherit them.
    /// </summary>
    public override void CloseInternal()
    {
        ResetDrag();
        m_Ship.Close();
        m_oldSlotType = ZVMDungeonEventDeckTemplet.SLOT_TYPE.ST_FREE;
        ZVCUIUnitSelectList.LoadedInstance?.ClearCachOption();
        Object.Hide();
    }

    protected override void InitUI()
    {
        InitSlots();
        InitStart();
        // Draft is read at the click, not at binding, because Open puts a new one in its place.
        ZVCUtil.SetBindFunction(m_cbtnAutoSetup, () => Edit(() => Draft.AutoPrepare(OperatorUnlocked)));
        ZVCUtil.SetBindFunction(m_cbtnClearAll, () => Edit(Draft.ClearAll));
    }

    /// <summary>
    /// The episode's own list wins if it has entries; otherwise its category decides. Null without
    /// an episode.
    /// </summary>
    List<int>? EpisodeResources() =>
        m_StageTemplet?.EpisodeTemplet is not { } episode ? null
        : episode.subTemplet?.ResourceIdList is { Count: > 0 } own ? [.. own]
        : ZVMEpisodeMgr.GetEPTabLstID(episode.m_EPCategory);

    /// <summary>The levels of one boss share their deck, as do all battles of the palaces.</summary>
    string? GetCurEventDeckKey()
    {
        var dungeonID = m_currentDungeonTempletBase?.m_DungeonID;
        // Levels share the boss key only while the season is active; at other times a fierce
        // battle falls through to its dungeon id.
        var isSeason = IsFierce && Fierce?.GetStatus() == ZVCFierceBattleSupportDataMgr.FIERCE_STATUS.FS_ACTIVATE;
        // Dungeon 1204 gives ZVM_PREPARE_EVENT_DECK_1204; the phase id steps in when there is no
        // dungeon. Null means the deck is neither loaded nor stored. Invariant formatting keeps
        // the key the same under any culture, so changing the format loses stored decks.
        return m_eventDeckContents == DeckContents.SHADOW_PALACE ? "ZVM_PREPARE_EVENT_DECK_PALACE"
            : isSeason && EventDeckBriefing.BossOf(dungeonID) is { } boss
                ? FormattableString.Invariant($"ZVM_PREPARE_EVENT_DECK_F_{boss.FierceBossGroupID}")
            : (dungeonID ?? m_StageTemplet?.PhaseTemplet?.Id) is { } id ? FormattableString.Invariant($"ZVM_PREPARE_EVENT_DECK_{id}")
            : null;
    }

    /// <summary>
    /// Redraws even if the draft refused the change, which also ends a pending leader choice.
    /// </summary>
    void Edit(Action change)
    {
        change();
        ShowDraft();
    }

    /// <summary>
    /// Updates of units outside the deck are ignored, which spares a full redraw for each.
    /// </summary>
    void ShowDraftIfIn(long uid)
    {
        if (Draft.Units.ContainsValue(uid) || uid == Draft.ShipUid || uid == Draft.OperatorUid)
        {
            ShowDraft();
        }
    }
}
