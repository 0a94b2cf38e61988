using Boss = Veltrane.Model.ZVMFierceBossGroupTemplet;

namespace Veltrane.LocalServer;

/// <summary>How a player stands in one season of the boss battle. The next one begins with an empty sheet.</summary>
public sealed class BossSeason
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

    public int TotalPoints => Bosses.Sum(static record => record.point);

    /// <summary>The record to be read only. Made-up companies have an empty one.</summary>
    public static BossSeason Peek(IPerson person, ZVMFierceTemplet season) =>
        (person as Player)?.Peek<BossSeason>() is { } held && held.SeasonId == season.Key ? held : new();

    /// <summary>The record to be changed.</summary>
    public static BossSeason Of(Player player, ZVMFierceTemplet season)
    {
        var held = player.State<BossSeason>();
        if (held.SeasonId != season.Key)
        {
            (held.SeasonId, held.Bosses, held.BestRuns, held.PointRewards, held.HasRankReward, held.Penalties) = (
                season.Key,
                [],
                [],
                [],
                false,
                []
            );
        }

        return held;
    }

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

    static int GroupOf(ZVMFierceBoss record) => Boss.Find(record.bossId)?.FierceBossGroupID ?? 0;
}
