namespace Veltrane.Client;

/// <summary>The guild's own channel.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM", "ZVM_UI_CONSORTIUM_CHAT", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGuildChat : Popup<ZVCPopupGuildChat>
{
    public ZVCUIComChat m_Chat = null!;
    public ZVCUIGuildBadge m_GuildBadgeUI = null!;

    public void Open(long defaultChannel)
    {
        Object.Show();
        var guild = ZVCGuildManager.HasGuild() ? ZVCGuildManager.MyGuildData : null;
        m_GuildBadgeUI.Object.SetActive(guild is not null);
        m_GuildBadgeUI.SetData(guild?.badgeId ?? 0);
        m_Chat.SetData(defaultChannel, bEnableMute: true, guild?.name ?? "");
        UIOpened();
    }

    public void AddMessage(ZVMChatMessageData data) => m_Chat.AddMessage(data, bIsMyMessage: true, bForceResetScroll: false);

    public void RefreshList(bool bResetPosition) => m_Chat.RefreshList(bResetPosition);

    public void OnChatDataReceived(long channelUid, List<ZVMChatMessageData> lstData, bool bRefresh) =>
        m_Chat.OnChatDataReceived(channelUid, lstData, bRefresh);

    public void CheckMute() => m_Chat.CheckMute();

    public override void OnGuildDataChanged()
    {
        base.OnGuildDataChanged();
        if (!ZVCGuildManager.HasGuild())
        {
            Close();
        }
    }

    public override void OnScreenResolutionChanged()
    {
        base.OnScreenResolutionChanged();
        m_Chat.OnScreenResolutionChanged();
    }

    protected override void InitUI() => m_Chat.InitUI(ZVCPacketSender.Send_ZVMPacket_GUILD_CHAT_REQ, Close, bDisableTranslate: false);
}
