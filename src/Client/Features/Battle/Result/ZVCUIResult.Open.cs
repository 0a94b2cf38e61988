using static Veltrane.Model.ZVM_GAME_TYPE;

namespace Veltrane.Client;

// The ways in. One that finds nothing to show calls its caller back at once.
public sealed partial class ZVCUIResult
{
    const int ContractPointID = 401;

    public void OpenBattleResult(BattleResultData? data, Action? onClose, bool bAutoSkip = false)
    {
        if (data is null)
        {
            onClose?.Invoke();
            return;
        }

        var result = data.m_BATTLE_RESULT_TYPE;
        Prepare(onClose, result == BATTLE_RESULT_TYPE.BRT_WIN ? eTitleType.Win : eTitleType.Lose);
        ShowBonusType();
        SetOperationMultiply(data.m_multiply, IsDisplayMultiplyUI());
        OfferStatistics(data.m_battleData, m_btnBattleStatistics);
        ShowLeader(data);
        m_RepeatBadge.Refresh();
        ShowHeading(data.m_ZVM_GAME_TYPE);
        if (data.m_ZVM_GAME_TYPE == NGT_FIERCE)
        {
            m_ui_FierceBattle.SetData(data);
        }
        else
        {
            m_uiSubUIMiddle.SetDataBattleResult(data, endDelayTime: bAutoSkip ? 2 : 0);
            m_uiTip.SetData(result);
        }

        SetReward(
            new()
            {
                rewardData = data.m_RewardData,
                firstRewardData = data.m_firstRewardData,
                firstAllClearRewardData = data.m_firstAllClearData,
                onetimeRewardData = data.m_OnetimeRewardData,
                additionalReward = data.m_additionalReward,
                battleResultType = result,
            }
        );
        SetUnitGetOpenData([data.m_RewardData, data.m_OnetimeRewardData]);
        m_uiKillCount.SetData(data);
        m_uiShadowTime.SetData(result, data.m_ShadowCurrClearTime, data.m_ShadowBestClearTime);
        m_uiShadowLife.SetData(result, data.m_ShadowPrevLife, data.m_ShadowCurrLife);
        m_uiTrim.SetData(data);
        m_csbtnTrimRetry.Object.SetActive(data.m_ZVM_GAME_TYPE == NGT_TRIM);
        m_csbtnTrimRetry.SetLock(false);
        Begin(bAutoSkip);
    }

    public void OpenPrivatePvpResult(BattleResultData battleResultData, Action? onClose, ZVCUIBattleStatistics.BattleData? battleData)
    {
        var title = battleResultData.m_BATTLE_RESULT_TYPE switch
        {
            BATTLE_RESULT_TYPE.BRT_WIN => eTitleType.WinPrivate,
            BATTLE_RESULT_TYPE.BRT_LOSE => eTitleType.LosePrivate,
            _ => eTitleType.DrawPrivate,
        };
        Prepare(onClose, title, ZVCUtilString.GET_STRING_RESULT_MISSION);
        SetReward(
            new()
            {
                rewardData = battleResultData.m_RewardData,
                bIgnoreAutoClose = true,
                bAllowRewardDataNull = true,
            }
        );
        EndReplay();
        OfferStatistics(battleData, m_btnReplayBattleStatistics);
        Begin();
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
        if (orgDoubleTokenCount > 0)
        {
            m_uiReward.SetReservedDoubleTokenAddCount(orgDoubleTokenCount - ZVCUIResultSubUIReward.DoubleTokenCount);
        }

        m_lbDoubleTokenCount.Text = $"{orgDoubleTokenCount}";
        OfferStatistics(battleData, ZVCReplayMgr.IsPlayingReplay() ? m_btnReplayBattleStatistics : m_btnBattleStatistics);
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

    public void OpenRewardGain(ZVMRewardData? rewardData, ZVMAdditionalReward? additionalReward, string Title, Action? onClose = null)
    {
        Prepare(onClose, eTitleType.Get, Title);
        SetReward(new() { rewardData = rewardData, additionalReward = additionalReward });
        BeginUnlessEmpty();
    }

    public void OpenRewardRearmExtract(ZVMRewardData? rewardData, ZVMRewardData? synergyRewardData, string Title, Action? onClose = null)
    {
        Prepare(onClose, eTitleType.Get, Title);
        m_objUserBuff.Hide();
        SetUnitGetOpenData([rewardData]);
        m_ui_RearmExtract.SetData(rewardData, synergyRewardData);
        m_uiMiscContract.SetData(rewardData?.contractList);
        BeginUnlessEmpty();
    }

    public void OpenBoxGain(List<ZVMRewardData> lstRewardData, int boxItemID, Action? onClose = null) =>
        OpenBoxGain(lstRewardData, ZVMItemManager.GetItemMiscTempletByID(boxItemID)?.GetItemName() ?? "", onClose);

    // TODO(ZVCPopupSnsShareMenu): the share button, where the publisher allows it, with the player's card and ProcessShare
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
        foreach (var items in lstRewardData.Where(_ => bDisplayUnitGet).Select(static reward => reward.miscItemDataList))
        {
            if (items.Find(static item => item.ItemID == ContractPointID) is { } points)
            {
                items.Remove(points);
                SetContractPoint(points.TotalCount);
            }
        }

        SetUnitGetOpenData(bDisplayUnitGet ? [.. lstRewardData] : [], bSkipDuplicateUnitGain: false, bDefaultSort);
        m_uiReward.SetBoxGainData([
            .. lstRewardData.SelectMany(static reward => ZVCUISlot.MakeSlotDataListFromReward(reward)),
            .. (lstAdditionalRewards ?? []).SelectMany(ZVCUISlot.MakeSlotDataListFromReward),
        ]);
        m_uiMiscContract.SetData([.. lstRewardData.SelectMany(static reward => reward.contractList)]);
        BeginUnlessEmpty();
    }

