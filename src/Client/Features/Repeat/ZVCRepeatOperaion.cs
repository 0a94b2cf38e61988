using System.Collections;

namespace Veltrane.Client;

/// <summary>
/// One stage, fought again and again by itself: until the chosen count is reached, a battle is lost, the player stops it, or the server
/// refuses the next entry.
/// </summary>
public sealed partial class ZVCRepeatOperaion
{
    ZVMStageTemplet? stage;
    (int ItemID, int Count) cost;

    /// <summary>None before the scene manager exists.</summary>
    public static ZVCRepeatOperaion? Current => ZVCScenManager.GetScenManager()?.GetZVCRepeatOperaion();

    public static bool IsRunning => Current is { m_bIsOnGoing: true };

    public bool m_bIsOnGoing => stage is not null;

    public long m_MaxRepeatCount { get; private set; }

    public long m_CurrRepeatCount { get; private set; }

    /// <summary>How many entries have been paid for good: that of a lost battle comes back.</summary>
    public long m_CostIncreaseCount { get; private set; }

    public ZVMRewardData m_ZVMRewardData { get; private set; } = new();

    /// <summary>In the server's time.</summary>
    public DateTime m_StartDateTime { get; private set; }

    /// <summary>The result screen has still to tell that a defeat has ended it.</summary>
    public bool m_bAlarmRepeatOperationQuitByDefeat { get; set; }

    /// <summary>The result screen has still to tell that it has reached its count.</summary>
    public bool m_bAlarmRepeatOperationSuccess { get; private set; }

    public string m_StopReason { get; private set; } = "";

    /// <summary>The summary of the last repetition that ended.</summary>
    public RepeatSummary? Previous { get; private set; }

    /// <summary>The summary so far of the repetition that runs.</summary>
    public RepeatSummary? Progress =>
        stage is null
            ? null
            : new(
                stage.EpisodeTemplet.GetEpisodeTitle(),
                stage.NumberAndName,
                m_CurrRepeatCount,
                cost.ItemID,
                cost.Count * m_CostIncreaseCount,
                ZVCSynchronizedTime.GetServerUTCTime() - m_StartDateTime,
                m_ZVMRewardData
            );

    public void Start(ZVMStageTemplet repeated, long count)
    {
        SetStopReason("");
        ResetReward();
        (stage, cost) = (repeated, (repeated.m_StageReqItemID, repeated.EntryCost()));
        (m_CurrRepeatCount, m_MaxRepeatCount, m_StartDateTime) = (0, count, ZVCSynchronizedTime.GetServerUTCTime());
        UpdateRepeatOperationGameHudUI();
    }

    /// <summary>Ends the repetition that runs, and keeps its summary.</summary>
    public void Init()
    {
        Previous = Progress ?? Previous;
        (stage, m_MaxRepeatCount, m_CurrRepeatCount, m_CostIncreaseCount) = (null, 0, 0, 0);
    }

    /// <summary>Also silences both alarms.</summary>
    public void SetStopReason(string stopReason) =>
        (m_StopReason, m_bAlarmRepeatOperationQuitByDefeat, m_bAlarmRepeatOperationSuccess) = (stopReason, false, false);

    public void Stop(string reason)
    {
        Init();
        SetStopReason(reason);
        UpdateRepeatOperationGameHudUI();
    }

    public void OnClickCancel() => Stop("");

    /// <summary>Nobody deploys by hand in a battle that repeats itself.</summary>
    public static void PlayAutomatically(ZVCGameClient game)
    {
        if (IsRunning && game.GetMyRunTimeTeamData() is { m_bAutoRespawn: false })
        {
            game.Send_Packet_GAME_AUTO_RESPAWN_REQ(bAutoRespawn: true, bMsg: true);
        }
    }

    public void ResetReward() => m_ZVMRewardData = new();

    public void AddReward(ZVMRewardData? reward)
    {
        if (m_bIsOnGoing)
        {
            m_ZVMRewardData.AddRewardDataForRepeatOperation(reward?.DeepCopy());
        }
    }

    /// <summary>Counts a paid entry at once, since a map's entry is not given back.</summary>
    public void CountEntry() => m_CostIncreaseCount += m_bIsOnGoing ? 1 : 0;

