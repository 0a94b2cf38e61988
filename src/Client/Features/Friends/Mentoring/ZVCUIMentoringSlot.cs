/*
 * Shows one player in a row and offers the actions that fit how he is related to the user: accept
 * or refuse an inviting mentor, add a recommended one, or request a mentee. Init binds the buttons
 * once. Each SetData variant first calls Show, which fills the common fields and hides all
 * optional parts, and then turns on its own. The buttons act on the uid and friend code that Show
 * has stored.
 */
using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Client.ZVCUtil;

namespace Veltrane.Client;

/// <summary>A player who might become one's mentor or mentee.</summary>
public sealed class ZVCUIMentoringSlot : ZVCUIInstantiatable
{
    const string Bundle = "AB_UI_ZVM_UI_FRIEND";
    const string Asset = "ZVM_UI_FRIEND_LIST_SLOT_MENTORING";
    const string AcceptTexts = "ACCEPT";
    const string RefuseTexts = "DISACCEPT";

    public Label m_ZVM_UI_FRIEND_LIST_SLOT_INFO_NAME = null!;
    public Label m_ZVM_UI_FRIEND_LIST_SLOT_INFO_LV = null!;
    public Label m_ZVM_UI_FRIEND_LIST_SLOT_INFO_UID = null!;
    public Label m_ZVM_UI_FRIEND_LIST_SLOT_INFO_TIME_TEXT_2 = null!;
    public SceneObject? m_objGuild;
    public ZVCUIGuildBadge? m_BadgeUI;
    public Label? m_lbGuildName;
    public ZVCUIComStateButton m_BGButton = null!;
    public ZVCUIComStateButton m_cbtnConfirm = null!;
    public ZVCUIComStateButton m_cbtnCancel = null!;
    public ZVCUISlotProfile m_ZVCUISlot = null!;
    public SceneObject m_RECOMMEND_BADGE = null!;
    public SceneObject m_INVITE_BADGE = null!;
    public SceneObject m_SUB_BUTTON_layout_gruop = null!;
    public ZVCUIComStateButton m_cbtnMentoring_Add = null!;
    public ZVCUIComStateButton m_cbtnMentoring_Request = null!;

    /// <summary>
    /// Zero means nobody to act on: the confirmation box does not open and no mentee request is
    /// sent.
    /// </summary>
    long m_MentoringTargetUID;
    long m_lFriendCode;
    /// <summary>
    /// Used by the mentee request alone, whose button is shown only by SetDataForSearch, where this
    /// is set.
    /// </summary>
    Action<long>? m_callBack;

    public static ZVCUIMentoringSlot? GetNewInstance(SceneObject? parent)
    {
        // A failed load is logged and gives null, which callers have to expect.
        if (OpenInstance<ZVCUIMentoringSlot>(Bundle, Asset, parent) is not { } row)
        {
            Log.Error("ZVCUIMentoringSlot Prefab null!");
            return null;
        }

        row.Init();
        // Stays hidden until Show has data for it.
        row.Object.Hide();
        return row;
    }

    public void Init()
    {
        m_ZVCUISlot.Init();
        SetBindFunction(m_cbtnConfirm, () => Ask(AcceptTexts, ZVCPacketSender.Send_ZVMPacket_MENTORING_ACCEPT_MENTOR_REQ));
        SetBindFunction(m_cbtnCancel, () => Ask(RefuseTexts, ZVCPacketSender.Send_ZVMPacket_MENTORING_DISACCEPT_MENTOR_REQ));
        // Borrows the texts for accepting, but sends an add request, since a recommended mentor
        // has made no invitation that could be accepted.
        SetBindFunction(
            m_cbtnMentoring_Add,
            () => Ask(AcceptTexts, static uid => ZVCPacketSender.Send_ZVMPacket_MENTORING_ADD_REQ(MentoringIdentity.Mentor, uid))
        );
        SetBindFunction(m_cbtnMentoring_Request, OnClickRequestMentee);
        SetBindFunction(m_BGButton, OnClickBG);
    }

    public void Clear() => CloseInstance(Bundle, Asset);

    /// <summary>A friend with his guild. Its buttons do nothing.</summary>
    public void SetData(FriendListData friend)
    {
        Show(friend.commonProfile, friend.lastLoginDate);
        // Has to follow Show, which stores the friend's uid; set earlier, the zero would be
        // overwritten.
        m_MentoringTargetUID = 0;
        SetGameobjectActive(m_objGuild, friend.guildData is { guildUid: > 0 });
        m_BadgeUI?.SetData(friend.guildData?.badgeId ?? 0);
        SetLabelText(m_lbGuildName, friend.guildData?.guildName);
    }

