namespace Veltrane.Model;

/// <summary>One step of a package that pays out over time: up to three rewards, which come by mail.</summary>
public abstract class PackageStep
{
    public const int MaxRewardCount = 3;

    /// <summary>The id of its package.</summary>
    public int Key { get; protected init; }

    /// <summary>A reward that is partly paid for stands twice: first its free share.</summary>
    public IReadOnlyList<ZVMRewardInfo> RewardInfos { get; protected init; } = [];

    public string MailTitle { get; protected init; } = "";

    public string MailDesc { get; protected init; } = "";

    /// <summary>The rewards that do not exist, and those that are paid for though their item cannot be.</summary>
    protected IEnumerable<(ZVMRewardInfo Reward, bool Exists)> FaultyRewards =>
        RewardInfos
            .Select(static reward => (Reward: reward, Exists: ZVMRewardTemplet.IsValidReward(reward.rewardType, reward.ID)))
            .Where(static one =>
                !one.Exists
                || (one.Reward.paymentType == ZVM_ITEM_PAYMENT_TYPE.NIPT_PAID && !one.Reward.rewardType.CanBePaid(one.Reward.ID))
            );

    /// <param name="freeColumn">Without its number.</param>
    protected static List<ZVMRewardInfo> LoadRewards(ZVMLua lua, string freeColumn)
    {
        var rewards = new List<ZVMRewardInfo>();
        for (var number = 1; number <= MaxRewardCount; number++)
        {
            Add(number, freeColumn, ZVM_ITEM_PAYMENT_TYPE.NIPT_FREE);
            Add(number, "m_PaidValue", ZVM_ITEM_PAYMENT_TYPE.NIPT_PAID);
        }

        return rewards;

        void Add(int number, string countColumn, ZVM_ITEM_PAYMENT_TYPE payment)
        {
            var reward = new ZVMRewardInfo
            {
                rewardType = lua.GetEnum($"m_RewardType_{number}", ZVM_REWARD_TYPE.RT_NONE),
                ID = lua.GetInt32($"m_RewardID_{number}", 0),
                Count = lua.GetInt32($"{countColumn}_{number}", 0),
                paymentType = payment,
            };
            if (reward is { rewardType: not ZVM_REWARD_TYPE.RT_NONE, ID: > 0, Count: > 0 })
            {
                rewards.Add(reward);
            }
        }
    }
}
