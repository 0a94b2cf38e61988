namespace Veltrane.Client;

/// <summary>For a player without a guild: find one, found one, or look into the guild's shop.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM", "ZVM_UI_CONSORTIUM_INTRO", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGuildIntro : SingleScreen<ZVCUIGuildIntro>
{
    /// <summary>In service time; the least date while anybody would be let in.</summary>
    DateTime m_tNextJoinTime;

    readonly FrameTimer everySecond = new();
    bool isLeaving;

    public ZVCUIComStateButton m_btnCreate = null!;
    public ZVCUIComStateButton m_btnJoin = null!;
    public ZVCUIComStateButton m_btnShop = null!;
    public ZVCUIComStateButton m_btnSeasonReward = null!;

    /// <summary>Covers the way to other guilds for a while after the player has left one.</summary>
    public SceneObject m_objJoinLock = null!;

    public Label m_lbJoinLockTime = null!;
    public SceneObject m_objSeasonRewardRedDot = null!;

    public override string MenuName => ZVCUtilString.GET_STRING_CONSORTIUM_INTRO;

    public void Open()
    {
        isLeaving = false;
        var end = ZVCGuildManager.MyData.guildJoinDisableTime;
        m_tNextJoinTime = ServiceTime.Recent < end ? end : default;
        SetRemainTime();
        RefreshRedDot();
        m_btnSeasonReward.Object.SetActive(
            ZVCGuildCoopManager.CheckFirstSeasonStarted() && ZVCContentManager.IsContentsUnlocked(ContentsType.GUILD_DUNGEON)
        );
        m_btnShop.Object.SetActive(GuildDoors.IsShopOpen);
        UIOpened();
    }

    public override void OnBackButton() => ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME, true);

    /// <summary>Whether the player has joined, founded or been let in, also while another screen lies above this one.</summary>
    public override void OnGuildDataChanged()
    {
        // More news of the guild may come before the scene changes.
        if (!isLeaving && ZVCGuildManager.MyGuildData is { guildUid: > 0 })
        {
            isLeaving = true;
            ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_GUILD_LOBBY, true);
        }
    }

    protected override void InitUI()
    {
        ZVCUtil.SetBindFunction(m_btnCreate, static () => ZVCUIGuildCreate.Instance?.Open());
        ZVCUtil.SetBindFunction(m_btnJoin, static () => ZVCUIGuildJoin.Instance?.Open());
        ZVCUtil.SetBindFunction(m_btnShop, GuildDoors.OpenShop);
        ZVCUtil.SetBindFunction(m_btnSeasonReward, () => ZVCPopupGuildCoopSeasonReward.Instance?.Open(RefreshRedDot));
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (m_objJoinLock.ActiveSelf && everySecond.IsDue())
        {
            SetRemainTime();
        }
    }

    void RefreshRedDot() => m_objSeasonRewardRedDot.SetActive(ZVCGuildCoopManager.CheckSeasonRewardEnable());

    void SetRemainTime()
    {
        var left = m_tNextJoinTime - ServiceTime.Recent;
        var isLocked = left > TimeSpan.Zero;
        m_objJoinLock.SetActive(isLocked);
        m_btnJoin.SetLock(isLocked);
        if (isLocked)
        {
            m_lbJoinLockTime.Text = ZVCStringTable.GetString(
                "SI_DP_CONSORTIUM_JOIN_COOLTIME_DESC",
                ZVCUtilString.GetRemainTimeString(left, maxWordCount: 2)
            );
        }
    }
}
