namespace Veltrane.Client;

// Every so many medals in an arena earn the guild that arena's next artifact.
public static partial class ZVCGuildCoopManager
{
    static int MedalsPerArtifact => Math.Max(Rules.ArtifactFulificationCount, 1);

    public static int GetTotalMedalCountByArena(int arenaIdx) => FindArena(arenaIdx)?.totalMedalCount ?? 0;

    public static int GetCurrentArtifactCountByArena(int arenaIdx) => GetTotalMedalCountByArena(arenaIdx) / MedalsPerArtifact;

    /// <summary>The way to the next artifact, from 0 to 1.</summary>
    public static float GetClearPointPercentage(int arenaIdx) =>
        GetTotalMedalCountByArena(arenaIdx) % MedalsPerArtifact / (float)MedalsPerArtifact;

    /// <summary>How many of an arena's artifacts the guild has won, and the way to the next; 1 where none is left.</summary>
    public static (int Won, int Total, float ToNext) GetProgress(int arenaIdx)
    {
        var (won, total) = (GetCurrentArtifactCountByArena(arenaIdx), ArtifactsOf(arenaIdx).Count);
        return (won, total, won >= total ? 1 : GetClearPointPercentage(arenaIdx));
    }

    /// <summary>The medals that the next artifact still needs.</summary>
    public static int GetMissingMedals(int arenaIdx) => MedalsPerArtifact - (GetTotalMedalCountByArena(arenaIdx) % MedalsPerArtifact);

    public static int GetNextArtifactID(int arenaIdx) =>
        ArtifactsOf(arenaIdx).Find(artifact => artifact.artifactOrder == GetCurrentArtifactCountByArena(arenaIdx) + 1)?.artifactId ?? 0;

    public static Dictionary<int, List<GuildDungeonArtifactTemplet>> GetAllArtifactDictionary() =>
        m_lstGuildDungeonArena
            .Select(static arena => arena.arenaIndex)
            .Intersect(m_dicGuildDungeonInfoTemplet.Keys)
            .ToDictionary(static arena => arena, ArtifactsOf);

    public static Dictionary<int, List<GuildDungeonArtifactTemplet>> GetMyArtifactDictionary() =>
        GetAllArtifactDictionary()
            .Where(static arena => GetCurrentArtifactCountByArena(arena.Key) > 0)
            .ToDictionary(static arena => arena.Key, static arena => arena.Value.Take(GetCurrentArtifactCountByArena(arena.Key)).ToList());

    static List<GuildDungeonArtifactTemplet> ArtifactsOf(int arenaIdx) =>
        m_dicGuildDungeonInfoTemplet.TryGetValue(arenaIdx, out var stage)
            ? GuildDungeonTempletManager.GetDungeonArtifactList(stage.StageRewardArtifactGroup) ?? []
            : [];
}
