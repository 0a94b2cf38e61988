namespace Veltrane.Client;

/// <summary>The body of a message that the server has put into a chat.</summary>
public sealed class ZVCpopupChatSlotSpecial : Component
{
    public Label? m_lbTitle;
    public Label m_lbDesc = null!;

    public void SetData(ZVMChatMessageData message)
    {
        if (message.messageType == ChatMessageType.SystemLevelUp)
        {
            ZVCUtil.SetLabelText(m_lbTitle, ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", message.typeParam));
        }

        m_lbDesc.Text = ZVCServerStringFormatter.TranslateServerFormattedString(message.message ?? "");
    }
}
