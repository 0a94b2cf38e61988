using Veltrane.Tests;

namespace Veltrane.Bench;

/// <summary>Counts what the enemy winds up for in a battle, and how much of it comes down.</summary>
sealed class HeavyBlows(SquadBattle battle)
{
    readonly Dictionary<ZVMUnit, ZVMUnitState?> states = [];

    public int Announced { get; private set; }

    public int Landed { get; private set; }

    /// <summary>To be called each frame.</summary>
    public void Watch()
    {
        foreach (var enemy in battle.m_listZVMUnit.Where(static unit => unit.IsPlaying && unit.IsBTeam()))
        {
            var (before, now) = (states.GetValueOrDefault(enemy), enemy.m_UnitStateNow);
            if (before == now)
            {
                continue;
            }

            states[enemy] = now;
            Announced += now is { m_DangerCharge.m_fChargeTime: > 0 } ? 1 : 0;
            Landed += before is { m_DangerCharge.m_fChargeTime: > 0 } && before.m_DangerCharge.m_SuccessState == now?.m_StateName ? 1 : 0;
        }
    }
}
