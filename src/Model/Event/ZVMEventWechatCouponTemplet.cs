/*
 * Reads the coupon rows, ties each to the event with the same id and checks its rewards.
 * LoadFromLua builds the row, Join looks up the event tab and Validate tests the reward list. The
 * event tabs must be in their container before Join runs.
 */
namespace Veltrane.Model;

/// <summary>What a player gets for following the regional publisher's channel.</summary>
public sealed class ZVMEventWechatCouponTemplet : IZVMTemplet
{
    public const int MaxRewardCount = 3;

    public int Key => EventId;
    public int EventId { get; private init; }
    public string? PirrekCardCode { get; private init; }
    public int PirrekActivityInstanceId { get; private init; }
    public IReadOnlyList<ZVMRewardInfo> RewardList { get; private init; } = [];
    public ZVMEventTabTemplet? EventTabTemplet { get; private set; }

    public static ZVMEventWechatCouponTemplet? Find(int eventId) => ZVMTempletContainer<ZVMEventWechatCouponTemplet>.Find(eventId);

    /// <summary>
    /// Leaves out rewards of type RT_NONE or with a count of 0 or less, so RewardList can be
    /// shorter than MaxRewardCount or empty, and its positions need not match the columns.
    /// </summary>
    public static ZVMEventWechatCouponTemplet LoadFromLua(ZVMLua lua) =>
        new()
        {
            EventId = lua.GetInt32("m_EventID"),
            PirrekCardCode = lua.GetString("Pirrek_CardCode"),
            PirrekActivityInstanceId = lua.GetInt32("Pirrek_ActivityInstanceId"),
            RewardList =
            [
                .. EventRewards
                    .Read(lua, "RewardType", "RewardId", "RewardValue", MaxRewardCount)
                    .Where(static reward => reward.rewardType != ZVM_REWARD_TYPE.RT_NONE && reward.Count > 0),
            ],
        };

    public void Join()
    {
        // Both tables use the event id as key; without a match the property stays null.
        EventTabTemplet = ZVMEventTabTemplet.Find(EventId);
        Require(EventTabTemplet is not null, "연결된 EventTabTemplet을 찾을 수 없음");
    }

    public void Validate()
    {
        // Catches a row whose rewards were all filtered out while loading.
        Require(RewardList.Count > 0, "보상 데이터가 비어있음");
        foreach (var reward in RewardList)
        {
            Require(ZVMRewardTemplet.IsValidReward(reward.rewardType, reward.ID), $"보상 정보가 올바르지 않음:{reward.DebugName}");
            Require(
                ZVMRewardTemplet.IsOpenedReward(reward.rewardType, reward.ID, false),
                $"쿠폰 보상이 태그에 의해 비활성 처리됨:{reward.DebugName}"
            );
        }
    }

    void Require(bool holds, string message) => ZVMTempletError.Require(holds, $"[PirrekCouponTemplet:{EventId}] {message}");
}
