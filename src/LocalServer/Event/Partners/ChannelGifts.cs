using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>
/// The gift for those who follow the regional publisher's channel. There is none here, so whoever asks a second time has followed it
/// meanwhile.
/// </summary>
sealed class ChannelGifts : Feature
{
    public ChannelGifts(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_WECHAT_COUPON_CHECK_REQ>(Check);
        Change<ZVMPacket_WECHAT_COUPON_REWARD_REQ>(Give);
    }

    static (ZVMEventWechatCouponTemplet Coupon, Follower Follower) Asked(Player player, int eventId)
    {
        var coupon = ZVMEventWechatCouponTemplet.Find(eventId) ?? throw new RefusedException(NEC_FAIL_WECHAT_COUPON_INVALID_TEMPLET_ID);
        return (coupon, player.State<Followers>().Of(player.RunningEvent(eventId, ZVM_EVENT_TYPE.SIMPLE)));
    }

    static ZVMPacket_WECHAT_COUPON_CHECK_ACK Check(Player player, ZVMPacket_WECHAT_COUPON_CHECK_REQ request)
    {
        var (coupon, follower) = Asked(player, request.templetId);
        if (follower is { HasAsked: true, State: WechatCouponState.Initialized })
        {
            follower.State = WechatCouponState.Registered;
        }

        follower.HasAsked = true;
        return new() { data = follower.Tell(coupon.EventId) };
    }

    static ZVMPacket_WECHAT_COUPON_REWARD_ACK Give(Player player, ZVMPacket_WECHAT_COUPON_REWARD_REQ request)
    {
        var (coupon, follower) = Asked(player, request.templetId);
        RefusedException.Unless(follower.State == WechatCouponState.Registered, NEC_FAIL_INVALID_REQUEST);
        follower.State = WechatCouponState.Completed;
        return new() { rewardData = player.Grant(coupon.RewardList), data = follower.Tell(coupon.EventId) };
    }

    sealed class Followers : EventRecords<Follower>
    {
        protected override IEnumerable<Leftover> TakeRest(Player player, int eventId, Follower record)
        {
            if (
                record.State != WechatCouponState.Registered
                || ZVMEventWechatCouponTemplet.Find(eventId) is not { } coupon
                || ZVMEventTabTemplet.Find(eventId) is not { } tab
            )
            {
                return [];
            }

            record.State = WechatCouponState.Completed;
            return [new(tab.m_EventTabDesc, coupon.RewardList)];
        }
    }

    public sealed class Follower
    {
        public bool HasAsked { get; set; }
        public WechatCouponState State { get; set; }

        public WechatCouponData Tell(int eventId) => new() { templetId = eventId, state = State };
    }
}
