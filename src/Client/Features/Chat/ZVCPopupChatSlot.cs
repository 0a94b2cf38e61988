using System.Numerics;

namespace Veltrane.Client;

/// <summary>A message in a conversation. Of its six forms it shows the one that fits.</summary>
public sealed class ZVCPopupChatSlot : Component
{
    ChatMessageType m_ChatMessageType;

    public ZVCPopupChatSlotText m_MyTextChat = null!;
    public ZVCPopupChatSlotText m_UserTextChat = null!;
    public ZVCPopupChatSlotEmoticon m_MyEmoticonChat = null!;
    public ZVCPopupChatSlotEmoticon m_UserEmoticonChat = null!;
    public ZVCPopupChatSlotSystem m_SystemChat = null!;
    public ZVCpopupChatSlotSpecial m_EventChat = null!;
    public LayoutGroup m_LayoutGroup = null!;

    /// <summary>Left, bottom, right, top.</summary>
    public Vector4 MY_CHAT_PADDING;
    public Vector4 USER_CHAT_PADDING;
    public Vector4 LEVEL_UP_CHAT_PADDING;
    public Vector4 SYSTEM_CHAT_PADDING;
    public ChildAlignment MY_CHAT_ANCHOR = ChildAlignment.UpperRight;
    public ChildAlignment USER_CHAT_ANCHOR = ChildAlignment.UpperLeft;
    public ChildAlignment LEVEL_UP_CHAT_ANCHOR = ChildAlignment.UpperRight;
    public ChildAlignment SYSTEM_CHAT_ANCHOR = ChildAlignment.UpperRight;

    public void SetData(long channelUid, ZVMChatMessageData data, bool disableTranslate)
    {
        m_ChatMessageType = data.messageType;
        foreach (
            var form in (ReadOnlySpan<Component>)
                [m_MyTextChat, m_UserTextChat, m_MyEmoticonChat, m_UserEmoticonChat, m_SystemChat, m_EventChat]
        )
        {
            form.Object.Hide();
        }

        switch (data.messageType)
        {
            case ChatMessageType.Normal:
                ShowSaid(channelUid, data, disableTranslate);
                break;
            case ChatMessageType.SystemLevelUp:
                m_EventChat.Object.Show();
                m_EventChat.SetData(data);
                Place(LEVEL_UP_CHAT_PADDING, LEVEL_UP_CHAT_ANCHOR);
                break;
            case >= ChatMessageType.System and <= ChatMessageType.SystemMasterMigration:
                m_SystemChat.Object.Show();
                m_SystemChat.SetData(data);
                Place(SYSTEM_CHAT_PADDING, SYSTEM_CHAT_ANCHOR);
                break;
            default:
                Object.Hide();
                break;
        }
    }

    /// <summary>Only what is shown: a row that has been used before still has the emoticon of another message, with its sound.</summary>
    public void PlaySDAni()
    {
        if (m_ChatMessageType != ChatMessageType.Normal)
        {
            return;
        }

        if (m_MyEmoticonChat.Object.ActiveSelf)
        {
            m_MyEmoticonChat.PlaySDAni();
        }
        else if (m_UserEmoticonChat.Object.ActiveSelf)
        {
            m_UserEmoticonChat.PlaySDAni();
        }
    }

    void ShowSaid(long channelUid, ZVMChatMessageData data, bool disableTranslate)
    {
        var isMine = data.commonProfile.userUid == ZVCScenManager.CurrentUserData()?.m_UserUID;
        if (data.emotionId > 0)
        {
            var sticker = isMine ? m_MyEmoticonChat : m_UserEmoticonChat;
            sticker.Object.Show();
            sticker.SetData(channelUid, data);
        }
        else
        {
            var text = isMine ? m_MyTextChat : m_UserTextChat;
            text.Object.Show();
            text.SetData(channelUid, data, disableTranslate);
        }

        Place(isMine ? MY_CHAT_PADDING : USER_CHAT_PADDING, isMine ? MY_CHAT_ANCHOR : USER_CHAT_ANCHOR);
    }

    void Place(Vector4 margins, ChildAlignment alignment) => (m_LayoutGroup.Margins, m_LayoutGroup.Alignment) = (margins, alignment);
}
