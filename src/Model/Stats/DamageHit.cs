namespace Veltrane.Model;

/// <summary>One hit, as a battle hands it to the damage formula.</summary>
public readonly struct DamageHit
{
    public DamageHit() { }

    public required ZVMUnit Defender { get; init; }

    public required ZVMDamageTemplet Templet { get; init; }

    /// <summary>Null for buffs, and for effects whose master is gone.</summary>
    public ZVMUnit? Attacker { get; init; }

    /// <summary>The attacker's final stats; null where nobody's stats strengthen the hit.</summary>
    public StatMap? AttackerStats { get; init; }

    public ZVMUnitData? AttackerData { get; init; }

    public ZVMUnitSkillTemplet? Skill { get; init; }

    public ZVMEventAttack? Event { get; init; }

    public bool IsPvP { get; init; }

    /// <summary>The attack has hit as many units as it counts.</summary>
    public bool IsOverAttackCount { get; init; }

    public bool IsBuffDamage { get; init; }

    public bool IsEvaded { get; init; }

    /// <summary>Attacker and defender stand more than <see cref="ZVMUnitStatManager.m_fLONG_RANGE"/> apart.</summary>
    public bool IsLongRange { get; init; }

    public bool IsAgainstBoss { get; init; }

    public bool IsTrueDamage { get; init; }

    public bool IsSplash { get; init; }

    /// <summary>Share that defenders near the unit keep away from it.</summary>
    public float Protection { get; init; }

    public float AttackerHPRate { get; init; } = 1;

    /// <summary>The defender's final stats.</summary>
    public StatMap DefenderStats => Defender.m_UnitFrameData.m_StatData.m_StatFinal;
}
