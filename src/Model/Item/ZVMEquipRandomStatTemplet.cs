/*
 * Rolls one sub stat from a precision by moving linearly between the ends of a value range and of
 * a rate range, then cutting off surplus decimals.
 */
namespace Veltrane.Model;

/// <summary>One stat that a group of sub stats may roll, with its range.</summary>
public sealed partial class ZVMEquipRandomStatTemplet
{
    const float MaxPrecision = 100;

    public int m_StatGroupID;
    public ZVM_STAT_TYPE m_StatType;
    public float m_MinStatValue;
    public float m_MaxStatValue;
    public float m_MinStatRate;
    public float m_MaxStatRate;

    public EQUIP_ITEM_STAT GenerateSubStat(int precision) => new()
    {
        type = m_StatType,
        stat_value = CalcStatValue(precision),
        stat_factor = CalcStatFactor(precision),
    };

    /// <summary>A range of two penalties runs towards the deeper one.</summary>
    public float CalcStatValue(int precision)
    {
        // With a range of -50 to -10, precision 25 gives -10 + 0.25 * -40 = -20, so a higher
        // precision deepens the penalty.
        var isPenalty = m_MinStatValue < 0 && m_MaxStatValue < 0;
        var value = isPenalty
            ? Between(m_MaxStatValue, m_MinStatValue, precision)
            : Between(m_MinStatValue, m_MaxStatValue, precision);
        return ZVMUnitStatManager.IsPercentStat(m_StatType) ? FourDecimals(value) : (float)Math.Truncate((double)value);
    }

    public float CalcStatFactor(int precision) => FourDecimals(Between(m_MinStatRate, m_MaxStatRate, precision));

    /// <summary>
    /// Precision 0 gives the start and 100 the end; nothing clamps a precision outside that range.
    /// MaxPrecision is a float because an integer division would give 0 for every precision from 0
    /// to 99.
    /// </summary>
    static float Between(float start, float end, int precision) => start + (precision / MaxPrecision * (end - start));

    /// <summary>
    /// Cuts towards zero instead of rounding: 0.12345 becomes 0.1234.
    /// </summary>
    static float FourDecimals(float value) => (float)(Math.Truncate((double)(value * 10000)) / 10000);
}
