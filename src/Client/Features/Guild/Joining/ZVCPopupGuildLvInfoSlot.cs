namespace Veltrane.Client;

/// <summary>One level of a guild.</summary>
public sealed class ZVCPopupGuildLvInfoSlot : Component
{
    public Label m_lbLevel = null!;
    public Label m_lbMember = null!;
    public Label m_lbPoint = null!;

    /// <summary>The level that the player's guild has.</summary>
    public SceneObject m_objMine = null!;

    public void SetData(GuildExpTemplet level)
    {
        m_lbLevel.Text = $"{level.GuildLevel}";
        m_lbMember.Text = $"{level.MaxMemberCount}";
        m_lbPoint.Text = $"{level.WelfarePoint}";
        m_objMine.SetActive(level.GuildLevel == ZVCGuildManager.MyGuildData?.guildLevel);
    }
}
