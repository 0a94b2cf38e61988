namespace Veltrane.LocalServer;

/// <summary>One battle that the server decides. It lives in memory only: a server that is killed has never had it.</summary>
public sealed class HostedBattle : ZVMGameServerHost
{
    /// <summary>A longer frame is cut into several, or units would pass through each other.</summary>
    const float LongestFrame = 1f / 30;

    readonly List<Seat> seats = [];
    readonly Random random;

    internal HostedBattle(BattlePlan plan, int seed)
    {
        Plan = plan;
        random = new(seed);
        using var own = UseOwnRandom();
        var start = new ZVMGameRuntimeData();
        if (IsPVP(Game.m_ZVM_GAME_TYPE))
        {
            var cost = ZVMPVPManager.IsAsync(Game.m_ZVM_GAME_TYPE) ? ASYNC_PVP_RESPAWN_COST : PVP_RESPAWN_COST;
            start.m_ZVMGameRuntimeTeamDataA.m_fRespawnCost = start.m_ZVMGameRuntimeTeamDataB.m_fRespawnCost = cost;
        }

        RefusedException.Unless(
            Game.m_DungeonID == 0 || ZVMDungeonManager.MakeGameTeamData(Game, start),
            ZVM_ERROR_CODE.NEC_FAIL_GAME_LOAD_FAILED
        );
        if (ZVMDungeonManager.GetDungeonTempletBase(Game.m_DungeonID) is { m_bNoShuffleDeck: true })
        {
            Game.DoNotShuffleDeck();
        }
        else
        {
            Game.ShuffleDeck();
        }

        // Only a boss that can walk in gets an entrance, and ships cannot.
        Game.m_bBossDungeon = ZVMUnitManager.GetUnitTempletBase(Game.m_ZVMGameTeamDataB.m_MainShip)?.IsShip() == false;
        // Only the game's data is set. The host keeps its own runtime record, which has the dungeon's time.
        SetGameData(Game);
        RefusedException.Unless(m_ZVMMapTemplet is not null, ZVM_ERROR_CODE.NEC_FAIL_GAME_LOAD_FAILED);
        if (plan.TimeLimit is { } seconds && GetDungeonType() != ZVM_DUNGEON_TYPE.NDT_WAVE)
        {
            Runtime.m_fRemainGameTime = seconds;
        }

        Prepare(Runtime.m_ZVMGameRuntimeTeamDataA, start.m_ZVMGameRuntimeTeamDataA, Game.m_ZVMGameTeamDataA);
        Prepare(Runtime.m_ZVMGameRuntimeTeamDataB, start.m_ZVMGameRuntimeTeamDataB, Game.m_ZVMGameTeamDataB);
        seats.AddRange(plan.Players.Select(player => new Seat(player, this, TeamOf(player))));
    }

    public BattlePlan Plan { get; }

    public ZVMGameData Game => Plan.Game;

    public ZVMGameRuntimeData Runtime => m_ZVMGameRuntimeData;

    public IReadOnlyList<Seat> Seats => seats;

    public bool HasStarted => Runtime.m_ZVM_GAME_STATE != ZVM_GAME_STATE.NGS_STOP;

    public bool IsDecided => Runtime.m_ZVM_GAME_STATE is ZVM_GAME_STATE.NGS_FINISH or ZVM_GAME_STATE.NGS_END;

    /// <summary>The share of its health that the other side's boss has left.</summary>
    internal float BossHealth
    {
        get
        {
            var bodies = (Game.m_ZVMGameTeamDataB.m_MainShip?.m_listGameUnitUID ?? [])
                .Select(uid => GetUnit(uid, true, true))
                .OfType<ZVMUnit>()
                .ToList();
            return Math.Clamp(bodies.Sum(static body => body.GetNowHP()) / Math.Max(1, bodies.Sum(static body => body.GetMaxHP())), 0, 1);
        }
    }

    /// <summary>The enemies that have fallen in the whole run; null where they are not counted.</summary>
    internal int? Kills => Plan.KillsBefore + m_GameRecord.GetTotalKillCount(ZVM_TEAM_TYPE.NTT_A1);

    /// <summary>When somebody last followed the battle, or when it was opened.</summary>
    internal DateTime LastFollowed { get; private set; } = ServiceTime.UtcNow;

    /// <summary>It waits for those who have lost their connection, unless somebody else is still there.</summary>
    internal bool IsFollowed => HasStarted && seats.Exists(static seat => seat.IsFollowing);

    /// <summary>
    /// Decided, and the players have not been told yet. Time stands still, so that no client reaches its end before the notice.
    /// </summary>
    internal bool AwaitsSettling => IsDecided && !Runtime.m_bGameEnded;

    public override float CaculateFiercePointByDamage(ZVMUnit target) => ScoreOf(target);

    public override float CaculateTrimPointByDamage(ZVMUnit target) => ScoreOf(target);

    public override float GetInitialGameTimeSec() =>
        Game.IsPVPLeague ? ZVMPvpCommonConst.Instance.LeaguePvp.TotalGameTimeSec : base.GetInitialGameTimeSec();

    public override void AddKillCount(ZVMUnitDataGame unitDataGame) => m_GameRecord.AddKillCount(unitDataGame.m_GameUnitUID);

    /// <summary>Around everything that touches the battle: what it draws must not depend on the battles beside it.</summary>
    internal OwnRandom UseOwnRandom() => new(random);

