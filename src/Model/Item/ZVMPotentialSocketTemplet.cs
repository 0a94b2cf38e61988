namespace Veltrane.Model;

/// <summary>One socket of a hidden option, with the range it rolls in.</summary>
public sealed partial class ZVMPotentialSocketTemplet
{
    public float minStatValue;
    public float maxStatValue;
    public float minStatFactor;
    public float maxStatFactor;

    public StatApplyType ApplyType { get; set; }

    public float MinStat => ApplyType == StatApplyType.Multipliable ? minStatFactor : minStatValue;

    public float MaxStat => ApplyType == StatApplyType.Multipliable ? maxStatFactor : maxStatValue;
}
