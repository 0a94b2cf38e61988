/*
 * Opens the screen for battles, missions, mail, boxes and other gains. Each way in calls Prepare,
 * hands its data to the pages, and ends with Begin or BeginUnlessEmpty. The pages must have their
 * data by then, because HasPageToShow asks them whether they have anything to process. Begin waits
 * for loading to end and starts ProcessResultUI, which runs the pages. A battle uses Begin
 * directly and so opens even if no page has anything to say.
 */
using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.Client;

// The ways in. One that finds nothing to show calls its caller back at once.
public sealed partial class ZVCUIResult
{
    public void OpenBattleResult(BattleResultData? data, Action? onClose, bool bAutoSkip = false)
    {
        // MakePvPResultData returns null for an unknown game type; the caller must still go on.
        if (data is null)
        {
            onClose?.Invoke();
            return;
        }

        // Nobody weeps over a record, whether or not the boss has fallen.
        var result = ZVCUIResultSubUIFierceBattle.IsRecord(data) ? BATTLE_RESULT_TYPE.BRT_WIN : data.m_BATTLE_RESULT_TYPE;
        // Whatever isn't a win gets the defeat title.
        Prepare(onClose, result == BATTLE_RESULT_TYPE.BRT_WIN ? eTitleType.Win : eTitleType.Lose);
        ShowBonusType();
        SetOperationMultiply(data.m_multiply, IsDisplayMultiplyUI());
        OfferStatistics(data.m_battleData, m_btnBattleStatistics);
        // A boss that outlives the fight keeps its wounds, which is all that was wanted.
        var hasWoundedBoss = data.m_RaidBossResultData is not null;
        // With a boss still standing, a defeat is passed on as null, so the fighters aren't shown
        // as beaten.
        ShowFighters(data.m_battleData, hasWoundedBoss && result == BATTLE_RESULT_TYPE.BRT_LOSE ? null : result);
        m_lbLose.Text = ZVCStringTable.GetString(hasWoundedBoss ? "SI_RESULT_BOSS_STANDS" : "SI_RESULT_DEFEAT");
        m_RepeatBadge.Refresh();
        ShowHeading(data.m_ZVM_GAME_TYPE, result);
        // The fierce page takes the place of the middle page and the tip, which get no data from
        // here in that mode.
        if (data.m_ZVM_GAME_TYPE == NGT_FIERCE)
        {
            m_ui_FierceBattle.SetData(data);
        }
        else
        {
            m_uiSubUIMiddle.SetDataBattleResult(data, endDelayTime: bAutoSkip ? 2 : 0);
            m_uiTip.SetData(result, data.m_battleData);
        }

        // This also sets the list of recruits, but from rewardData alone.
        SetReward(
            new()
            {
                rewardData = data.m_RewardData,
                firstRewardData = data.m_firstRewardData,
                firstAllClearRewardData = data.m_firstAllClearData,
                onetimeRewardData = data.m_OnetimeRewardData,
                additionalReward = data.m_additionalReward,
                battleResultType = result,

                // Nobody reads a list within the usual seconds who also looks at medals and experience.
                bIgnoreAutoClose = !bAutoSkip,
            }
        );
        // Must follow SetReward, which would otherwise overwrite it. A unit won by the first clear
        // was moved out of m_RewardData, so it would be missed without the longer list.
        SetUnitGetOpenData([data.m_firstRewardData, data.m_RewardData, data.m_OnetimeRewardData]);
        m_uiKillCount.SetData(data);
        m_uiShadowTime.SetData(result, data.m_ShadowCurrClearTime, data.m_ShadowBestClearTime);
        m_uiShadowLife.SetData(result, data.m_ShadowPrevLife, data.m_ShadowCurrLife);
        ShowTrim(data);
        Begin(bAutoSkip);
    }

    public void OpenComplexResult(
        ZVMRewardData? rewardData,
        Action? onClose,
        long orgDoubleTokenCount = 0,
        ZVCUIBattleStatistics.BattleData? battleData = null,
        bool bIgnoreAutoClose = false,
        bool bAllowRewardDataNull = false
    ) => OpenComplexResultFull(rewardData, null, onClose, orgDoubleTokenCount, battleData, bIgnoreAutoClose, bAllowRewardDataNull);

    public void OpenComplexResultFull(
        ZVMRewardData? rewardData,
        ZVMAdditionalReward? additionalReward,
        Action? onClose,
        long orgDoubleTokenCount = 0,
        ZVCUIBattleStatistics.BattleData? battleData = null,
        bool bIgnoreAutoClose = false,
        bool bAllowRewardDataNull = false
    )
    {
        Prepare(onClose, eTitleType.Get, ZVCUtilString.GET_STRING_RESULT_MISSION);
        SetReward(
            new()
            {
                rewardData = rewardData,
                additionalReward = additionalReward,
                bIgnoreAutoClose = bIgnoreAutoClose,
                bAllowRewardDataNull = bAllowRewardDataNull,
            }
        );
        // Each token has added a point. Matches that pay nothing use none.
        if (orgDoubleTokenCount - ZVCUIResultSubUIReward.DoubleTokenCount is > 0 and var used)
        {
            // Holding 10 tokens before and 7 now means 3 were used. With the default of 0 the
            // difference can't be positive, so nothing is added.
            m_uiReward.SetReservedDoubleTokenAddCount(used);
        }

        m_lbDoubleTokenCount.Text = $"{orgDoubleTokenCount}";
        // A replay has a statistics button of its own.
        OfferStatistics(battleData, ZVCReplayMgr.IsPlayingReplay() ? m_btnReplayBattleStatistics : m_btnBattleStatistics);
        // The replay is told only if the screen really opens.
        if (BeginUnlessEmpty("PVPResult uiReward Skip"))
        {
            EndReplay();
        }
    }

