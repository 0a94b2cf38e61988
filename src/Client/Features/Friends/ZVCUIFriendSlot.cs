/*
 * Shows one person as a row of a list and sends the requests that its buttons stand for. Init
 * binds the buttons once; SetData then fills the row, as often as it is given to another person,
 * and shows the buttons that suit the list. The handlers read the person and the list type from
 * the two fields that SetData stores, so a click concerns whoever the row shows at that moment. No
 * handler changes the row or the list itself.
 */
using static Veltrane.Client.ZVCUIFriendSlot.FRIEND_SLOT_TYPE;

namespace Veltrane.Client;

/// <summary>Somebody in a list of the friends screen, with what can be done about him there. The list changes when the reply comes.</summary>
public sealed partial class ZVCUIFriendSlot : Component
{
    public Label m_ZVM_UI_FRIEND_LIST_SLOT_INFO_NAME = null!;
    public Label m_ZVM_UI_FRIEND_LIST_SLOT_INFO_LV = null!;
    public Label m_ZVM_UI_FRIEND_LIST_SLOT_INFO_UID = null!;
    public Label m_ZVM_UI_FRIEND_LIST_SLOT_INFO_TIME_TEXT_2 = null!;
    public ZVCUISlotProfile m_ZVCUISlot = null!;
    public SceneObject m_objGuild = null!;
    public ZVCUIGuildBadge m_BadgeUI = null!;
    public Label m_lbGuildName = null!;
    public ZVCUIComStateButton m_BGButton = null!;
    public ZVCUIComStateButton m_cbtnDelete = null!;
    public ZVCUIComStateButton m_cbtnAdd = null!;
    public ZVCUIComStateButton m_cbtnConfirm = null!;
    public ZVCUIComStateButton m_cbtnCancel = null!;
    public ZVCUIComStateButton m_cbtnDomitory = null!;
    public SceneObject m_RECOMMEND_BADGE = null!;

    /// <summary>Marks the row whose profile stands beside the list.</summary>
    public SceneObject m_objSelected = null!;

    /// <summary>
    /// Set together with the person in SetData. OnClickCancel depends on it, since one button means
    /// three different requests.
    /// </summary>
    FRIEND_SLOT_TYPE m_FRIEND_SLOT_TYPE = FST_FRIEND_LIST;
    FriendListData m_friendListData = new();

    /// <summary>The list that somebody stands in. It decides also what his profile offers.</summary>
    public enum FRIEND_SLOT_TYPE
    {
        FST_NONE,
        FST_FRIEND_LIST,
        FST_BLOCK_LIST,
        FST_FRIEND_SEARCH,
        /// <summary>
        /// Takes the place of the search results in the same tab. The row differs from a found
        /// person's only by its badge.
        /// </summary>
        FST_FRIEND_SEARCH_RECOMMEND,
        FST_RECEIVE_REQ,
        FST_SENT_REQ,
        FST_GAUNTLET_LIST,
        FST_GUILD_LIST,
        /// <summary>
        /// Filled through SetDataForMentor, which calls SetData first. The delete, add, confirm and
        /// cancel buttons below stay hidden for it.
        /// </summary>
        FST_MENTORING_LIST,
        FST_GAUNTLET_CUSTOM_LIST,
        FST_OFFICE,
    }

    /// <summary>
    /// Read from the current person at each use, never stored, so it cannot lag behind SetData.
    /// </summary>
    long FriendCode => m_friendListData.commonProfile.friendCode;

    public void Init()
    {
        // Needed once for a row, before it is first filled; ZVCUIFriendSlotMgr passes this method
        // to its pool for that.
        m_ZVCUISlot.Init();
        // The lambda looks up FriendCode on the click, not now. That is why the binding outlives
        // any number of SetData calls.
        ZVCUtil.SetBindFunction(m_BGButton, () => ZVCPacketSender.Send_ZVMPacket_USER_PROFILE_BY_FRIEND_CODE_REQ(FriendCode));
        ZVCUtil.SetBindFunction(m_cbtnDelete, OnClickDelete);
        ZVCUtil.SetBindFunction(m_cbtnAdd, () => ZVCPacketSender.Send_ZVMPacket_FRIEND_REQUEST_REQ(FriendCode));
        ZVCUtil.SetBindFunction(m_cbtnConfirm, () => ZVCPacketSender.Send_ZVMPacket_FRIEND_ACCEPT_REQ(FriendCode, isAllow: true));
        ZVCUtil.SetBindFunction(m_cbtnCancel, OnClickCancel);
        ZVCUtil.SetBindFunction(
            m_cbtnDomitory,
            () => ZVCPopupFriendInfo.Visit(m_friendListData.hasOffice, m_friendListData.commonProfile.userUid)
        );
    }

