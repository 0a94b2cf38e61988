using System.Diagnostics.CodeAnalysis;

namespace Veltrane.Model;

/// <summary>The stats that one sub stat of a piece of equipment may roll.</summary>
public sealed class ZVMEquipStatGroupTemplet
{
    readonly List<ZVMEquipRandomStatTemplet> list;
    readonly Dictionary<ZVM_STAT_TYPE, ZVMEquipRandomStatTemplet> stats = [];

    /// <summary>Of rows that share a stat only the first counts.</summary>
    public ZVMEquipStatGroupTemplet(int groupId, IEnumerable<ZVMEquipRandomStatTemplet> group)
    {
        GroupId = groupId;
        var rows = group.ToList();
        list = rows.FindAll(row => stats.TryAdd(row.m_StatType, row));
        if (list.Count < rows.Count)
        {
            var repeated = rows.Except(list).Select(static row => row.m_StatType).Distinct();
            ZVMTempletError.Add($"[EquipStat] duplicated type exist. groupId:{groupId} stats:{string.Join(", ", repeated)}");
        }
    }

    public int GroupId { get; }

    public int Count => stats.Count;

    public IReadOnlyList<ZVMEquipRandomStatTemplet> Values => list;

    public bool TryGetValue(ZVM_STAT_TYPE statType, [MaybeNullWhen(false)] out ZVMEquipRandomStatTemplet result) =>
        stats.TryGetValue(statType, out result);

    /// <summary>Null when the group has no such stat.</summary>
    public EQUIP_ITEM_STAT? GenerateSubStat(ZVM_STAT_TYPE statType, int precision) =>
        stats.GetValueOrDefault(statType)?.GenerateSubStat(precision);

    /// <summary>Every stat has the same chance.</summary>
    /// <param name="exception">A stat to leave out, if any.</param>
    /// <param name="statTemplet">Null when no other is left.</param>
    public bool PickRandomStat(ZVM_STAT_TYPE? exception, [NotNullWhen(true)] out ZVMEquipRandomStatTemplet? statTemplet)
    {
        var candidates = list.FindAll(stat => stat.m_StatType != exception);
        statTemplet = candidates.Count == 0 ? null : candidates[RandomGenerator.ArrayIndex(candidates.Count)];
        return statTemplet is not null;
    }
}
