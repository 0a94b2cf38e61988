namespace Veltrane.Client;

/// <summary>What the server tells a guild: who has come, gone or been promoted.</summary>
public sealed class ZVCPopupChatSlotSystem : Component
{
    public Label m_lbMessage = null!;

    public void SetData(ZVMChatMessageData data) =>
        m_lbMessage.Text = ZVCServerStringFormatter.TranslateServerFormattedString(data.message ?? "");
}