    internal void Advance(float seconds)
    {
        using var own = UseOwnRandom();
        LastFollowed = ServiceTime.UtcNow;
        var frames = (int)MathF.Ceiling((seconds / LongestFrame) - 0.01f);
        var (count, factor) = Runtime.m_ZVM_GAME_SPEED_TYPE.Steps();
        for (var step = Math.Max(frames, 1) * count; step > 0 && !AwaitsSettling; step--)
        {
            var kills = Kills;
            Update(seconds / Math.Max(frames, 1) * factor);
            if (Kills != kills)
            {
                TellKills();
            }
        }
    }

    /// <summary>The seat's client has loaded the battle.</summary>
    internal void Admit(Seat seat)
    {
        if (!HasStarted)
        {
            seat.LoadedBy = seat.Player.Session;
            StartIfAllAreHere();
            return;
        }

        // What has piled up is in the snapshot too, and must not reach the newcomer a second time.
        seat.LoadedBy = null;
        Flush();
        seat.LoadedBy = seat.Player.Session;
        seat.Player.Send(MakeFullSyncData());
    }

    /// <summary>Starts the battle once all who play it are here. Nobody waits for spectators, or for players who are away.</summary>
    internal void StartIfAllAreHere()
    {
        var awaited = seats.Exists(static seat => !seat.IsWatching && !seat.IsFollowing && seat.Player.Session is not null);
        if (HasStarted || awaited || !seats.Exists(static seat => seat.IsFollowing))
        {
            return;
        }

        using var own = UseOwnRandom();
        StartGame(bIntrude: false);
        if (Plan.KillsBefore > 0)
        {
            // A client that has been started anew since the last battle does not know them.
            TellKills();
        }

        Tell(new ZVMPacket_GAME_START_NOT());
    }

    internal void GiveUp(Seat seat)
    {
        seat.HasGivenUp = true;
        seat.LoadedBy = null;
        Decide(IsATeam(seat.Team) ? ZVM_TEAM_TYPE.NTT_B1 : ZVM_TEAM_TYPE.NTT_A1);
    }

    internal void Decide(ZVM_TEAM_TYPE winner)
    {
        GiveUp();
        Runtime.m_WinTeam = winner;
        SyncGameStateChange(ZVM_GAME_STATE.NGS_FINISH, Runtime.m_WinTeam, Runtime.m_WaveID);
    }

    /// <summary>Sends a notice to all who follow the battle.</summary>
    internal void Tell(ISerializable notice)
    {
        foreach (var seat in seats)
        {
            if (seat.IsFollowing)
            {
                seat.Player.Send(notice);
            }
        }
    }

    protected override bool CheckWarfareDungeonExist(string dungeonTag) => Plan.Neighbourhood.Contains(dungeonTag);

    protected override void ProcessGameState()
    {
        var isStarting = Runtime.m_ZVM_GAME_STATE == ZVM_GAME_STATE.NGS_START;
        ref var wait = ref isStarting ? ref m_fPlayWaitTime : ref m_fFinishWaitTime;
        wait -= m_fDeltaTime;
        if (wait > 0)
        {
            return;
        }

        // Only the start of play is told. Clients count down to the end by themselves.
        SetGameState(isStarting ? ZVM_GAME_STATE.NGS_PLAY : ZVM_GAME_STATE.NGS_END);
        if (isStarting)
        {
            Runtime.m_WaveID = GetDungeonType() == ZVM_DUNGEON_TYPE.NDT_WAVE ? 1 : 0;
            SyncGameStateChange(ZVM_GAME_STATE.NGS_PLAY, Runtime.m_WinTeam, Runtime.m_WaveID);
        }
    }

    protected override void SendSyncDataPackFlush(ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT cPacket_NPT_GAME_SYNC_DATA_PACK_NOT)
    {
        Tell(cPacket_NPT_GAME_SYNC_DATA_PACK_NOT);
        ZVCPacketObjectPool.CloseObject(cPacket_NPT_GAME_SYNC_DATA_PACK_NOT);
    }

    /// <summary>The blow that is being counted leaves the boss's health only at the end of the frame.</summary>
    float ScoreOf(ZVMUnit boss) =>
        Plan.Score.Points(
            1 - ((boss.GetNowHP() - boss.GetUnitFrameData().m_fDamageThisFrame) / Math.Max(1, boss.GetMaxHP())),
            Runtime.m_fRemainGameTime / Math.Max(1, GetStartTime(Game))
        );

    void TellKills() => SyncGameEvent(ZVM_GAME_EVENT_TYPE.NGET_KILL_COUNT, ZVM_TEAM_TYPE.NTT_A1, eventID: 0, Kills ?? 0);

    void Flush()
    {
        ForceSyncDataPackFlushThisFrame();
        SyncDataPackFlush();
    }

    ZVM_TEAM_TYPE TeamOf(Player player) =>
        Game.m_ZVMGameTeamDataA.m_user_uid == player.Uid ? ZVM_TEAM_TYPE.NTT_A1
        : Game.m_ZVMGameTeamDataB.m_user_uid == player.Uid ? ZVM_TEAM_TYPE.NTT_B1
        : ZVM_TEAM_TYPE.NTT_INVALID;

    /// <summary>Lets a team play by itself until a player takes it over.</summary>
    static void Prepare(ZVMGameRuntimeTeamData runtime, ZVMGameRuntimeTeamData start, ZVMGameTeamData team)
    {
        runtime.m_UserUID = team.m_user_uid;
        runtime.m_fRespawnCost = start.m_fRespawnCost;
        runtime.m_bAutoRespawn = true;
        runtime.m_ZVM_GAME_AUTO_SKILL_TYPE = ZVM_GAME_AUTO_SKILL_TYPE.NGST_AUTO;
    }
}