    static ZVMStageTemplet? StageOfBattle() =>
        BattleStage.Game?.GetGameData() switch
        {
            { m_ZVM_GAME_TYPE: NGT_DUNGEON } game => ZVMDungeonManager.GetDungeonTempletBase(game.m_DungeonID)?.StageTemplet,
            { m_ZVM_GAME_TYPE: NGT_WARFARE } game => ZVMWarfareTemplet.Find(game.m_WarfareID)?.StageTemplet,
            { m_ZVM_GAME_TYPE: NGT_PHASE } => ZVCPhaseManager.GetStageTemplet(),
            _ => null,
        };

    static bool IsDisplayMultiplyUI() =>
        BattleStage.Game?.GetGameData()?.m_ZVM_GAME_TYPE switch
        {
            NGT_DUNGEON or NGT_WARFARE => StageOfBattle() is { EpisodeCategory: not EPISODE_CATEGORY.EC_VELTRANECASE },
            NGT_SHADOW_PALACE => ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.SHADOW_PALACE_MULTIPLY),
            _ => false,
        };

    static void EndReplay() => ZVCReplayMgr.GetZVCReplaMgr()?.OnResultOpened();

    /// <summary>A frame with nothing in it: a page that the caller does not fill stays off.</summary>
    void Prepare(Action? onClose, eTitleType title, string subtitle = "")
    {
        StopAllRoutines();
        (dOnClose, dOnTouchGameRecord) = (onClose, null);
        UnHide();
        Object.Show();
        CloseAllSubUI();
        SelectTitle(title);
        HideCommonObjects();
        m_amtorDoubleToken.Object.Hide();
        m_objUserBuff.SetActive(ZVCScenManager.CurrentUserData()?.m_companyBuffDataList is { Count: > 0 });
        SetOperationMultiply(1, bShow: false);
        SetContractPoint(0);
        ShowLeader(null);
        m_lbGetTitle.Text = subtitle;
        m_objTitle.SetActive(subtitle.Length > 0);
    }

    void CloseAllSubUI()
    {
        foreach (var page in GetSubUIEnumerator())
        {
            page.Close();
            page.ProcessRequired = false;
        }
    }

    void HideCommonObjects()
    {
        m_objBottomButton.Hide();
        m_csbtnTrimRetry.Object.Hide();
        m_RepeatBadge.Object.Hide();
        m_btnBattleStatistics.Object.Hide();
        m_btnReplayBattleStatistics.Object.Hide();
        m_RESULT_WIN_Bonus_Type.Hide();
        m_ASSIST.Hide();
    }

    void SetReward(ZVCUIResultSubUIReward.Data data)
    {
        SetUnitGetOpenData([data.rewardData]);
        m_uiReward.SetData(data);
        m_uiMiscContract.SetData(data.rewardData?.contractList);
    }

    void SetUnitGetOpenData(List<ZVMRewardData?> lstRewardData, bool bSkipDuplicateUnitGain = true, bool bDefaultSort = true)
    {
        (m_lstUnitGainRewardData, m_bSkipDuplicateUnitGain, m_bDefaultSort) = (lstRewardData, bSkipDuplicateUnitGain, bDefaultSort);
        lstRewardData.ForEach(ZVCUIGameResultGetUnit.AddFirstGetUnit);
        if (m_eCurrentTitleType == eTitleType.Get)
        {
            ShowHost(lstRewardData);
        }
    }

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

        Object.Hide();
        dOnClose?.Invoke();
        return false;
    }

    void Begin(bool bAutoSkip = false)
    {
        UIOpened();
        StartRoutine(ProcessResultUI(bAutoSkip));
    }

    void OfferStatistics(ZVCUIBattleStatistics.BattleData? battleData, ZVCUIComStateButton button)
    {
        button.Object.SetActive(battleData is not null);
        dOnTouchGameRecord = battleData is null ? null : () => OnClickBattleStatistics(battleData);
    }

    void ShowHeading(ZVM_GAME_TYPE type)
    {
        var (isReport, isAssist) = (type == NGT_FIERCE, type == NGT_GUILD_DUNGEON_BOSS);
        m_WIN.SetActive(!isReport && !isAssist);
        m_LOSE.SetActive(!isReport && !isAssist);
        m_WIN_BATTLE_REPORT.SetActive(isReport);
        m_LOSE_BATTLE_REPORT.SetActive(isReport);
        m_ASSIST.SetActive(isAssist);
    }

    void ShowLeader(BattleResultData? data)
    {
        var leader = data?.m_battleData?.teamA.Where(static row => !row.bSummon).MaxBy(static row => row.bLeader)?.unitData;
        m_LeaderView.Object.SetActive(leader is not null);
        m_rtColumn.AnchoredPosition = m_rtColumn.AnchoredPosition with { X = data is null ? 0 : m_fColumnOffsetBesideLeader };
        if (leader is not null)
        {
            m_LeaderView.SetCharacterIllust(leader, leader.m_SkinID);
        }
    }

    /// <summary>The best of the new people stands beside what has come; where nobody is new, the player's companion from home does.</summary>
    void ShowHost(List<ZVMRewardData?> rewards)
    {
        var newcomers = rewards
            .OfType<ZVMRewardData>()
            .SelectMany(static reward =>
                reward.unitDataList.Select(static unit => unit.m_UnitID).Concat(reward.operatorList.Select(static one => one.id))
            )
            .Select(static id => ZVMUnitManager.GetUnitTempletBase(id))
            .OfType<ZVMUnitTempletBase>();
        m_rtColumn.AnchoredPosition = m_rtColumn.AnchoredPosition with { X = m_fColumnOffsetBesideLeader };
        m_LeaderView.Object.Show();
        if (newcomers.MaxBy(static unit => (unit.m_bAwaken, unit.m_ZVM_UNIT_GRADE)) is { } best)
        {
            m_LeaderView.SetCharacterIllust(best, bAsync: true);
        }
        else if (ZVCScenManager.CurrentUserData() is { } user)
        {
            m_LeaderView.SetCharacterIllust(user.m_ArmyData.GetUnitFromUID(user.GetBackgroundUnitInfo(0)?.unitUid ?? 0), bAsync: true);
        }
    }

    void ShowBonusType()
    {
        var bonus = StageOfBattle()?.m_BuffType ?? RewardTuningType.None;
        m_RESULT_WIN_Bonus_Type.SetActive(bonus != RewardTuningType.None);
        if (bonus != RewardTuningType.None)
        {
            m_RESULT_WIN_Bonus_Type_icon.Sprite = ZVCUtil.GetBounsTypeIcon(bonus);
        }
    }

    void SetOperationMultiply(int multiply, bool bShow)
    {
        m_objOperationMultiply.SetActive(bShow && multiply > 1);
        m_txtOperationMultiply.Text = ZVCStringTable.GetString("SI_DP_MULTIPLY_OPERATION_VALUE_2", multiply);
    }

    void SetContractPoint(long iCnt)
    {
        m_objContractPoint.SetActive(iCnt != 0);
        m_lbContractPoint.Text = ZVCStringTable.GetString("SI_PF_RESULT_CONTRACT_POINT", iCnt);
    }
}
