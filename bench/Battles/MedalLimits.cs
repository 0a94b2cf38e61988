using Veltrane.Tests;

namespace Veltrane.Bench;

/// <summary>
/// For whoever sets the limits of medals: how much time, supply and hull a stage costs the game's automatic player, somebody who thinks, and a
/// slow hand; and the limits that part them best. <c>balance limits grower=FILE thinker=FILE ROOF</c> takes the companies that get there,
/// as <c>story grower --told 10 FILE</c> has left them.
/// </summary>
static class MedalLimits
{
    const int UsualFights = 40;
    const float SlowHand = 1.5f;

    public static void Run(string[] args, IEnumerable<ZVMDungeonTempletBase> story)
    {
        var (growers, thinkers) = (Read("grower="), Read("thinker="));
        var fights = args.FirstOrDefault(static one => one.StartsWith("fights=", StringComparison.Ordinal)) is { } wanted
            ? int.Parse(wanted[7..])
            : UsualFights;
        var names = args.Where(static one => !one.Contains('=')).ToList();
        Console.WriteLine(
            $"{"", -18}{"level", 5}  limit: met by auto, thinker, slow hand; median of the first two. The best, and the present one"
        );
        var (stages, apart) = (0, 0.0);
        foreach (
            var dungeon in story.Where(one =>
                one.m_DungeonType == ZVM_DUNGEON_TYPE.NDT_WAVE && (names is [] || names.Exists(one.m_DungeonStrID.Contains))
            )
        )
        {
            stages++;
            var auto = Fight(fights, dungeon, growers, static () => new SquadBattle());
            var thinker = Fight(fights, dungeon, thinkers, static () => new ThoughtfulBattle());
            var slow = Fight(fights, dungeon, thinkers, static () => new ThoughtfulBattle(Habits.All, SlowHand));
            Console.WriteLine($"{dungeon.m_DungeonStrID["ZVM_DUNGEON_".Length..], -18}{dungeon.m_DungeonLevel, 5}");
            Tell("time", 5, static cost => cost.Time, DUNGEON_GAME_MISSION_TYPE.DGMT_TIME);
            Tell("supply", 1, static cost => cost.Supply, DUNGEON_GAME_MISSION_TYPE.DGMT_COST);
            Tell("people", 1, static cost => cost.People, DUNGEON_GAME_MISSION_TYPE.DGMT_RESPAWN);
            Tell("hull", 5, static cost => cost.Hull, DUNGEON_GAME_MISSION_TYPE.DGMT_SHIP_HP_DAMAGE);

            void Tell(string name, int step, Func<Cost, int> what, DUNGEON_GAME_MISSION_TYPE mission)
            {
                var most = auto.Concat(thinker).Where(static cost => cost.IsWon).Select(what).Max();
                // Of equally good ones the widest.
                var best = Enumerable
                    .Range(1, (most / step) + 1)
                    .Select(steps => steps * step)
                    .OrderByDescending(limit => Share(thinker, limit) + (0.1 * Share(slow, limit)) - (1.1 * Share(auto, limit)))
                    .ThenByDescending(static limit => limit)
                    .First();
                var now =
                    dungeon.m_DGMissionType_1 == mission ? Present(dungeon.m_DGMissionValue_1)
                    : dungeon.m_DGMissionType_2 == mission ? Present(dungeon.m_DGMissionValue_2)
                    : "";
                Console.WriteLine($"    {name, -8}{Median(auto), 4} {Median(thinker), 4}   {Told(best), -26}{now}");

                double Share(List<Cost> costs, int limit) => costs.Average(cost => cost.IsWon && what(cost) <= limit ? 1.0 : 0);

                string Present(int limit)
                {
                    apart += Share(thinker, limit) - Share(auto, limit);
                    return Told(limit);
                }

                string Told(int limit) =>
                    $"{limit, 4}: {100 * Share(auto, limit), 3:0} {100 * Share(thinker, limit), 3:0} {100 * Share(slow, limit), 3:0} %";

                int Median(List<Cost> costs) => costs.Select(what).Order().ElementAt(costs.Count / 2);
            }
        }

        Console.WriteLine($"With the present limits thinking is worth {apart / stages:0.00} medals a stage.");

        ILookup<string, byte[]>? Read(string option) =>
            args.FirstOrDefault(one => one.StartsWith(option, StringComparison.Ordinal)) is { } file
                ? StorySquads.Read(file[option.Length..])
                : null;
    }

    static List<Cost> Fight(int fights, ZVMDungeonTempletBase dungeon, ILookup<string, byte[]>? companies, Func<SquadBattle> enter)
    {
        var teams = companies?[dungeon.m_DungeonStrID].ToList() ?? [];
        return [.. Enumerable.Range(1, fights).Select(Fight)];

        Cost Fight(int seed)
        {
            var battle = enter();
            battle.Begin(DungeonBalance.At(dungeon.m_DungeonLevel), null, dungeon.m_DungeonStrID, seed, StorySquads.Entering(teams, seed));
            battle.PlayToEnd();
            var own = battle.GetGameRuntimeData().m_ZVMGameRuntimeTeamDataA;
            return new(
                battle.Winner == ZVM_TEAM_TYPE.NTT_A1,
                (int)battle.GetGameRuntimeData().GetGamePlayTime(),
                (int)own.m_fUsedRespawnCost,
                own.m_respawn_count,
                (int)(100 * (1 - battle.GetLiveShipHPRate(ZVM_TEAM_TYPE.NTT_A1)))
            );
        }
    }

    readonly record struct Cost(bool IsWon, int Time, int Supply, int People, int Hull);
}
