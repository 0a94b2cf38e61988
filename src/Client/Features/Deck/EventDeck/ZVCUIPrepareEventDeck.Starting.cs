/*
 * Prices a start, checks it and hands the finished deck to the opener's callback. OnBtnBegin
 * offers a restore when no entries are left; otherwise it runs CheckStartPossible and then
 * StartGame. Cost is the one source of the price, read by the check, the button and the resource
 * bar, and it depends on the run count held by m_Runs. Steps that rule out several runs therefore
 * switch m_Runs off.
 */
namespace Veltrane.Client;

// What starting costs, and whether it may be done. The battle itself is asked for by the opener.
public sealed partial class ZVCUIPrepareEventDeck
{
    public StartButton m_Start = null!;
    public RunCountChoice m_Runs = null!;
    public ZVCUIComStateButton m_csbtnRepeatOper = null!;
    public EnterLimitLabel m_EnterLimit = null!;

    /// <summary>
    /// Without a stage the count is null, and null &lt; 1 is false, so such a battle never runs
    /// out.
    /// </summary>
    bool IsOutOfEntries => m_StageTemplet?.EntriesLeft() < 1;

    /// <summary>
    /// The confirm callback does not carry the run count or the skip state, so they have to be read
    /// from the screen.
    /// </summary>
    public int GetCurrMultiplyRewardCount() => m_Runs.Count;

    public bool GetOperationSkipState() => m_Runs.IsSkip;

    public void UpdateEnterLimitUI()
    {
        m_EnterLimit.Show(m_StageTemplet);
        m_Start.SetText(
            IsOutOfEntries ? "SI_DP_WARFARE_GAME_HUD_OPERATION_RESTORE" : "SI_DP_WARFARE_GAME_HUD_OPERATION_START",
            IsOutOfEntries
        );
        m_Runs.SwitchOff();
    }

    public void OnBtnBegin()
    {
        if (IsOutOfEntries)
        {
            m_StageTemplet?.OfferRestore();
        }
        else if (CheckStartPossible())
        {
            StartGame();
        }
    }

    /// <summary>Whether the start is possible. If not, tells the player why.</summary>
    public bool CheckStartPossible()
    {
        if (
            User is not { } user
            || !ZVCUtil.ProcessDeckErrorMsg(
                ZVMDungeonManager.IsValidEventDeck(user.m_ArmyData, Draft.Layout, Draft.ToData(), OperatorEnabled)
            )
        )
        {
            return false;
        }

        if (!ZVCUtil.IsCanStartZeroduzeStage(m_StageTemplet, bCallLackPopup: true))
        {
            m_Runs.SwitchOff();
            return false;
        }

        // Item 0 means there is nothing to pay. Otherwise the count is the whole price: an entry
        // cost of 10 with 3 runs asks for 30, while a restore cost that is due is taken
        // unmultiplied.
        if (Cost() is { ItemID: not 0 } cost && !user.CheckPrice(cost.Count, cost.ItemID))
        {
            Prompts.Tell("SI_DP_ATTACK_COST_IS_NOT_ENOUGH");
            return false;
        }

        return true;
    }

    /// <summary>
    /// Does not call CheckStartPossible, so callers run that first. The deck is stored before the
    /// callback, and a later Open with the same key loads it; a refused episode stores nothing.
    /// </summary>
    public void StartGame()
    {
        if (m_StageTemplet?.EpisodeTemplet is { } episode && !Operations.CheckRunning(episode))
        {
            return;
        }

        if (GetCurEventDeckKey() is { } key)
        {
            StoredSettings.Store.SetString(key, Draft.SaveDungeonDeck());
        }

        dOnEventDeckConfirm?.Invoke(m_StageTemplet, m_currentDungeonTempletBase, Draft.ToData());
    }

    void InitStart()
    {
        ZVCUtil.SetBindFunction(m_Start.m_button, OnBtnBegin);
        ZVCUtil.SetBindFunction(m_csbtnRepeatOper, OnClickRepeatOper);
        m_Runs.Init(MayChooseRuns, RunTerms, UpdateAttackCost);
    }

    void SetVisibleMultiplyRewardUI()
    {
        var multiplies =
            m_StageTemplet is { m_bNoAutoRepeat: false }
            && ZVCContentManager.IsContentsUnlocked(ContentsType.OPERATION_MULTIPLY)
            && m_StageTemplet is { EpisodeCategory: not EPISODE_CATEGORY.EC_VELTRANECASE, DungeonTempletBase.m_RewardMultiplyMax: > 1 };
        var skips = m_StageTemplet is { m_bActiveBattleSkip: true };
        // The two offers exclude each other: a stage that can be skipped gets the skip choice in
        // place of the multiplier. Both are false if multiplying is not possible.
        m_Runs.Offer(multiplies && !skips, multiplies && skips);
    }

    void SetVisibleRepeatOperUI() =>
        m_csbtnRepeatOper.Object.SetActive(
            m_StageTemplet is { m_bNoAutoRepeat: false } && m_eventDeckContents is DeckContents.NORMAL or DeckContents.PHASE
        );

    /// <summary>
    /// Several runs need at least 2 entries, a skip needs 1. With 1 entry left a skip passes and a
    /// multiplied run does not; a null count passes both.
    /// </summary>
    bool MayChooseRuns(bool isSkip) =>
        m_StageTemplet is { } stage
        && ZVCUtil.IsCanStartZeroduzeStage(stage, bCallLackPopup: true)
        && stage.MayBeMultiplied(tellsWhyNot: true)
        && !(stage.EntriesLeft() < (isSkip ? 1 : 2));

    RunCountChoice.Terms RunTerms()
    {
        // The limit is the smaller of the mode's maximum and the entries left: a maximum of 5 with
        // 3 entries gives 3.
        var most = m_Runs.IsSkip ? OperationCounter.MAX_COUNT_MULTIPLY_AND_SKIP : m_currentDungeonTempletBase?.m_RewardMultiplyMax ?? 1;
        return new(
            m_StageTemplet?.m_StageReqItemID ?? 0,
            m_StageTemplet?.EntryCost() ?? 0,
            Math.Min(most, m_StageTemplet?.EntriesLeft() ?? most)
        );
    }

    (int ItemID, int Count) Cost() =>
        IsFierce ? (Fierce?.GetBossGroupTemplet() is { } boss ? (boss.StageReqItemID, boss.StageReqItemCount) : default)
        : m_eventDeckContents == DeckContents.SHADOW_PALACE || m_StageTemplet is not { } stage ? default
        : stage.DueRestoreCost() is { } restore ? (restore.ItemId, (int)restore.Count)
        : (stage.m_StageReqItemID, stage.EntryCost() * m_Runs.Count);

    void UpdateAttackCost()
    {
        var (itemID, count) = Cost();
        m_Start.SetCost(itemID, count);
    }

    void OnClickRepeatOper()
    {
        // Must come before the check, since the price tested there is multiplied by the run count.
        m_Runs.SwitchOff();
        if (CheckStartPossible())
        {
            ZVCPopupRepeatOperation.OpenIfPossible();
        }
    }
}