    public void SetData(FRIEND_SLOT_TYPE type, FriendListData person, bool isSelected)
    {
        (m_FRIEND_SLOT_TYPE, m_friendListData) = (type, person);
        var profile = person.commonProfile;
        // The name carries the friend code, such as Person12345, so a row's object can be told
        // from its neighbours'.
        Object.Name = $"Person{profile.friendCode}";
        m_ZVM_UI_FRIEND_LIST_SLOT_INFO_NAME.Text = profile.nickname ?? "";
        m_ZVM_UI_FRIEND_LIST_SLOT_INFO_LV.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", profile.level);
        m_ZVM_UI_FRIEND_LIST_SLOT_INFO_UID.Text = ZVCUtilString.GetFriendCode(profile.friendCode);
        m_ZVM_UI_FRIEND_LIST_SLOT_INFO_TIME_TEXT_2.Text = ZVCUtilString.GetLastTimeString(person.lastLoginDate);
        m_ZVCUISlot.SetProfiledata(profile, null);
        // Shown only for a guild with a uid above 0. The badge and the name are written in any
        // case, with 0 and an empty text for want of a guild, so that nothing remains of the
        // person whom the row showed before.
        m_objGuild.SetActive(person.guildData is { guildUid: > 0 });
        m_BadgeUI.SetData(person.guildData?.badgeId ?? 0);
        m_lbGuildName.Text = person.guildData?.guildName ?? "";
        // Friends can be deleted, blocked people and sent requests cancelled, received requests
        // confirmed or cancelled, found and recommended people added. Each button is set on or off
        // every time, since the row may come from another list.
        m_cbtnDelete.Object.SetActive(type == FST_FRIEND_LIST);
        m_cbtnCancel.Object.SetActive(type is FST_BLOCK_LIST or FST_RECEIVE_REQ or FST_SENT_REQ);
        m_cbtnAdd.Object.SetActive(type is FST_FRIEND_SEARCH or FST_FRIEND_SEARCH_RECOMMEND);
        m_cbtnConfirm.Object.SetActive(type == FST_RECEIVE_REQ);
        m_RECOMMEND_BADGE.SetActive(type == FST_FRIEND_SEARCH_RECOMMEND);
        m_objSelected.SetActive(isSelected);
    }

    /// <summary>
    /// The request goes out from the prompt's callback, not from the click. The row stays until
    /// FRIEND_DELETE_ACK has the top menu remove it.
    /// </summary>
    void OnClickDelete() =>
        Prompts.WarnForGoodText(
            ZVCStringTable.GetString("SI_DP_FRIEND_DELETE_REQ", m_friendListData.commonProfile.nickname),
            () => ZVCPacketSender.Send_ZVMPacket_FRIEND_DELETE_REQ(FriendCode)
        );

    /// <summary>Refuses him, takes the own request back, or lifts the block.</summary>
    void OnClickCancel()
    {
        // The cases are the very types for which SetData shows the cancel button. A further type
        // with that button needs a case here too, or its click sends nothing.
        switch (m_FRIEND_SLOT_TYPE)
        {
            case FST_BLOCK_LIST:
                ZVCPacketSender.Send_ZVMPacket_FRIEND_BLOCK_REQ(FriendCode, isCancel: true);
                break;
            case FST_RECEIVE_REQ:
                ZVCPacketSender.Send_ZVMPacket_FRIEND_ACCEPT_REQ(FriendCode, isAllow: false);
                break;
            case FST_SENT_REQ:
                ZVCPacketSender.Send_ZVMPacket_FRIEND_CANCEL_REQUEST_REQ(FriendCode);
                break;
        }
    }
}
