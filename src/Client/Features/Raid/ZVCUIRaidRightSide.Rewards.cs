namespace Veltrane.Client;

// What the raid may still bring: a slot for each kind, which lists all of it.
public sealed partial class ZVCUIRaidRightSide
{
    /// <summary>One for each kind.</summary>
    public List<ZVCUISlot> m_lstReward = [];

    /// <summary>The groups that are still possible. Whoever fights for somebody else gets nothing.</summary>
    static List<int> GetListNRGI(ZVMRaidDetailData raid, ZVMRaidTemplet stage)
    {
        if (raid.FindJoinData(User?.m_UserUID ?? 0)?.tryAssist == true)
        {
            return [];
        }

        List<int> groups = [];
        if (raid.curHP <= 0 || !ZVCSynchronizedTime.IsFinished(raid.expireDate))
        {
            groups.Add(stage.RewardRaidGroupID_Victory);
        }

        if (raid.curHP > 0)
        {
            groups.Add(stage.RewardRaidGroupID_Fail);
        }

        return [.. groups.Distinct()];
    }

    void ShowRewards(ZVMRaidDetailData raid, ZVMRaidTemplet stage)
    {
        var groups = GetListNRGI(raid, stage);
        foreach (var (slot, kind) in m_lstReward.Zip(RewardKind.All))
        {
            var isPossible = kind.IsIn(groups);
            slot.Object.SetActive(isPossible);
            if (isPossible)
            {
                kind.Show(slot, groups);
            }
        }
    }
}
