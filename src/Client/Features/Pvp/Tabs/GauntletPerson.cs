namespace Veltrane.Client;

/// <summary>Who somebody in the arena is: name, level, code, guild and tier.</summary>
public sealed class GauntletPerson : Component
{
    public Label m_txtLevel = null!;
    public Label m_txtName = null!;

    /// <summary>The friend code.</summary>
    public Label? m_txtCode;
    public ZVCUILeagueTier m_leagueTier = null!;
    public SceneObject m_objGuild = null!;
    public ZVCUIGuildBadge m_GuildBadgeUI = null!;
    public Label m_lbGuildName = null!;

    /// <param name="friendCode">0 for house opponents, who have none.</param>
    /// <param name="isOpponent">A player who streams may want theirs hidden.</param>
    public void Set(string? name, int level, long friendCode, ZVMGuildSimpleData? guild, bool isOpponent = true)
    {
        m_txtName.Text = ZVCUtilString.GetUserNickname(name, isOpponent);
        m_txtLevel.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", level);
        m_txtCode?.Text = friendCode > 0 ? ZVCUtilString.GetFriendCode(friendCode, isOpponent) : "";
        m_objGuild.SetActive(guild is { guildUid: > 0 });
        if (guild is { guildUid: > 0 })
        {
            m_GuildBadgeUI.SetData(guild.badgeId, isOpponent);
            m_lbGuildName.Text = ZVCUtilString.GetUserGuildName(guild.guildName, isOpponent);
        }
    }

    public void SetTier(PvpTier? tier)
    {
        m_leagueTier.Object.SetActive(tier is not null);
        m_leagueTier.SetUI(tier);
    }
}