    /// <summary>A battle's entry counts with its victory, a map's has counted at the start.</summary>
    public void CountBattle(bool isWon)
    {
        if (isWon)
        {
            CountEntry();
        }

        CountRun(isWon);
    }

    public void CountRun(bool isWon)
    {
        if (m_bIsOnGoing && (++m_CurrRepeatCount >= m_MaxRepeatCount || !isWon))
        {
            Stop(isWon ? ZVCUtilString.GET_STRING_REPEAT_OPERATION_IS_TERMINATED : ZVCStringTable.GetString("SI_POPUP_REPEAT_FAIL_DEFEAT"));
            (m_bAlarmRepeatOperationSuccess, m_bAlarmRepeatOperationQuitByDefeat) = (isWon, !isWon);
        }
    }

    /// <summary>For the result screen: shows the totals of one that has just ended in that way, and waits until they are read.</summary>
    public static IEnumerator TellEnd(bool byDefeat)
    {
        if (Current is { } repeat && (byDefeat ? repeat.m_bAlarmRepeatOperationQuitByDefeat : repeat.m_bAlarmRepeatOperationSuccess))
        {
            repeat.SetStopReason(repeat.m_StopReason);
            ZVCPopupRepeatOperation.Instance?.OpenForResult(null);
            yield return Wait.Until(static () => !ZVCPopupRepeatOperation.IsInstanceOpen);
        }
    }

    /// <summary>For a player who wants to leave the battle. True when he has been asked whether to stop first.</summary>
    public bool CheckRepeatOperationRealStop()
    {
        if (m_bIsOnGoing)
        {
            Prompts.Ask(
                "SI_POPUP_REPEAT_OPERATION_SCENE_EXIT",
                () =>
                {
                    Stop(ZVCUtilString.GET_STRING_REPEAT_OPERATION_IS_TERMINATED);
                    ZVCPopupRepeatOperation.Instance?.OpenForResult(null);
                }
            );
        }

        return m_bIsOnGoing;
    }

    /// <summary>Asks for the next battle, with the squad of the last. False when there is to be none.</summary>
    public bool TryStartNext()
    {
        if (stage is null || Ready is not { } ready)
        {
            return false;
        }

        var eventDeck = stage.IsUsingEventDeck() ? ready.GetLastEventDeck() : null;
        switch (stage.DungeonTempletBase?.m_DungeonID, eventDeck)
        {
            case (null, null):
                ZVCPacketSender.Send_ZVMPacket_PHASE_START_REQ(stage.id, ready.GetLastDeckIndex());
                break;
            case (null, not null):
                ZVCPacketSender.Send_ZVMPacket_PHASE_START_REQ(stage.id, eventDeck);
                break;
            case ({ } dungeon, null):
                ZVCPacketSender.Send_ZVMPacket_GAME_LOAD_REQ(ready.GetLastDeckIndex().m_iIndex, stage.id, 0, dungeon, 0, false, 1, 0);
                break;
            case ({ } dungeon, not null):
                ZVCPacketSender.Send_ZVMPacket_GAME_LOAD_REQ(eventDeck, stage.id, 0, dungeon, 0, false, 1, 0);
                break;
        }

        return true;
    }

    /// <summary>The server has refused the next battle. The totals, with its reason, take the place of the error's box.</summary>
    /// <returns>Whether one was running.</returns>
    public bool OnRefused(ZVM_ERROR_CODE errorCode)
    {
        if (stage is not { } repeated)
        {
            return false;
        }

        ZVCPopupOKCancel.ClosePopupBox();
        Stop(ErrorTexts.Find(errorCode.ToString()));
        Operations.EpisodeScene.ReturnTo(repeated);
        ZVCPopupRepeatOperation.Instance?.OpenForResult(static () => ZVC_SCEN_GAME.ExitGame(ZVM_SCEN_ID.NSI_EPISODE));
        return true;
    }

    public static void UpdateRepeatOperationGameHudUI()
    {
        ZVCWarfareGame.OpenedInstance?.m_ZVCWarfareGameHUD.SetActiveRepeatOperationOnOff(IsRunning);
        if (BattleStage.IsRunning)
        {
            BattleStage.Game?.GetGameHud().GetZVCGameHUDRepeatOperation()?.ResetBtnOnOffUI();
        }
    }
}
