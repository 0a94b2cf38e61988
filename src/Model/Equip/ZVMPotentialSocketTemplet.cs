/*
 * Holds the stat range of a socket and computes what a precision yields in it. The row supplies a
 * range of values and a range of factors, and Validate picks the one that counts by setting
 * ApplyType. The Calc methods and MinStat and MaxStat depend on that choice, so they are
 * meaningful only after Validate. The stat itself belongs to the owning option.
 */
namespace Veltrane.Model;

/// <summary>One socket of a hidden option, with the range it rolls in.</summary>
public sealed class ZVMPotentialSocketTemplet
{
    public ZVMPotentialOptionTemplet? owner;
    public float minStatValue;
    public float maxStatValue;
    public float minStatFactor;
    public float maxStatFactor;

    /// <summary>From 1.</summary>
    public int SocketNumber { get; set; }

    /// <summary>Known once the tables are checked, which happens at sign-in.</summary>
    public StatApplyType ApplyType { get; set; }

    public float MinStat => ApplyType == StatApplyType.Multipliable ? minStatFactor : minStatValue;

    public float MaxStat => ApplyType == StatApplyType.Multipliable ? maxStatFactor : maxStatValue;

    /// <summary>
    /// A factor is a percentage whatever the stat; a plain value is one only if the stat itself is
    /// measured so.
    /// </summary>
    public bool IsPrecentStat => ApplyType == StatApplyType.Multipliable || ZVMUnitStatManager.IsPercentStat(StatType);

    ZVM_STAT_TYPE StatType => owner?.StatType ?? ZVM_STAT_TYPE.NST_RANDOM;

    public static ZVMPotentialSocketTemplet Create(ZVMPotentialOptionTemplet owner, int socketNumber, ZVMLua lua) =>
        new()
        {
            owner = owner,
            SocketNumber = socketNumber,
            minStatValue = lua.GetFloat($"Socket{socketNumber}_MinStat", 0),
            maxStatValue = lua.GetFloat($"Socket{socketNumber}_MaxStat", 0),
            minStatFactor = lua.GetFloat($"Socket{socketNumber}_MinStatRate", 0),
            maxStatFactor = lua.GetFloat($"Socket{socketNumber}_MaxStatRate", 0),
        };

    /// <summary>
    /// Returns 0 for a socket that gives a factor; CalcStat picks whichever calculation applies.
    /// </summary>
    public float CalcStatValue(int precision) =>
        ApplyType == StatApplyType.Addable ? RolledRange.Value(StatType, minStatValue, maxStatValue, precision) : 0;

    public float CalcStatFactor(int precision) =>
        ApplyType == StatApplyType.Multipliable ? RolledRange.Factor(minStatFactor, maxStatFactor, precision) : 0;

    public float CalcStat(int precision) => ApplyType == StatApplyType.Multipliable ? CalcStatFactor(precision) : CalcStatValue(precision);

    /// <summary>Also decides which of the two ranges counts.</summary>
    public void Validate(int optionKey)
    {
        // One bound of 0 is enough to make the socket a factor. With values 0 to 5 it becomes
        // Multipliable, and the 5 is then reported as a value that should not be there.
        if (minStatValue == 0 || maxStatValue == 0)
        {
            ApplyType = StatApplyType.Multipliable;
            Check(minStatValue > 0 || maxStatValue > 0, "a factor has a value too", minStatValue, maxStatValue);
            Check(minStatFactor > maxStatFactor, "the factor's range is upside down", minStatFactor, maxStatFactor);
            return;
        }

        ApplyType = StatApplyType.Addable;
        Check(minStatFactor > 0 || maxStatFactor > 0, "a value has a factor too", minStatFactor, maxStatFactor);
        Check(minStatValue > maxStatValue, "the value's range is upside down", minStatValue, maxStatValue);
        // The product is negative only if the bounds have opposite signs. A range from -5 to -2
        // passes, one from -2 to 5 does not.
        Check(minStatValue * maxStatValue < 0, "the value changes its sign", minStatValue, maxStatValue);

        // Reports without stopping, so one socket can produce several messages.
        void Check(bool isWrong, string problem, float min, float max)
        {
            if (isWrong)
            {
                ZVMTempletError.Add($"[PotentialSocket:{optionKey}] {problem}. socket:{SocketNumber} minStat:{min} maxStat:{max}");
            }
        }
    }
}
