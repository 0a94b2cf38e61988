namespace Veltrane.Model;

/// <summary>One stat that a buff changes. Amounts are in ten-thousandths.</summary>
public readonly record struct BuffStat(ZVM_STAT_TYPE Type, int Value, int Factor, int AddPerLevel)
{
    const float Unit = 0.0001f;

    /// <summary>Added to the stat as it is.</summary>
    public float GetValue(int statLevel, int overlapCount) => Amount(Value, statLevel, overlapCount);

    /// <summary>Added as a share of the stat.</summary>
    public float GetFactor(int statLevel, int overlapCount) => Amount(Factor, statLevel, overlapCount);

    // The level raises only what the buff changes at all.
    float Amount(int amount, int level, int overlapCount) => amount == 0 ? 0 : overlapCount * (amount + AddPerLevel * (level - 1)) * Unit;
}
