namespace Veltrane.Model;

/// <summary>
/// A copy of a battle that somebody else decides. What the authority tells waits here for its time; between two records units go on by
/// themselves. Whoever shows the battle derives from this and adds what is seen and heard.
/// </summary>
public abstract partial class ZVMGameFollower : ZVMGame
{
    /// <summary>The side that the player plays, or watches.</summary>
    public ZVM_TEAM_TYPE m_MyTeam;

    protected readonly LinkedList<ZVMGameSyncData_Base> m_linklistGameSyncData = [];

    protected ZVMGameFollower()
    {
        m_ZVM_GAME_CLASS_TYPE = ZVM_GAME_CLASS_TYPE.NGCT_GAME_CLIENT;
    }

    /// <summary>Whether the player watches the battle of others, and so sees both decks.</summary>
    protected virtual bool IsWatching => false;

    public override void Init()
    {
        base.Init();
        foreach (var record in m_linklistGameSyncData)
        {
            ZVCPacketObjectPool.CloseObject(record);
        }

        m_linklistGameSyncData.Clear();
        m_fRemainGameTimeBeforeSync = 0;
        m_fLastRecvTime = m_fNoSyncDataTime = 0;
        m_fLatencyLevel = MinLatencyLevel;
    }

    /// <summary>The map is mirrored for a player of the second team.</summary>
    public override bool StartsLeft(ZVM_TEAM_TYPE eTeam) => base.StartsLeft(eTeam) != IsReversePosTeam(m_MyTeam);

    public ZVMGameTeamData? GetMyTeamData() => m_ZVMGameData?.GetTeamData(m_MyTeam);

    /// <summary>Takes over the setup, with the numbers that the authority has given to all bodies. Units are still to be made.</summary>
    public virtual void SetGameData(ZVMGameData? cZVMGameData, bool bIntrude)
    {
        if (cZVMGameData is null)
        {
            Log.Error("FATAL : GameData Null!!");
            return;
        }

        Init();
        m_ZVMGameData = cZVMGameData;
        cZVMGameData.SetDungeonRespawnUnitTemplet();
        SetDefaultTacticalCommand();
        m_ZVMDungeonTemplet = cZVMGameData.m_DungeonID >= 1 ? ZVMDungeonManager.GetDungeonTemplet(cZVMGameData.m_DungeonID) : null;
        InitDungeonEventData();
        m_ZVMMapTemplet = ZVMMapManager.GetMapTempletByID(cZVMGameData.m_MapID);
    }

    /// <summary>Queues what a pack tells. The clock jumps forward to the authority's, never back.</summary>
    public void OnRecv(float gameTime, ZVMGameSyncDataPack? gameSyncDataPack)
    {
        m_fLastRecvTime = 0;
        if (gameSyncDataPack is null)
        {
            return;
        }

        m_ZVMGameRuntimeData.m_GameTime = Math.Max(m_ZVMGameRuntimeData.m_GameTime, gameTime);
        foreach (var record in gameSyncDataPack.m_listGameSyncData)
        {
            record.m_fGameTime += m_fLatencyLevel * m_SyncFlushTimeMax;
            m_linklistGameSyncData.AddLast(record);
        }

        gameSyncDataPack.m_listGameSyncData.Clear();
    }

    /// <summary>Joins a battle that runs already.</summary>
    public virtual void OnRecv(ZVMPacket_GAME_INTRUDE_START_NOT cNot)
    {
        if (m_ZVMGameData is not { } game)
        {
            return;
        }

        OnRecv(cNot.gameTime, cNot.gameSyncDataPack);
        if (cNot.gameTeamDeckDataA is { } deckA)
        {
            game.m_ZVMGameTeamDataA.m_DeckData = deckA.DeepCopy();
        }

        if (cNot.gameTeamDeckDataB is { } deckB)
        {
            game.m_ZVMGameTeamDataB.m_DeckData = deckB.DeepCopy();
        }

        SetShipCoolTimes(game.m_ZVMGameTeamDataA, cNot.mainShipAStateCoolTimeMap, "A");
        SetShipCoolTimes(game.m_ZVMGameTeamDataB, cNot.mainShipBStateCoolTimeMap, "B");
    }

    void SetShipCoolTimes(ZVMGameTeamData team, Dictionary<int, float> coolTimes, string name)
    {
        if (team.m_MainShip is not { } ship)
        {
            return;
        }

        if (ship.m_listGameUnitUID is [var uid])
        {
            GetUnit(uid, bChain: true, bPool: true)?.SetStateCoolTime(coolTimes);
        }
        else
        {
            Log.Error($"GAME_INTRUDE_START_NOT, Team {name} flag ship is not one unit");
        }
    }
}
