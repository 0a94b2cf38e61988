namespace Veltrane.Client;

/// <summary>A line of a ranking.</summary>
public sealed class ZVCUIGauntletLRSlot : Component
{
    public ZVCUILeagueTier m_ZVCUILeagueTier = null!;
    public Label m_lbRank = null!;

    /// <summary>For the first three places, in their order.</summary>
    public List<SceneObject> m_lstPlace = [];
    public Label m_lbLevel = null!;
    public Label m_lbName = null!;

    /// <summary>The friend code.</summary>
    public Label m_lbUID = null!;
    public Label m_lbScore = null!;
    public ZVCUIComStateButton m_csbtnSimpleUserInfoSlot = null!;
    public SceneObject m_objMySlot = null!;
    public SceneObject m_objGuild = null!;
    public ZVCUIGuildBadge m_GuildBadgeUI = null!;
    public Label m_lbGuildName = null!;
    public ZVCUISlotProfile m_SlotProfile = null!;

    static readonly Color own = new(1, 0xDF / 255f, 0x5D / 255f, 1);

    long m_UserUID;
    Action? m_dOnDragBegin;

    /// <param name="onDragBegin">The player is about to scroll the list.</param>
    public void Init(Action? onDragBegin)
    {
        m_dOnDragBegin = onDragBegin;
        m_SlotProfile.Init();
        ZVCUtil.SetBindFunction(m_csbtnSimpleUserInfoSlot, OnClick);
        m_csbtnSimpleUserInfoSlot.PointerDown.Add(_ => m_dOnDragBegin?.Invoke());
    }

    /// <param name="rank">From 1.</param>
    public void SetUI(ZVMUserSimpleProfileData? profile, int rank, ZVM_GAME_TYPE gameType)
    {
        if (profile is null)
        {
            return;
        }

        m_UserUID = profile.userUid;
        var isOpponent = profile.userUid != ZVCScenManager.CurrentUserData()?.m_UserUID;
        m_ZVCUILeagueTier.SetUI(ZVMPVPManager.FindSeason(gameType, ZVCSynchronizedTime.GetServerUTCTime())?.GetTier(profile.pvpTier));
        m_lbRank.Text = $"{rank}";
        foreach (var (index, place) in m_lstPlace.Index())
        {
            place.SetActive(rank == index + 1);
        }

        // The first places have a crown above the number.
        (m_lbRank.Color, m_lbRank.Align) =
            rank <= m_lstPlace.Count ? (Palette.Ink, TextAlign.LowerCenter) : (Palette.Text, TextAlign.MiddleCenter);
        m_lbName.Text = ZVCUtilString.GetUserNickname(profile.nickname, isOpponent);
        m_lbName.Color = isOpponent ? Palette.White : own;
        m_lbUID.Text = ZVCUtilString.GetFriendCode(profile.friendCode, isOpponent);
        m_lbScore.Text = $"{profile.pvpScore:N0}";
        m_lbLevel.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", profile.level);
        m_objMySlot.SetActive(!isOpponent);
        m_SlotProfile.Object.SetActive(profile.mainUnitId != 0);
        if (profile.mainUnitId != 0)
        {
            m_SlotProfile.SetProfiledata(profile.mainUnitId, profile.mainUnitSkinId, profile.selfieFrameId, null);
        }

        SetGuildData(profile, isOpponent);
    }

    void SetGuildData(ZVMUserSimpleProfileData profile, bool isOpponent)
    {
        m_objGuild.SetActive(profile.guildData is { guildUid: > 0 });
        if (profile.guildData is { guildUid: > 0 } guild)
        {
            m_GuildBadgeUI.SetData(guild.badgeId, isOpponent);
            m_lbGuildName.Text = ZVCUtilString.GetUserGuildName(guild.guildName, isOpponent);
        }
    }

    void OnClick()
    {
        if (m_UserUID > 0)
        {
            ZVCPacketSender.Send_ZVMPacket_USER_PROFILE_INFO_REQ(m_UserUID, ZVM_DECK_TYPE.NDT_PVP);
        }
    }
}
