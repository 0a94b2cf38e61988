namespace Veltrane.Model;

public static partial class ZVMUnitLimitBreakManager
{
    public static int GetMaxLimitBreakLevelByUnitLevel(int level) =>
        level < 101 ? ZVMMain.MAXIMUM_LIMIT_BREAK_COUNT : ZVMMain.MAXIMUM_TRANSCENDENCE_COUNT;

    public static ZVMLimitBreakTemplet? GetLBInfo(int limitBreakLevel) => ZVMLimitBreakTemplet.Find(limitBreakLevel);
}
