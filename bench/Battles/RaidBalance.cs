using Veltrane.Tests;

namespace Veltrane.Bench;

/// <summary>
/// For whoever tunes the raids: whether a company can finish what its cities find, and has to try more than once. <c>raids FILE</c> sends the
/// squads that <c>story grower --told 10 FILE</c> has left; a number behind the file sends each raid so many of them.
/// </summary>
static class RaidBalance
{
    const int Fights = 150;

    /// <summary>Of a boss's health: what all helpers together take on average, at least.</summary>
    const float Help = 0.65f;

    /// <summary>Percent of the raids that a company meets.</summary>
    const double MostAtOnce = 50;

    const double LeastFinished = 80;

    public static bool Run(string[] args)
    {
        if (args is not [var file, ..] || !File.Exists(file))
        {
            throw new WrongArgument("which squads? First 'story grower --told 10 FILE', some minutes long, then 'raids FILE'.");
        }

        BenchTables.Load();
        var fights = WrongArgument.Number(args, 1, Fights);
        var squads = StorySquads.Read(file).SelectMany(static stage => stage).ToLookup(BestLevel);
        var raids = ZVMTempletContainer<ZVMWorldMapEventTemplet>
            .Values.Where(static found => found.raidTemplet is not null)
            .OrderBy(static found => found.eventLevel)
            .ToList();
        // Whoever has just met a raid finishes it hardest, and whoever soon meets the next has outgrown the most: each half is measured alone.
        var levels = raids
            .Zip(raids.Skip(1), static (raid, next) => new[] { raid.eventLevel, (raid.eventLevel + next.eventLevel) / 2 })
            .SelectMany(static halves => halves)
            .Append(raids[^1].eventLevel)
            .ToList();
        var figures = new Figures();
        foreach (var (place, level) in levels.Index())
        {
            var next = levels.ElementAtOrDefault(place + 1) is > 0 and var start ? start : int.MaxValue;
            var companies = squads.Where(one => one.Key >= level && one.Key < next).SelectMany(static one => one).ToList();
            if (companies.Count > 0)
            {
                Measure(figures, level, raids.FindAll(raid => raid.eventLevel <= level), companies, fights);
            }
        }

        return figures.AllMet;
    }

    /// <param name="found">What the cities of these companies find, the newest last.</param>
    static void Measure(Figures figures, int level, List<ZVMWorldMapEventTemplet> found, List<byte[]> companies, int fights)
    {
        var (who, atOnce) = ($"people of Lv. {level} and more", 0d);
        foreach (var raid in found)
        {
            // Read here: the battles, which are fought side by side, would all read the dungeon's file at once.
            var health = ZVMDungeonManager.GetBossHp(raid.raidTemplet!.m_DungeonID, fixedBossLevel: 0);
            var left = Enumerable
                .Range(1, fights)
                .AsParallel()
                .Select(seed => Fight(raid.raidTemplet, health, companies, seed).ToList())
                .ToList();
            var (fallen, help) = (Share(left, static tries => tries[0] <= 0), raid.raidTemplet.IsSolo ? 0 : Help);
            atOnce += fallen * raid.ratio / found.Sum(static one => one.ratio);
            Figures.Say(
                $"{who}, {raid.raidTemplet.StageStrID}",
                $"a try takes {100 * (1 - left.Average(static tries => tries[0])):0} %, {fallen:0} % fall to it,"
                    + $" {Share(left, static tries => tries[^1] <= 0):0} % to {raid.raidTemplet.RaidTryCount}"
            );
            if (raid == found[^1])
            {
                figures.AtLeast(
                    $"{who}, {raid.raidTemplet.StageStrID} finished",
                    Share(left, tries => tries[^1] <= help),
                    "%",
                    LeastFinished
                );
            }
        }

        figures.AtMost($"{who}, raids that fall at the first try", atOnce, "%", MostAtOnce);
    }

    /// <summary>What the boss has left after each try of a company, as a share of its health.</summary>
    static IEnumerable<float> Fight(ZVMRaidTemplet raid, float health, List<byte[]> companies, int seed)
    {
        var (left, enter) = (health, StorySquads.Entering(companies, seed)!);
        for (var tries = 0; tries < raid.RaidTryCount && left > 0; tries++)
        {
            var battle = new SquadBattle();
            battle.Begin(
                Squad.Beginner,
                null,
                ZVMDungeonManager.GetDungeonStrID(raid.m_DungeonID),
                (seed * raid.RaidTryCount) + tries,
                Prepare
            );
            battle.PlayToEnd();
            left = battle.GetLiveBossUnit(ZVM_TEAM_TYPE.NTT_B1)?.GetNowHP() ?? 0;
            yield return left / health;
        }

        void Prepare(ZVMGameData game)
        {
            enter(game);
            game.m_ZVM_GAME_TYPE = raid.IsSolo ? ZVM_GAME_TYPE.NGT_RAID_SOLO : ZVM_GAME_TYPE.NGT_RAID;
            // Battles take 0 for full health.
            game.m_ZVMGameTeamDataB.m_fInitHP = left < health ? left : 0;
        }
    }

    static double Share(List<List<float>> left, Predicate<List<float>> isSo) => 100d * left.Count(tries => isSo(tries)) / left.Count;

    static int BestLevel(byte[] squad)
    {
        var team = new ZVMGameTeamData();
        team.FromBytes(squad);
        return team.m_listUnitData.Max(static unit => unit.m_UnitLevel);
    }
}
