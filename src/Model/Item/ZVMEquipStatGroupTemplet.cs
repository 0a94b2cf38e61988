namespace Veltrane.Model;

/// <summary>The stats that one sub stat of a piece of equipment may roll.</summary>
public sealed partial class ZVMEquipStatGroupTemplet(int groupId, IEnumerable<ZVMEquipRandomStatTemplet> group)
{
    readonly List<ZVMEquipRandomStatTemplet> list = [.. group];

    public int GroupId { get; } = groupId;

    public IReadOnlyList<ZVMEquipRandomStatTemplet> Values => list;

    /// <summary>Null when the group has no such stat.</summary>
    public EQUIP_ITEM_STAT? GenerateSubStat(ZVM_STAT_TYPE statType, int precision) =>
        list.Find(stat => stat.m_StatType == statType)?.GenerateSubStat(precision);
}
