namespace Veltrane.Client;

/// <summary>The quick menu's way to the guild. It bears the guild's own badge and name.</summary>
public sealed class ZVCPopupHamburgerMenuGuildButton : ZVCPopupHamburgerMenuSimpleButton
{
    /// <summary>For whoever has a guild.</summary>
    public SceneObject? m_objGuild;
    public ZVCUIGuildBadge m_BadgeUI = null!;
    public Label m_lbGuildName = null!;

    public void SetGuildData()
    {
        var guild = ZVCGuildManager.HasGuild() ? ZVCGuildManager.MyGuildData : null;
        ZVCUtil.SetGameobjectActive(m_objGuild, guild is not null);
        if (guild is not null)
        {
            m_BadgeUI.SetData(guild.badgeId, bOpponent: false);
            m_lbGuildName.Text = ZVCUtilString.GetUserGuildName(guild.name, bOpponent: false);
        }
    }
}
