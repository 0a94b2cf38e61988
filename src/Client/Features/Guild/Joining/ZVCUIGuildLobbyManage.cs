/*
 * Lets the master change badge, join type and greeting, and start or call off the closing of the
 * guild. The edits live in m_BadgeId, m_joinTypes.Chosen and m_Greeting; Stored reads what the
 * guild has now, and loaded keeps what it had at the last filling. SetData compares the edits with
 * loaded to tell touched settings from untouched ones, while OnActivated drops the edits.
 * OnClickOk sends all three together once the master has agreed, and both OK and Cancel leave
 * through Close.
 */
using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Client.ZVCUIGuildLobby;

namespace Veltrane.Client;

/// <summary>The master's settings.</summary>
public sealed class ZVCUIGuildLobbyManage : Component
{
    /// <summary>
    /// Comes with SetData; until then Close does nothing.
    /// </summary>
    Action<GUILD_LOBBY_UI_TYPE, bool>? m_dOnClose;
    long m_BadgeId;
    /// <summary>
    /// The greeting as of the last finished edit; while the master is typing, the input field is
    /// ahead of it.
    /// </summary>
    string m_Greeting = "";

    /// <summary>What the guild had when the page was filled.</summary>
    (long Badge, GuildJoinType JoinType, string Greeting) loaded;

    /// <summary>In service time.</summary>
    DateTime m_tExpireTime;

    readonly FrameTimer everySecond = new();

    public Label m_lbGuildName = null!;
    public InputField m_inputDesc = null!;
    public GuildJoinTypes m_joinTypes = null!;

    /// <summary>Nobody may be left waiting in front of a door that opens or closes for all.</summary>
    public SceneObject m_objJoinTypeError = null!;

    public ZVCUIGuildBadge m_badgeUI = null!;
    public ZVCUIComStateButton m_btnBadgeSetting = null!;
    public ZVCUIComStateButton m_btnBadgeRandom = null!;
    public ZVCUIComStateButton m_btnGuildClose = null!;
    public ZVCUIComStateButton m_btnGuildCloseCancel = null!;
    public SceneObject m_objGuildBreakupTime = null!;
    public Label m_lbGuildBreakupTime = null!;
    public ZVCUIComStateButton m_btnOk = null!;
    public ZVCUIComStateButton m_btnCancel = null!;

    /// <summary>
    /// The greeting goes through GetWrittenText here, and the field is filled from this same
    /// result, so an untouched greeting compares as equal.
    /// </summary>
    static (long Badge, GuildJoinType JoinType, string Greeting) Stored =>
        ZVCGuildManager.MyGuildData is { } guild
            ? (guild.badgeId, guild.guildJoinType, ZVCUtilString.GetWrittenText(guild.greeting))
            : default;

    /// <summary>
    /// Compares with the guild as it is now, not with loaded, so an edit that the guild has
    /// meanwhile come to match no longer counts as a change.
    /// </summary>
    bool IsChanged => (m_BadgeId, m_joinTypes.Chosen, m_Greeting) != Stored;

    public void InitUI()
    {
        // Hands over UpdateOk, so that the OK button can follow the choice of join type.
        m_joinTypes.Init(UpdateOk);
        m_badgeUI.InitUI();
        m_inputDesc.Validator = ZVCFilterManager.FilterEmojiInput;
        m_inputDesc.CharacterLimit = ZVCGuildManager.MaxGuildGreetingLength;
        m_inputDesc.EditEnded.Add(OnEndEditDesc);
        ZVCUtil.SetBindFunction(m_btnBadgeSetting, OnClickBadgeSetting);
        // Changes only the badge on this page; the guild gets it with OnClickOk.
        ZVCUtil.SetBindFunction(m_btnBadgeRandom, () => SetBadge(GuildBadgeInfo.MakeRandom().BadgeId));
        ZVCUtil.SetBindFunction(m_btnGuildClose, () => Ask("DISMANTLE", ZVCPacketSender.Send_ZVMPacket_GUILD_CLOSE_REQ, isHarmful: true));
        ZVCUtil.SetBindFunction(
            m_btnGuildCloseCancel,
            () => Ask("DISMANTLE_CANCEL", ZVCPacketSender.Send_ZVMPacket_GUILD_CLOSE_CANCEL_REQ)
        );
        ZVCUtil.SetBindFunction(m_btnOk, OnClickOk);
        ZVCUtil.SetBindFunction(m_btnCancel, OnClickCancel);
    }

    /// <summary>Runs also whenever something changes in the guild; what the master has changed here and not saved yet stays.</summary>
    public void SetData(Action<GUILD_LOBBY_UI_TYPE, bool> onClose)
    {
        m_dOnClose = onClose;
        if (ZVCGuildManager.MyGuildData is not { } guild)
        {
            return;
        }

        // The old loaded values are needed for the comparisons below, so they are taken before
        // being replaced. If badge 5 was loaded and the guild now has 7, an untouched 5 becomes 7,
        // but a 9 picked by the master stays 9.
        var (before, now) = (loaded, Stored);
        loaded = now;
        m_lbGuildName.Text = guild.name ?? "";
        SetBadge(m_BadgeId == before.Badge ? now.Badge : m_BadgeId);
        m_joinTypes.Select(m_joinTypes.Chosen == before.JoinType ? now.JoinType : m_joinTypes.Chosen);
        // m_Greeting changes only when an edit ends, so unfinished typing looks untouched;
        // IsEditing keeps it from being overwritten.
        if (!m_inputDesc.IsEditing && m_Greeting == before.Greeting)
        {
            m_inputDesc.Text = m_Greeting = now.Greeting;
        }

        var isClosing = guild.guildState == GuildState.Closing;
        m_btnGuildClose.Object.SetActive(!isClosing);
        m_btnGuildCloseCancel.Object.SetActive(isClosing);
        // OnFrame looks at whether this object is active, so this also starts and stops the
        // countdown.
        m_objGuildBreakupTime.SetActive(isClosing);
        m_tExpireTime = guild.closingTime;
        // Shown at once, as the next tick may be up to a second away.
        ShowTimeLeft();
        // The waiting list may have changed along with the guild, and the OK button depends on it.
        UpdateOk();
    }

