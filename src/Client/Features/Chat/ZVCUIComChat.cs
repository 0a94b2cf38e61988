/*
 * Shows one conversation in a looping list and keeps its read mark up to date. InitUI has to run
 * before SetData, since it binds the cells and buttons. SetData picks the channel, takes its list
 * from ZVCChatManager and starts a routine that waits for OnChatDataReceived if the manager is
 * still waiting for data. Later changes come through RefreshList, which fetches the list again.
 * MarkRead stores the uid of the last message, and ProvideData compares each cell's index with
 * that mark to choose which slots animate.
 */
using System.Collections;

namespace Veltrane.Client;

/// <summary>
/// A conversation: its messages, and the line to write the next one in. It keeps no messages: it shows the list that
/// <see cref="ZVCChatManager"/> has of the channel, and its host sends what the player writes.
/// </summary>
public sealed partial class ZVCUIComChat : Component
{
    /// <summary>A list that is scrolled further than this share of its length follows new lines.</summary>
    const float AlmostAtEnd = 0.98f;

    SendMessage? m_dOnSendMessage;
    Action? m_dOnClose;
    /// <summary>
    /// The opening routine of the current channel, kept so that SetData can stop it before starting
    /// another.
    /// </summary>
    Routine? m_waiting;
    List<ZVMChatMessageData> m_lstChatMessages = [];
    bool m_bWaitForData;
    bool m_bDisableTranslate;

    public Label m_lbTitle = null!;
    public ZVCUIComStateButton? m_btnInfo;
    public ZVCUIComStateButton? m_btnClose;
    public ZVCPopupChatSlot m_ChatSlot = null!;
    public LoopingList m_loopScroll = null!;

    public delegate void SendMessage(long channelUid, ChatMessageType messageType, string message, int emotionId);

    /// <summary>The guild's uid, or the other player's.</summary>
    public long GetChannelUid { get; private set; }

    public void InitUI(SendMessage dOnSendMessage, Action dOnClose, bool bDisableTranslate)
    {
        (m_dOnSendMessage, m_dOnClose, m_bDisableTranslate) = (dOnSendMessage, dOnClose, bDisableTranslate);
        _ = new CellPool<ZVCPopupChatSlot>(m_loopScroll, m_ChatSlot, ProvideData);
        ZVCUtil.SetBindFunction(m_btnInfo, OnInfo);
        ZVCUtil.SetBindFunction(m_btnClose, Close);
        InitWriting();
        InitEmoticons();
        Object.Hide();
    }

    public void SetData(long defaultChannel, bool bEnableMute, string title)
    {
        Object.Show();
        ClearText();
        GetChannelUid = defaultChannel;
        m_lbTitle.Text = title;
        CloseEmoticonsAtOnce();
        // A channel without a list yields an empty one, so the later counts and lookups need no
        // null check.
        m_lstChatMessages = ZVCChatManager.GetChatList(defaultChannel, out m_bWaitForData) ?? [];
        m_bEnableMute = bEnableMute;
        CheckMute();
        // Opening another channel while the first still waits would otherwise leave two routines
        // filling the same list.
        StopRoutine(m_waiting);
        m_waiting = StartRoutine(ShowWhenReceived());
    }

    /// <summary>Adds a message without scrolling down a player who reads further up.</summary>
    public void AddMessage(ZVMChatMessageData data, bool bIsMyMessage, bool bForceResetScroll)
    {
        // Only the sender is read from data. The text shown comes from the manager's list, so the
        // manager must hold the message before this call.
        var sender = data.commonProfile.userUid;
        if (bIsMyMessage || sender == GetChannelUid)
        {
            // Read before the refresh, which changes the list's length and so the position. At
            // 0.99 the list follows the new line, at 0.5 it stays.
            var isAtEnd = m_loopScroll.NormalizedPosition.Y > AlmostAtEnd;
            RefreshList(bForceResetScroll || isAtEnd || sender == ZVCScenManager.CurrentUserData()?.m_UserUID);
        }
    }

    public void RefreshList(bool bResetPosition)
    {
        // The waiting flag is discarded here, so a refresh neither starts nor ends the wait that
        // SetData began.
        m_lstChatMessages = ZVCChatManager.GetChatList(GetChannelUid, out _) ?? [];
        m_loopScroll.TotalCount = m_lstChatMessages.Count;
        if (bResetPosition)
        {
            m_loopScroll.FillFromEnd();
            // Only the jump to the end marks messages as read; a refresh in place leaves the mark
            // where it was.
            MarkRead();
        }
        else
        {
            m_loopScroll.Refresh();
        }
    }

    public void OnChatDataReceived(long channelUid, List<ZVMChatMessageData> lstData, bool bRefresh)
    {
        m_bWaitForData = false;
        if (channelUid != GetChannelUid)
        {
            return;
        }

        // Stored even without bRefresh, because ShowWhenReceived reads this field when it goes on
        // after the wait.
        m_lstChatMessages = lstData;
        if (bRefresh)
        {
            RefreshList(bResetPosition: false);
        }
    }

    public void Close()
    {
        if (m_bWaitForData)
        {
            // Its list was lost on the way: the next opening has to ask again.
            ZVCChatManager.ForgetChannel(GetChannelUid);
        }

        MarkRead();
        Object.Hide();
        m_dOnClose?.Invoke();
    }

    public void OnGuildDataChanged()
    {
        if (ZVCGuildManager.HasGuild() && !ZVCGuildManager.IsGuildMemberByUID(GetChannelUid))
        {
            Close();
        }
    }

    protected override void OnFrame() => CountMuteDown();

    IEnumerator ShowWhenReceived()
    {
        while (m_bWaitForData)
        {
            yield return Wait.NextFrame;
        }

        m_loopScroll.TotalCount = m_lstChatMessages.Count;
        m_loopScroll.FillFromEnd();
        if (!ZVCEmoticonManager.m_bReceivedEmoticonData)
        {
            ZVCPacketSender.Send_ZVMPacket_EMOTICON_DATA_REQ(ZVC_OPEN_WAIT_BOX_TYPE.NOWBT_INVALID);
        }

        // The read mark is held back until the emoticon data is there; until then new messages
        // still count as unread for ProvideData.
        while (!ZVCEmoticonManager.m_bReceivedEmoticonData)
        {
            yield return Wait.NextFrame;
        }

        MarkRead();
    }

    void ProvideData(ZVCPopupChatSlot slot, int index)
    {
        // An index past the end or a message without text hides the cell, which may still show an
        // earlier message.
        if (m_lstChatMessages.ElementAtOrDefault(index) is not { message: not null } message)
        {
            slot.Object.Hide();
            return;
        }

        slot.SetData(GetChannelUid, message, m_bDisableTranslate);
        var mark = ZVCChatManager.GetLastCheckedMessageUid(GetChannelUid);
        // With the mark at index 4, the slots from 5 on animate. Without a mark, or with one that
        // is no longer in the list (FindIndex gives -1), all of them do.
        if (mark <= 0 || m_lstChatMessages.FindIndex(known => known.messageUid == mark) < index)
        {
            slot.PlaySDAni();
        }
    }

    void MarkRead()
    {
        // An empty list has no last message and leaves the stored mark untouched.
        if (m_lstChatMessages is [.., var last])
        {
            ZVCChatManager.SetLastCheckedMeesageUid(GetChannelUid, last.messageUid);
        }
    }

    /// <summary>In a private conversation the channel is the other player.</summary>
    void OnInfo() => ZVCPacketSender.Send_ZVMPacket_USER_PROFILE_INFO_REQ(GetChannelUid, ZVM_DECK_TYPE.NDT_NORMAL);
}
