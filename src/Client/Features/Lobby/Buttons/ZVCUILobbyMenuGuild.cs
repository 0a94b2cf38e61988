/*
 * Shows the player's guild with name and badge, or a mark for having none, and leads to the
 * matching scene. ContentsUpdate switches between the two looks on each refresh, from the guild
 * manager rather than from the user data, which serves only the notice check.
 */
namespace Veltrane.Client;

/// <summary>The way to the player's guild, or to finding one.</summary>
public sealed class ZVCUILobbyMenuGuild : ZVCUILobbyMenuButtonBase
{
    public ZVCUIComStateButton? m_csbtnMenu;
    public SceneObject? m_objNotify;
    public Label? m_lbGuildName;
    public ZVCUIGuildBadge? m_GuildBadgeUI;

    /// <summary>Shown without a guild.</summary>
    public SceneObject? m_objNone;

    public void Init(ContentsType contentsType)
    {
        m_ContentsType = contentsType;
        ZVCUtil.SetBindFunction(m_csbtnMenu, OnButton);
        // Until the first refresh neither look is shown, so the button does not claim a guild or
        // the lack of one too early.
        ZVCUtil.SetLabelText(m_lbGuildName, "");
        ZVCUtil.SetGameobjectActive(m_lbGuildName, false);
        ZVCUtil.SetGameobjectActive(m_objNone, false);
    }

    protected override void ContentsUpdate(ZVMUserData? userData)
    {
        var hasGuild = ZVCGuildManager.HasGuild();
        ZVCUtil.SetGameobjectActive(m_lbGuildName, hasGuild);
        ZVCUtil.SetGameobjectActive(m_objNone, !hasGuild);
        ZVCUtil.SetGameobjectActive(m_GuildBadgeUI, hasGuild);
        // The badge is set even while hidden; without guild data it gets 0.
        m_GuildBadgeUI?.SetData(ZVCGuildManager.MyGuildData?.badgeId ?? 0);
        // The brackets belong to a name, so a missing or empty one gives an empty text and not
        // "[]".
        ZVCUtil.SetLabelText(
            m_lbGuildName,
            ZVCGuildManager.MyGuildData?.name is { Length: > 0 } name ? $"[{ZVCUtilString.GetUserGuildName(name, bOpponent: false)}]" : ""
        );
        var hasNotice = ZVCAlarmManager.CheckGuildNotify(userData);
        ZVCUtil.SetGameobjectActive(m_objNotify, hasNotice);
        SetNotify(hasNotice);
    }

    void OnButton()
    {
        if (!RefuseWhileLocked())
        {
            // The guild is asked for again at the click, as the player may have joined or left one
            // since the last refresh.
            ZVCScenManager.GoTo(ZVCGuildManager.HasGuild() ? ZVM_SCEN_ID.NSI_GUILD_LOBBY : ZVM_SCEN_ID.NSI_GUILD_INTRO, force: true);
        }
    }
}