    public void Close() => m_dOnClose?.Invoke(GUILD_LOBBY_UI_TYPE.Info, false);

    /// <summary>Each return to the page shows the settings as the guild has them.</summary>
    protected override void OnActivated()
    {
        // Edits and loaded are set to the same values, so the next SetData takes them as untouched
        // and follows the guild.
        loaded = Stored;
        m_joinTypes.Select(loaded.JoinType);
        (m_BadgeId, m_Greeting, m_inputDesc.Text) = (loaded.Badge, loaded.Greeting, loaded.Greeting);
    }

    protected override void OnFrame()
    {
        if (m_objGuildBreakupTime.ActiveSelf && everySecond.IsDue())
        {
            ShowTimeLeft();
        }
    }

    /// <summary>
    /// The matter becomes part of the string ids: DISMANTLE gives
    /// SI_PF_CONSORTIUM_OPTION_DISMANTLE_POPUP_TITLE_DESC and its BODY twin, so a new matter needs
    /// both texts. The guild's uid is read when OK is pressed.
    /// </summary>
    static void Ask(string matter, Action<long> send, bool isHarmful = false) =>
        ZVCPopupOKCancel.OpenOKCancelBox(
            GetString($"SI_PF_CONSORTIUM_OPTION_{matter}_POPUP_TITLE_DESC"),
            GetString($"SI_PF_CONSORTIUM_OPTION_{matter}_POPUP_BODY_DESC"),
            () => send(ZVCGuildManager.MyData.guildUid),
            null,
            "",
            bUseRed: isHarmful
        );

    void UpdateOk()
    {
        // With three players waiting, any choice but NeedApproval locks OK and swaps the
        // description for the error. With nobody waiting, or no guild data, every choice is
        // allowed.
        var strandsSomebody =
            m_joinTypes.Chosen != GuildJoinType.NeedApproval && ZVCGuildManager.MyGuildData is { joinWaitingList.Count: > 0 };
        m_btnOk.SetLock(strandsSomebody);
        m_objJoinTypeError.SetActive(strandsSomebody);
        m_joinTypes.m_lbJoinTypeDesc.Object.SetActive(!strandsSomebody);
    }

    void OnEndEditDesc(string text)
    {
        // A text equal to the loaded one skips the filter, which might otherwise alter it and make
        // an untouched greeting count as a change.
        m_Greeting = text == loaded.Greeting ? text : ZVCFilterManager.CheckBadChat(text);
        m_inputDesc.Text = m_Greeting;
    }

    void OnClickBadgeSetting()
    {
        if (!ZVCPopupGuildBadgeSetting.IsInstanceOpen)
        {
            ZVCPopupGuildBadgeSetting.Instance?.Open(SetBadge, m_BadgeId);
        }
    }

    void SetBadge(long badgeId)
    {
        m_BadgeId = badgeId;
        m_badgeUI.SetData(badgeId);
    }

    void OnClickOk()
    {
        // With nothing changed there is nothing to send or confirm, so the page just closes.
        if (!IsChanged)
        {
            Close();
            return;
        }

        ZVCPopupOKCancel.OpenOKCancelBoxbyStringID(
            "SI_PF_CONSORTIUM_OPTION_DATA_SAVE_POPUP_TITLE_DESC",
            "SI_PF_CONSORTIUM_OPTION_DATA_SAVE_POPUP_BODY_DESC",
            () =>
            {
                // The values are read when the master agrees, not when the box opens. The page
                // then closes without waiting for the answer.
                ZVCPacketSender.Send_ZVMPacket_GUILD_UPDATE_DATA_REQ(
                    ZVCGuildManager.MyData.guildUid,
                    m_BadgeId,
                    m_inputDesc.Text,
                    m_joinTypes.Chosen
                );
                Close();
            }
        );
    }

    void OnClickCancel()
    {
        // Asks only when edits would be lost. They are not reset here; OnActivated does that on
        // the next return to the page.
        if (IsChanged)
        {
            ZVCPopupOKCancel.OpenOKCancelBoxbyStringID(
                "SI_PF_CONSORTIUM_OPTION_DATA_SAVE_CANCEL_POPUP_TITLE_DESC",
                "SI_PF_CONSORTIUM_OPTION_DATA_SAVE_CANCEL_POPUP_BODY_DESC",
                Close
            );
        }
        else
        {
            Close();
        }
    }

    void ShowTimeLeft() => m_lbGuildBreakupTime.Text = ZVCUIGuildLobby.TimeUntilClosing(m_tExpireTime);
}
