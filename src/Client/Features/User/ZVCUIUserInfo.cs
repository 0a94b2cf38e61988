namespace Veltrane.Client;

/// <summary>The player's own profile.</summary>
[ScreenLayout("ab_ui_zvm_ui_user_info", "ZVM_UI_USER_INFO", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed partial class ZVCUIUserInfo : SingleScreen<ZVCUIUserInfo>
{
    public Label m_lbNickName = null!;
    public ZVCUIComStateButton m_csbtnNicknameChange = null!;
    public Label m_lbLevel = null!;
    public Label m_lbUID = null!;
    public Label m_lbJoinDate = null!;
    public Slider m_sliderExp = null!;
    public Label m_lbExp = null!;
    public ProfileComment m_comment = null!;
    public ZVCUISlotProfile m_slotProfile = null!;
    public SceneObject? m_objGuild;
    public ZVCUIGuildBadge? m_BadgeUI;
    public Label? m_lbGuildName;
    public Label m_lbZeroduzeCount = null!;
    public Label m_lbUnitCount = null!;
    public Label m_lbShipCount = null!;
    public Label m_lbEquipCount = null!;
    public SceneObject m_objOperator = null!;
    public Label m_lbOperatorCount = null!;
    public Label m_lbAchievementPoint = null!;
    public ZVCUISlot m_slotMainUnit = null!;

    /// <summary>Whoever stands at home brings a backdrop of his own.</summary>
    public SceneObject? m_objMainUnitBG;
    public ZVCUISlot m_slotSubUnit = null!;
    public SceneObject? m_objSubUnitBG;
    public ZVCUISlot m_slotBackground = null!;
    public ZVCUIComStateButton m_btnChangeLobby = null!;
    public ZVCUINPCManagerDuvVoVo? m_UINPCDuvVovo;

    /// <summary>The player's comment, as the server last told it.</summary>
    public static string m_sComment { get; set; } = "";

    public override eTransitionEffectType eTransitionEffect => eTransitionEffectType.FadeInOut;
    public override string MenuName => ZVCStringTable.GetString("SI_DP_PROFILE");

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();
    static ZVMUserProfileData? Profile => ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_FRIEND()?.m_UserProfileData;

    public void Open(ZVMUserData? user)
    {
        if (user is null)
        {
            return;
        }

        Object.Show();
        m_UINPCDuvVovo?.Init();
        m_UINPCDuvVovo?.PlayAni(NPC_ACTION_TYPE.ENTER_PROFILE);
        RefreshNickname();
        ShowStanding(user);
        ShowHoldings(user);
        SetPVP(user);
        OnGuildDataChanged();
        ShowLobby();
        UpdateCommentUI();
        UpdateProfile();
        UIOpened();
        ZVCPacketSender.Send_ZVMPacket_MY_USER_PROFILE_INFO_REQ();
    }

    public void RefreshNickname() => m_lbNickName.Text = User?.m_UserNickName ?? "";

    [DropsPlayer]
    static void DropComment() => m_sComment = "";

    public void UpdateCommentUI() => m_comment.Show(m_sComment);

    public void UpdateProfile()
    {
        SetGameobjectActive(m_slotProfile, Profile is not null);
        if (Profile is { } profile)
        {
            m_slotProfile.SetProfiledata(profile, static (_, _) => ChooseFrame());
        }
    }

    public override void OnGuildDataChanged()
    {
        SetGameobjectActive(m_objGuild, ZVCGuildManager.HasGuild());
        m_BadgeUI?.SetData(ZVCGuildManager.MyGuildData?.badgeId ?? 0);
        SetLabelText(m_lbGuildName, ZVCGuildManager.MyGuildData?.name);
    }

    public override void RefreshPrices() => ShowHoldings(User);

    public override void OnUserLevelChanged(ZVMUserData userData) => ShowHoldings(userData);

    public override void Hide()
    {
        ZVCSoundManager.StopAllSound(SOUND_TRACK.VOICE);
        base.Hide();
    }

    public override void UnHide()
    {
        base.UnHide();
        ShowLobby();
    }

    public override void CloseInternal()
    {
        ZVCSoundManager.StopAllSound(SOUND_TRACK.VOICE);
        base.CloseInternal();
    }

    protected override void InitUI()
    {
        Array.ForEach([m_slotMainUnit, m_slotSubUnit, m_slotBackground], static slot => slot.Init());
        m_slotProfile.Init();
        ZVCUtil.SetBindFunction(m_csbtnNicknameChange, OnClickChangeNickname);
        m_comment.Init();
        ZVCUtil.SetBindFunction(m_btnChangeLobby, OnTouchChangeLobby);
    }

    static void OnTouchChangeLobby()
    {
        if (User is { } user)
        {
            ZVCUIChangeLobby.Instance?.Open(user);
        }
    }

    internal static void OnClickChangeNickname()
    {
        if (Bill.Check((ZVMConst.Account.NicknameChangeItemId, 1)))
        {
            ZVCPopupNickname.Instance?.Open();
        }
    }

    internal static void ChooseFrame()
    {
        if (Profile?.commonProfile is not { } profile)
        {
            return;
        }

        ZVCUIPopupProfileFrameChange.Instance?.Open(
            profile,
            frameID =>
            {
                if (frameID != profile.frameId)
                {
                    ZVCPacketSender.Send_ZVMPacket_USER_PROFILE_CHANGE_FRAME_REQ(frameID);
                }
            }
        );
    }

    static void UpdateLobbyUnitSlot(ZVCUISlot slot, SceneObject? backgroundMark, ZVMBackgroundUnitInfo? shown, ZVMArmyData army)
    {
        SetGameobjectActive(backgroundMark, shown is { backImage: true });
        if (army.GetUnitOrShipFromUID(shown?.unitUid ?? 0) is { } unit)
        {
            slot.SetUnitData(unit, false, false, false, static (_, _) => OnTouchChangeLobby());
            slot.SetSeized(unit.isSeized);
        }
        else if (army.GetOperatorFromUId(shown?.unitUid ?? 0) is { } officer)
        {
            slot.SetUnitData(officer, false, false, false, static (_, _) => OnTouchChangeLobby());
        }
        else
        {
            slot.SetEmptyMaterial(static (_, _) => OnTouchChangeLobby());
        }
    }

    void ShowStanding(ZVMUserData user)
    {
        var (exp, required) = (ZVCExpManager.GetCurrentExp(user), ZVCExpManager.GetRequiredExp(user));
        m_lbLevel.Text = $"{user.m_UserLevel}";
        m_lbUID.Text = ZVCUtilString.GetFriendCode(user.m_FriendCode);
        m_lbJoinDate.Text = ZVCUtilString.GetDateString(user.m_ZVMUserDateData.m_RegisterTime.ToLocalTime());
        m_lbExp.Text = $"{exp:N0} / {required:N0}";
        m_sliderExp.Value = required == 0 ? 1 : (float)exp / required;
        m_lbAchievementPoint.Text = $"{user.GetMissionAchievePoint():N0}";
    }

    void ShowHoldings(ZVMUserData? user)
    {
        if (user is not { m_ArmyData: var army, m_InventoryData: var inventory })
        {
            return;
        }

        m_lbUnitCount.Text = $"{army.GetCurrentUnitCount()} / {army.m_MaxUnitCount}";
        m_lbShipCount.Text = $"{army.GetCurrentShipCount()} / {army.m_MaxShipCount}";
        m_lbEquipCount.Text = $"{inventory.GetCountEquipItemTypes()} / {inventory.m_MaxItemEqipCount}";
        m_lbOperatorCount.Text = $"{army.GetCurrentOperatorCount()} / {army.m_MaxOperatorCount}";
        m_objOperator.SetActive(!ZVCOperatorUtil.IsHide());
        m_lbZeroduzeCount.Text = $"{user.GetZeroduze():N0} / {user.GetZeroduzeCap():N0}";
    }

    void ShowLobby()
    {
        if (User is not { } user)
        {
            return;
        }

        UpdateMainUnitSlot(user);
        UpdateSubUnitSlot(user);
        UpdateBackgroundSlot(user);
    }

    void UpdateMainUnitSlot(ZVMUserData user) =>
        UpdateLobbyUnitSlot(m_slotMainUnit, m_objMainUnitBG, user.GetBackgroundUnitInfo(0), user.m_ArmyData);

    void UpdateSubUnitSlot(ZVMUserData user) =>
        UpdateLobbyUnitSlot(m_slotSubUnit, m_objSubUnitBG, user.GetBackgroundUnitInfo(1), user.m_ArmyData);

    void UpdateBackgroundSlot(ZVMUserData user) =>
        m_slotBackground.SetMiscItemData(user.BackgroundID, 1, false, false, false, static (_, _) => OnTouchChangeLobby());
}
