namespace Veltrane.Model;

// Who has won.
public abstract partial class ZVMGameServerHost
{
    public void ForceWin(ZVM_TEAM_TYPE winTeam, bool bKillBoss)
    {
        if (GetDungeonType() == ZVM_DUNGEON_TYPE.NDT_WAVE)
        {
            ForceWaveWin(winTeam);
        }
        else if (bKillBoss)
        {
            // A main ship's death decides the battle.
            GetLiveBossUnit(bTeamA: winTeam != ZVM_TEAM_TYPE.NTT_A1)?.SetHPRate(0);
        }
        else
        {
            Finish(winTeam);
            SyncResult();
        }
    }

    /// <summary>To be called once, before anybody hears of the end: those who still stand get their play time.</summary>
    public void OnGameEnd()
    {
        foreach (var unit in m_listZVMUnit)
        {
            unit.OnGameEnd();
        }
    }

    /// <summary>How many of its bodies are dead or dying; -1 for no unit. Those that are not on the field don't count.</summary>
    public int GetUnitDieCount(ZVMUnitData? unitData)
    {
        if (unitData is null)
        {
            return -1;
        }

        var count = 0;
        foreach (var uid in unitData.m_listGameUnitUID)
        {
            if (m_dicZVMUnit.TryGetValue(uid, out var body) && body.IsDyingOrDie())
            {
                count++;
            }
        }

        return count;
    }

    protected void ProcecssWin()
    {
        switch (GetDungeonType())
        {
            case ZVM_DUNGEON_TYPE.NDT_WAVE:
                ProcessWinForWave();
                break;
            case ZVM_DUNGEON_TYPE.NDT_RAID or ZVM_DUNGEON_TYPE.NDT_SOLO_RAID:
                ProcessWinForRaid();
                break;
            default:
                ProcessWinForCommon();
                break;
        }
    }

    /// <summary>By the main ships.</summary>
    protected bool ProcecssWin(ZVMGameTeamData cZVMGameTeamDataA, ZVMGameTeamData cZVMGameTeamDataB)
    {
        if (HasEnded)
        {
            return false;
        }

        var (lostA, lostB) = (HasLostShip(cZVMGameTeamDataA), HasLostShip(cZVMGameTeamDataB));
        if (!lostA && !lostB)
        {
            (lostA, lostB) = CompareShips();
        }

        if (!lostA && !lostB)
        {
            return false;
        }

        if (lostA && lostB)
        {
            Finish(ZVM_TEAM_TYPE.NTT_DRAW);
            return true;
        }

        var winner = lostA ? ZVM_TEAM_TYPE.NTT_B1 : ZVM_TEAM_TYPE.NTT_A1;
        Finish(winner);
        foreach (var unit in m_listZVMUnit)
        {
            if (IsEnemy(winner, unit.GetTeam()))
            {
                unit.m_UnitSyncData.SetHP(0);
            }
        }

        return true;
    }

    /// <summary>The dungeon's side wins when the player's time is over. Battles between players compare ships instead.</summary>
    protected virtual bool ProcessTimeOut()
    {
        if (
            m_ZVMGameData is not { m_bLocal: false, m_ZVM_GAME_TYPE: not (ZVM_GAME_TYPE.NGT_DEV or ZVM_GAME_TYPE.NGT_PRACTICE) } game
            || !game.IsPVE()
            || !IsInPlay
            || m_ZVMGameRuntimeData.m_fRemainGameTime > 0
        )
        {
            return false;
        }

        Finish(ZVM_TEAM_TYPE.NTT_B1);
        return true;
    }

    protected void ProcessWinForCommon()
    {
        if (DecideByShips() || ProcessTimeOut())
        {
            SyncResult();
        }
    }

