namespace Veltrane.Model;

/// <summary>What a main stat grows by: level, limit breaks and loyalty.</summary>
/// <param name="Rate">Null for a screen, which knows no battle.</param>
public readonly record struct StatGrowth(int Level, ZVM_UNIT_TYPE UnitType, ZVMGameStatRate? Rate = null)
{
    public int LimitBreakLevel { get; init; }

    /// <summary>What a permanent contract adds, as a share.</summary>
    public float ContractMultiplier { get; init; }

    /// <summary>Lends the unit a share of its own stats.</summary>
    public ZVMOperator? Operator { get; init; }

    public int OperatorBanLevel { get; init; }
}
