using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

/// <summary>A new guild gets its name, rules and badge, on the banner that is being sewn.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM", "ZVM_UI_CONSORTIUM_FOUNDATION", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIGuildCreate : SingleScreen<ZVCUIGuildCreate>
{
    const string Sprites = "AB_UI_ZVM_UI_CONSORTIUM_Sprite";

    string m_GuildName = "";
    long m_BadgeId;
    bool m_bValidName;

    public InputField m_inputName = null!;
    public InputField m_inputDesc = null!;
    public Image m_imgNameValid = null!;
    public Label m_lbNameValid = null!;
    public GuildJoinTypes m_joinTypes = null!;
    public ZVCUIGuildBadge m_badgeUI = null!;
    public ZVCUIComStateButton m_btnBadgeSetting = null!;
    public ZVCUIComStateButton m_btnBadgeRandom = null!;
    public Label m_lbGuildName = null!;
    public Label m_lbDesc = null!;
    public ZVCUIComStateButton m_btnCreate = null!;
    public Label m_lbCost = null!;
    public Image m_imgCostItem = null!;

    public override string MenuName => GetString("SI_PF_CONSORTIUM_INTRO_FOUNDATION_TEXT");

    static bool IsLatinOnly => ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.NICKNAME_LIMIT_ENG);

    static MiscItemUnit Cost => ZVMCommonConst.Guild.Creation.ReqMiscItems[0];

    /// <summary>Who may join stays as it was chosen last.</summary>
    public void Open()
    {
        m_inputName.Text = m_inputDesc.Text = "";
        m_BadgeId = 0;
        CheckGuildName("");
        SetGuildBadge(0);
        m_joinTypes.Select(m_joinTypes.Chosen);
        m_lbDesc.Text = GetString("SI_DP_CONSORTIUM_CREATE_STORY_BODY_DESC", ZVCScenManager.CurrentUserData()?.m_UserNickName ?? "");
        m_imgCostItem.Sprite = ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(ZVMItemMiscTemplet.Find(Cost.ItemId));
        m_lbCost.Text = $"{Cost.Count:N0}";
        UIOpened();
    }

    protected override void InitUI()
    {
        m_joinTypes.Init();
        m_badgeUI.InitUI();
        m_inputName.CharacterLimit = GuildTemplet.MaxGUildNameByte;
        m_inputName.Validator = IsLatinOnly
            ? static (_, _, letter) => char.IsAsciiLetterOrDigit(letter) ? letter : '\0'
            : ZVCFilterManager.FilterEmojiInput;
        m_inputName.ValueChanged.Add(CheckGuildName);
        m_inputName.EditEnded.Add(text => m_inputName.Text = ZVCFilterManager.CheckBadChat(text));
        m_inputDesc.CharacterLimit = ZVCGuildManager.MaxGuildGreetingLength;
        m_inputDesc.Validator = ZVCFilterManager.FilterEmojiInput;
        m_inputDesc.EditEnded.Add(text => m_inputDesc.Text = ZVCFilterManager.CheckBadChat(text));
        ZVCUtil.SetBindFunction(m_btnBadgeSetting, OnClickBadgeSetting);
        ZVCUtil.SetBindFunction(m_btnBadgeRandom, () => SetGuildBadge(GuildBadgeInfo.MakeRandom().BadgeId));
        m_btnCreate.m_bGetCallbackWhileLocked = true;
        ZVCUtil.SetBindFunction(m_btnCreate, OnClickCreate);
    }

    internal static bool IsValidName(string name) =>
        ZVCGuildManager.CheckNameLength(name, GuildTemplet.MinGUildNameByte, GuildTemplet.MaxGUildNameByte)
        && ZVCFilterManager.CheckNickNameFilter(name)
        && ZVCFilterManager.CheckBadChat(name) == name
        && ZVCFilterManager.CheckBadGuildname(name);

    void CheckGuildName(string name)
    {
        (m_GuildName, m_bValidName) = (name, IsValidName(name));
        m_lbGuildName.Text = name;
        var (text, color, icon) = (m_bValidName, string.IsNullOrWhiteSpace(name)) switch
        {
            (true, _) => ("SI_PF_CONSORTIUM_CREATE_NAME_SUB_GUIDE_USEFUL_DESC", Palette.Good, "AB_UI_ZVM_UI_CONSORTIUM_ICON_CHECK"),
            (_, false) => ("SI_PF_CONSORTIUM_CREATE_NAME_SUB_GUIDE_BADWORD_DESC", Palette.Harm, "AB_UI_ZVM_UI_CONSORTIUM_ICON_DENIED"),
            _ when IsLatinOnly => ("SI_PF_CONSORTIUM_CREATE_NAME_SUB_GUIDE_BASIC_DESC_GLOBAL", Palette.Muted, null),
            _ => ("SI_PF_CONSORTIUM_CREATE_NAME_SUB_GUIDE_BASIC_DESC", Palette.Muted, (string?)null),
        };
        (m_lbNameValid.Text, m_lbNameValid.Color, m_imgNameValid.Color) = (GetString(text), color, color);
        ZVCUtil.SetImageSprite(
            m_imgNameValid,
            icon is null ? null : ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(Sprites, icon),
            bDisableIfSpriteNull: true
        );
        SetButtonState();
    }

    void SetButtonState() => m_btnCreate.SetLock(m_BadgeId == 0 || !m_bValidName);

    void OnClickBadgeSetting()
    {
        if (!ZVCPopupGuildBadgeSetting.IsInstanceOpen)
        {
            ZVCPopupGuildBadgeSetting.Instance?.Open(SetGuildBadge, m_BadgeId);
        }
    }

    void SetGuildBadge(long badgeId)
    {
        m_badgeUI.Object.SetActive(badgeId != 0);
        if (badgeId != 0)
        {
            m_BadgeId = badgeId;
            m_badgeUI.SetData(badgeId);
        }

        SetButtonState();
    }

    void OnClickCreate()
    {
        if (!m_bValidName)
        {
            return;
        }

        if (m_BadgeId == 0)
        {
            Prompts.Say("SI_GUILD_FOUND_NO_BADGE");
            return;
        }

        if (ZVCScenManager.CurrentUserData()?.UserLevel < ZVMCommonConst.Guild.Creation.UserMinLevel)
        {
            ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_REQUIRE_MORE_USER_LEVEL);
            return;
        }

        ZVCPopupResourceConfirmBox.Instance?.Open(
            GetString("SI_PF_CONSORTIUM_CREATE_CONFIRM_POPUP_TITLE_DESC"),
            GetString("SI_DP_CONSORTIUM_CREATE_CONFIRM_POPUP_BODY_DESC", m_GuildName),
            Cost.ItemId,
            (int)Cost.Count,
            () => ZVCPacketSender.Send_ZVMPacket_GUILD_CREATE_REQ(m_GuildName, m_joinTypes.Chosen, m_BadgeId, m_inputDesc.Text)
        );
    }
}
