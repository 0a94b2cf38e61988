namespace Veltrane.LocalServer;

/// <summary>Equipment as it comes into a player's hands: with sub stats and a set option of its own.</summary>
static class NewEquipment
{
    public static ZVMEquipItemData Make(ZVMEquipTemplet templet, long uid)
    {
        var item = new ZVMEquipItemData(uid, templet)
        {
            m_Precision = Precision(templet.StatGroups[0]),
            m_Precision2 = Precision(templet.StatGroups[1]),
            m_SetOptionId = templet.MakeSetOption(0),
            m_bLock = templet.m_bItemFirstLock,
        };
        Roll(item, templet.StatGroups[0], item.m_Precision);
        Roll(item, templet.StatGroups[1], item.m_Precision2);
        return item;
    }

    static int Precision(ZVMEquipStatGroupTemplet? group) =>
        group is null ? 0 : RandomGenerator.Range(0, ZVMEquipTuningManager.MAX_PRECISION + 1);

    static void Roll(ZVMEquipItemData item, ZVMEquipStatGroupTemplet? group, int precision)
    {
        if (group?.PickRandomStat(null, out var stat) == true)
        {
            item.AddSubStat(stat.GenerateSubStat(precision));
        }
    }
}
