/*
 * Holds one row of a sub stat group, decides from its numbers whether the stat adds a value or a
 * rate, and turns a precision into a finished stat. LoadFromLUA fills the fields and calls
 * Initialize, which must set ApplyType before CalcResultStat, IsInitialPrecisionMax or Validate
 * read it. The arithmetic is left to RolledRange.
 */
namespace Veltrane.Model;

/// <summary>One stat that a group of sub stats may roll, with its range.</summary>
public sealed partial class ZVMEquipRandomStatTemplet : IZVMTemplet
{
    public int m_StatGroupID;
    public ZVM_STAT_TYPE m_StatType;
    public float m_MinStatValue;
    public float m_MaxStatValue;
    public float m_MinStatRate;
    public float m_MaxStatRate;

    /// <summary>All stats of a group share it.</summary>
    public int Key => m_StatGroupID;

    /// <summary>Which of the two ranges counts; the other is 0.</summary>
    public StatApplyType ApplyType { get; private set; }

    public string DebugName => $"[EquipStat {m_StatGroupID} {m_StatType}]";

    public static ZVMEquipRandomStatTemplet? LoadFromLUA(ZVMLua lua)
    {
        var templet = new ZVMEquipRandomStatTemplet
        {
            m_StatGroupID = lua.GetInt32("m_StatGroupID"),
            m_StatType = lua.GetEnum<ZVM_STAT_TYPE>("m_StatType"),
            m_MinStatValue = lua.GetFloat("m_MinStatValue", 0),
            m_MaxStatValue = lua.GetFloat("m_MaxStatValue", 0),
            m_MinStatRate = lua.GetFloat("m_MinStatRate", 0),
            m_MaxStatRate = lua.GetFloat("m_MaxStatRate", 0),
        };
        if (templet.Initialize())
        {
            return templet;
        }

        Log.Error($"ZVMEquipRandomStatTemplet LoadFromLUA Fail - {templet.DebugName}");
        return null;
    }

    /// <summary>
    /// Values are tested before rates, so a row that has both becomes Addable. They need only
    /// differ from 0, which lets penalties such as -0.2~-0.1 through, while rates must be above 0.
    /// A row that fits neither case is reported, and LoadFromLUA then returns null for it.
    /// </summary>
    public bool Initialize()
    {
        if (m_MinStatValue != 0 && m_MaxStatValue != 0)
        {
            ApplyType = StatApplyType.Addable;
            return true;
        }

        if (m_MinStatRate > 0 && m_MaxStatRate > 0)
        {
            ApplyType = StatApplyType.Multipliable;
            return true;
        }

        ZVMTempletError.Add($"{DebugName} 수치값으로 타입을 정할 수 없음.");
        return false;
    }

    /// <summary>
    /// Computes both numbers whatever the ApplyType: a range of 0~0 simply gives 0. The value per
    /// enchant level stays 0, so a sub stat made here carries no growth.
    /// </summary>
    public EQUIP_ITEM_STAT GenerateSubStat(int precision) =>
        new()
        {
            type = m_StatType,
            stat_value = CalcStatValue(precision),
            stat_factor = CalcStatFactor(precision),
        };

    /// <summary>
    /// Percent stats are cut to four decimals and others to whole numbers: 10~21 at half the
    /// highest precision gives 15.5, so 15.
    /// </summary>
    public float CalcStatValue(int precision) => RolledRange.Value(m_StatType, m_MinStatValue, m_MaxStatValue, precision);

    public float CalcStatFactor(int precision) => RolledRange.Factor(m_MinStatRate, m_MaxStatRate, precision);

    public float CalcResultStat(int precision) =>
        ApplyType == StatApplyType.Multipliable ? CalcStatFactor(precision) : CalcStatValue(precision);

    /// <summary>Whether the roll makes no difference, as both ends of the range are the same.</summary>
    public bool IsInitialPrecisionMax() =>
        ApplyType == StatApplyType.Multipliable ? m_MinStatRate == m_MaxStatRate : m_MinStatValue == m_MaxStatValue;
}
