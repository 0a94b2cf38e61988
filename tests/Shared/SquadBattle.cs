/*
 * Runs a whole battle in the test's own process, without a client. Enter or Begin builds both
 * teams and starts the game, and Step or PlayToEnd then moves it on in equal slices of time.
 * Derived tests can wait for play and set units down themselves. Both sides deploy and use skills
 * automatically, and Winner and State are read from the battle's runtime data.
 */
namespace Veltrane.Tests;

/// <summary>A battle that both sides play by themselves, on the game's own tables.</summary>
class SquadBattle : PhasedBattle
{
    /// <summary>
    /// One step hands the battle 1.1 / 30, about 0.037 seconds.
    /// </summary>
    public const float Tick = 1f / 30;

    /// <summary>Of the client's own frame: ordinary speed.</summary>
    const float SpeedFactor = 1.1f;

    /// <summary>
    /// In seconds of PlayTime, about 24,500 steps; it keeps a battle that nobody wins from running
    /// on without end.
    /// </summary>
    const float LongestBattle = 900;

    public ZVM_TEAM_TYPE Winner => m_ZVMGameRuntimeData.m_WinTeam;

    public ZVM_GAME_STATE State => m_ZVMGameRuntimeData.m_ZVM_GAME_STATE;

    /// <summary>Seconds of play, from the first deployment on.</summary>
    public float PlayTime { get; private set; }

    /// <summary>Against a dungeon.</summary>
    public static SquadBattle Enter(string dungeon, Squad squad, int seed)
    {
        var battle = new SquadBattle();
        battle.Begin(squad, null, dungeon, seed);
        return battle;
    }

    /// <param name="prepare">Changes the battle before its enemies are made.</param>
    public void Begin(Squad squad, Squad? enemy, string? dungeon, int seed, Action<ZVMGameData>? prepare = null)
    {
        // Set before the teams are made and the deck is shuffled, so that their draws from it
        // already follow the seed.
        PerThreadRandom.Instance = new(seed);
        var game = new ZVMGameData
        {
            m_GameUID = seed,
            m_ZVM_GAME_TYPE = dungeon is null ? ZVM_GAME_TYPE.NGT_PVP_PRIVATE : ZVM_GAME_TYPE.NGT_DUNGEON,
            m_DungeonID = dungeon is null ? 0 : ZVMDungeonManager.GetDungeonID(dungeon),
            m_TeamASupply = 2,
        };
        squad.Fill(game.m_ZVMGameTeamDataA, ZVM_TEAM_TYPE.NTT_A1);
        enemy?.Fill(game.m_ZVMGameTeamDataB, ZVM_TEAM_TYPE.NTT_B1);
        prepare?.Invoke(game);
        // Only carries the starting costs over: MakeGameTeamData may fill it, and the other Begin
        // copies them into the battle's own runtime data. Without a dungeon they stay as they are
        // created.
        var runtime = new ZVMGameRuntimeData();
        if (dungeon is null)
        {
            game.m_MapID = ZVMMapManager.GetMapTempletByStrID("AB_MAP_NIGHT_STREET")!.m_MapID;
        }
        else if (!ZVMDungeonManager.MakeGameTeamData(game, runtime))
        {
            throw new InvalidOperationException($"no dungeon {dungeon}");
        }

        if (ZVMDungeonManager.GetDungeonTempletBase(game.m_DungeonID)?.BattleCondition is { } condition)
        {
            game.m_BattleConditionIDs[condition.Key] = 1;
        }

        Begin(game, runtime);
    }

    /// <summary>With both sides as they are.</summary>
    public void Begin(ZVMGameData game, ZVMGameRuntimeData? start = null)
    {
        // Shuffled before the battle takes the data over.
        game.ShuffleDeck();
        SetGameData(game);
        // SetGameData comes first, as these lines change the battle's own runtime teams. Without
        // start data a side begins at cost 0.
        PlayByItself(m_ZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataA, start?.m_ZVMGameRuntimeTeamDataA.m_fRespawnCost ?? 0);
        PlayByItself(m_ZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataB, start?.m_ZVMGameRuntimeTeamDataB.m_fRespawnCost ?? 0);
        StartGame(bIntrude: false);
    }

    public void Step()
    {
        // The state before the update decides, so the step that brings the battle into play is not
        // counted yet.
        if (State == ZVM_GAME_STATE.NGS_PLAY)
        {
            PlayTime += Tick * SpeedFactor;
        }

        Update(Tick * SpeedFactor);
    }

    /// <summary>For a fight that a test sets up itself.</summary>
    protected void AwaitPlay()
    {
        // Only the play state ends this loop, so it belongs after Begin and before the fight is
        // over.
        while (State != ZVM_GAME_STATE.NGS_PLAY)
        {
            Step();
        }
    }

    /// <summary>Sets down the one who has that place in the team.</summary>
    protected ZVMUnit Deploy(ZVMGameTeamData team, int place, float x, float health = 1)
    {
        // The place counts in the team's unit list, from 0. The unit's first game uid is used both
        // to set it down and to find it again.
        var uid = team.m_listUnitData[place].m_listGameUnitUID[0];
        DynamicRespawnUnit(uid, x, 0, fHPRate: health);
        return m_listZVMUnit.Find(unit => unit.m_UnitDataGame.m_GameUnitUID == uid)!;
    }

    /// <param name="watch">Called after each frame.</param>
    public void PlayToEnd(Action? watch = null)
    {
        // Relies on the states being numbered in the order of a battle. After the time limit the
        // state is still below finish, which tells a caller that the battle was broken off.
        while (State < ZVM_GAME_STATE.NGS_FINISH && PlayTime < LongestBattle)
        {
            Step();
            watch?.Invoke();
        }
    }

    public override void AddKillCount(ZVMUnitDataGame unitDataGame) => m_GameRecord.AddKillCount(unitDataGame.m_GameUnitUID);

    static void PlayByItself(ZVMGameRuntimeTeamData team, float cost)
    {
        team.m_fRespawnCost = cost;
        team.m_bAutoRespawn = true;
        team.m_ZVM_GAME_AUTO_SKILL_TYPE = ZVM_GAME_AUTO_SKILL_TYPE.NGST_AUTO;
    }

    /// <summary>
    /// Nobody receives the packet here, so it goes straight back to the pool.
    /// </summary>
    protected override void SendSyncDataPackFlush(ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT cPacket_NPT_GAME_SYNC_DATA_PACK_NOT) =>
        ZVCPacketObjectPool.CloseObject(cPacket_NPT_GAME_SYNC_DATA_PACK_NOT);
}
