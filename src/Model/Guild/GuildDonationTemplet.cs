/*
 * Describes a donation option: the item it costs and the rewards it gives. LoadFromLua reads the
 * cost and a run of numbered reward columns, Join picks the union points and guild experience out
 * of those rewards, and Validate checks the result. Join must run before Validate, which demands
 * that both amounts be above 0.
 */
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

/// <summary>One way of giving to the guild, and what giver and guild get for it.</summary>
public sealed class GuildDonationTemplet : IZVMTemplet
{
    public int Key => ID;

    public int ID { get; private init; }

    public string DonateImgFileName { get; private init; } = "";

    public string DonateText { get; private init; } = "";

    public required MiscItemUnit reqItemUnit { get; init; }

    public List<DonationReward> m_DonationReward { get; } = [];

    /// <summary>
    /// 0 until Join has copied it from the matching entry of m_DonationReward.
    /// </summary>
    public long RewardGuildExp { get; private set; }

    public long RewardUnionPoint { get; private set; }

    public static GuildDonationTemplet? Find(int id) => ZVMTempletContainer<GuildDonationTemplet>.Find(id);

    public static GuildDonationTemplet? LoadFromLua(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var row = new GuildDonationTemplet
        {
            ID = lua.GetInt32("ID", 0),
            DonateImgFileName = lua.GetText("m_DonateImgFileName"),
            DonateText = lua.GetText("m_DonateText"),
            reqItemUnit = new(lua.GetInt32("m_DonateRequireItemID"), lua.GetInt64("m_DonateRequireItemValue")),
        };
        // Columns are numbered from 1 and the first missing type ends the list: with types 1, 2
        // and 4 filled, the fourth is not read.
        for (var i = 1; lua.GetDataEnum($"m_RewardType_{i}", out ZVM_REWARD_TYPE type); i++)
        {
            // A missing id or value becomes 0, which Validate reports later.
            row.m_DonationReward.Add(new(type, lua.GetInt32($"m_RewardID_{i}", 0), lua.GetInt32($"m_RewardValue_{i}", 0)));
        }

        return row;
    }

    public void Join()
    {
        reqItemUnit.Join();
        RewardUnionPoint = RewardOf(GuildTemplet.UnionPointMiscId, $"[GuildDonation] 연합포인트 보상 누락. donationId:{ID}");
        RewardGuildExp = RewardOf(GuildTemplet.GuildExpMiscId, $"[GuildDonation] 길드경험치 보상 누락. donationId:{ID}");
    }

    public void Validate()
    {
        Require(ID >= 1, $"[Guild] invalid DonateID :{ID}");
        Require(RewardGuildExp > 0, $"[Guild] invalid RewardGuildExp:{RewardGuildExp}");
        Require(RewardUnionPoint > 0, $"[Guild] invalid RewardUnionPoint:{RewardUnionPoint}");
        Require(m_DonationReward.Count >= 1, $"[Guild] invalid RewardCount:{m_DonationReward.Count}");
        foreach (var (type, id, value) in m_DonationReward)
        {
            Require(ZVMRewardTemplet.IsValidReward(type, id), $"[Guild] invalid Reward. type:{type} id:{id}");
            Require(id >= 1, $"[Guild] invalid RewardID:{id}");
            Require(value >= 1, $"[Guild] RewardValue:{value}");
        }
    }

    /// <summary>
    /// Finds the first reward with this item id, whatever its type. A missing one is reported and
    /// counts as 0, so Validate will report the amount as well.
    /// </summary>
    int RewardOf(int itemId, string missing)
    {
        var reward = m_DonationReward.Find(reward => reward.RewardID == itemId);
        Require(reward is not null, missing);
        return reward?.RewardValue ?? 0;
    }

    public sealed record DonationReward(ZVM_REWARD_TYPE RewardType, int RewardID, int RewardValue);
}
