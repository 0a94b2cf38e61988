namespace Veltrane.Client;

/// <summary>Keeps what must outlast a battle or a new attempt, and hands the server's answers to the map.</summary>
public sealed class ZVC_SCEN_WARFARE_GAME() : ScreenScene<ZVCWarfareGame>(ZVM_SCEN_ID.NSI_WARFARE_GAME)
{
    const int NoDeck = -1;

    string m_WarfareStrID = "";

    /// <summary>The squad that a lesson has selected, while the map is made anew.</summary>
    int TutorialSelectDeckIndex = NoDeck;
    bool m_bAfterBattle;
    ZVCWarfareGame.DataBeforeBattle? m_DataBeforeBattle;
    ZVCWarfareGame.RetryData? m_retryData;

    /// <summary>The next start of the scene begins the same warfare anew.</summary>
    public bool m_bRetry { get; set; }

    public ZVCWarfareGame.RetryData? GetRetryData() => m_retryData;

    public string GetWarfareStrID() => m_WarfareStrID;

    public void SetWarfareStrID(string warfareStrID) => m_WarfareStrID = warfareStrID;

    public void SetReservedShowBattleResult(bool bAfterBattle) => m_bAfterBattle = bAfterBattle;

    /// <summary>To be called before a battle's outcome is entered into the game.</summary>
    public void SetBattleInfo(WarfareGameData game, WarfareSyncData outcome) =>
        m_DataBeforeBattle = new(
            game.containerCount,
            [
                .. outcome
                    .tiles.Select(tile => game.GetTileData(tile.index))
                    .OfType<WarfareTileData>()
                    .Select(static tile => new WarfareTileData
                    {
                        index = tile.index,
                        tileType = tile.tileType,
                        battleConditionId = tile.battleConditionId,
                    }),
            ]
        );

    public static void TryGiveUp() => ZVCWarfareGame.OpenedInstance?.GiveUp();

    public static void TryTempLeave() => ZVCWarfareGame.OpenedInstance?.TempLeave();

    /// <summary>Called when the player leaves the application.</summary>
    public static void TryPause() => ZVCWarfareGame.OpenedInstance?.OnClickPause();

    public static void OpenWaitBox() => ZVCWarfareGame.OpenedInstance?.m_ZVCWarfareGameHUD.SetWaitBox(true);

    /// <summary>The part of the story that the map opens with is read ahead.</summary>
    public override void ScenLoadUIStart()
    {
        base.ScenLoadUIStart();
        if (ZVCWarfareGame.GetZVMWarfareGameData() is not { } game)
        {
            Log.Error("ZVC_SCEN_WARFARE_GAME.LoadUIStart - WarfareGameData is null");
        }
        else if (ZVCWarfareGame.CutsceneOf(ZVMWarfareTemplet.Find(m_WarfareStrID), game) is { Length: > 0 } cutscene)
        {
            ZVCUICutScenPlayer.Instance?.UnLoad();
            ZVCUICutScenPlayer.Instance?.Load(cutscene);
        }
    }

    public override void ScenStart()
    {
        base.ScenStart();
        var retryData = m_bRetry ? m_retryData : null;
        m_retryData = m_bRetry ? null : m_retryData;
        ZVCWarfareGame.Instance?.SetWarfareStrID(m_WarfareStrID);
        ZVCWarfareGame.Instance?.Open(m_bAfterBattle, m_DataBeforeBattle, retryData);
        (m_bRetry, m_bAfterBattle, m_DataBeforeBattle) = (false, false, null);
        if (ZVMWarfareTemplet.Find(m_WarfareStrID)?.StageTemplet is { } stage)
        {
            Operations.EpisodeScene.SetEpisodeID(stage.EpisodeTemplet.Key);
        }

        if (ZVCGameEventManager.IsEventPlaying())
        {
            ZVCWarfareGame.OpenedInstance?.RefreshTutorialSelectDeck(TutorialSelectDeckIndex);
            TutorialSelectDeckIndex = NoDeck;
            ZVCGameEventManager.ResumeEvent();
        }
    }

    public override void ScenEnd()
    {
        ZVCUICutScenPlayer.LoadedInstance?.StopWithInvalidatingCallBack();
        ZVCUICutScenPlayer.LoadedInstance?.UnLoad();
        base.ScenEnd();
    }

    public override void DoAfterLogout() => (m_retryData, m_DataBeforeBattle, m_bAfterBattle, m_bRetry) = (null, null, false, false);

    public override void CatchUp() => ProcessReLogin();

    /// <summary>The server's record of the game is a new one.</summary>
    public void ProcessReLogin()
    {
        var map = ZVCWarfareGame.OpenedInstance;
        if (map is null || ZVCUIWarfareResult.IsInstanceOpen || ZVCWarfareGame.GetZVMWarfareGameData() is not { } game)
        {
            return;
        }

        if (game.warfareGameState == ZVM_WARFARE_GAME_STATE.NWGS_STOP && map.IsShowingPlay)
        {
            // The game has come to its end meanwhile.
            map.ForceBack();
        }
        else if (game.warfareGameState == ZVM_WARFARE_GAME_STATE.NWGS_STOP)
        {
            game.warfareTempletID = ZVCWarfareManager.GetWarfareID(m_WarfareStrID);
            map.SetUserUnitDeckWarfareState();
        }
        else if (ZVCUICutScenPlayer.OpenedInstance is { } player && player.IsPlaying())
        {
            map.ResetGameOption();
        }
        else
        {
            TutorialSelectDeckIndex = map.GetTutorialSelectDeck();
            Operations.GoTo(ZVM_SCEN_ID.NSI_WARFARE_GAME);
        }
    }

    public void OnRecv(ZVMPacket_WARFARE_GAME_START_ACK reply)
    {
        if (reply.errorCode == ZVM_ERROR_CODE.NEC_OK)
        {
            m_retryData = PlacementOf(reply.warfareGameData.warfareTeamDataA);
        }

        ZVCWarfareGame.OpenedInstance?.OnRecv(reply);
    }

    public void OnRecv(ZVMPacket_WARFARE_GAME_GIVE_UP_ACK reply)
    {
        ZVCRepeatOperaion.Current?.Init();
        ZVCWarfareGame.OpenedInstance?.ForceBack();
    }

    ZVCWarfareGame.RetryData PlacementOf(WarfareTeamData team)
    {
        var squads = team.warfareUnitDataByUIDMap.Values.Where(static squad => squad.friendCode == 0).ToList();
        return new(
            m_WarfareStrID,
            [.. squads.Select(static squad => new ZVCWarfareGame.RetryData.UnitData(squad.deckIndex.m_iIndex, squad.tileIndex))],
            squads.Find(squad => squad.warfareGameUnitUID == team.flagShipWarfareUnitUID)?.deckIndex.m_iIndex ?? 0
        );
    }
}
