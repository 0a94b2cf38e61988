namespace Veltrane.Client;

/// <summary>A member: his grade, what he does for the guild, and when he was last there.</summary>
public sealed class ZVCUIGuildMemberSlotNormal : Component
{
    const string RoleIcons = "ab_ui_zvm_ui_consortium_sprite";

    long m_lUserUId;
    bool m_bHasOffice;

    public ZVCUISlotProfile m_slot = null!;
    public Image m_imgLeader = null!;
    public Label m_lbLevel = null!;
    public Label m_lbName = null!;
    public Label m_lbWeeklyPoint = null!;
    public Label m_lbTotalPoint = null!;
    public Label m_lbComment = null!;
    public Image m_imgState = null!;
    public Label m_lbState = null!;

    /// <summary>Strangers are not told who has been there today.</summary>
    public SceneObject m_objMyGuildOnly = null!;

    public SceneObject m_objAttendanceDone = null!;
    public SceneObject m_objMySlot = null!;
    public ZVCUIComStateButton m_csbtnDormitory = null!;

    /// <summary>Of somebody who was last seen then: green, orange after a day, red after three.</summary>
    public static Color ColorOfAbsence(DateTime lastOnlineTime) =>
        (ZVCSynchronizedTime.GetServerUTCTime() - lastOnlineTime).TotalDays switch
        {
            > 3 => Palette.Harm,
            > 1 => Palette.Ember,
            _ => Palette.Good,
        };

    public static Sprite? IconOf(GuildMemberGrade? grade) =>
        grade switch
        {
            GuildMemberGrade.Master => Icon("AB_UI_ZVM_UI_CONSORTIUM_ICON_LEADER"),
            GuildMemberGrade.Staff => Icon("AB_UI_ZVM_UI_CONSORTIUM_ICON_OFFICER"),
            _ => null,
        };

    public void Init()
    {
        m_slot.Init();
        ZVCUtil.SetBindFunction(m_csbtnDormitory, OnClickDormitory);
    }

    public void SetData(ZVMGuildMemberData member, bool bIsMyGuild)
    {
        var person = member.commonProfile;
        (m_lUserUId, m_bHasOffice) = (person.userUid, member.hasOffice);
        m_slot.SetProfiledata(person, null);
        ZVCUtil.SetImageSprite(m_imgLeader, IconOf(member.grade), bDisableIfSpriteNull: true);
        m_imgLeader.Color = member.grade == GuildMemberGrade.Master ? Palette.Gold : Palette.Silver;
        m_lbLevel.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", person.level);
        m_lbName.Text = person.nickname ?? "";
        m_lbWeeklyPoint.Text = $"{member.weeklyContributionPoint:N0}";
        m_lbTotalPoint.Text = $"{member.totalContributionPoint:N0}";
        m_lbComment.Text = ZVCFilterManager.CheckBadChat(ZVCUtilString.GetWrittenText(member.greeting));
        m_lbState.Text = ZVCUtilString.GetLastTimeString(member.lastOnlineTime);
        m_imgState.Color = ColorOfAbsence(member.lastOnlineTime);
        m_objMyGuildOnly.SetActive(bIsMyGuild);
        m_objAttendanceDone.SetActive(member.HasAttendanceData(ServiceTime.Recent));
        m_objMySlot.SetActive(IsMe);
        m_lbName.Color = IsMe ? Palette.Gold : Palette.Text;
    }

    bool IsMe => m_lUserUId == ZVCScenManager.CurrentUserData()?.m_UserUID;

    static Sprite? Icon(string name) => ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(RoleIcons, name);

    /// <summary>From the own house the way leads back to this list.</summary>
    void OnClickDormitory()
    {
        if (!IsMe)
        {
            ZVCPopupFriendInfo.Visit(m_bHasOffice, m_lUserUId);
        }
        else if (ZVCScenManager.GetScenManager() is { } scenes)
        {
            ZVCUIOfficeMapFront.ReserveScenID = scenes.GetNowScenID();
            scenes.Get_ZVC_SCEN_GUILD_LOBBY()?.SetReserveLobbyTab(ZVCUIGuildLobby.GUILD_LOBBY_UI_TYPE.Member);
            scenes.ScenChangeFade(ZVM_SCEN_ID.NSI_OFFICE, bForce: false);
        }
    }
}
