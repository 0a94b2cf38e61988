namespace Veltrane.Client;

/// <summary>The player's own card as others see it, with a way to change each thing on it.</summary>
public sealed class ZVCUIFriendMyProfile : Component
{
    public ProfileCard m_card = null!;
    public ProfileComment m_comment = null!;
    public ZVCUICharacterView m_figure = null!;
    public ZVCUIComStateButton m_csbtnNicknameChange = null!;
    public ZVCUIComStateButton m_cbtnCopy = null!;
    public ZVCUIComStateButton m_btnProfileUnitChange = null!;
    public ZVCUIComStateButton m_btnProfileFrameChange = null!;
    public ZVCUIComStateButton m_btnProfileDeckChange = null!;

    /// <summary>By place: plays once when another emblem comes there.</summary>
    public List<SceneObject> m_lstEmblemEffect = [];

    static ZVMUserProfileData? Profile => ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_FRIEND()?.m_UserProfileData;

    public void Init()
    {
        m_card.Init();
        m_comment.Init();
        ZVCUtil.SetBindFunction(m_csbtnNicknameChange, ZVCUIUserInfo.OnClickChangeNickname);
        ZVCUtil.SetBindFunction(m_cbtnCopy, CopyFriendCode);
        ZVCUtil.SetBindFunction(m_btnProfileUnitChange, static () => ZVCPopupImageChange.Instance?.OpenForUnit(ChangeFace));
        ZVCUtil.SetBindFunction(m_btnProfileFrameChange, ZVCUIUserInfo.ChooseFrame);
        ZVCUtil.SetBindFunction(m_btnProfileDeckChange, ChooseSquad);
    }

    public void Open()
    {
        Object.Show();
        m_lstEmblemEffect.ForEach(static effect => effect.Hide());
        Refresh();
    }

    public void Close()
    {
        Object.Hide();
        ZVCPopupEmblemList.CheckInstanceAndClose();
    }

    /// <summary>Without the profile, which has to come first, the card is hidden.</summary>
    public void Refresh()
    {
        m_card.Object.SetActive(Profile is not null);
        if (!Object.IsActive || Profile is not { } profile || ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        m_card.Show(profile.commonProfile);
        m_card.Show(ArenaStanding.BestOf(user.m_PvpData, user.m_AsyncData));
        m_card.m_squad.Show(profile.profileDeck);
        m_comment.Show(profile.friendIntro);
        m_btnProfileFrameChange.Object.SetActive(ZVCContentManager.IsContentsUnlocked(ContentsType.PROFILE_FRAME));
        m_figure.SetCharacterIllust(profile.commonProfile.mainUnitId, profile.commonProfile.mainUnitSkinId, bEnableBackground: false);
        UpdateGuildData();
        for (var place = 0; place < m_card.m_lstEmblem.Count; place++)
        {
            ShowEmblem(place);
        }
    }

    public void UpdateGuildData()
    {
        var guild = ZVCGuildManager.HasGuild() ? ZVCGuildManager.MyGuildData : null;
        var level = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", guild?.guildLevel ?? 0);
        m_card.ShowGuild(guild?.guildUid ?? 0, guild?.badgeId ?? 0, $"{guild?.name}  {level}");
    }

    public void OnRecv(ZVMPacket_SET_EMBLEM_ACK sPacket)
    {
        ZVCPopupEmblemList.CheckInstanceAndClose();
        if (Object.IsActive && sPacket.index >= 0 && sPacket.index < m_card.m_lstEmblem.Count)
        {
            ShowEmblem(sPacket.index);
            m_lstEmblemEffect[sPacket.index].Hide();
            m_lstEmblemEffect[sPacket.index].Show();
        }
    }

    static void CopyFriendCode()
    {
        if (Profile is { } profile)
        {
            App.SetClipboard($"{profile.commonProfile.friendCode}");
            Prompts.Report("SI_FRIEND_CODE_COPIED");
        }
    }

    /// <summary>A skin whose unit the player has never had cannot be shown.</summary>
    static void ChangeFace(int unitID, int skinID)
    {
        if (ZVCScenManager.CurrentUserData()?.m_ArmyData.IsCollectedUnit(unitID) == true)
        {
            ZVCPacketSender.Send_ZVMPacket_FRIEND_PROFILE_MODIFY_MAIN_CHAR_REQ(unitID, skinID);
        }
        else
        {
            Prompts.Tell("SI_DP_PROFILE_REPRESENT_SKIN_ONLY_NO_UNIT_ERROR");
        }
    }

    static void ChooseSquad() =>
        ZVCUIDeckViewer.Instance?.Open(
            new()
            {
                MenuName = ZVCStringTable.GetString("SI_DP_FRIEND_MAIN_DECK"),
                eDeckviewerMode = ZVCUIDeckViewer.DeckViewerMode.MainDeckSelect,
                DeckIndex = new(ZVM_DECK_TYPE.NDT_NORMAL, 0),
                bEnableDefaultBackground = true,
                dOnSideMenuButtonConfirm = ZVCPacketSender.Send_ZVMPacket_FRIEND_PROFILE_MODIFY_DECK_REQ,
            }
        );

    static void ChooseEmblem(int place)
    {
        if (Profile?.emblems.ElementAtOrDefault(place) is { } emblem)
        {
            ZVCPopupEmblemList.Instance?.Open(
                emblem.id,
                bUseEmpty: emblem.id != 0,
                itemID => ZVCPacketSender.Send_ZVMPacket_SET_EMBLEM_REQ((sbyte)place, itemID)
            );
        }
    }

    void ShowEmblem(int place)
    {
        var emblem = Profile?.emblems.ElementAtOrDefault(place);
        m_card.ShowEmblem(place, emblem?.id ?? 0, emblem?.count ?? 0, (_, _) => ChooseEmblem(place));
    }
}
