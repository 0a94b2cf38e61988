using System.Numerics;

namespace Veltrane.Client;

/// <summary>An episode's own map of its stages: a page for each act, on which the layout places the slots.</summary>
public sealed class ZVCUIStageViewer : Component
{
    public List<ZVCUIStageViewerAct> m_lstNormalAct = [];
    public List<ZVCUIStageViewerAct> m_lstHardAct = [];

    public int GetActCount(EPISODE_DIFFICULTY difficulty) => PagesOf(difficulty).Count;

    /// <returns>How far to scroll, from 0 to 1, to have the furthest open stage in view.</returns>
    public Vector2 SetData(
        int EpisodeID,
        int ActID,
        EPISODE_DIFFICULTY Difficulty,
        Action<ZVMStageTemplet> onSelected,
        EPISODE_SCROLL_TYPE scrollType
    )
    {
        var shown = PagesOf(Difficulty).ElementAtOrDefault(ActID - 1);
        foreach (var page in m_lstNormalAct.Concat(m_lstHardAct))
        {
            page.Object.SetActive(page == shown);
        }

        Object.SetActive(shown is not null);
        if (shown is null || ZVMEpisodeTemplet.Find(EpisodeID)?.GetActTemplet(ActID, Difficulty) is not { } act)
        {
            Log.Error($"잘못된 ActID 호출 - EpisodeID : {EpisodeID}. ActID : {ActID}, Difficulty : {Difficulty}");
            return Vector2.Zero;
        }

        if (act.Stages.Count > shown.m_lstItemSlot.Count)
        {
            Log.Error($"Stage 숫자가 프리팹 숫자보다 많음 - EpisodeID {EpisodeID}, ActID {ActID}, Difficulty {Difficulty}");
            return Vector2.Zero;
        }

        return shown.SetData(act, onSelected, scrollType);
    }

    List<ZVCUIStageViewerAct> PagesOf(EPISODE_DIFFICULTY difficulty) =>
        difficulty == EPISODE_DIFFICULTY.NORMAL ? m_lstNormalAct : m_lstHardAct;
}
