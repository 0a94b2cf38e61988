/*
 * Runs a unit on the authority and reports its changes to the host and the game record. LoadUnit
 * must succeed first, because it sets the host that the sync methods use. RespawnUnit then starts
 * the first state and notes the remaining game time, from which SetDying or OnGameEnd later works
 * out the time played. The overrides call the base method for the change itself and add the
 * reporting around it.
 */
namespace Veltrane.Model;

/// <summary>A unit of the authority: it tells the host what followers must know.</summary>
public partial class ZVMUnitServer : ZVMUnit
{
    const string BossStartState = "USN_START_BOSS";
    const string StartState = "USN_START";

    protected ZVMGameServerHost m_ZVMGameServerHost = null!;

    public ZVMUnitServer() => m_ZVM_UNIT_CLASS_TYPE = ZVM_UNIT_CLASS_TYPE.NCT_UNIT_SERVER;

    public override bool LoadUnit(
        ZVMGame cZVMGame,
        ZVMUnitData cZVMUnitData,
        short masterGameUnitUID,
        short gameUnitUID,
        float fTargetNearRange,
        ZVM_TEAM_TYPE eZVM_TEAM_TYPE,
        bool bSub,
        bool bAsync
    )
    {
        if (!base.LoadUnit(cZVMGame, cZVMUnitData, masterGameUnitUID, gameUnitUID, fTargetNearRange, eZVM_TEAM_TYPE, bSub, bAsync))
        {
            return false;
        }

        // Throws if the battle is not a ZVMGameServerHost. It stays unset when the base load
        // fails.
        m_ZVMGameServerHost = (ZVMGameServerHost)cZVMGame;
        return true;
    }

    public override void RespawnUnit(
        float fPosX,
        float fPosZ,
        float fJumpYPos,
        bool bUseRight,
        bool bRight,
        float fInitHP,
        bool bInitHPRate
    )
    {
        base.RespawnUnit(fPosX, fPosZ, fJumpYPos, bUseRight, bRight, fInitHP, bInitHPRate);
        // The boss state is optional, so looking for it logs nothing, and a unit without it starts
        // in the normal one.
        var boss = m_ZVMGame.CheckBossDungeon() && GetUnitState(BossStartState, bLog: false) is not null;
        StateChange(boss ? BossStartState : StartState, bForceChange: true, bImmediate: true);
        m_ZVMGame.m_GameRecord.AddSummonCount(this);
        m_RespawnTime = RemainGameTime;
    }

    public override void PushSyncData()
    {
        if (m_UnitFrameData.m_bSyncShipSkill)
        {
            m_ZVMGameServerHost.SyncShipSkillSync(this);
            // Cleared once sent, so the next push is an ordinary unit record again.
            m_UnitFrameData.m_bSyncShipSkill = false;
        }
        else
        {
            m_ZVMGameServerHost.SyncUnitSync(this);
        }

        base.PushSyncData();
    }

    public override void PushSimpleSyncData()
    {
        m_ZVMGameServerHost.SyncUnitSimpleSync(this);
        base.PushSyncData();
    }

    public override void SetDying(bool bForce, bool bUnitChange = false)
    {
        // Read before the base call changes it, so that a second call on a dying unit counts
        // neither a death nor play time.
        var lived = !IsDyingOrDie();
        base.SetDying(bForce, bUnitChange);
        // The unit may have been kept alive: some main ships, and whole sides, do not die.
        if (!lived || !IsDyingOrDie())
        {
            return;
        }

        RecordPlayTime();
        m_ZVMGame.m_GameRecord.AddDieCount(this);
    }

    public override bool SetDie(bool bCheckAllDie = true)
    {
        // Followers are told only if the base method reports that the death took place.
        if (!base.SetDie(bCheckAllDie))
        {
            return false;
        }

        m_ZVMGameServerHost.SyncDieUnit(m_UnitDataGame.m_GameUnitUID);
        return true;
    }

    public override void OnGameEnd()
    {
        // Units already dying or dead had their time recorded in SetDying.
        if (!IsDyingOrDie())
        {
            RecordPlayTime();
        }
    }

    float RemainGameTime => m_ZVMGame.GetGameRuntimeData().m_fRemainGameTime;

    /// <summary>What has been counted does not count again: a unit can be dying when a wave or the battle ends.</summary>
    void RecordPlayTime()
    {
        // The remaining time falls, so the start comes first: entering at 180 and dying at 150
        // gives 30. The start then moves to 150, and a second call at that moment adds 0.
        m_ZVMGame.m_GameRecord.AddPlayTime(this, m_RespawnTime - RemainGameTime);
        m_RespawnTime = RemainGameTime;
    }
}
