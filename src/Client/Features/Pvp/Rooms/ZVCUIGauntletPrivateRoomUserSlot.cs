namespace Veltrane.Client;

/// <summary>A place in a room: players stand there as large as life, watchers sit on the bench, and the host invites to a free one.</summary>
public sealed class ZVCUIGauntletPrivateRoomUserSlot : Component
{
    public SceneObject m_objEmptySlot = null!;
    public SceneObject m_objUserSlot = null!;
    public ZVCUIComStateButton m_csbtnInvite = null!;
    public ZVCUIGauntletFriendSlot m_Person = null!;

    /// <summary>Marks the player's own place.</summary>
    public SceneObject m_objMySlot = null!;
    public ZVCUICharacterView? m_CharacterView;
    public OfficeMapPeople? m_Seat;

    public void Init()
    {
        m_Person.Init();
        m_CharacterView?.Init();
        ZVCUtil.SetBindFunction(m_csbtnInvite, static () => ZVCUIGauntletPrivateRoomInvite.Instance?.Open());
        SetUI(null);
    }

    /// <param name="entry">Null for a free place.</param>
    public void SetUI(ZVMPvpGameLobbyUserState? entry)
    {
        m_objEmptySlot.SetActive(entry is null);
        m_objUserSlot.SetActive(entry is not null);
        if (entry is null)
        {
            var isHost = ZVCPrivatePVPRoomMgr.IsHost(ZVCPrivatePVPRoomMgr.GetMyPvpGameLobbyUserState());
            m_csbtnInvite.Object.SetActive(isHost);
            m_CharacterView?.CloseCharacterIllust();
            m_Seat?.Show([]);
            return;
        }

        var profile = entry.profileData.commonProfile;
        m_Person.SetUI(entry.profileData);
        m_objMySlot.SetActive(profile.userUid == ZVCScenManager.CurrentUserData()?.m_UserUID);
        m_Seat?.Show([(profile.mainUnitId, profile.mainUnitSkinId)]);
        if (m_CharacterView?.IsDiffrentCharacter(profile.mainUnitId, profile.mainUnitSkinId) == true)
        {
            m_CharacterView.SetCharacterIllust(profile.mainUnitId, profile.mainUnitSkinId, bEnableBackground: false);
        }
    }
}
