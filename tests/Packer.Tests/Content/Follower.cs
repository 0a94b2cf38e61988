/*
 * Plays a battle from the packs a ToldBattle delivers. Each Update sets m_fDeltaTime first, then
 * moves the game time and the units on by it, and the damage effects last.
 */
namespace Veltrane.Packer.Tests;

/// <summary>What the client does with a battle, without showing it.</summary>
sealed class Follower : ZVMGameFollower
{
    const float SpeedFactor = 1.1f;

    readonly ZVMDamageEffectManager effects = new();

    public Follower()
    {
        m_ObjectPool = new();
        effects.Init(this);
    }

    public override ZVMUnit CreateNewUnitObj() => new() { m_ZVM_UNIT_CLASS_TYPE = ZVM_UNIT_CLASS_TYPE.NCT_UNIT_CLIENT };

    public override ZVMDamageEffectManager GetDEManager() => effects;

    public override ZVMDamageEffect? GetDamageEffect(int DEUID) => effects.GetDamageEffect((short)DEUID);

    public void Update(float seconds)
    {
        // The speed is read before m_GameSpeed moves on, so a tick counts with the speed that held
        // when it began. At speed 1 a tick of 0.1 seconds counts as 0.11.
        m_fDeltaTime = m_GameSpeed.GetNowValue() * seconds * SpeedFactor;
        m_GameSpeed.Update(seconds * SpeedFactor);
        if (m_ZVMGameRuntimeData.m_ZVM_GAME_STATE == ZVM_GAME_STATE.NGS_PLAY)
        {
            CountSilence();
        }

        AdvanceGameTime();
        ProcessStopTime();
        ProcessSyncData();
        ProcessTacticalCommand();
        ProcecssValidLand(m_MyTeam);
        ProcessUnit();
        if (GetWorldStopTime() <= 0)
        {
            ProcessReAttack();
        }

        effects.Update(m_fDeltaTime);
    }
}
