namespace Veltrane.Client;

/// <summary>The three daily drills, each with its tickets.</summary>
public sealed class ZVCUIOPDailyMission : Component
{
    public enum ZVC_DAILY_MISSION_TYPE
    {
        NDMT_ATTACK,
        NDMT_DEFENSE,
        NDMT_SEARCH,
    }

    /// <summary>In the order of the types.</summary>
    public List<ZVCUIOPDailyMissionSlot> m_lstSlot = [];

    public void Open()
    {
        Object.Show();
        foreach (var (type, slot) in m_lstSlot.Index())
        {
            slot.SetData((ZVC_DAILY_MISSION_TYPE)type, OnClickDM);
        }
    }

    public void Close() => Object.Hide();

    public void OnInventoryChange() => m_lstSlot.ForEach(static slot => slot.SetTicketCount());

    /// <summary>The first that can be entered today.</summary>
    public SceneObject? GetDailyRect() => m_lstSlot.Find(static slot => slot.m_Poster is { Episode: not null, IsLocked: false })?.Object;

    static void OnClickDM(ZVC_DAILY_MISSION_TYPE type)
    {
        var content = ZVCContentManager.GetContentsType(type);
        if (!ZVCContentManager.IsContentsUnlocked(content))
        {
            ZVCContentManager.ShowLockedMessagePopup(content);
        }
        else if (ZVMEpisodeTemplet.Find(ZVMEpisodeMgr.GetDailyMissionEPId(type)) is { } episode)
        {
            SelectEP(episode);
        }
    }

    static void SelectEP(ZVMEpisodeTemplet episode)
    {
        if (ZVMEpisodeMgr.IsPossibleEpisode(Operations.User, episode) && episode.IsOpenedDayOfWeek())
        {
            Operations.EpisodeScene.Enter(episode);
        }
        else
        {
            Prompts.Tell("SI_DP_DAILY_CHECK_DAY");
        }
    }
}