    /// <summary>A mentor who has invited the player, or one who is recommended to him.</summary>
    public void SetData(ZVMCommonProfile profile, DateTime lastLogin, bool bInvited)
    {
        Show(profile, lastLogin);
        m_INVITE_BADGE.SetActive(bInvited);
        m_SUB_BUTTON_layout_gruop.SetActive(bInvited);
        m_RECOMMEND_BADGE.SetActive(!bInvited);
        // An inviting mentor gets the pair of accept and refuse buttons, a recommended one the add
        // button, never both.
        SetGameobjectActive(m_cbtnMentoring_Add, !bInvited);
    }

    /// <summary>Somebody whom the player may ask to become his mentee.</summary>
    public void SetDataForSearch(ZVMCommonProfile profile, DateTime lastLogin, Action<long>? onRequested)
    {
        Show(profile, lastLogin);
        m_callBack = onRequested;
        SetGameobjectActive(m_cbtnMentoring_Request, true);
    }

    void Show(ZVMCommonProfile profile, DateTime lastLogin)
    {
        (m_MentoringTargetUID, m_lFriendCode) = (profile.userUid, profile.friendCode);
        m_ZVM_UI_FRIEND_LIST_SLOT_INFO_NAME.Text = profile.nickname ?? "";
        m_ZVM_UI_FRIEND_LIST_SLOT_INFO_LV.Text = GetString("SI_DP_LEVEL_ONE_PARAM", profile.level);
        m_ZVM_UI_FRIEND_LIST_SLOT_INFO_UID.Text = ZVCUtilString.GetFriendCode(profile.friendCode);
        m_ZVM_UI_FRIEND_LIST_SLOT_INFO_TIME_TEXT_2.Text = ZVCUtilString.GetLastTimeString(lastLogin);
        m_ZVCUISlot.SetProfiledata(profile, null);
        SceneObject?[] extras =
        [
            m_objGuild,
            m_RECOMMEND_BADGE,
            m_INVITE_BADGE,
            m_SUB_BUTTON_layout_gruop,
            m_cbtnMentoring_Add.Object,
            m_cbtnMentoring_Request.Object,
        ];
        // A row may be filled again for another kind of person, so whatever the last use turned on
        // is hidden before the caller shows its own parts.
        Array.ForEach(extras, static extra => extra?.Hide());
        Object.SetActive(true);
    }

    void Ask(string texts, Action<long> send)
    {
        // The uid is copied into a local, so the answer goes to the person named in the box even
        // if the row is given to somebody else meanwhile.
        if (m_MentoringTargetUID is not 0 and var uid)
        {
            var name = ZVCScenManager.CurrentUserData()?.GetMentorName(uid);
            // The text key is put together from the action: ACCEPT gives
            // SI_DP_FRIEND_MENTORING_REGISTER_MENTOR_ACCEPT_TITLE.
            ZVCPopupOKCancel.OpenOKCancelBox(
                GetString($"SI_DP_FRIEND_MENTORING_REGISTER_MENTOR_{texts}_TITLE"),
                GetString($"SI_DP_FRIEND_MENTORING_REGISTER_MENTOR_{texts}_DESC_01", name),
                () => send(uid)
            );
        }
    }

    void OnClickRequestMentee()
    {
        // Reaching the limit is enough to refuse: with a limit of 3, a third mentee already blocks
        // the next request. If the list is not known yet, the comparison is false and the request
        // goes out.
        if (ZVCScenManager.CurrentUserData()?.MentoringData.lstMenteeMatch?.Count >= ZVMMentoringConst.MenteeLimitBelongCount)
        {
            Prompts.Tell("SI_DP_FRIEND_MENTORING_REGISTER_MENTEE_LIMIT_COUNT_DESC_01");
        }
        else if (m_MentoringTargetUID != 0)
        {
            ZVCPacketSender.Send_ZVMPacket_MENTORING_ADD_REQ(MentoringIdentity.Mentee, m_MentoringTargetUID);
            // Runs right after sending, without waiting for the server to agree.
            m_callBack?.Invoke(m_MentoringTargetUID);
        }
    }

    void OnClickBG()
    {
        // Tests the friend code rather than the uid, so the profile can also be asked for from a
        // friend's row, whose uid is zero.
        if (m_lFriendCode != 0)
        {
            ZVCPacketSender.Send_ZVMPacket_USER_PROFILE_BY_FRIEND_CODE_REQ(m_lFriendCode);
        }
    }
}
