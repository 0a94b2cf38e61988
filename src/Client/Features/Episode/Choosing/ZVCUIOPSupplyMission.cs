namespace Veltrane.Client;

/// <summary>The supply runs or the challenges that are on today, side by side.</summary>
public sealed class ZVCUIOPSupplyMission : Component
{
    readonly List<ZVCUIOPSupplyMissionSlot> m_lstSlot = [];

    public ZVCUIOPSupplyMissionSlot m_pfbSlot = null!;
    public ScrollView m_srList = null!;
    public SceneObject m_rtSlotParent = null!;

    public void InitUI(ZVCUIBase screen) => ZVCUtil.SetScrollHotKey(m_srList, screen);

    public void Open(EPISODE_CATEGORY category)
    {
        var episodes = ZVMEpisodeMgr.GetListZVMEpisodeTempletByCategory(category, bOnlyOpen: true);
        Object.Show();
        foreach (var (slot, episode) in m_lstSlot.ShowCopies(episodes, m_pfbSlot, m_rtSlotParent))
        {
            slot.SetData(episode, SelectEP);
        }
    }

    public void Close() => Object.Hide();

    static void SelectEP(ZVMEpisodeTemplet episode)
    {
        if (!episode.IsOpenedDayOfWeek())
        {
            Prompts.Say("SI_DP_DAILY_CHECK_DAY");
        }
        else if (Operations.CheckRunning(episode))
        {
            Operations.EpisodeScene.Enter(episode);
        }
    }
}
