namespace Veltrane.Model;

public partial class ZVMGame
{
    /// <summary>The share of the map on which a side may deploy, until the ships' own values are known.</summary>
    const float InitialValidLand = 0.4f;

    const float PracticeWaitTime = 0.3f;

    /// <summary>Makes ready for a new battle. The runtime record stays, for whoever drives the match brings it.</summary>
    public virtual void Init()
    {
        m_ZVMGameData = null;
        m_ZVMMapTemplet = null;
        m_ZVMDungeonTemplet = null;
        m_listDieGameUnitUID.Clear();
        InitUnit();
        foreach (var hit in m_linklistReAttack)
        {
            m_ObjectPool.CloseObj(hit);
        }

        m_linklistReAttack.Clear();
        m_fDeltaTime = 0;
        m_GameSpeed.SetNowValue(1);
        m_fRespawnValidLandTeamA = m_fRespawnValidLandTeamB = InitialValidLand;
        m_fPlayWaitTime = GAME_PLAY_WAIT_TIME;
        m_fFinishWaitTime = GAME_FINISH_WAIT_TIME;
        m_fRespawnCostAddTeamA = m_fRespawnCostAddTeamB = 0;
        m_fRespawnCostFullDeckAddTeamA = m_fRespawnCostFullDeckAddTeamB = 0;
        m_fCoolTimeReduceFullDeckTeamA = m_fCoolTimeReduceFullDeckTeamB = 0;
        m_fCoolTimeReduceTeamA = m_fCoolTimeReduceTeamB = 0;
        m_EventStatusTag.Clear();
        foreach (var waiting in m_listZVMGameUnitRespawnData)
        {
            m_ObjectPool.CloseObj(waiting);
        }

        m_listZVMGameUnitRespawnData.Clear();

        // Stops and statistics of the last battle are none of the next one's. The record may still be on its way to a result.
        m_fWorldStopTime = 0;
        m_qEventTimeStop.Clear();
        m_GameRecord = new();
    }

    /// <summary>Every unit goes back to the pool of objects.</summary>
    public virtual void InitUnit()
    {
        foreach (var unit in m_dicZVMUnitPool.Values)
        {
            Return(unit);
        }

        m_dicZVMUnitPool.Clear();
        foreach (var unit in m_listZVMUnit)
        {
            Return(unit);
        }

        m_listZVMUnit.Clear();
        m_dicZVMUnit.Clear();
        bringers.Clear();

        // Units of no kind that the pool hands out would only pile up there, battle after battle.
        void Return(ZVMUnit unit)
        {
            if (unit.m_ZVM_OBJECT_POOL_TYPE == ZVM_OBJECT_POOL_TYPE.NOPT_INVALID)
            {
                unit.Close();
            }
            else
            {
                m_ObjectPool.CloseObj(unit);
            }
        }
    }

    /// <summary>Into the start phase. Called again in a running battle, it only applies the rules of the start once more.</summary>
    public virtual void StartGame(bool bIntrude)
    {
        if (m_ZVMGameData is not { } game)
        {
            return;
        }

        var runtime = m_ZVMGameRuntimeData;
        if (runtime.m_ZVM_GAME_STATE == ZVM_GAME_STATE.NGS_LOBBY_MATCHING)
        {
            Log.Error($"[ZVMGame] invalid game state:{runtime.m_ZVM_GAME_STATE} gameUid:{game.m_GameUID}");
            return;
        }

        if (runtime.m_ZVM_GAME_STATE is ZVM_GAME_STATE.NGS_INVALID or ZVM_GAME_STATE.NGS_STOP or ZVM_GAME_STATE.NGS_LOBBY_GAME_SETTING)
        {
            SetGameState(ZVM_GAME_STATE.NGS_START);
        }

        if (game.m_ZVM_GAME_TYPE == ZVM_GAME_TYPE.NGT_PRACTICE)
        {
            m_fPlayWaitTime = PracticeWaitTime;
            runtime.m_ZVMGameRuntimeTeamDataB.m_bAIDisable = true;
        }

        if (m_ZVMDungeonTemplet is { m_bCanUseAuto: false })
        {
            runtime.m_ZVMGameRuntimeTeamDataA.m_bAutoRespawn = false;
        }

        RewardFullDecks(game);
        SetLandLevel(teamA: true, level: 0);
        SetLandLevel(teamA: false, level: 0);
        if (IsPVE())
        {
            runtime.m_ZVMGameRuntimeTeamDataB.m_ZVM_GAME_AUTO_SKILL_TYPE = ZVM_GAME_AUTO_SKILL_TYPE.NGST_AUTO;
        }
    }

    public virtual void EndGame() { }

    /// <summary>False once the battle has ended.</summary>
    public virtual bool SetGameState(ZVM_GAME_STATE eZVM_GAME_STATE)
    {
        if (m_ZVMGameRuntimeData.m_ZVM_GAME_STATE == ZVM_GAME_STATE.NGS_END)
        {
            return false;
        }

        m_ZVMGameRuntimeData.m_ZVM_GAME_STATE = eZVM_GAME_STATE;
        return true;
    }

    /// <summary>Team A surrenders.</summary>
    public void GiveUp()
    {
        m_ZVMGameRuntimeData.m_bGiveUp = true;
        m_ZVMGameRuntimeData.m_WinTeam = ZVM_TEAM_TYPE.NTT_B1;
        SetGameState(ZVM_GAME_STATE.NGS_FINISH);
        m_ZVMGameRuntimeData.m_bPause = false;
    }

    /// <summary>Null for a match that makes no units of its own.</summary>
    public virtual ZVMUnit? CreateNewUnitObj() => IsAuthority ? new ZVMUnitServer() : null;

    /// <summary>The match has none; its subclasses do.</summary>
    public virtual ZVMDamageEffect? GetDamageEffect(int DEUID) => null;

    public virtual ZVMDamageEffectManager? GetDEManager() => null;

    public virtual void SetDefaultTacticalCommand() { }

    public virtual void AddKillCount(ZVMUnitDataGame unitDataGame) { }

    public virtual void IsThreadSafe() { }

    public virtual float CaculateFiercePointByDamage(ZVMUnit target) => 0;

    public virtual float CaculateTrimPointByDamage(ZVMUnit target) => 0;

    /// <summary>The enemies of dungeons have no deck to fill.</summary>
    void RewardFullDecks(ZVMGameData game)
    {
        if (game.m_ZVMGameTeamDataA.IsFullDeck())
        {
            m_fCoolTimeReduceFullDeckTeamA = FULL_DECK_COOL_TIME_REDUCE;
            m_fRespawnCostFullDeckAddTeamA = FULL_DECK_RESPAWN_COST_ADD;
        }

        if (
            game.m_ZVM_GAME_TYPE
                is not (ZVM_GAME_TYPE.NGT_DUNGEON or ZVM_GAME_TYPE.NGT_TUTORIAL or ZVM_GAME_TYPE.NGT_PHASE or ZVM_GAME_TYPE.NGT_TRIM)
            && game.m_ZVMGameTeamDataB.IsFullDeck()
        )
        {
            m_fCoolTimeReduceFullDeckTeamB = FULL_DECK_COOL_TIME_REDUCE;
            m_fRespawnCostFullDeckAddTeamB = FULL_DECK_RESPAWN_COST_ADD;
        }
    }
}
