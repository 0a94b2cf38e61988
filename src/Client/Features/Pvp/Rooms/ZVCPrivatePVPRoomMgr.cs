namespace Veltrane.Client;

/// <summary>The room that the player is in, and invitations into rooms. From a room two go to a match, and the others watch it.</summary>
public static partial class ZVCPrivatePVPRoomMgr
{
    static ZVMPvpGameLobbyState? m_pvpGameLobbyState;

    /// <summary>Somebody has been invited by the player, and has not come yet.</summary>
    static bool isInviteSender;
    static FriendListData? m_targetFriendListData;

    /// <summary>Who invites the player.</summary>
    static ZVMUserProfileData? m_targetProfile;

    /// <summary>Either of the two. It outlives the invitation: a late answer is told by it.</summary>
    static long m_currentInviteUserUID;

    /// <summary>The rules of the next room, as the lobby's tab edits them.</summary>
    public static ZVMPrivateGameConfig PrivateGameConfig { get; private set; } = ZVCPrivatePVPMgr.NewConfig();

    public static List<FriendListData> SearchResult { get; private set; } = [];

    /// <summary>None where the player is in no room.</summary>
    public static ZVMPvpGameLobbyState? PvpGameLobbyState => m_pvpGameLobbyState;

    public static bool PrivatePVPLobbyBanUpState => m_pvpGameLobbyState is { config.applyBanUpSystem: true };

    public static bool CanEditDeck =>
        GetMyPvpGameLobbyUserState() is { isReady: false } own
        && IsPlayer(own)
        && m_pvpGameLobbyState is { gameState: ZVM_GAME_STATE.NGS_LOBBY_GAME_SETTING };

    /// <summary>Whether the player watches or plays.</summary>
    public static ZVMPvpGameLobbyUserState? GetMyPvpGameLobbyUserState() =>
        m_pvpGameLobbyState?.users.Concat(m_pvpGameLobbyState.observers).FirstOrDefault(static entry => UidOf(entry) == OwnUid);

    public static ZVMPvpGameLobbyUserState? GetTargetPvpGameLobbyUserState() =>
        m_pvpGameLobbyState?.users.Find(static entry => entry is not null && UidOf(entry) != OwnUid);

    /// <summary>A player is always on his own left; whoever watches sees the room's order.</summary>
    public static ZVMPvpGameLobbyUserState? GetLeftPvpGameLobbyUserState() =>
        IsPlayer(OwnUid) ? GetMyPvpGameLobbyUserState() : m_pvpGameLobbyState?.users.ElementAtOrDefault(0);

    public static ZVMPvpGameLobbyUserState? GetRightPvpGameLobbyUserState() =>
        IsPlayer(OwnUid) ? GetTargetPvpGameLobbyUserState() : m_pvpGameLobbyState?.users.ElementAtOrDefault(1);

    public static bool IsPlayer(ZVMPvpGameLobbyUserState? entry) => entry is not null && IsPlayer(entry.profileData.commonProfile.userUid);

    public static bool IsPlayer(long userUid) => m_pvpGameLobbyState?.users.Exists(entry => UidOf(entry) == userUid) == true;

    public static bool IsHost(ZVMPvpGameLobbyUserState? entry) => entry is { isHost: true };

    public static void ResetSearchData() => SearchResult = [];

    /// <summary>The invitation is over, the room is not.</summary>
    public static void CancelInviteProcess() => (isInviteSender, m_targetProfile, m_targetFriendListData) = (false, null, null);

    public static void ResetData()
    {
        m_pvpGameLobbyState = null;
        CancelInviteProcess();
        ResetSearchData();
    }

    /// <summary>All is over. From the room, the draft and the battle the way leads back to the arena's lobby.</summary>
    public static void CancelAllProcess()
    {
        ResetData();
        var scenes = ZVCScenManager.GetScenManager();
        switch (scenes?.GetNowScenID())
        {
            case ZVM_SCEN_ID.NSI_GAUNTLET_PRIVATE_ROOM:
                scenes.Get_ZVC_SCEN_GAUNTLET_PRIVATE_ROOM()?.OnCancelAllProcess();
                break;
            case ZVM_SCEN_ID.NSI_GAUNTLET_PRIVATE_ROOM_DECK_SELECT:
                scenes.Get_ZVC_SCEN_GAUNTLET_PRIVATE_ROOM_DECK_SELECT()?.OnCancelAllProcess();
                break;
            case ZVM_SCEN_ID.NSI_GAUNTLET_LEAGUE_ROOM or ZVM_SCEN_ID.NSI_GAME:
                scenes.Get_ZVC_SCEN_GAUNTLET_LOBBY()?.SetReservedLobbyTab(ZVC_GAUNTLET_LOBBY_TAB.NGLT_PRIVATE);
                ChangeScene(ZVM_SCEN_ID.NSI_GAUNTLET_LOBBY);
                break;
        }
    }

    [DropsPlayer]
    internal static void DropPlayer()
    {
        ResetData();
        m_currentInviteUserUID = 0;
        PrivateGameConfig = ZVCPrivatePVPMgr.NewConfig();
    }

    static long OwnUid => ZVCScenManager.CurrentUserData()?.m_UserUID ?? 0;

    /// <summary>0 for a free place.</summary>
    static long UidOf(ZVMPvpGameLobbyUserState? entry) => entry?.profileData.commonProfile.userUid ?? 0;

    static void ChangeScene(ZVM_SCEN_ID scene) => ZVCScenManager.GetScenManager()?.ScenChangeFade(scene);
}
