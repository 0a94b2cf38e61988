namespace Veltrane.Client;

/// <summary>Keeps what must outlast a battle or a new attempt, and hands the server's answers to the map.</summary>
public sealed class ZVC_SCEN_WARFARE_GAME() : ZVC_SCEN_BASIC(ZVM_SCEN_ID.NSI_WARFARE_GAME)
{
    string m_WarfareStrID = "";
    bool m_bAfterBattle;
    ZVCWarfareGame.DataBeforeBattle? m_DataBeforeBattle;
    ZVCWarfareGame.RetryData? m_retryData;

    /// <summary>The next start of the scene begins the same warfare anew.</summary>
    public bool m_bRetry { get; set; }

    public ZVCWarfareGame.RetryData? GetRetryData() => m_retryData;

    public string GetWarfareStrID() => m_WarfareStrID;

    public void SetWarfareStrID(string warfareStrID) => m_WarfareStrID = warfareStrID;

    public void SetReservedShowBattleResult(bool bAfterBattle) => m_bAfterBattle = bAfterBattle;

    /// <summary>Before a battle's outcome is entered into the game.</summary>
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

    public override void ScenStart()
    {
        base.ScenStart();
        var retryData = m_bRetry ? m_retryData : null;
        m_retryData = m_bRetry ? null : m_retryData;
        ZVCWarfareGame.Instance?.SetWarfareStrID(m_WarfareStrID);
        ZVCWarfareGame.Instance?.Open(m_bAfterBattle, m_DataBeforeBattle, retryData);
        (m_bRetry, m_bAfterBattle, m_DataBeforeBattle) = (false, false, null);
    }

    public override void ScenEnd()
    {
        base.ScenEnd();
        ZVCWarfareGame.CheckInstanceAndClose();
    }

    public override void DoAfterLogout() => m_retryData = null;

    // TODO(ZVC_SCEN_WARFARE_GAME): cutscenes loaded ahead, ProcessReLogin, TryPause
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
