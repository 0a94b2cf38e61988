using static Veltrane.Client.ZVCGuildCoopManager;
using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <summary>Lies over the co-op between two sessions, and says when the next begins.</summary>
[ScreenLayout(ZVCUIGuildCoop.Bundle, "ZVM_UI_POPUP_CONSORTIUM_COOP_END", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGuildCoopEnd : SingleScreen<ZVCUIGuildCoopEnd>
{
    bool m_bIsSeasonEnd = true;
    readonly FrameTimer everySecond = new();

    /// <summary>The player is on the way to the hall, which asks for the new session.</summary>
    bool m_bDataRequested;

    public Label m_lbTitle = null!;
    public Label m_lbSubTitle = null!;
    public Label m_lbRemainTime = null!;
    public ZVCUIComStateButton m_btnSeasonReward = null!;
    public SceneObject m_objSeasonRewardRedDot = null!;

    public override string MenuName => GetString("SI_PF_CONSORTIUM_LOBBY_BATTLE");

    public override string GuideTempletID => "ARTICLE_GUILD_DUNGEON";

    public override void OnBackButton() => ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_GUILD_LOBBY);

    public void Open()
    {
        m_bDataRequested = false;
        m_bIsSeasonEnd = m_GuildDungeonState == GuildDungeonState.SeasonOut;
        m_lbTitle.Text = GetString(
            m_bIsSeasonEnd ? "SI_PF_POPUP_CONSORTIUM_COOP_END_SUB_02_TEXT" : "SI_PF_POPUP_CONSORTIUM_COOP_SESSION_END_SUB_02_TEXT"
        );
        m_lbSubTitle.Text = GetString(
            m_bIsSeasonEnd ? "SI_PF_POPUP_CONSORTIUM_COOP_END_SUB_01_TEXT" : "SI_PF_POPUP_CONSORTIUM_COOP_SESSION_END_SUB_01_TEXT"
        );
        ShowRewardDot();
        UpdateRemainTime();
        UIOpened();
    }

    protected override void InitUI() =>
        ZVCUtil.SetBindFunction(m_btnSeasonReward, () => ZVCPopupGuildCoopSeasonReward.Instance?.Open(ShowRewardDot));

    protected override void OnFrame()
    {
        // Whoever has just lost the guild is on the way out.
        if (!everySecond.IsDue() || ZVCGuildManager.MyData.guildUid == 0)
        {
            return;
        }

        UpdateRemainTime();
        if (!m_bDataRequested && ZVCSynchronizedTime.IsFinished(m_NextSessionStartDateUTC))
        {
            m_bDataRequested = true;
            ResetGuildCoopState();
            OnBackButton();
        }
    }

    void ShowRewardDot() => m_objSeasonRewardRedDot.SetActive(CheckSeasonRewardEnable());

    void UpdateRemainTime() =>
        m_lbRemainTime.Text = GetString(
            m_bIsSeasonEnd ? "SI_PF_CONSORTIUM_SEASION_END_INFORMATION_TEXT" : "SI_DP_CONSORTIUM_SESSION_END_INFORMATION_TEXT",
            ZVCUtilString.GetRemainTimeString(m_NextSessionStartDateUTC, 2)
        );
}
