/*
 * Holds the fixed cost of a mission retry and the changeable reroll counts.
 */
namespace Veltrane.Model;

public static class ZVMEventPassConst
{
    public const int RetryMissionCostCredit = 20000;
    public const int RetryResourceID = 1;

    /// <summary>
    /// The total of 8 is 3 free plus 5 paid, but is not computed from them.
    /// </summary>
    public static int FreeMissionRerollCount = 3;
    public static int PayMissionRerollCount = 5;
    public static int TotalMissionRerollCount = 8;
}
