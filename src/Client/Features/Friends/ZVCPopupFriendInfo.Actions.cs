using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Client.ZVCUIFriendSlot.FRIEND_SLOT_TYPE;

namespace Veltrane.Client;

public sealed partial class ZVCPopupFriendInfo
{
    public SceneObject m_ZVM_UI_POPUP_OK_ROOT = null!;
    public ZVCUIComStateButton m_cbtnChat = null!;
    public ZVCUIComStateButton m_cbtnInvite = null!;
    public ZVCUIComStateButton m_cbtnBlock = null!;
    public ZVCUIComStateButton m_cbtnBlockCancel = null!;
    public ZVCUIComStateButton m_csbtnDormitory = null!;
    public SceneObject m_objDomitoryLocked = null!;
    public ZVCPopupGuildUserInfo m_guildUserInfo = null!;

    long UserUid => m_cZVMUserProfileData.commonProfile.userUid;

    bool MayInvite =>
        m_cZVMUserProfileData.guildData is not { guildUid: > 0 }
        && UserUid != ZVCScenManager.CurrentUserData()?.m_UserUID
        && ZVCGuildManager.HasGuild()
        && ZVCGuildManager.Me is { grade: not GuildMemberGrade.Member };

    void InitButtons()
    {
        m_cbtnChat.m_bGetCallbackWhileLocked = true;
        ZVCUtil.SetBindFunction(m_cbtnChat, () => OpenChat(UserUid, m_cbtnChat.m_bLock));
        ZVCUtil.SetBindFunction(m_cbtnInvite, () => GuildDoors.Invite(UserUid, m_cZVMUserProfileData.commonProfile.nickname));
        ZVCUtil.SetBindFunction(m_cbtnBlock, OnClickBlock);
        ZVCUtil.SetBindFunction(m_cbtnBlockCancel, () => ZVCPacketSender.Send_ZVMPacket_FRIEND_BLOCK_REQ(FriendCode, isCancel: true));
        m_guildUserInfo.InitUI();
        ZVCUtil.SetBindFunction(m_csbtnDormitory, () => Visit(m_cZVMUserProfileData.hasOffice, UserUid));
    }

    /// <summary>Visits a player's office. The rows of lists use it as well.</summary>
    internal static void Visit(bool hasOffice, long userUid)
    {
        if (hasOffice)
        {
            ZVCPacketSender.Send_ZVMPacket_OFFICE_STATE_REQ(userUid);
        }
        else
        {
            Prompts.Say("SI_DP_OFFICE_FRIEND_CANNOT_VISIT");
        }
    }

    /// <summary>Opens a chat with somebody whose profile is open.</summary>
    internal static void OpenChat(long userUid, bool isBlocked)
    {
        if (!ZVMOpenTagManager.IsOpened("CHAT_PRIVATE"))
        {
            Prompts.Tell("SI_DP_COMING_SOON_SYSTEM");
        }
        else if (isBlocked)
        {
            Prompts.Say("SI_PF_CHAT_BLOCKED");
        }
        else if (!ZVCContentManager.IsContentsUnlocked(ContentsType.FRIENDS))
        {
            ZVCContentManager.ShowLockedMessagePopup(ContentsType.FRIENDS);
        }
        else if (ZVCScenManager.GetScenManager()?.GetGameOptionData()?.UseChatContent != true)
        {
            Prompts.Tell("SI_PF_OPTION_GAME_CHAT_NOTICE");
        }
        else
        {
            CheckInstanceAndClose();
            ZVCPacketSender.Send_ZVMPacket_PRIVATE_CHAT_LIST_REQ(userUid);
        }
    }

    void ShowButtons(ZVCUIFriendSlot.FRIEND_SLOT_TYPE origin)
    {
        m_ZVM_UI_POPUP_OK_ROOT.SetActive(origin is not (FST_NONE or FST_GAUNTLET_LIST or FST_GUILD_LIST));
        m_cbtnChat.Object.SetActive(ZVCFriendManager.IsFriend(FriendCode) || ZVCGuildManager.IsGuildMemberByUID(UserUid));
        // The profile stays open while another list is chosen, so that the list alone does not tell.
        var isBlocked = ZVCFriendManager.IsBlockedUser(FriendCode);
        var mayBlock =
            origin
            is FST_FRIEND_LIST
                or FST_BLOCK_LIST
                or FST_FRIEND_SEARCH
                or FST_FRIEND_SEARCH_RECOMMEND
                or FST_RECEIVE_REQ
                or FST_SENT_REQ;
        m_cbtnChat.SetLock(isBlocked);
        m_cbtnInvite.Object.SetActive(MayInvite);
        m_cbtnBlock.Object.SetActive(mayBlock && !isBlocked);
        m_cbtnBlockCancel.Object.SetActive(mayBlock && isBlocked);
        m_csbtnDormitory.Object.SetActive(origin is FST_FRIEND_LIST or FST_OFFICE);
        m_objDomitoryLocked.SetActive(!m_cZVMUserProfileData.hasOffice);
    }

    void OnClickBlock() =>
        Prompts.WarnText(
            GetString("SI_DP_FRIEND_BLOCK_REQ_ONE_PARAM", m_cZVMUserProfileData.commonProfile.nickname),
            () => ZVCPacketSender.Send_ZVMPacket_FRIEND_BLOCK_REQ(FriendCode, isCancel: false)
        );
}
