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
}
