using System.Globalization;
using System.Text;

namespace Veltrane.Packer;

/// <summary>The collection plays every cutscene of stages, dives and skins again. Which there are follows from those tables.</summary>
public static class StoryTable
{
    public const string Name = "LUA_COLLECTION_CUTSCENE_TEMPLET";

    /// <summary>To be called while the game's tables are loaded and joined.</summary>
    public static string Write()
    {
        var table = new StringBuilder("COLLECTION_CUTSCENE_TEMPLET = {\n");
        foreach (var (episode, stage) in Stages())
        {
            Add(table, stage.Key, "SURT_CLEAR_STAGE", stage.Key, episode.m_EPCategory, episode.m_EpisodeID, stage.ActId);
        }

        foreach (var dive in ZVMDiveTemplet.Values.Where(HasScene))
        {
            Add(table, dive.StageID, "SURT_DIVE_HISTORY_CLEARED", dive.StageID, EPISODE_CATEGORY.EC_EVENT, 0, 0);
        }

        foreach (var skin in ZVMTempletContainer<ZVMSkinTemplet>.Values.Where(static skin => skin.m_CutscenePurchase.Length > 0))
        {
            Add(table, 0, "SURT_SKIN_GET", skin.m_SkinID, EPISODE_CATEGORY.EC_EVENT, 0, 0);
        }

        return table.Append("}\n").ToString();
    }

    /// <summary>A hard stage that tells the same as the normal one is left out.</summary>
    static IEnumerable<(ZVMEpisodeTemplet Episode, ZVMStageTemplet Stage)> Stages() =>
        from episode in ZVMEpisodeTemplet.Values
        from stage in episode
            .Stages.Where(static stage => stage.CutsceneBefore.Length > 0 || stage.CutsceneAfter.Length > 0)
            .DistinctBy(static stage => (stage.CutsceneBefore, stage.CutsceneAfter))
        select (episode, stage);

    static bool HasScene(ZVMDiveTemplet dive) =>
        dive.CutsceneDiveEnter.Length
            + dive.CutsceneDiveStart.Length
            + dive.CutsceneDiveBossBefore.Length
            + dive.CutsceneDiveBossAfter.Length
        > 0;

    static void Add(StringBuilder table, int stage, string condition, int value, EPISODE_CATEGORY category, int episode, int act) =>
        table.Append(
            CultureInfo.InvariantCulture,
            $"{{ m_StageID = {stage}, m_UnlockReqType = \"{condition}\", m_UnlockReqValue = {value}, m_EPCategory = \"{category}\", m_EpisodeID = {episode}, m_actID = {act} }},\n"
        );
}
