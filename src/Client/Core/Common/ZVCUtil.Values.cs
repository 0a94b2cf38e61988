/*
 * Small calculations for animation, lists, stats and loyalty, together with a null check that logs
 * its callers. Nothing here keeps state; GetStatPercentage reads its constants from
 * ZVMUnitStatManager on each call. The vector versions of TrackValue get their progress from the
 * float version and then use Lerp.
 */
using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace Veltrane.Client;

public static partial class ZVCUtil
{
    const float TrackIntensity = 3;
    /// <summary>
    /// The cap on a critical chance as a fraction, shown as 85.
    /// </summary>
    const float HighestCriticalChance = 0.85f;

    public static float TrackValue(TRACKING_DATA_TYPE type, float beginValue, float endValue, float currentTime, float totalTime) =>
        Lerp(beginValue, endValue, ZVMTrackingFloat.TrackRatio(type, currentTime, totalTime, TrackIntensity));

    /// <summary>
    /// Tracking from 0 to 1 returns the bare ratio. Both axes use the same one, so the point stays
    /// on the straight line between the ends.
    /// </summary>
    public static Vector2 TrackValue(TRACKING_DATA_TYPE type, Vector2 beginValue, Vector2 endValue, float currentTime, float totalTime) =>
        Lerp(beginValue, endValue, TrackValue(type, 0, 1, currentTime, totalTime));

    public static Vector3 TrackValue(TRACKING_DATA_TYPE type, Vector3 beginValue, Vector3 endValue, float currentTime, float totalTime) =>
        Lerp(beginValue, endValue, TrackValue(type, 0, 1, currentTime, totalTime));

    /// <summary>Goes on beyond both ends.</summary>
    public static float Lerp(float beginValue, float endValue, float progress) => beginValue + (endValue - beginValue) * progress;

    /// <inheritdoc cref="Lerp(float, float, float)"/>
    public static Vector2 Lerp(Vector2 beginValue, Vector2 endValue, float progress) => Vector2.Lerp(beginValue, endValue, progress);

    /// <inheritdoc cref="Lerp(float, float, float)"/>
    public static Vector3 Lerp(Vector3 beginValue, Vector3 endValue, float progress) => Vector3.Lerp(beginValue, endValue, progress);

    /// <summary>Wraps around at both ends; 0 for an empty range.</summary>
    public static int CalculateNormalizedIndex(int index, int maxCount) => maxCount > 0 ? (index % maxCount + maxCount) % maxCount : 0;

    /// <summary>
    /// Takes the bit pattern of a half and not its number: 0x3C00 gives 1.
    /// </summary>
    public static float HalfToFloat(ushort bits) => (float)BitConverter.UInt16BitsToHalf(bits);

    /// <summary>Loyalty as it is shown, in whole points.</summary>
    public static void MakeUILoyaltyValue(int realBefore, int realGain, out int textBefore, out int textGain, out int textAfter)
    {
        textBefore = realBefore / ZVMConst.Unit.LoyaltyPerPoint;
        // The cap is applied to the raw sum, before the division drops the remainder.
        textAfter = Math.Min(realBefore + realGain, ZVMConst.Unit.LoyaltyMax) / ZVMConst.Unit.LoyaltyPerPoint;
        // Taken from the two rounded values so that before plus gain equals after on screen. At
        // 100 per point, say, 199 and a gain of 1 show 1, 1 and 2, though the gain alone would
        // round to 0.
        textGain = textAfter - textBefore;
    }

    /// <summary>What a stat is worth in battle; 0 for those that are no chance.</summary>
    public static float GetStatPercentage(ZVM_STAT_TYPE eStatType, float number)
    {
        // Leaving at 0 avoids 0 / 0. For criticals, a quotient of 0.9 is cut to 0.85 and gives 85;
        // a negative one gives 0.
        return number == 0
            ? 0
            : eStatType switch
            {
                ZVM_STAT_TYPE.NST_CRITICAL => Math.Clamp(number / ZVMUnitStatManager.m_fConstCritical, 0, HighestCriticalChance) * 100,
                ZVM_STAT_TYPE.NST_DEF => Against(ZVMUnitStatManager.m_fConstDef),
                ZVM_STAT_TYPE.NST_HIT => Against(ZVMUnitStatManager.m_fConstHit),
                ZVM_STAT_TYPE.NST_EVADE => Against(ZVMUnitStatManager.m_fConstEvade),
                _ => 0,
            };

        // Each further point adds less: against a constant of 1000, 1000 gives 50 and 3000 gives
        // 75. The test keeps the divisor from being 0.
        float Against(float constant) => constant == 0 || constant + number == 0 ? 0 : number / (constant + number) * 100;
    }

    /// <summary>After the last comes the first.</summary>
    public static T GetNextEnum<T>(T enumValue)
        where T : struct, Enum
    {
        // GetValues sorts by unsigned value and not by declaration, so negative members come last:
        // in ButtonColor, BC_NONE follows BC_COMMON_DISABLE.
        var values = Enum.GetValues<T>();
        // An undefined value has index -1 and so leads to the first member.
        return values[(Array.IndexOf(values, enumValue) + 1) % values.Length];
    }

    /// <summary>Logs the call stack when the object is null.</summary>
    public static bool IsNullObject<T>([NotNullWhen(false)] T? obj, string msg = "")
        where T : class
    {
        if (obj is not null)
        {
            return false;
        }

        // The 1 skips this method's own frame, so the list begins with the caller. Frames without
        // a declaring type are left out because the text needs its name.
        var callers =
            from frame in new StackTrace(1).GetFrames()
            let method = frame.GetMethod()
            where method?.DeclaringType is not null
            select $"\n{method.DeclaringType}.{method.Name}";
        Log.Warn(
            $"Null Object Exception\ntarget Type : {typeof(T).FullName}, \nException message : {msg} "
                + $"\nSTACK TRACE - START {string.Concat(callers)}\nSTACK TRACE - END"
        );
        return true;
    }
}
