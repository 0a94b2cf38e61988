using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>The season pass: adds up its experience, pays the rewards of its levels, and sells levels and the core pass.</summary>
sealed partial class EventPass : Feature
{
    public EventPass(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_EVENT_PASS_REQ>(Show);
        Change<ZVMPacket_EVENT_PASS_LEVEL_COMPLETE_REQ>(Claim);
        Change<ZVMPacket_EVENT_PASS_LEVEL_UP_REQ>(BuyLevels);
        Change<ZVMPacket_EVENT_PASS_PURCHASE_CORE_PASS_REQ>(BuyCorePass);
        Change<ZVMPacket_EVENT_PASS_PURCHASE_CORE_PASS_PLUS_REQ>(BuyCorePassPlus);
        Change<ZVMPacket_EVENT_PASS_MISSION_REQ>(ShowMissions);
        Change<ZVMPacket_EVENT_PASS_FINAL_MISSION_COMPLETE_REQ>(CompleteFinal);
        Change<ZVMPacket_EVENT_PASS_DAILY_MISSION_RETRY_REQ>(Exchange);
    }

    public override void OnJoined(Player player) => TellSeason(player);

    /// <summary>Whoever plays through the night may have a new season, or more experience for what he had not claimed.</summary>
    public override void OnNewDay(Player player, DateTime lastDay)
    {
        if (player.IsHere)
        {
            TellSeason(player);
        }
    }

    /// <summary>What goes beyond the last level is taken back from the reward, so that the client counts the same.</summary>
    public override void OnGranted(Player player, ZVMRewardData reward)
    {
        if (reward.Additional.eventPassExpDelta > 0)
        {
            reward.Additional.eventPassExpDelta = PassSeason.Of(player)?.AddExp(reward.Additional.eventPassExpDelta) ?? 0;
        }
    }

    static ZVMPacket_EVENT_PASS_ACK Show(Player player, ZVMPacket_EVENT_PASS_REQ request) =>
        PassSeason.Of(player)?.Record is { } record
            ? new()
            {
                totalExp = record.TotalExp,
                rewardNormalLevel = record.NormalRewardLevel,
                rewardCoreLevel = record.CoreRewardLevel,
                isCorePassPurchased = record.HasCorePass,
            }
            : new();

    static ZVMPacket_EVENT_PASS_LEVEL_COMPLETE_ACK Claim(Player player, ZVMPacket_EVENT_PASS_LEVEL_COMPLETE_REQ request)
    {
        var season = PassSeason.Asked(player);
        RefusedException.Unless(season.HasReward, NEC_FAIL_EVENT_PASS_CAN_NOT_REWARD_RECEIVE);
        var rewards = season.TakeRewards();
        Grants.CheckRoom(player.User, rewards);
        return new()
        {
            rewardNormalLevel = season.Record.NormalRewardLevel,
            rewardCoreLevel = season.Record.CoreRewardLevel,
            rewardData = player.Grant(rewards),
        };
    }

    static ZVMPacket_EVENT_PASS_LEVEL_UP_ACK BuyLevels(Player player, ZVMPacket_EVENT_PASS_LEVEL_UP_REQ request)
    {
        var season = PassSeason.Asked(player);
        var (pass, levels) = (season.Templet, request.increaseLv);
        RefusedException.Unless(levels > 0 && levels <= pass.PassMaxLevel - season.Level, NEC_FAIL_EVENT_PASS_UPDATE_TOTAL_EXP);
        var left = player.Pay(pass.PassLevelUpMiscId, (long)pass.PassLevelUpMiscCount * levels);
        season.AddExp((long)pass.PassLevelUpExp * levels);
        return new() { totalExp = season.Record.TotalExp, costItemList = [left] };
    }

    static ZVMPacket_EVENT_PASS_PURCHASE_CORE_PASS_ACK BuyCorePass(Player player, ZVMPacket_EVENT_PASS_PURCHASE_CORE_PASS_REQ request)
    {
        var season = PassSeason.Asked(player);
        var product = season.Templet.CorePassProduct;
        return new() { costItemList = [PayForCorePass(season, product, product.PriceCount)] };
    }

    static ZVMPacket_EVENT_PASS_PURCHASE_CORE_PASS_PLUS_ACK BuyCorePassPlus(
        Player player,
        ZVMPacket_EVENT_PASS_PURCHASE_CORE_PASS_PLUS_REQ request
    )
    {
        var season = PassSeason.Asked(player);
        RefusedException.Unless(!season.IsFull, NEC_FAIL_EVENT_PASS_ADD_EXP);
        var product = season.Templet.CorePassPlusPrdouct;
        var left = PayForCorePass(season, product, season.Templet.GetCorePassPriceDiscounted(product.PriceCount));
        season.AddExp(product.PassExp);
        return new() { totalExp = season.Record.TotalExp, costItemList = [left] };
    }

    static ZVMItemMiscData PayForCorePass(PassSeason season, ZVMEventPassCoreProductTemplet product, int price)
    {
        RefusedException.Unless(!season.Record.HasCorePass, NEC_FAIL_EVENT_PASS_ALREADY_PURCHASE_CORE_PASS);
        season.Record.HasCorePass = true;
        return season.Player.Pay(product.PriceId, price);
    }

    void TellSeason(Player player)
    {
        if (PassSeason.Running is not { } running)
        {
            return;
        }

        player.Send(new ZVMPacket_EVENT_PASS_NOT { eventPassId = running.EventPassId });
        if (PassSeason.Of(player) is { } season)
        {
            player.Send(
                new ZVMPacket_EVENT_PASS_DOT_NOT
                {
                    passLevelDot = season.HasReward,
                    dailyMissionDot = HasDue(season, EventPassMissionType.Daily),
                    weeklyMissionDot = HasDue(season, EventPassMissionType.Weekly),
                }
            );
        }
    }
}
