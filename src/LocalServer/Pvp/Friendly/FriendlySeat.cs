namespace Veltrane.LocalServer;

/// <summary>Somebody who gets ready for a match between friends, or for watching it.</summary>
public sealed class FriendlySeat
{
    internal FriendlySeat(IPerson person, ZVMUserProfileData page, bool isHost)
    {
        (Person, Entry) = (person, new() { profileData = page, isHost = isHost });
        Choose(new(ZVM_DECK_TYPE.NDT_PVP, 0));
    }

    public IPerson Person { get; }

    /// <summary>Null for a made-up company.</summary>
    public Player? Player => Person as Player;

    /// <summary>What the others see.</summary>
    public ZVMPvpGameLobbyUserState Entry { get; }

    /// <summary>In UTC: since when a player's connection is cut. Whoever comes back soon goes on.</summary>
    internal DateTime? GoneSince { get; set; }

    internal void Choose(ZVMDeckIndex squad) => (Entry.deckIndex, Entry.deckData) = (squad, Squads.Public(Person.Sheet, squad));
}
