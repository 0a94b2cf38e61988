namespace Veltrane.Bench;

/// <summary>Who went into each stage of the story at the first try, so that one stage can be tuned with the companies that get there.</summary>
static class StorySquads
{
    public static void Keep(string file, ZVMStageTemplet stage, ZVMGameTeamData team) =>
        File.AppendAllText(file, $"{stage.DungeonTempletBase!.m_DungeonStrID}\t{Convert.ToBase64String(team.ToBytes())}\n");

    /// <summary>By the dungeon's name.</summary>
    public static ILookup<string, byte[]> Read(string file) =>
        File.ReadLines(file)
            .Select(static line => line.Split('\t'))
            .ToLookup(static line => line[0], static line => Convert.FromBase64String(line[1]));

    /// <summary>For the beginning of a battle: one of these companies takes the place of its squad. Null where there are none.</summary>
    public static Action<ZVMGameData>? Entering(IReadOnlyList<byte[]> companies, int seed) =>
        companies.Count == 0
            ? null
            : game =>
            {
                game.m_ZVMGameTeamDataA.Init();
                game.m_ZVMGameTeamDataA.FromBytes(companies[seed % companies.Count]);
            };
}
