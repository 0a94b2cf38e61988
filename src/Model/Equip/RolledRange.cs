namespace Veltrane.Model;

/// <summary>
/// How a stat follows from its range and a precision in percent. Client and server must come to the same number, so each step
/// keeps its width: single until the cut, which is made in double.
/// </summary>
static class RolledRange
{
    /// <summary>A range of two penalties runs towards the deeper one.</summary>
    public static float Value(ZVM_STAT_TYPE stat, float min, float max, int precision)
    {
        var value = min < 0 && max < 0 ? Between(max, min, precision) : Between(min, max, precision);
        return ZVMUnitStatManager.IsPercentStat(stat) ? FourDecimals(value) : (float)Math.Truncate((double)value);
    }

    public static float Factor(float min, float max, int precision) => FourDecimals(Between(min, max, precision));

    static float Between(float start, float end, int precision) =>
        start + ((float)precision / ZVMEquipTuningManager.MAX_PRECISION * (end - start));

    static float FourDecimals(float value) => (float)(Math.Truncate((double)(value * 10000)) / 10000);
}
