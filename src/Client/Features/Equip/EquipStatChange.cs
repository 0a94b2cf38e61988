namespace Veltrane.Client;

/// <summary>What a change of equipment does to one stat. Its amount and its rate change apart.</summary>
/// <param name="IsReversed">The stat goes by its negative name, and both numbers are turned round to suit that.</param>
/// <param name="Total">On the new piece.</param>
public sealed record EquipStatChange(ZVM_STAT_TYPE Type, bool IsPercent, bool IsReversed, float Total, float Change)
{
    /// <summary>The new piece's stats first; none that stay as they are.</summary>
    public static List<EquipStatChange> Between(ZVMEquipItemData before, ZVMEquipItemData after)
    {
        var (old, next) = (StatsOf(before).ToList(), StatsOf(after).ToList());
        return
        [
            .. next.Concat(old)
                .Select(static stat => stat.Type)
                .Distinct()
                .SelectMany(type => new[] { Of(type, isRate: false), Of(type, isRate: true) })
                .Where(static stat => stat.Change != 0),
        ];

        EquipStatChange Of(ZVM_STAT_TYPE type, bool isRate)
        {
            var (was, total) = (Sum(old, type, isRate), Sum(next, type, isRate));
            var sign = total < 0 && ZVCUtilString.IsNameReversedIfNegative(type) ? -1 : 1;
            return new(type, isRate || ZVMUnitStatManager.IsPercentStat(type), sign < 0, sign * total, sign * (total - was));
        }
    }

    static float Sum(List<(ZVM_STAT_TYPE Type, float Rate, float Value)> stats, ZVM_STAT_TYPE type, bool isRate) =>
        stats.Where(stat => stat.Type == type && (stat.Rate != 0) == isRate).Sum(stat => isRate ? stat.Rate : stat.Value);

    static IEnumerable<(ZVM_STAT_TYPE Type, float Rate, float Value)> StatsOf(ZVMEquipItemData item) =>
        (item.potentialOption?.sockets ?? [])
            .OfType<ZVMPotentialOption.SocketData>()
            .Select(socket => (item.potentialOption!.statType, socket.statFactor, socket.statValue))
            .Concat(
                item.m_Stat.Select(stat => (stat.type, stat.stat_factor, stat.stat_value + (stat.stat_level_value * item.m_EnchantLevel)))
            );
}