    public void OpenMailResult(ZVMRewardData? rewardData, Action? onClose)
    {
        Prepare(onClose, eTitleType.Get, ZVCStringTable.GetString("SI_DP_MAIL"));
        SetReward(new() { rewardData = rewardData });
        BeginUnlessEmpty("Mail uiReward Skip");
    }

    public void OpenItemGain(List<ZVMItemMiscData> lstItemData, string Title, Action? onClose = null) =>
        OpenRewardGain(new() { miscItemDataList = lstItemData }, null, Title, onClose);

    /// <summary>
    /// Given no note, an empty gain closes without a log entry.
    /// </summary>
    public void OpenRewardGain(ZVMRewardData? rewardData, ZVMAdditionalReward? additionalReward, string Title, Action? onClose = null)
    {
        Prepare(onClose, eTitleType.Get, Title);
        SetReward(new() { rewardData = rewardData, additionalReward = additionalReward });
        BeginUnlessEmpty();
    }

    /// <summary>
    /// Doesn't go through SetReward: the extract page shows the rewards itself, and the general
    /// reward page is given nothing. Recruits are taken from the main reward, not from the synergy
    /// one.
    /// </summary>
    public void OpenRewardRearmExtract(ZVMRewardData? rewardData, ZVMRewardData? synergyRewardData, string Title, Action? onClose = null)
    {
        Prepare(onClose, eTitleType.Get, Title);
        m_objUserBuff.Hide();
        SetUnitGetOpenData([rewardData]);
        m_ui_RearmExtract.SetData(rewardData, synergyRewardData);
        m_uiMiscContract.SetData(rewardData?.contractList);
        BeginUnlessEmpty();
    }

    /// <summary>
    /// An unknown box id gives an empty title.
    /// </summary>
    public void OpenBoxGain(List<ZVMRewardData> lstRewardData, int boxItemID, Action? onClose = null) =>
        OpenBoxGain(lstRewardData, ZVMItemManager.GetItemMiscTempletByID(boxItemID)?.GetItemName() ?? "", onClose);

    public void OpenBoxGain(
        List<ZVMRewardData> lstRewardData,
        string Title,
        Action? onClose = null,
        bool bDisplayUnitGet = true,
        List<ZVMAdditionalReward>? lstAdditionalRewards = null,
        bool bDefaultSort = true
    )
    {
        Prepare(onClose, eTitleType.Get, Title);
        // The condition ignores the reward, so the loop runs over all of them or none.
        foreach (var items in lstRewardData.Where(_ => bDisplayUnitGet).Select(static reward => reward.miscItemDataList))
        {
            // Contract points are shown by a display of their own. They leave the caller's list
            // here, before the slots are made below, or they would appear in both places.
            if (items.Find(static item => item.ItemID == ZVMMain.IMI_SPECIAL_CONTRACT_POINT) is { } points)
            {
                items.Remove(points);
                SetContractPoint(points.TotalCount);
            }
        }

        // Duplicates aren't skipped for boxes, which lets BeginsWithRecruits drop the wait for the
        // title.
        SetUnitGetOpenData(bDisplayUnitGet ? [.. lstRewardData] : [], bSkipDuplicateUnitGain: false, bDefaultSort);
        // All boxes go into one list of slots, with the additional rewards at the end.
        m_uiReward.SetBoxGainData([
            .. lstRewardData.SelectMany(static reward => ZVCUISlot.MakeSlotDataListFromReward(reward)),
            .. (lstAdditionalRewards ?? []).SelectMany(ZVCUISlot.MakeSlotDataListFromReward),
        ]);
        m_uiMiscContract.SetData([.. lstRewardData.SelectMany(static reward => reward.contractList)]);
        OfferSharing();
        BeginUnlessEmpty();
    }

    static void EndReplay() => ZVCReplayMgr.GetZVCReplaMgr()?.OnResultOpened();

    void SetReward(ZVCUIResultSubUIReward.Data data)
    {
        SetUnitGetOpenData([data.rewardData]);
        m_uiReward.SetData(data);
        m_uiMiscContract.SetData(data.rewardData?.contractList);
    }

    void SetUnitGetOpenData(List<ZVMRewardData?> lstRewardData, bool bSkipDuplicateUnitGain = true, bool bDefaultSort = true)
    {
        (m_lstUnitGainRewardData, m_bSkipDuplicateUnitGain, m_bDefaultSort) = (lstRewardData, bSkipDuplicateUnitGain, bDefaultSort);
        // Tests the title as SelectTitle left it: during a replay it is Replay, whatever was asked
        // for. Battle titles don't bring in the host.
        if (m_eCurrentTitleType is eTitleType.Get or eTitleType.Replay)
        {
            ShowHost(lstRewardData);
        }
    }

    /// <summary>
    /// Tells whether the screen opened. If it didn't, the callback has already run when this
    /// returns.
    /// </summary>
    bool BeginUnlessEmpty(string? emptyNote = null)
    {
        if (HasPageToShow)
        {
            Begin();
            return true;
        }

        if (emptyNote is not null)
        {
            Log.Info(emptyNote);
        }

        // Hidden before the callback, which may well open something else.
        Object.Hide();
        dOnClose?.Invoke();
        return false;
    }

    void Begin(bool bAutoSkip = false)
    {
        // Copied because the callback runs later and would read the current number. If 4 was
        // waiting and 5 has been opened, 4 starts nothing.
        var own = number;
        ZVCScenManager.AfterLoading(() =>
        {
            // While it waited, a later one may have taken its place.
            if (own == number)
            {
                UIOpened();
                StartRoutine(ProcessResultUI(bAutoSkip));
            }
        });
    }
}
