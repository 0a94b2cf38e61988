namespace Veltrane.Client;

// What the player writes, and the line that says how long he may not.
public sealed partial class ZVCUIComChat
{
    string m_Message = "";
    readonly FrameTimer everySecond = new();
    bool m_bEnableMute;

    public InputField m_IFMessage = null!;
    public ZVCUIComStateButton m_btnSend = null!;
    public SceneObject m_objMute = null!;
    public Label m_lbMuteRemainTime = null!;

    /// <summary>Shown only where the guild is written to. The player may try all the same: the server refuses.</summary>
    public void CheckMute()
    {
        var left = ZVCChatManager.m_MuteEndDate - ServiceTime.Recent;
        m_objMute.SetActive(m_bEnableMute && left > TimeSpan.Zero);
        m_lbMuteRemainTime.Text = ZVCStringTable.GetString(
            "SI_DP_CONSORTIUM_CHAT_INFORMATION_SANCTION_DESC",
            ZVCUtilString.GetRemainTimeString(left, 2)
        );
    }

    void InitWriting()
    {
        // They would go when the message is sent: whoever types one sees it now.
        m_IFMessage.Validator = ZVCFilterManager.FilterEmojiInput;
        m_IFMessage.EditEnded.Add(OnMessageChanged);
        m_IFMessage.Selected.Add(_ => OnSelectIF());
        ZVCUtil.SetBindFunction(
            m_btnSend,
            () =>
            {
                OnClickSend();
                m_IFMessage.Activate();
            }
        );
    }

    void ClearText() => (m_IFMessage.Text, m_Message) = ("", "");

    void OnMessageChanged(string text)
    {
        m_Message = ZVCFilterManager.CheckBadChat(
            text.Length > GuildTemplet.MaxChatTextCount ? text[..GuildTemplet.MaxChatTextCount] : text
        );
        m_IFMessage.Text = m_Message;
        if (!string.IsNullOrWhiteSpace(m_Message) && ZVCInputManager.IsChatSubmitEnter())
        {
            OnClickSend();
            m_IFMessage.Activate();
        }
    }

    /// <summary>Words go before the emoticon that is picked.</summary>
    void OnClickSend()
    {
        var hasWords = !string.IsNullOrWhiteSpace(m_Message);
        if (!hasWords && m_SelectedEmoticonID == 0)
        {
            return;
        }

        m_dOnSendMessage?.Invoke(GetChannelUid, ChatMessageType.Normal, m_Message, hasWords ? 0 : m_SelectedEmoticonID);
        ClearText();
        CloseEmoticons();
    }

    void CountMuteDown()
    {
        if (m_bEnableMute && m_objMute.ActiveSelf && everySecond.IsDue())
        {
            CheckMute();
        }
    }
}
