using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>A player in one season. Ask for the one that runs with each request: the next season begins anew.</summary>
sealed class PassSeason(Player player, ZVMEventPassTemplet templet, PassRecord record)
{
    /// <summary>None between seasons.</summary>
    public static ZVMEventPassTemplet? Running =>
        ZVMTempletContainer<ZVMEventPassTemplet>.Find(static pass =>
            pass.IntervalTemplet != ZVMIntervalTemplet.Unuseable && !pass.IsSeasonOut(ServiceTime.Now)
        );

    public Player Player => player;

    public ZVMEventPassTemplet Templet => templet;

    public PassRecord Record => record;

    public int Level => Templet.GetLevel(record.TotalExp);

    public bool IsFull => Level >= Templet.PassMaxLevel;

    public bool HasReward => record.NormalRewardLevel < Level || (record.HasCorePass && record.CoreRewardLevel < Level);

    /// <summary>None where the player cannot take part.</summary>
    public static PassSeason? Of(Player player) =>
        player.HasOpened(ContentsType.VELTRANE_PASS) && Running is { } running
            ? new(player, running, player.State<PassRecords>().Of(running.EventPassId, running.EventPassStartDate))
            : null;

    /// <summary>Refuses the request where there is none.</summary>
    public static PassSeason Asked(Player player) => Of(player) ?? throw new RefusedException(NEC_FAIL_EVENT_PASS_SEASON_OUT);

    /// <summary>Adds nothing beyond the last level, and returns how much it has added.</summary>
    public int AddExp(long exp)
    {
        var gained = (int)Math.Clamp(exp, 0, Math.Max(Templet.PassMaxExp - record.TotalExp, 0));
        record.TotalExp += gained;
        return gained;
    }

    /// <summary>Takes note that everything up to the present level has been taken, and tells what it is.</summary>
    public List<ZVMRewardInfo> TakeRewards()
    {
        var normal = Rows(record.NormalRewardLevel)
            .Select(static row => Grants.Of(row.NormalRewardItemType, row.NormalRewardItemId, row.NormalRewardItemCount));
        var core = (record.HasCorePass ? Rows(record.CoreRewardLevel) : []).Select(static row =>
            Grants.Of(row.CoreRewardItemType, row.CoreRewardItemId, row.CoreRewardItemCount)
        );
        List<ZVMRewardInfo> rewards = [.. normal, .. core];
        record.NormalRewardLevel = Level;
        record.CoreRewardLevel = record.HasCorePass ? Level : record.CoreRewardLevel;
        return rewards;
    }

    IEnumerable<ZVMEventPassRewardTemplet> Rows(int taken) =>
        ZVMEventPassRewardTemplet.GetRangeOfRewardTemplet(Templet.PassRewardGroupId, taken + 1, Level);
}
