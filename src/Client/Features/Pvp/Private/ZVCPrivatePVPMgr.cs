namespace Veltrane.Client;

/// <summary>A match between two friends, from the invitation to the battle.</summary>
public static partial class ZVCPrivatePVPMgr
{
    public enum PrivatePVPState
    {
        PPS_None,
        PPS_InviteSent,
        PPS_InviteReceived,

        /// <summary>The player is on the ready screen.</summary>
        PPS_MatchReadyDeckSelect,
        PPS_MatchReadyDeckComplete,
    }

    static bool isInviteSender;

    /// <summary>Who invites the player.</summary>
    static ZVMUserProfileData? m_targetProfile;

    /// <summary>Whom the player invites.</summary>
    static FriendListData? m_targetFriendListData;

    /// <summary>Either of the two. It outlives the invitation: a late answer is told by it.</summary>
    static long m_targetUserUID;
    static bool isCancelNotPopupOpened;
    static PrivatePVPState m_myPrivatePVPState;
    static ZVMPvpGameLobbyState? m_pvpGameLobbyState;

    /// <summary>The rules of the next invitation, as the lobby's tab edits them.</summary>
    public static ZVMPrivateGameConfig PrivateGameConfig { get; private set; } = NewConfig();

    public static List<FriendListData> SearchResult { get; private set; } = [];

    public static bool CancelNotPopupOpened => isCancelNotPopupOpened;

    public static bool PrivatePVPLobbyBanUpState => m_pvpGameLobbyState is { config.applyBanUpSystem: true };

    public static bool CanEditDeck => m_myPrivatePVPState == PrivatePVPState.PPS_MatchReadyDeckSelect;

    public static bool IsInProgress => isInviteSender || m_targetProfile is not null || IsInReadyScene;

    static bool IsInReadyScene => ZVCScenManager.GetScenManager()?.GetNowScenID() == ZVM_SCEN_ID.NSI_GAUNTLET_PRIVATE_READY;

    public static long GetTargetUserUID() => m_targetUserUID;

    public static ZVMPvpGameLobbyUserState? GetMyPvpGameLobbyUserState() => m_pvpGameLobbyState?.users.Find(IsMe);

    public static ZVMPvpGameLobbyUserState? GetTargetPvpGameLobbyUserState() => m_pvpGameLobbyState?.users.Find(static user => !IsMe(user));

    public static void ResetData() => SearchResult = [];

    /// <summary>All is over. From the ready screen the way leads back to the arena's lobby.</summary>
    public static void CancelAllProcess()
    {
        ForgetMatch();
        isCancelNotPopupOpened = false;
        m_targetFriendListData = null;
        if (IsInReadyScene)
        {
            ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_GAUNTLET_PRIVATE_READY()?.OnCancelAllProcess();
        }
    }

    /// <summary>A join reply has the match that was left.</summary>
    public static void ProcessReLogin(ZVMPvpGameLobbyState lobby)
    {
        m_pvpGameLobbyState = lobby;
        if (IsInReadyScene)
        {
            EnterReadyState();
            ZVCUIGauntletPrivateReady.LoadedInstance?.RefreshUI();
        }
        else
        {
            ChangeScene();
        }
    }

    [DropsPlayer]
    internal static void DropPlayer()
    {
        ForgetMatch();
        ResetData();
        (isCancelNotPopupOpened, m_targetFriendListData, m_targetUserUID) = (false, null, 0);
        PrivateGameConfig = NewConfig();
    }

    /// <summary>The usual rules.</summary>
    internal static ZVMPrivateGameConfig NewConfig() => new() { applyEquipStat = true };

    static bool IsMe(ZVMPvpGameLobbyUserState user) =>
        user.profileData.commonProfile.userUid == ZVCScenManager.CurrentUserData()?.m_UserUID;

    static void ForgetMatch() =>
        (isInviteSender, m_targetProfile, m_pvpGameLobbyState, m_myPrivatePVPState) = (false, null, null, PrivatePVPState.PPS_None);

    /// <summary>Whoever comes back may have chosen already.</summary>
    static void EnterReadyState() =>
        m_myPrivatePVPState = GetMyPvpGameLobbyUserState() is { isReady: true }
            ? PrivatePVPState.PPS_MatchReadyDeckComplete
            : PrivatePVPState.PPS_MatchReadyDeckSelect;

    static void ChangeScene()
    {
        EnterReadyState();
        var scenes = ZVCScenManager.GetScenManager();
        if (GetMyPvpGameLobbyUserState() is { } own)
        {
            scenes?.Get_ZVC_SCEN_FRIEND()?.m_UserProfileData = own.profileData;
        }

        scenes?.ScenChangeFade(ZVM_SCEN_ID.NSI_GAUNTLET_PRIVATE_READY);
    }
}
