using Boss = Veltrane.Model.ZVMFierceBossGroupTemplet;

namespace Veltrane.LocalServer;

/// <summary>How a player stands in one season of the boss battle. The next one begins with an empty sheet.</summary>
public sealed class BossSeason : ISeasonal
{
    public int SeasonId { get; set; }

    /// <summary>One for each boss that he has fought: the level he is at now, the best points of all levels, and all that is bound to it.</summary>
    public List<ZVMFierceBoss> Bosses { get; set; } = [];

    /// <summary>The best battle against each boss, as other players see it.</summary>
    public List<ZVMFierceProfileData> BestRuns { get; set; } = [];

    public HashSet<int> PointRewards { get; set; } = [];

    public bool HasRankReward { get; set; }

    /// <summary>The penalties that were last chosen for each boss.</summary>
    public Dictionary<int, List<int>> Penalties { get; set; } = [];

    /// <summary>Of the season before, for rankings and for what comes by mail.</summary>
    public BossSeason? Earlier { get; set; }

    public int TotalPoints => Bosses.Sum(static record => record.point);

    /// <summary>The record to be read only. Made-up companies have an empty one.</summary>
    public static BossSeason Peek(IPerson person, ZVMFierceTemplet season) =>
        (person as Player)?.Peek<BossSeason>() is not { } held ? new()
        : held.SeasonId == season.Key ? held
        : held.Earlier is { } earlier && earlier.SeasonId == season.Key ? earlier
        : new();

    /// <summary>The record to be changed.</summary>
    public static BossSeason Of(Player player, ZVMFierceTemplet season)
    {
        var held = player.State<BossSeason>();
        if (held.SeasonId != season.Key)
        {
            held.Earlier = new();
            held.Earlier.Become(held);
            held.Become(new() { SeasonId = season.Key });
        }

        return held;
    }

    public IEnumerable<Leftover> TakeLeftovers(Player player, GameServer server) =>
        from held in new[] { Earlier, this }
        let season = ZVMFierceTemplet.Find(held?.SeasonId ?? 0)
        where season?.FierceRewardPeriodEnd <= ServiceTime.Now && held.TotalPoints > 0
        select new Leftover("SI_PF_FIERCE", server.Feature<Fierce>().TakeRest(player, held, season));

    public ZVMFierceBoss? RecordOf(int group) => Bosses.Find(record => GroupOf(record) == group);

    public int PointsAgainst(int group) => RecordOf(group)?.point ?? 0;

    /// <summary>Whether it is that boss, at that level, whom he would meet now.</summary>
    public bool Faces(Boss boss) => RecordOf(boss.FierceBossGroupID) is { } record ? record.bossId == boss.Key : boss.Level == 1;

    /// <summary>Whether anybody or anything of these has fought another boss, which rules it out here until the season is over.</summary>
    public bool IsBoundElsewhere(ZVMFierceObjectHistory those, int group) =>
        Bosses.Exists(record =>
            GroupOf(record) != group
            && (
                record.objectHistory.unitUids.Overlaps(those.unitUids)
                || record.objectHistory.operatorUids.Overlaps(those.operatorUids)
                || record.objectHistory.equipUids.Overlaps(those.equipUids)
            )
        );

    /// <summary>Drops what was fought against a boss, which frees everybody who took part.</summary>
    public void Forget(Boss boss)
    {
        Bosses.RemoveAll(record => GroupOf(record) == boss.FierceBossGroupID);
        BestRuns.RemoveAll(run => run.fierceBossGroupId == boss.FierceBossGroupID);
    }

    /// <returns>The record, with everything bound to it that took part.</returns>
    public ZVMFierceBoss Bind(Boss boss, ZVMFierceObjectHistory those)
    {
        var record = RecordOf(boss.FierceBossGroupID);
        if (record is null)
        {
            record = new() { bossId = boss.Key };
            Bosses.Add(record);
        }

        record.objectHistory.unitUids.UnionWith(those.unitUids);
        record.objectHistory.operatorUids.UnionWith(those.operatorUids);
        record.objectHistory.equipUids.UnionWith(those.equipUids);
        return record;
    }

    public void ShowBest(ZVMFierceProfileData run)
    {
        BestRuns.RemoveAll(one => one.fierceBossGroupId == run.fierceBossGroupId);
        BestRuns.Add(run);
    }

    void Become(BossSeason other) =>
        (SeasonId, Bosses, BestRuns, PointRewards, HasRankReward, Penalties) = (
            other.SeasonId,
            other.Bosses,
            other.BestRuns,
            other.PointRewards,
            other.HasRankReward,
            other.Penalties
        );

    static int GroupOf(ZVMFierceBoss record) => Boss.Find(record.bossId)?.FierceBossGroupID ?? 0;
}
