namespace Veltrane.Client;

/// <summary>A moving emoticon in a conversation. A click shows it again.</summary>
public sealed class ZVCPopupChatSlotEmoticon : ChatSender
{
    public ZVCPopupEmoticonSlotSD m_slotEmoticon = null!;

    public void SetData(long channelUid, ZVMChatMessageData data)
    {
        m_slotEmoticon.SetClickEvent((_, _) => PlaySDAni());
        m_slotEmoticon.SetClickEventForChange(null);
        m_slotEmoticon.SetSelected(false);
        m_slotEmoticon.SetSelectedWithChangeButton(false);
        m_slotEmoticon.SetUI(data.emotionId);
        ShowSender(channelUid, data);
    }

    public void PlaySDAni() => m_slotEmoticon.PlaySDAni();
}
