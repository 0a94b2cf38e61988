using static Veltrane.Client.ZVCUIOPDailyMission;

namespace Veltrane.Client;

/// <summary>A daily drill and the tickets left for it. It is shown only on its days.</summary>
public sealed class ZVCUIOPDailyMissionSlot : Component
{
    ZVC_DAILY_MISSION_TYPE m_dailyMissionType;

    public EpisodePoster m_Poster = null!;
    public Label m_lbDescSub = null!;
    public Image m_imgTicket = null!;
    public Label m_lbRemainTicketCount = null!;

    int Ticket => ZVMEpisodeMgr.GetDailyMissionTicketID(m_dailyMissionType);

    public void SetData(ZVC_DAILY_MISSION_TYPE type, Action<ZVC_DAILY_MISSION_TYPE> onClick)
    {
        m_dailyMissionType = type;
        var episode = ZVMEpisodeTemplet.Find(ZVMEpisodeMgr.GetDailyMissionEPId(type));
        m_Poster.SetData(episode?.IsOpenedDayOfWeek() == true ? episode : null, ZVCContentManager.GetContentsType(type));
        m_lbDescSub.Text = episode?.subTemplet?.GetEpisodeDescSub() ?? "";
        m_imgTicket.Sprite = ZVCResourceUtility.GetOrLoadMiscItemIcon(Ticket);
        ZVCUtil.SetBindFunction(m_Poster.m_Button, () => onClick(type));
        SetTicketCount();
    }

    public void SetTicketCount()
    {
        var count = Operations.User?.m_InventoryData.GetCountMiscItem(Ticket) ?? 0;
        m_lbRemainTicketCount.Text = $"{count}";
        m_lbRemainTicketCount.Color = count > 0 ? Palette.Text : Palette.Harm;
    }
}
