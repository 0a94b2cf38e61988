/*
 * Runs the HUD's side of the time before the start: landed squads, cost, number of runs, and the
 * hint on what to do next. The screen reports landings through SetBatchedShipCount and
 * SetBatchedSupportShipCount, which store them and refresh the hint. UpdateAttackCost keeps the
 * cost of one run, and ShowCost multiplies it by the chosen runs. InitStart must come first, as it
 * hands m_Runs the check, the limits and the cost display it works with.
 */
using static Veltrane.Model.ZVM_WARFARE_SPAWN_POINT_TYPE;

namespace Veltrane.Client;

// Before the start: who has landed, what it costs, and how many times it pays.
public sealed partial class ZVCWarfareGameHUD
{
    /// <summary>
    /// Kept from the last report, because ShowGuide needs both this and the support flag while each
    /// setter brings only one; CheckMultiply reads it too.
    /// </summary>
    int m_iCurrentBatchedShipCnt;
    bool m_bBatchedSupportShip;

    /// <summary>The cost of one run.</summary>
    (int ItemID, int Count) attackCost;

    public Label m_NUF_WARFARE_SHIP_NUM_TEXT = null!;
    public SceneObject m_NUF_WARFARE_SHIP_NUM_SUPPORT = null!;
    public Label m_NUF_WARFARE_SHIP_NUM_SUPPORT_TEXT = null!;

    /// <summary>What can be done next.</summary>
    public SceneObject m_GuidePlate = null!;
    public Label m_NUF_WARFARE_SUB_MENU_OPERATION_TEXT = null!;
    public StartButton m_Start = null!;

    /// <summary>No more squads can land.</summary>
    public SceneObject m_AllLandedFx = null!;
    public RunCountChoice m_Runs = null!;
    public EnterLimitLabel m_EnterLimit = null!;
    public SceneObject m_objPlayingMultiply = null!;
    public Label m_txtPlayingMultiply = null!;

    public int m_CurrMultiplyRewardCount => m_Runs.Count;

    /// <summary>
    /// -1 without rules, which lets any count pass as full.
    /// </summary>
    int Most => Rules?.m_UserTeamCount ?? -1;

    /// <summary>With a single landing point there is no place for a guest.</summary>
    bool IsCanSpawnSupportShip =>
        Rules is { m_bFriendSummon: true, MapTemplet: { } map }
        && map.GetSpawnPointCountByType(NWSPT_DIVE) + map.GetSpawnPointCountByType(NWSPT_ASSAULT) > 1;

    /// <summary>Lent squads cannot land where only assault ships do.</summary>
    bool HasPlaceForSupporter =>
        IsCanSpawnSupportShip
        && Rules is { MapTemplet: { } map }
        && Enumerable
            .Range(0, map.GetDivePointTileCount())
            .Any(point => m_ZVCWarfareGame.m_unitMgr.GetGameUnitByTileIndex(map.GetDivePointTileIndex(point)) is null);

    /// <summary>
    /// With 3 places, a count of 2 shows "2/3" and frees the start; 3 also lights the effect. At 0
    /// the start is blocked and the choice of runs is switched off.
    /// </summary>
    public void SetBatchedShipCount(int count)
    {
        m_iCurrentBatchedShipCnt = count;
        if (count < 1)
        {
            m_Runs.SwitchOff();
        }

        m_Start.SetUsable(count > 0);
        m_AllLandedFx.SetActive(count > 0 && count >= Most);
        m_NUF_WARFARE_SHIP_NUM_TEXT.Text = $"{count}/{Most}";
        ShowGuide();
    }

    public void SetBatchedSupportShipCount(bool bPlaced)
    {
        // Stored before ShowGuide, which stops asking for a supporter once this is true.
        m_bBatchedSupportShip = bPlaced;
        m_NUF_WARFARE_SHIP_NUM_SUPPORT.SetActive(IsCanSpawnSupportShip);
        m_NUF_WARFARE_SHIP_NUM_SUPPORT_TEXT.Text = bPlaced ? "1/1" : "0/1";
        ShowGuide();
    }

    /// <summary>Called after a change of the entries: offers the start, or more entries.</summary>
    public void UpdateStagePlayState()
    {
        m_EnterLimit.Show(Stage);
        // Without a stage the comparison is with null and gives false, so the normal start is
        // offered.
        var isOut = Stage?.EntriesLeft() < 1;
        m_Start.SetText(isOut ? "SI_DP_WARFARE_GAME_HUD_OPERATION_RESTORE" : "SI_DP_WARFARE_GAME_HUD_OPERATION_START", isOut);
        UpdateAttackCost();
    }

