/*
 * Ties the deck viewer to what the deck is prepared for: the stage, its cost and entry limit, and
 * the opener's callback on confirmation. SetRightSideView and SetBotUI fill the side panel and the
 * briefing from m_ViewerOptions and the current mode. UpdateEnterLimitUI refreshes the cost and
 * limit part later without a fresh start. CheckOperationMultiply decides whether the stage may be
 * run several times or skipped.
 */
namespace Veltrane.Client;

// What the deck is being prepared for, and the way on.
public sealed partial class ZVCUIDeckViewer
{
    static ZVC_SCEN_DUNGEON_ATK_READY? ReadyScene => ZVCScenManager.GetScenManager()?.Get_SCEN_DUNGEON_ATK_READY();

    /// <summary>
    /// Null without a battle ID. Code that reads it has to treat a missing stage as a normal case.
    /// </summary>
    ZVMStageTemplet? Stage =>
        m_ViewerOptions.StageBattleStrID is { Length: > 0 } id ? ZVMEpisodeMgr.FindStageTempletByBattleStrID(id) : null;

    bool IsWarfare => Mode is DeckViewerMode.WarfareBatch or DeckViewerMode.WarfareBatch_Assault;

    static string WarfareStrID => ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_WARFARE_GAME()?.GetWarfareStrID() ?? "";

    /// <summary>The screen stays open; closing it is up to the opener.</summary>
    public void OnSideMenuButtonConfirm()
    {
        // Only the first callback that is set is called, in the order single deck, several decks,
        // async. The async one also gets m_AsyncOriginalDeckData along with the selected index.
        if (m_ViewerOptions.dOnSideMenuButtonConfirm is { } withOne)
        {
            withOne(m_SelectDeckIndex);
        }
        else if (m_ViewerOptions.dOnDeckSideButtonConfirmForMulti is { } withSeveral)
        {
            withSeveral(m_ZVCDeckViewList.GetMultiSelectedDeckIndexList());
        }
        else
        {
            m_ViewerOptions.dOnDeckSideButtonConfirmForAsync?.Invoke(m_SelectDeckIndex, m_AsyncOriginalDeckData);
        }
    }

    public int GetCurrMultiplyRewardCount() => m_ZVCDeckViewSide.GetCurrMultiplyRewardCount();

    public bool GetOperationSkipState() => m_ZVCDeckViewSide.OperationSkip;

    public void CloseOperationSkip() => m_ZVCDeckViewSide.CloseOperationSkip();

    /// <summary>Whether energy would be spent on a deck that is not full.</summary>
    public bool ContainEmptySlotCost(ZVM_ERROR_CODE errorCode) =>
        errorCode == ZVM_ERROR_CODE.NEC_OK
        && ZVCContentManager.IsContentsUnlocked(ContentsType.DECKVIEW)
        && m_ViewerOptions.CostItemID == ZVMMain.IMI_ZERODUZE
        && Deck.Record?.m_listDeckUnitUID.Contains(0) == true;

    /// <param name="bMsg">Tells the player what is missing.</param>
    public bool CheckOperationMultiply(bool bMsg)
    {
        if (!ZVCContentManager.IsContentsUnlocked(ContentsType.OPERATION_MULTIPLY))
        {
            return false;
        }

        // With no stage there is no entry limit to check, so an unlocked feature is enough.
        if (Stage is not { } stage)
        {
            return true;
        }

        // Multiplying needs at least 2 entries left and skipping needs 1. Multiplying is tested
        // first, so an option set that allows both asks for 2.
        var leastEntries =
            m_ViewerOptions.bUsableMultiply ? 2
            : m_ViewerOptions.bUsableOperationSkip ? 1
            : 0;
        // An unknown number of entries is replaced by the least needed and so passes. With 1 entry
        // left, a stage that may be multiplied passes for skipping (1 >= 1) but not for
        // multiplying (1 >= 2). bMsg reaches only the first test, so too few entries give false
        // without a message from here.
        return stage.MayBeMultiplied(bMsg) && (stage.EntriesLeft() ?? leastEntries) >= leastEntries;
    }

    public void UpdateEnterLimitUI()
    {
        // The panel is opened again with bInit false, so that the changed options and cost are
        // taken over as an update and not as a first opening.
        m_ZVCDeckViewSide.Open(m_ViewerOptions, bInit: false, CheckUseCost());
        UpdateEnterLimitCount();
    }

    void UpdateEnterLimitCount() => m_Briefing.m_EnterLimit.Show(Stage);

    bool CheckUseCost() => m_ViewerOptions.CostItemID > 0;

    void SetRightSideView(bool bInit)
    {
        // When this gives false the usual side panel, picture and entry limit are all left
        // untouched.
        if (!SetUpRaidPanel())
        {
            return;
        }

        m_ZVCDeckViewSide.Open(m_ViewerOptions, bInit, CheckUseCost());
        Illust.SetShipOnlyMode(false);
        Illust.ResetObj();
        UpdateEnterLimitCount();
    }

    void SetBotUI()
    {
        m_Briefing.ShowNotices(IsPVPSyncMode(Mode), ZVCUtil.CheckPossibleShowBan(Mode), hasOrder: IsAsyncPvP());
        if (IsDungeonAtkReadyScen(Mode))
        {
            m_Briefing.ShowOperation(ReadyScene?.GetStageTemplet());
        }
        else
        {
            // Outside a dungeon only warfare has a stage to show, found by the ID that the warfare
            // scene holds. Other modes pass null.
            m_Briefing.ShowOperation(IsWarfare ? ZVMEpisodeMgr.FindStageTempletByBattleStrID(WarfareStrID) : null);
        }
    }

    void OnBtnEnemyList() => ZVCPopupEnemyList.Instance?.Open(m_Briefing.Stage);
}
