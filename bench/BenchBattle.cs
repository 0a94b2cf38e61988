namespace Veltrane.Bench;

/// <summary>Two sides of the same strength. Whoever dies is back at once, so that the field stays full.</summary>
sealed class BenchBattle : ZVMGameServerHost
{
    const int EndlessTime = 1_000_000;

    public BenchBattle(int units)
    {
        PerThreadRandom.Instance = new(1);
        var game = new ZVMGameData { m_ZVM_GAME_TYPE = ZVM_GAME_TYPE.NGT_DEV, m_MapID = BattleBenchTables.Map };
        AddTeam(game.m_ZVMGameTeamDataA, units / 2);
        AddTeam(game.m_ZVMGameTeamDataB, units / 2);
        SetGameData(game);
        StartGame(bIntrude: false);
        SetGameState(ZVM_GAME_STATE.NGS_PLAY);
        m_ZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataA.m_bAutoRespawn = false;
        m_ZVMGameRuntimeData.m_ZVMGameRuntimeTeamDataB.m_bAutoRespawn = false;
    }

    public int Deaths => m_GameRecord.TotalDieCountA + m_GameRecord.TotalDieCountB;

    public int Hits { get; private set; }

    public void Step(float seconds)
    {
        m_ZVMGameRuntimeData.m_fRemainGameTime = EndlessTime;
        Return(m_ZVMGameData!.m_ZVMGameTeamDataA, side: -1);
        Return(m_ZVMGameData.m_ZVMGameTeamDataB, side: 1);
        Update(seconds);
    }

    protected override void ProcessGameState()
    {
    }

    protected override void SendSyncDataPackFlush(ZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT cPacket_NPT_GAME_SYNC_DATA_PACK_NOT)
    {
        foreach (var record in cPacket_NPT_GAME_SYNC_DATA_PACK_NOT.gameSyncDataPack!.m_listGameSyncData)
        {
            foreach (var unit in record.m_ZVMGameSyncData_Unit)
                Hits += unit.m_ZVMGameUnitSyncData?.m_listDamageData.Count ?? 0;
        }

        ZVCPacketObjectPool.CloseObject(cPacket_NPT_GAME_SYNC_DATA_PACK_NOT);
    }

    static void AddTeam(ZVMGameTeamData team, int units)
    {
        team.m_MainShip = new() { m_UnitID = BattleBenchTables.Ship, m_UnitUID = NpcUid.Get() };
        for (var i = 0; i < units; i++)
            team.m_listUnitData.Add(new() { m_UnitID = BattleBenchTables.Soldiers[i % BattleBenchTables.Soldiers.Length], m_UnitUID = NpcUid.Get() });
    }

    void Return(ZVMGameTeamData team, int side)
    {
        foreach (var unit in team.m_listUnitData)
        {
            if (m_dicZVMUnitPool.ContainsKey(unit.m_listGameUnitUID[0]))
                RespawnUnit(unit, side * ZVMRandom.Range(200f, 900f), ZVMRandom.Range(-100f, 100f));
        }
    }
}
