namespace Veltrane.Client;

public sealed partial class ZVCUIDeckViewer
{
    const float FadeInSeconds = 0.1f;

    /// <param name="bInit">False keeps the slot that was selected the last time.</param>
    public void Open(DeckViewerOption options, bool bInit = true)
    {
        m_ViewerOptions = options;
        if (!Object.ActiveSelf)
        {
            Object.Show();
            m_SafeArea?.SetSafeAreaBase();
        }

        if (bInit)
        {
            (m_SelectDeckIndex, m_bUnitViewEnable, m_SelectUnitSlotIndex) = (options.DeckIndex, true, NoSlot);
        }

        CloseDeckSelectList(bAnimate: false);
        if (options.bUseAsyncDeckSetting && ZVMArmyData?.GetDeckData(options.DeckIndex) is { } original)
        {
            m_AsyncOriginalDeckData.DeepCopyFrom(original);
        }

        OpenPanels();
        SelectDeck(options.DeckIndex);
        if (options.SelectLeaderUnitOnOpen && (bInit || m_SelectUnitSlotIndex == NoSlot) && Deck.Record is { } deck)
        {
            SelectDeckViewUnit(deck.m_LeaderIndex);
        }

        m_objBackground.SetActive(options.bEnableDefaultBackground);
        if (options.bUpsideMenuHomeButton)
        {
            ZVCUIFadeInOut.FadeIn(FadeInSeconds);
        }

        SetBotUI();
        UIOpened();
        m_CanvasGroup.Alpha = options.bOpenAlphaAni ? 0 : 1;
        ZVCTutorialManager.TutorialRequired(TutorialPoint.TeamSetting);
    }

    protected override void InitUI()
    {
        m_ZVCDeckViewList.Init(SelectDeck, DeckUnlockRequestPopup, OnChangedMultiSelectedCount, OpenSupList);
        m_ZVCDeckViewShip.Init(DeckViewShipClick);
        m_ZVCDeckViewUnit.Init(OnUnitClicked, OnUnitDragEnd);
        m_ZVCDeckViewOperator.Init(OnSelectOperator);
        m_ZVCDeckViewSide.Init(
            DeckViewUnitInfoClick,
            OpenDeckSelectList,
            OnLeaderChange,
            OnSideMenuButtonConfirm,
            OnClickCloseBtnOfDeckViewSide,
            CheckOperationMultiply
        );
        var overTopBar = ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIFrontPopup);
        UnitList.Init(this, OnDeckUnitChangeClicked, OnUnitSelectListClose, ClearDeck, AutoCompleteDeck);
        m_ZVCDeckViewSupportList.Init(this, UpdateSupporterUI, OnConfirmSuppoter);
        foreach (var list in (ReadOnlySpan<SceneObject>)[UnitList.Object, m_ZVCDeckViewSupportList.Object])
        {
            list.SetParent(overTopBar, keepWorld: false);
            list.MakeFirst();
        }

        ZVCUtil.SetBindFunction(m_Briefing.m_csbtnEnemyList, OnBtnEnemyList);
        ZVCUtil.SetBindFunction(m_csbtnClear, ClearDeck);
        ZVCUtil.SetBindFunction(m_csbtnAutoComplete, AutoCompleteDeck);
        InitTitle();
    }

    void OpenPanels()
    {
        SetDeckViewUnitUI();
        m_objTitle.SetActive(!IsLocal);
        m_objPower.Show();
        m_tglDeckTypeNormal.SetLock(!ZVCContentManager.IsContentsUnlocked(ContentsType.WARFARE_SQUAD));
        m_ZVCDeckViewList.Open(IsMultiSelect(), ZVMArmyData, m_SelectDeckIndex.m_iIndex, m_ViewerOptions);
        m_ZVCDeckViewShip.Open(Deck.Ship, ShowsBans);
        m_ZVCDeckViewShip.Disable();
        SetRightSideView(bInit: true);
        if (IsMultiSelect())
        {
            OnChangedMultiSelectedCount(m_ZVCDeckViewList.GetMultiSelectedCount());
        }
    }

    void SetDeckViewUnitUI()
    {
        (IsUnitSlotExtention() ? m_ZVCDeckViewUnit : m_ZVCDeckViewUnit_24)?.Close();
        Grid.Open(m_SelectDeckIndex, m_ViewerOptions);
        Grid.Enable();
        m_ZVCDeckViewOperator.Enable();
    }

    void OnChangedMultiSelectedCount(int count) => m_ZVCDeckViewSide.SetMultiSelectedCount(count, m_ViewerOptions.maxMultiSelectCount);
}
