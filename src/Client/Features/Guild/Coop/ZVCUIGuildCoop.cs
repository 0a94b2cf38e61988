using static Veltrane.Client.ZVCGuildCoopManager;
using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <summary>The session that a guild fights together: what is left of it lies over its place.</summary>
[ScreenLayout(Bundle, "ZVM_UI_CONSORTIUM_COOP_FRONT", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIGuildCoop : SingleScreen<ZVCUIGuildCoop>
{
    internal const string Bundle = "AB_UI_ZVM_UI_CONSORTIUM_COOP";

    GuildSeasonTemplet? m_SeasonTemplet;
    GuildSeasonTemplet.SessionData m_CurSessionData;
    readonly FrameTimer everySecond = new();

    /// <summary>The session is over, or the next one has begun, and the server has been asked for it.</summary>
    bool bSessionChanged;

    public ZVCPopupGuildCoopArtifactStorage m_ArtifactPopup = null!;
    public Animator m_Animator = null!;
    public ZVCUIGuildBadge m_GuildBadge = null!;
    public Label m_lbGuildName = null!;
    public Label m_lbGuildLevel = null!;
    public Label m_lbSeasonName = null!;
    public Label m_lbTitle = null!;
    public Label m_lbTaskNum = null!;
    public Label m_lbBossName = null!;
    public Label m_lbRemainTime = null!;
    public Label m_lbRemainArenaCount = null!;
    public Label m_lbRemainBossCount = null!;
    public ZVCUIComStateButton m_btnStatus = null!;
    public ZVCUIComStateButton m_btnSeasonReward = null!;
    public SceneObject m_objSeasonRewardRedDot = null!;
    public ZVCUIComStateButton m_btnViewArtifact = null!;
    public ZVCUIComStateButton m_btnChat = null!;
    public SceneObject m_objNewCount = null!;
    public Label m_lbNewCount = null!;

    /// <summary>Shown to whoever has no part in this session.</summary>
    public SceneObject m_objDisabled = null!;

    public override string MenuName => GetString("SI_PF_CONSORTIUM_LOBBY_BATTLE");

    public override string GuideTempletID => "ARTICLE_GUILD_DUNGEON";

    static ZVCScenManager Scenes => ZVCScenManager.GetScenManager()!;

    static long GuildUid => ZVCGuildManager.MyData.guildUid;

    public override void OnBackButton()
    {
        if (m_ArtifactPopup.Object.ActiveSelf)
        {
            m_ArtifactPopup.Close();
        }
        else
        {
            Scenes.ScenChangeFade(ZVM_SCEN_ID.NSI_GUILD_LOBBY);
        }
    }

    public void Open()
    {
        if (m_cGuildRaidTemplet is null)
        {
            OnBackButton();
            return;
        }

        ShowGuild();
        ShowBossName();
        ShowSession();
        ShowOwnFights();
        Object.Show();
        ShowPlace();
        m_btnStatus.Object.SetActive(ZVCContentManager.IsContentsUnlocked(ContentsType.GUILD_DUNGEON_LEADERBOARD));
        m_btnSeasonReward.Object.SetActive(ZVCContentManager.IsContentsUnlocked(ContentsType.GUILD_DUNGEON_REWARD_SEASON));
        if (!IsOpen)
        {
            UIOpened();
        }

        ShowRewardDot();
        if (m_GuildDungeonState is GuildDungeonState.SessionOut or GuildDungeonState.SeasonOut && !ZVCUIGuildCoopEnd.IsInstanceOpen)
        {
            ZVCUIGuildCoopEnd.Instance?.Open();
        }

        if (m_GuildDungeonState != GuildDungeonState.Adjust && m_bCanReward)
        {
            ZVCPacketSender.Send_ZVMPacket_GUILD_DUNGEON_SESSION_REWARD_REQ();
        }
    }

    public override void CloseInternal()
    {
        m_ArtifactPopup.Close();
        base.CloseInternal();
    }

    protected override void InitUI()
    {
        ZVCUtil.SetBindFunction(m_btnStatus, static () => ZVCPopupGuildCoopStatus.Instance?.Open());
        ZVCUtil.SetBindFunction(m_btnSeasonReward, () => ZVCPopupGuildCoopSeasonReward.Instance?.Open(ShowRewardDot));
        ZVCUtil.SetBindFunction(m_btnViewArtifact, OnClickArtifacts);
        ZVCUtil.SetBindFunction(m_btnChat, OnClickChat);
        m_ArtifactPopup.InitUI();
        m_GuildBadge.InitUI();
        m_SeasonTemplet = GuildDungeonTempletManager.GetCurrentSeasonTemplet(ServiceTime.Recent);
        if (m_SeasonTemplet is null)
        {
            Log.Error($"시즌 진행중이 아님 - current : {ServiceTime.Recent}");
            return;
        }

        m_CurSessionData = m_SeasonTemplet.GetCurrentSession(ServiceTime.Recent);
        MakePlace(m_SeasonTemplet);
    }

    protected override void OnFrame()
    {
        // Whoever has just lost the guild is on the way out.
        if (!everySecond.IsDue() || GuildUid == 0)
        {
            return;
        }

        var isNextDue = ZVCSynchronizedTime.IsFinished(m_NextSessionStartDateUTC);
        if (isNextDue && m_GuildDungeonState == GuildDungeonState.SeasonOut && !HasNextSessionData(m_NextSessionStartDateUTC))
        {
            m_lbRemainTime.Text = "";
            return;
        }

        if (!isNextDue)
        {
            UpdateRemainTime();
        }

        bSessionChanged = bSessionChanged || (IsStateOld && ZVCPacketSender.Send_ZVMPacket_GUILD_DUNGEON_INFO_REQ(GuildUid));
    }

    void ShowGuild()
    {
        var guild = ZVCGuildManager.MyGuildData;
        m_GuildBadge.SetData(guild?.badgeId ?? 0);
        m_lbGuildName.Text = guild?.name ?? "";
        m_lbGuildLevel.Text = GetString("SI_DP_LEVEL_ONE_PARAM", guild?.guildLevel ?? 0);
        SetNewChatCount(ZVCChatManager.GetUncheckedMessageCount(GuildUid));
    }

    void ShowSession()
    {
        var number = m_CurSessionData.templet?.SeasonSessionIndex ?? 0;
        m_lbTitle.Text = GetString("SI_DP_CONSORTIUM_SESSION_PROGRESS_OF_ROUND_INFO", number);
        m_lbTaskNum.Text =
            m_GuildDungeonState == GuildDungeonState.Adjust
                ? GetString("SI_COOP_COUNTING")
                : GetString("SI_DP_CONSORTIUM_SESSION_PROGRESS_OF_ROUND_TASK_INFO", number);
        m_lbSeasonName.Text = m_SeasonTemplet is null ? "" : GetString(m_SeasonTemplet.SeasonName);
        bSessionChanged = false;
        UpdateRemainTime();
    }

    void ShowBossName() =>
        m_lbBossName.Text = ZVMDungeonManager.GetDungeonTempletBase(m_cGuildRaidTemplet?.stageId ?? 0)?.GetDungeonName() ?? "";

    /// <summary>A member who joined after the session had begun has no fights.</summary>
    void ShowOwnFights()
    {
        var me = ZVCScenManager.CurrentUserData()?.m_UserUID;
        var takesPart = GetGuildMemberInfo().Exists(member => member.profile.userUid == me);
        m_objDisabled.SetActive(!takesPart);
        m_lbRemainArenaCount.Text = GetString("SI_PF_CONSORTIUM_COOP_FRONT_COUNT_ARENA", takesPart ? m_ArenaPlayableCount : 0);
        m_lbRemainBossCount.Text = GetString("SI_PF_CONSORTIUM_COOP_FRONT_COUNT_RAID", takesPart ? m_BossPlayableCount : 0);
    }

    void ShowRewardDot() => m_objSeasonRewardRedDot.SetActive(CheckSeasonRewardEnable());

    void UpdateRemainTime() => m_lbRemainTime.Text = ZVCUtilString.GetRemainTimeStringEx(m_NextSessionStartDateUTC);

    void SetNewChatCount(int count)
    {
        m_objNewCount.SetActive(count > 0);
        m_lbNewCount.Text = $"{count}";
    }

    void OnClickChat()
    {
        SetNewChatCount(0);
        ZVCPopupGuildChat.Instance?.Open(GuildUid);
    }

    /// <summary>The storage stands where a pin's panel does, so only one of them is open.</summary>
    void OnClickArtifacts()
    {
        var opens = !m_ArtifactPopup.Object.ActiveSelf;
        CloseInfoPopups();
        m_ArtifactPopup.Close();
        if (opens)
        {
            m_ArtifactPopup.Open();
        }
    }
}
