namespace Veltrane.Client;

/// <summary>The music of a scene.</summary>
/// <param name="m_MusicName">Or the word for the one that the player has chosen for his lobby.</param>
public sealed record ZVCScenMusicData(ZVM_SCEN_ID m_ZVM_SCEN_ID, string m_MusicName)
{
    public const string FollowLobby = "FOLLOW_LOBBY";
}
