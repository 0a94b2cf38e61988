/*
 * Holds the state of the squad screen and takes it through showing, hiding and closing. The
 * options given by the opener set the mode and may replace steps such as the back button, and many
 * properties are worked out from them on each call. The selected deck index and slot index say
 * what is shown, and the partial class shares them. Hide and UnHide belong together through
 * m_bUnitListActivated. The two lists lie outside the screen's own object, so hiding, showing and
 * destroying must handle them separately.
 */
using System.Collections;

namespace Veltrane.Client;

/// <summary>The squad screen. Whoever needs a deck arranged or chosen opens it, with a mode that says what for.</summary>
[ScreenLayout(Bundle, "ZVM_UI_DECK_VIEW", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIDeckViewer : SingleScreen<ZVCUIDeckViewer>
{
    const string Bundle = "ab_ui_zvm_ui_deck_view";
    const string LargeGridAsset = "ZVM_UI_DECK_VIEW_UNIT_24";
    const string GuideArticle = "ARTICLE_SYSTEM_TEAM_SETTING";
    /// <summary>
    /// At 2.5 per second a fade from 0 to 1 takes 0.4 seconds.
    /// </summary>
    const float FadePerSecond = 2.5f;
    /// <summary>
    /// Lies below the slot numbers, so that "nothing selected" cannot be confused with slot 0.
    /// </summary>
    const int NoSlot = -1;

    /// <summary>
    /// With bUseAsyncDeckSetting, closing copies this back over the selected deck, so edits made
    /// there do not outlast the screen.
    /// </summary>
    readonly ZVMDeckData m_AsyncOriginalDeckData = new();
    DeckViewerOption m_ViewerOptions;
    /// <summary>
    /// Stays null until GetDeckViewUnit24 first needs it, which is why closing and destroying test
    /// for null.
    /// </summary>
    ZVCDeckViewUnit? m_ZVCDeckViewUnit_24;
    ZVMDeckIndex m_SelectDeckIndex = new(ZVM_DECK_TYPE.NDT_NORMAL, 0);
    int m_SelectUnitSlotIndex = NoSlot;
    bool m_bUnitViewEnable = true;
    /// <summary>
    /// Carries over from Hide to UnHide that the list was open; UnHide uses it up.
    /// </summary>
    bool m_bUnitListActivated;

    public ZVCDeckViewList m_ZVCDeckViewList = null!;
    public ZVCDeckViewShip m_ZVCDeckViewShip = null!;
    public ZVCDeckViewUnit m_ZVCDeckViewUnit = null!;
    public ZVCUIDeckViewOperator m_ZVCDeckViewOperator = null!;
    public ZVCDeckViewSide m_ZVCDeckViewSide = null!;
    public ZVCDeckViewUnitSelectList m_ZVCDeckViewUnitSelectList = null!;
    public ZVCDeckViewSupportList m_ZVCDeckViewSupportList = null!;
    public DeckViewBriefing m_Briefing = null!;
    public ZVCUIComSafeArea? m_SafeArea;
    public SceneObject m_objBackground = null!;
    public OpacityGroup m_CanvasGroup = null!;
    public ZVCUIComStateButton m_csbtnClear = null!;
    public ZVCUIComStateButton m_csbtnAutoComplete = null!;

    public static ZVMArmyData? ZVMArmyData => ZVCScenManager.CurrentUserData()?.m_ArmyData;

    public override string MenuName => m_ViewerOptions.MenuName ?? "";

    public override ZVCUIManager.eUIUnloadFlag UnloadFlag => ZVCUIManager.eUIUnloadFlag.ON_PLAY_GAME;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode =>
        UnitList.IsOpen || IsSupportMenu() ? ZVCUIUpsideMenu.eMode.LeftsideOnly : ZVCUIUpsideMenu.eMode.Normal;

    /// <summary>
    /// A list from the opener wins; without one, bUsableMultiply decides between the battle and the
    /// default resources.
    /// </summary>
    public override IReadOnlyList<int> UpsideMenuShowResourceList =>
        m_ViewerOptions.upsideMenuShowResourceList ?? (m_ViewerOptions.bUsableMultiply ? BATTLE_RESOURCE_LIST : DEFAULT_RESOURCE_LIST);

    public override string GuideTempletID =>
        NowScene switch
        {
            ZVM_SCEN_ID.NSI_TEAM => GuideArticle,
            ZVM_SCEN_ID.NSI_WORLDMAP => "ARTICLE_WORLDMAP_MISSION",
            _ => "",
        };

    /// <summary>
    /// Null without a scene manager, in which case GuideTempletID falls through to the empty
    /// string.
    /// </summary>
    static ZVM_SCEN_ID? NowScene => ZVCScenManager.GetScenManager()?.GetNowScenID();

    DeckViewerMode Mode => m_ViewerOptions.eDeckviewerMode;

    bool IsLocal => Mode == DeckViewerMode.PrepareLocalDeck;

    bool ShowsBans => ZVCUtil.CheckPossibleShowBan(Mode);

    bool ShowsBoosts => ZVCUtil.CheckPossibleShowUpUnit(Mode);

    /// <summary>
    /// Built anew on each access, so it follows a change of the selected deck or the mode; nothing
    /// needs to be refreshed.
    /// </summary>
    ShownDeck Deck => new(m_SelectDeckIndex, IsLocal);

    ZVCDeckViewUnit Grid => GetCurrDeckViewUnit();

    ZVCDeckViewUnitSelectList UnitList => m_ZVCDeckViewUnitSelectList;

    ZVCDeckViewSideUnitIllust Illust => m_ZVCDeckViewSide.GetDeckViewSideUnitIllust();

    public DeckViewerMode GetDeckViewerMode() => Mode;

    public bool GetUnitViewEnable() => m_bUnitViewEnable;

    public ZVMDeckIndex GetSelectDeckIndex() => m_SelectDeckIndex;

    public int GetSelectUnitSlotIndex() => m_SelectUnitSlotIndex;

    public bool IsUnitSlotExtention() => m_ViewerOptions.bSlot24Extend;

    public bool IsSupportMenu() => m_ZVCDeckViewSupportList.IsOpen;

    public bool IsMultiSelect() => Mode == DeckViewerMode.DeckMultiSelect || m_ViewerOptions.dOnDeckSideButtonConfirmForMulti is not null;

    /// <summary>
    /// A defence deck counts under either system, a battle start only while IsNewAsyncPvp is off.
    /// While it is on, IsPVPMode can therefore gain from this method only in AsyncPvpDefenseDeck
    /// mode.
    /// </summary>
    public bool IsAsyncPvP() =>
        Mode == DeckViewerMode.AsyncPvpDefenseDeck || (Mode == DeckViewerMode.AsyncPvPBattleStart && !ZVCUtil.IsNewAsyncPvp);

    public bool IsPVPMode(DeckViewerMode mode) => IsPVPSyncMode(mode) || (ZVCUtil.IsNewAsyncPvp && IsAsyncPvP());

    /// <summary>
    /// Falls back to the ordinary grid when the large one is not asked for or could not be opened.
    /// </summary>
    public ZVCDeckViewUnit GetCurrDeckViewUnit() => (IsUnitSlotExtention() ? GetDeckViewUnit24() : null) ?? m_ZVCDeckViewUnit;

    /// <summary>
    /// Opened once and then kept. It shares the ordinary grid's parent, and OnDestroyed releases
    /// its resource.
    /// </summary>
    public ZVCDeckViewUnit? GetDeckViewUnit24() =>
        m_ZVCDeckViewUnit_24 ??= ZVCDeckViewUnit.OpenInstance(
            Bundle,
            LargeGridAsset,
            m_ZVCDeckViewUnit.Object.Parent,
            OnUnitClicked,
            OnUnitDragEnd
        );

    /// <summary>
    /// With the list open, the first press closes just the list and the next one leaves the screen.
    /// A handler from the opener replaces Close and has to do the leaving itself.
    /// </summary>
    public override void OnBackButton()
    {
        if (UnitList.IsOpen)
        {
            CloseDeckSelectList(bAnimate: true);
        }
        else
        {
            (m_ViewerOptions.dOnBackButton ?? Close)();
        }
    }

    public override void Hide()
    {
        Grid.CancelAllDrag();
        PutUnlockEffectAway();
        // The lists lie over the top bar, outside this screen.
        m_bUnitListActivated |= UnitList.IsOpen;
        // The list is hidden, not closed: closing would run its close handler and lose the
        // player's place in it.
        UnitList.Object.Hide();
        m_ZVCDeckViewSupportList.Object.Hide();
        m_ViewerOptions.dOnHide?.Invoke();
        base.Hide();
    }

    public override void UnHide()
    {
        base.UnHide();
        // Both conditions are needed: the list must have been open when the screen was hidden, and
        // must not have been closed since.
        UnitList.Object.SetActive(m_bUnitListActivated && UnitList.IsOpen);
        m_bUnitListActivated = false;
        m_ZVCDeckViewSupportList.Object.SetActive(IsSupportMenu());
        var showsSomebody = Illust.hasUnitData();
        // The closed picture is used if somebody is illustrated, in a raid, or if the selected
        // slot is filled; otherwise the base picture.
        Illust.PlayLoadingAnim(showsSomebody || IsRaidMode(Mode) || Deck.UnitAt(m_SelectUnitSlotIndex) is not null ? "CLOSE" : "BASE");
        if (showsSomebody)
        {
            EnableUnitView(!Illust.IsMatchedSideIllustToUnitType(ZVM_UNIT_TYPE.NUT_SHIP), bForce: true);
        }

        m_ViewerOptions.dOnUnhide?.Invoke();
        Grid.SlotResetPos(bImmediate: true);
    }

    public override void OnScreenResolutionChanged()
    {
        base.OnScreenResolutionChanged();
        if (Object.IsActive && !IsSupportMenu())
        {
            // Reselecting is put off by a step so that it does not run inside the resolution
            // callback itself.
            StartRoutine(DelayedSelectCurrentDeck());
        }
    }

    public override void CloseInternal()
    {
        // First: the list's closing shows the selection again, which must not outlast the screen.
        CloseDeckSelectList(bAnimate: false);
        if (m_ViewerOptions.bUseAsyncDeckSetting)
        {
            // Goes to the deck selected at the time of closing, so m_SelectDeckIndex must still
            // name the deck that the copy was taken from.
            ZVMArmyData?.GetDeckData(m_SelectDeckIndex)?.DeepCopyFrom(m_AsyncOriginalDeckData);
        }

        m_ZVCDeckViewList.Close();
        m_ZVCDeckViewShip.Close();
        m_ZVCDeckViewUnit.Close();
        m_ZVCDeckViewUnit_24?.Close();
        m_ZVCDeckViewOperator.Close();
        m_ZVCDeckViewSide.Close();
        m_ZVCDeckViewSupportList.Close();
        m_ZVCDeckViewSupportList.Clear();
        CloseRaidPanel();
        PutUnlockEffectAway();
        Object.Hide();
    }

    public override void OnCloseInstance()
    {
        UnitList.Object.Destroy();
        m_ZVCDeckViewSupportList.Object.Destroy();
    }

    protected override void OnFrame()
    {
        if (m_bUnitViewEnable)
        {
            Illust.Open(Mode, bInit: false);
        }

        // The moored ship is shown just while the side illustration has nobody to show, so this is
        // asked anew each frame.
        m_ZVCDeckViewShip.ShowMoored(!Illust.hasUnitData());
        // Capped at 1: from 0.9, a frame of 0.1 seconds would give 1.15.
        m_CanvasGroup.Alpha = Math.Min(1, m_CanvasGroup.Alpha + (FadePerSecond * Time.Delta));
    }

    /// <summary>
    /// Bundle and asset must be the same pair that OpenInstance was given, or the large grid's
    /// resource is not the one released.
    /// </summary>
    protected override void OnDestroyed() => m_ZVCDeckViewUnit_24?.CloseResource(Bundle, LargeGridAsset);

    IEnumerator DelayedSelectCurrentDeck()
    {
        yield return null;
        SelectCurrentDeck();
    }
}
