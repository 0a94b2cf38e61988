using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <summary>Words in a bubble, which others may report and, in the guild, have translated.</summary>
public sealed class ZVCPopupChatSlotText : ChatSender
{
    public string PRIVATE_CHAT_MY_BG_COLOR = "#3394FF";
    public string PRIVATE_CHAT_TARGET_BG_COLOR = "#FFFFFF";
    public string GUILD_CHAT_LEADER_BG_COLOR = "#FFA21D";
    public string GUILD_CHAT_MY_BG_COLOR = "#3394FF";
    public string GUILD_CHAT_OTHER_BG_COLOR = "#EAEFF3";

    public Label m_lbMessage = null!;
    public Image m_imgBubble = null!;
    public ZVCUIComStateButton? m_btnReport;
    public ZVCUIComStateButton? m_btnTranslate;
    public SceneObject? m_objTranslateLine;
    public Label? m_lbTranslated;
    public SceneObject? m_objTranslateProgress;
    public SceneObject? m_objTranslateComplete;

    long m_ChannelUid;
    ZVMChatMessageData m_ZVMChatMessageData = new();

    static ZVCPublisherModule.ZVCPMLocalization Localization => ZVCPublisherModule.Localization;

    public void SetData(long channelUid, ZVMChatMessageData data, bool disableTranslate)
    {
        (m_ChannelUid, m_ZVMChatMessageData) = (channelUid, data);
        var isMine = data.commonProfile.userUid == ZVCScenManager.CurrentUserData()?.m_UserUID;
        var grade = ShowSender(channelUid, data);
        m_imgBubble.Color = ZVCUtil.GetColor(BubbleOf(grade, isMine));
        // White words suit the blue of the player's own bubble, but not the master's orange.
        m_lbMessage.Color = isMine && grade != GuildMemberGrade.Master ? Color.White : Palette.Ink;
        m_lbMessage.Text = data.blocked
            ? GetString("SI_PF_CONSORTIUM_CHAT_ACCUMELATED_RECEIPT_REPORT_TEXT")
            : ZVCUtilString.GetWrittenText(data.message);
        m_btnReport?.Object.SetActive(!isMine);
        ZVCUtil.SetBindFunction(m_btnReport, OnClickReport);
        ShowTranslation(ZVCChatManager.GetTranslatedMessage(data.messageUid), disableTranslate);
    }

    string BubbleOf(GuildMemberGrade? grade, bool isMine) =>
        grade switch
        {
            GuildMemberGrade.Master => GUILD_CHAT_LEADER_BG_COLOR,
            null => isMine ? PRIVATE_CHAT_MY_BG_COLOR : PRIVATE_CHAT_TARGET_BG_COLOR,
            _ => isMine ? GUILD_CHAT_MY_BG_COLOR : GUILD_CHAT_OTHER_BG_COLOR,
        };

    void ShowTranslation(string translated, bool disableTranslate)
    {
        var isOffered = Localization.UseTranslation();
        m_btnTranslate?.Object.SetActive(isOffered && !disableTranslate && translated.Length == 0);
        ZVCUtil.SetBindFunction(m_btnTranslate, OnClickTranslate);
        ShowTranslationLine(isOffered && translated.Length > 0, isUnderWay: false);
        ZVCUtil.SetLabelText(m_lbTranslated, translated);
    }

    void ShowTranslationLine(bool isShown, bool isUnderWay)
    {
        m_objTranslateLine?.SetActive(isShown);
        m_objTranslateProgress?.SetActive(isUnderWay);
        m_objTranslateComplete?.SetActive(isShown && !isUnderWay);
        m_lbTranslated?.Object.SetActive(isShown && !isUnderWay);
    }

    void OnClickTranslate()
    {
        ShowTranslationLine(isShown: true, isUnderWay: true);
        m_btnTranslate?.Object.Hide();
        Localization.Translate(
            m_ZVMChatMessageData.messageUid,
            ZVCUtilString.GetWrittenText(m_ZVMChatMessageData.message),
            Localization.GetDefaultLanguage(),
            ZVCChatManager.OnRecv
        );
    }

    void OnClickReport() =>
        ZVCPopupOKCancel.OpenOKCancelBox(
            GetString("SI_PF_CONSORTIUM_CHAT_REPORT_POPUP_TITLE_DESC"),
            GetString("SI_DP_CONSORTIUM_CHAT_REPORT_POPUP_TITLE_DESC", m_ZVMChatMessageData.commonProfile.nickname ?? ""),
            () => ZVCPacketSender.Send_ZVMPacket_GUILD_CHAT_COMPLAIN_REQ(m_ChannelUid, m_ZVMChatMessageData.messageUid)
        );
}
