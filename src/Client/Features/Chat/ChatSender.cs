namespace Veltrane.Client;

/// <summary>Who has written a message, and when. Above the player's own words only the time stands.</summary>
public abstract class ChatSender : Component
{
    public Label? m_lbName;
    public ZVCUISlotProfile? m_slot;
    public Image? m_imgLeader;
    public Label m_lbTime = null!;

    /// <returns>The sender's grade in the guild, in the guild's own channel.</returns>
    protected GuildMemberGrade? ShowSender(long channelUid, ZVMChatMessageData data)
    {
        var sender = data.commonProfile;
        var grade =
            ZVCGuildManager.HasGuild() && channelUid == ZVCGuildManager.MyData.guildUid
                ? ZVCGuildManager.FindMember(sender.userUid)?.grade
                : null;
        ZVCUtil.SetImageSprite(m_imgLeader, ZVCUIGuildMemberSlotNormal.IconOf(grade), bDisableIfSpriteNull: true);
        ZVCUtil.SetLabelText(m_lbName, sender.nickname ?? "");
        m_slot?.SetProfiledata(sender, null);
        m_lbTime.Text = ZVCUtilString.GetRecentString(ZVCSynchronizedTime.GetSystemLocalTime(data.createdAt, ZVMTime.INTERVAL_FROM_UTC));
        return grade;
    }
}