    /// <summary>Time that runs out only calls the next wave.</summary>
    protected void ProcessWinForWave()
    {
        if (IsInPlay && CheckPossibleNextWave(m_ZVMGameData!.m_ZVMGameTeamDataB))
        {
            if (m_ZVMDungeonTemplet is not { } dungeon || dungeon.CheckValidWave(dungeon.GetNextWave(m_ZVMGameRuntimeData.m_WaveID)))
            {
                return;
            }

            Finish(ZVM_TEAM_TYPE.NTT_A1);
        }
        else if (!DecideByShips())
        {
            return;
        }

        SyncResult(m_ZVMGameRuntimeData.m_WaveID);
    }

    protected void ProcessWinForRaid()
    {
        if (DecideByShips())
        {
            SyncResult();
        }
        else if (IsOutOfUnits(m_ZVMGameData!.m_ZVMGameTeamDataA))
        {
            Finish(ZVM_TEAM_TYPE.NTT_B1);
            SyncResult();
        }
        else if (ProcessTimeOut())
        {
            SyncResult();
        }
    }

    bool IsInPlay => m_ZVMGameRuntimeData.m_ZVM_GAME_STATE == ZVM_GAME_STATE.NGS_PLAY;

    bool DecideByShips() => ProcecssWin(m_ZVMGameData!.m_ZVMGameTeamDataA, m_ZVMGameData.m_ZVMGameTeamDataB);

    void Finish(ZVM_TEAM_TYPE winner)
    {
        if (SetGameState(ZVM_GAME_STATE.NGS_FINISH))
        {
            m_ZVMGameRuntimeData.m_WinTeam = winner;
        }
    }

    void SyncResult(int waveID = 0) => SyncGameStateChange(m_ZVMGameRuntimeData.m_ZVM_GAME_STATE, m_ZVMGameRuntimeData.m_WinTeam, waveID);

    void ForceWaveWin(ZVM_TEAM_TYPE winTeam)
    {
        m_ZVMGameRuntimeData.m_WaveID = 0;
        if (winTeam == ZVM_TEAM_TYPE.NTT_A1)
        {
            // The victory follows when all enemies are gone, since no wave comes after wave 0.
            AllKill(ZVM_TEAM_TYPE.NTT_B1);
            return;
        }

        // Left to the rule of waves, the end of the time would be a victory of team A.
        m_ZVMGameRuntimeData.m_fRemainGameTime = 0;
        Finish(winTeam);
        SyncResult();
    }

    bool HasLostShip(ZVMGameTeamData team) =>
        team.m_MainShip is { m_listGameUnitUID.Count: > 0 } ship && GetUnitDieCount(ship) == ship.m_listGameUnitUID.Count;

    /// <summary>Compares the main ships when the time between players is over. If they are equal, both sides lose.</summary>
    (bool LostA, bool LostB) CompareShips()
    {
        if (
            m_ZVMGameData is not { m_bLocal: false } game
            || !game.IsPVP()
            || m_ZVMGameRuntimeData.m_fRemainGameTime > 0
            || GetLiveBossUnit(bTeamA: true) is not { } bossA
            || GetLiveBossUnit(bTeamA: false) is not { } bossB
        )
        {
            return (false, false);
        }

        var (rateA, rateB) = (bossA.GetHPRate(), bossB.GetHPRate());
        return (rateA <= rateB, rateB <= rateA);
    }

    /// <summary>The deck is spent, and nobody is on the field or on the way there.</summary>
    bool IsOutOfUnits(ZVMGameTeamData team)
    {
        if (team.m_DeckData.GetListUnitDeckTombCount() < team.m_listUnitData.Count)
        {
            return false;
        }

        foreach (var waiting in m_listZVMGameUnitRespawnData)
        {
            if (team.GetUnitDataByUnitUID(waiting.m_UnitUID) is not null)
            {
                return false;
            }
        }

        foreach (var summon in m_listZVMGameUnitDynamicRespawnData)
        {
            if (GetUnit(summon.m_GameUnitUID, bChain: true, bPool: true)?.IsATeam() == true)
            {
                return false;
            }
        }

        foreach (var unit in m_listZVMUnit)
        {
            if (unit.IsATeam() && !unit.IsBoss())
            {
                return false;
            }
        }

        return true;
    }
}
