namespace Veltrane.LocalServer;

/// <summary>Each player may redeem each code once. What it brings comes by mail, or at once where the edition shows it.</summary>
sealed class Coupons : Feature
{
    static readonly Dictionary<string, (int Item, int Count)> codes = new()
    {
        ["GOODMORNING"] = (ZVMMain.IMI_QUARTZ, 300),
        ["LASTTRAM"] = (ZVMMain.IMI_CREDIT, 50_000),
    };

    public Coupons(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_TESSAL_COUPON_USE_REQ>(Redeem);
        Change<ZVMPacket_PIRREK_USE_COUPON_REQ2>(Redeem);
    }

    static ZVMPacket_TESSAL_COUPON_USE_ACK Redeem(Player player, ZVMPacket_TESSAL_COUPON_USE_REQ request)
    {
        var gift = Take(player, request.couponCode);
        Posts.Deliver(player, "SI_MAIL_COUPON_TITLE", "SI_MAIL_COUPON_DESC", TimeSpan.FromDays(30), gift);
        return new();
    }

    /// <summary>The regional publisher's edition shows at once what it has brought.</summary>
    static ZVMPacket_PIRREK_USE_COUPON_ACK Redeem(Player player, ZVMPacket_PIRREK_USE_COUPON_REQ2 request) =>
        new() { rewardData = player.Grant(Take(player, request.couponCode)) };

    static ZVMRewardInfo Take(Player player, string? typed)
    {
        var code = typed?.Trim().ToUpperInvariant() ?? "";
        RefusedException.Unless(codes.TryGetValue(code, out var gift), ZVM_ERROR_CODE.NEC_FAIL_COUPON_INVALID_CODE);
        RefusedException.Unless(player.State<RedeemedCoupons>().Codes.Add(code), ZVM_ERROR_CODE.NEC_FAIL_COUPON_ALREADY_USED);
        return new()
        {
            rewardType = ZVM_REWARD_TYPE.RT_MISC,
            ID = gift.Item,
            Count = gift.Count,
        };
    }

    sealed class RedeemedCoupons
    {
        public HashSet<string> Codes { get; set; } = [];
    }
}