    public void UpdateAttackCost()
    {
        ZVCWarfareManager.GetCurrWarfareAttackCost(out var item, out var count);
        // When a restore is due, its price replaces that of the attack, so the button shows what
        // the next press will cost.
        attackCost = Stage?.DueRestoreCost() is { } restore ? (restore.ItemId, restore.Count32) : (item, count);
        ShowCost();
    }

    public void UpdateMultiplyUI()
    {
        var isOpen = ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.WARFARE_REPEAT);
        var canMultiply = ZVCContentManager.IsContentsUnlocked(ContentsType.OPERATION_MULTIPLY) && Rules is { m_RewardMultiplyMax: > 1 };
        // Counts as a single run while there is no game data.
        var times = Game?.rewardMultiply ?? 1;
        // The number of runs can be chosen only before the start; in play the fixed multiplier is
        // shown instead, and only above 1.
        m_Runs.Offer(multiply: isOpen && canMultiply && !IsInPlay, skip: false);
        m_objPlayingMultiply.SetActive(IsInPlay && times > 1);
        m_txtPlayingMultiply.Text = ZVCStringTable.GetString("SI_DP_MULTIPLY_OPERATION_VALUE_1", times);
        m_btnReadyRepeat.Object.SetActive(ZVCWarfareGame.IsRepeatOperationVisible());
        m_NUF_WARFARE_REPEAT.SetActive(IsInPlay && ZVCWarfareGame.IsRepeatOperationVisible());
    }

    void InitStart()
    {
        ZVCUtil.SetBindFunction(m_Start.m_button, OnClickStart);
        m_Runs.Init(_ => CheckMultiply(), Terms, ShowCost);
    }

    void ShowStart()
    {
        // It goes back to one run, and the cost is that of as many as are chosen.
        UpdateMultiplyUI();
        UpdateStagePlayState();
        SetActiveRepeatOperationOnOff(ZVCRepeatOperaion.IsRunning);
    }

    void OnClickStart()
    {
        // The same test as in UpdateStagePlayState, so the press does what the label says: restore
        // entries at 0, otherwise start.
        if (Stage?.EntriesLeft() < 1)
        {
            Stage.OfferRestore();
        }
        else
        {
            m_ZVCWarfareGame.OnClickGameStart(bRepeatOperation: false);
        }
    }

    /// <summary>
    /// Widened to long before multiplying: 1,500,000,000 times 2 would not fit an int.
    /// </summary>
    void ShowCost() => m_Start.SetCost(attackCost.ItemID, (long)attackCost.Count * m_Runs.Count);

    /// <summary>Whether the start is possible with the chosen number of runs. If not, tells the player why.</summary>
    bool CheckMultiply()
    {
        // Asked first, so that a missing squad is told before any lack of means.
        if (m_iCurrentBatchedShipCnt < 1)
        {
            Prompts.Say("SI_DP_WARFARE_CANNOT_START_BECAUSE_NO_USER_UNIT");
            return false;
        }

        // The checks run from left to right and stop at the first failure, so at most one of them
        // gets to tell its reason. One remaining entry is too few for more than one run.
        return Stage is { } stage
            && ZVCUtil.IsCanStartZeroduzeStage(stage, bCallLackPopup: true)
            && stage.MayBeMultiplied(tellsWhyNot: true)
            && !(stage.EntriesLeft() < 2);
    }

    RunCountChoice.Terms Terms()
    {
        // A map limit of 0 or less, or no rules, falls back to the general maximum. The entries
        // left then cap it: a limit of 5 with 3 entries gives 3; without a stage the limit stands.
        var most = Rules?.m_RewardMultiplyMax is > 0 and var limit ? limit : OperationCounter.MAX_COUNT_MULTIPLY_AND_SKIP;
        return new(attackCost.ItemID, attackCost.Count, Math.Min(most, Stage?.EntriesLeft() ?? most));
    }

    void ShowGuide()
    {
        // The order of the cases matters. With 3 places, 0 gives one of the two opening hints, 1
        // and 2 ask for more, and 3 asks for a supporter if none has landed and a dive point is
        // free. The empty key means there is nothing left to say and hides the plate.
        var key = m_iCurrentBatchedShipCnt switch
        {
            0 when m_ZVCWarfareGame.IsLargerThanScreen => "SI_WARFARE_GUIDE_LARGE",
            0 => "SI_WARFARE_GUIDE",
            var count when count < Most => "SI_WARFARE_GUIDE_MORE",
            _ when !m_bBatchedSupportShip && HasPlaceForSupporter => "SI_WARFARE_GUIDE_SUPPORT",
            _ => "",
        };
        m_GuidePlate.SetActive(key.Length > 0);
        if (key.Length > 0)
        {
            m_NUF_WARFARE_SUB_MENU_OPERATION_TEXT.Text = ZVCStringTable.GetString(key);
        }
    }
}
