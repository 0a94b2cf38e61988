namespace Veltrane.LocalServer;

/// <summary>The options that belong to the account, whatever device it plays on.</summary>
sealed class GameOptions : Feature
{
    public GameOptions(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_GAME_OPTION_CHANGE_REQ>(ChangeBattle);
        Change<ZVMPacket_GAME_OPTION_PLAY_CUTSCENE_REQ>(ChangeCutscene);
        Change<ZVMPacket_UPDATE_PVP_INVITATION_OPTION_REQ>(ChangeInvitation);
    }

    /// <summary>Companies never say no beforehand.</summary>
    public override void OnProfile(IPerson person, ZVMUserProfileData profile) =>
        profile.privatePvpInvitation = person is Player player
            ? player.Sheet.m_UserOption.privatePvpInvitation
            : PrivatePvpInvitation.Everyone;

    static ZVMPacket_GAME_OPTION_CHANGE_ACK ChangeBattle(Player player, ZVMPacket_GAME_OPTION_CHANGE_REQ request)
    {
        RefusedException.Unless(Enum.IsDefined(request.defaultPvpAutoRespawn), ZVM_ERROR_CODE.NEC_FAIL_INVALID_REQUEST);
        var option = player.User.m_UserOption;
        option.m_bActionCamera = request.isActionCamera;
        option.m_bTrackCamera = request.isTrackCamera;
        option.m_bViewSkillCutIn = request.isViewSkillCutIn;
        option.m_bAutoSyncFriendDeck = request.autoSyncFriendDeck;
        option.m_bDefaultPvpAutoRespawn = request.defaultPvpAutoRespawn;
        return new()
        {
            isActionCamera = request.isActionCamera,
            isTrackCamera = request.isTrackCamera,
            isViewSkillCutIn = request.isViewSkillCutIn,
            autoSyncFriendDeck = request.autoSyncFriendDeck,
            defaultPvpAutoRespawn = request.defaultPvpAutoRespawn,
        };
    }

    static ZVMPacket_GAME_OPTION_PLAY_CUTSCENE_ACK ChangeCutscene(Player player, ZVMPacket_GAME_OPTION_PLAY_CUTSCENE_REQ request)
    {
        player.User.m_UserOption.m_bPlayCutscene = request.isPlayCutscene;
        return new() { isPlayCutscene = request.isPlayCutscene };
    }

    static ZVMPacket_UPDATE_PVP_INVITATION_OPTION_ACK ChangeInvitation(Player player, ZVMPacket_UPDATE_PVP_INVITATION_OPTION_REQ request)
    {
        RefusedException.Unless(Enum.IsDefined(request.value), ZVM_ERROR_CODE.NEC_FAIL_INVALID_REQUEST);
        player.User.m_UserOption.privatePvpInvitation = request.value;
        return new() { value = request.value };
    }
}
