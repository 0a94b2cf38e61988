using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

// Name, level and people, and what concerns the guild as a whole.
public sealed partial class ZVCUIGuildLobby
{
    public ZVCUIGuildBadge m_BadgeUI = null!;
    public Label m_lbName = null!;
    public Label m_lbLevel = null!;
    public Label m_lbExp = null!;
    public ZVCUIComStateButton m_btnLvInfo = null!;
    public Image m_imgExpGauge = null!;
    public Label m_lbLeaderName = null!;
    public Label m_lbMemberCount = null!;
    public Label m_lbAttendanceCount = null!;
    public Image m_imgAttendance = null!;
    public ZVCUIComStateButton m_btnHelp = null!;
    public ZVCUIComStateButton m_btnDonation = null!;

    /// <summary>How often the player can still donate today.</summary>
    public SceneObject m_objDonationsLeft = null!;
    public Label m_lbDonationsLeft = null!;

    /// <summary>Shown while the guild is closing.</summary>
    public SceneObject m_objBreakupDelay = null!;

    public Label m_lbBreakupDelayTime = null!;
    public ZVCUIComStateButton m_btnBreakup = null!;
    public Label m_lbBreakupBtnText = null!;
    public ZVCUIComStateButton m_btnBreakupClose = null!;
    public ZVCUIComStateButton m_btnChat = null!;
    public SceneObject m_objNewCount = null!;
    public Label m_lbNewCount = null!;

    readonly FrameTimer everySecond = new();

    /// <summary>In service time.</summary>
    DateTime m_tExpireTime;

    /// <summary>In service time.</summary>
    DateTime m_tAttendedAt;

    protected override void OnFrame()
    {
        base.OnFrame();
        if (everySecond.IsDue())
        {
            Attend();
            if (ZVCChatManager.HasAnyNewMessage)
            {
                CountNews();
            }

            if (m_objBreakupDelay.ActiveSelf)
            {
                ShowTimeLeft();
            }
        }
    }

    /// <param name="end">In service time.</param>
    internal static string TimeUntilClosing(DateTime end)
    {
        var left = end - ServiceTime.Recent;
        return left.TotalSeconds > 1
            ? GetString("SI_DP_SHOP_CHAIN_NEXT_RESET_ONE_PARAM_CLOSE", ZVCUtilString.GetRemainTimeString(left, 2))
            : GetString("SI_DP_REMAIN_TIME_STRING_EX_END_SOON");
    }

    static void OnClickBreakup()
    {
        var guildUid = ZVCGuildManager.MyData.guildUid;
        if (MyGrade == GuildMemberGrade.Master)
        {
            ZVCPopupOKCancel.OpenOKCancelBox(
                GetString("SI_PF_CONSORTIUM_OPTION_DISMANTLE_CANCEL_POPUP_TITLE_DESC"),
                GetString("SI_PF_CONSORTIUM_OPTION_DISMANTLE_CANCEL_POPUP_BODY_DESC"),
                () => ZVCPacketSender.Send_ZVMPacket_GUILD_CLOSE_CANCEL_REQ(guildUid)
            );
        }
        else
        {
            ZVCPopupOKCancel.OpenOKCancelBox(
                GetString("SI_PF_CONSORTIUM_OPTION_DISMANTLE_HANDOVER_POPUP_TITLE_DESC"),
                GetString("SI_PF_CONSORTIUM_OPTION_DISMANTLE_HANDOVER_POPUP_BODY_DESC"),
                () => ZVCPacketSender.Send_ZVMPacket_GUILD_MASTER_MIGRATION_REQ(guildUid)
            );
        }
    }

    /// <summary>Who is here has attended, also when a day begins in the hall. One request a day: a refusal would only be repeated.</summary>
    void Attend()
    {
        // A moment late, since the day begins by the server's clock.
        var now = ServiceTime.Recent.AddSeconds(-1);
        if (DailyReset.IsOutOfDate(now, m_tAttendedAt) && ZVCGuildManager.Me is { } me && !me.HasAttendanceData(now))
        {
            m_tAttendedAt = now;
            ZVCPacketSender.Send_ZVMPacket_GUILD_ATTENDANCE_REQ(ZVCGuildManager.MyData.guildUid);
        }
    }

