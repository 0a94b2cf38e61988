namespace Veltrane.Model;

/// <summary>Rewards of which one is drawn.</summary>
public sealed partial class ZVMRewardGroupTemplet(int groupId)
{
    readonly List<ZVMRewardTemplet> list = [];

    public int GroupId => groupId;

    public IReadOnlyList<ZVMRewardTemplet> List => list;

    public void Add(ZVMRewardTemplet templet) => list.Add(templet);

    /// <summary>One row by weight, among those whose interval is open; null when none is.</summary>
    public ZVMRewardTemplet? Decide()
    {
        var now = ServiceTime.Recent;
        var lottery = new RatioLottery<ZVMRewardTemplet>();
        foreach (var templet in list)
        {
            if (templet.m_Ratio > 0 && templet.intervalTemplet.IsValidTime(now))
            {
                lottery.AddCase(templet.m_Ratio, templet);
            }
        }

        return lottery.Count == 0 ? null : lottery.Decide();
    }
}
