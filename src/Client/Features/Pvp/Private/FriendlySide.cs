namespace Veltrane.Client;

/// <summary>One of the two before a match between friends: who it is, with which squad, and whether it is ready.</summary>
public sealed class FriendlySide : Component
{
    public GauntletReadySide m_Squad = null!;
    public ZVCUISlotProfile m_Profile = null!;
    public SceneObject m_objReady = null!;

    static bool ShowsBans => ZVCUtil.CheckPossibleShowBan(ZVCUIDeckViewer.DeckViewerMode.PrivatePvPReady);

    public void Init()
    {
        m_Squad.Init();
        m_Profile.Init();
        m_objReady.Hide();
    }

    public void SetPerson(ZVMUserProfileData person, bool isOpponent)
    {
        var profile = person.commonProfile;
        m_Profile.SetProfiledata(profile, null);
        m_Squad.m_Who.Set(profile.nickname, profile.level, profile.friendCode, person.guildData, isOpponent);
        m_Squad.m_Who.SetTier(null);
    }

    /// <summary>Shows the player's own squad, as it is now.</summary>
    public void SetSquad(ZVMArmyData army, ZVMDeckIndex index) => m_Squad.SetSquad(army, index, ShowsBans);

    /// <summary>Shows anybody's squad, as the others see it.</summary>
    public void SetSquad(ZVMPvpGameLobbyUserState entry)
    {
        if (entry.deckData is { } squad)
        {
            m_Squad.SetSquad(squad, ShowsBans);
        }
    }
}