    void InitBanner()
    {
        ZVCUtil.SetBindFunction(m_btnLvInfo, static () => ZVCPopupGuildLvInfo.Instance?.Open());
        ZVCUtil.SetBindFunction(
            m_btnHelp,
            static () =>
                ZVCPopupGuildAttendance.Instance?.Open(ZVCGuildManager.MyGuildData?.GetYesterdayAttendance(ServiceTime.Recent)?.count ?? 0)
        );
        ZVCUtil.SetBindFunction(m_btnDonation, static () => ZVCPopupGuildDonation.Instance?.Open());
        ZVCUtil.SetBindFunction(m_btnBreakup, OnClickBreakup);
        ZVCUtil.SetBindFunction(m_btnBreakupClose, () => m_objBreakupDelay.Hide());
        ZVCUtil.SetBindFunction(
            m_btnChat,
            () =>
            {
                ShowNews(0);
                ZVCPopupGuildChat.Instance?.Open(ZVCGuildManager.MyData.guildUid);
            }
        );
    }

    void SetGuildBasicData(ZVMGuildData guild)
    {
        var level = GuildExpTemplet.Find(guild.guildLevel);
        var progress = level is null ? 0 : (float)guild.guildLevelExp / level.GuildExpRequired;
        m_BadgeUI.SetData(guild.badgeId);
        m_lbName.Text = guild.name ?? "";
        m_lbLevel.Text = GetString("SI_DP_LEVEL_ONE_PARAM", guild.guildLevel);
        m_lbExp.Text = $"{progress * 100:F1}%";
        m_imgExpGauge.FillAmount = progress;
        m_lbLeaderName.Text = guild.members.Find(static one => one.grade == GuildMemberGrade.Master)?.commonProfile.nickname ?? "";
        m_lbMemberCount.Text = $"{guild.members.Count}/{level?.MaxMemberCount ?? 0}";
        var here = guild.GetTodayAttendance(ServiceTime.Recent)?.count ?? 0;
        m_lbAttendanceCount.Text = $"{here}/{guild.members.Count}";
        m_imgAttendance.FillAmount = (float)here / Math.Max(1, guild.members.Count);
        m_btnDonation.UnLock();
        var donations = ZVCGuildManager.GetRemainDonationCount();
        m_objDonationsLeft.SetActive(donations > 0);
        m_lbDonationsLeft.Text = $"{donations}";
        ShowClosing(guild);
        m_lstTab.ForEach(static tab => tab.CheckRedDot());
        m_lstTab.Find(static tab => tab.m_tabType == GUILD_LOBBY_UI_TYPE.Manage)?.Object.SetActive(MyGrade == GuildMemberGrade.Master);
    }

    void ShowClosing(ZVMGuildData guild)
    {
        m_objBreakupDelay.SetActive(guild.guildState == GuildState.Closing);
        m_lbBreakupBtnText.Text = GetString(
            MyGrade == GuildMemberGrade.Master
                ? "SI_PF_CONSORTIUM_OPTION_DISMANTLE_CANCEL_POPUP_TITLE_DESC"
                : "SI_PF_CONSORTIUM_OPTION_DISMANTLE_INFORMATION_BTN_TEXT"
        );
        m_tExpireTime = guild.closingTime;
        ShowTimeLeft();
    }

    void ShowTimeLeft() => m_lbBreakupDelayTime.Text = TimeUntilClosing(m_tExpireTime);

    void CountNews()
    {
        ZVCChatManager.HasAnyNewMessage = false;
        ShowNews(ZVCChatManager.GetUncheckedMessageCount(ZVCGuildManager.MyData.guildUid));
    }

    void ShowNews(int count)
    {
        m_objNewCount.SetActive(count > 0);
        m_lbNewCount.Text = $"{count}";
    }
}
