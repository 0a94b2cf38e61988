using static Veltrane.Model.ZVM_GAME_STATE;

namespace Veltrane.LocalServer;

/// <summary>
/// Where friends get ready: the two who have agreed on a match, or a room with two players and some who watch. Change it, and then
/// <see cref="FriendlyLobbies.Tell"/> everybody.
/// </summary>
/// <param name="isRoom">A room outlives a player who leaves it, and gathers people first.</param>
public sealed class FriendlyLobby(ZVMPrivateGameConfig rules, bool isRoom)
{
    public const int MostWatchers = 4;

    public ZVMPrivateGameConfig Rules => rules;

    public bool IsRoom => isRoom;

    /// <summary>Gathering people, or choosing squads.</summary>
    public ZVM_GAME_STATE Phase { get; set; } = isRoom ? NGS_LOBBY_MATCHING : NGS_LOBBY_GAME_SETTING;

    /// <summary>Null for a free place.</summary>
    public FriendlySeat?[] Players { get; } = new FriendlySeat?[2];

    public List<FriendlySeat> Watchers { get; } = [];

    public IEnumerable<FriendlySeat> Seats => Players.OfType<FriendlySeat>().Concat(Watchers);

    /// <summary>In UTC: when both are ready, the battle follows shortly.</summary>
    internal DateTime Start { get; set; } = DateTime.MaxValue;

    /// <summary>In UTC: when the companies that play are ready. They wait for the player.</summary>
    internal DateTime CompaniesReady { get; set; } = DateTime.MaxValue;

    /// <summary>Who somebody left has a place on the screen all the same, so there are always two.</summary>
    public ZVMPvpGameLobbyState State =>
        new()
        {
            gameState = Phase,
            config = rules,
            users = [.. Players.Select(static seat => seat?.Entry!)],
            observers = [.. Watchers.Select(static seat => seat.Entry)],
        };

    internal bool HasPlace => Array.Exists(Players, static seat => seat is null) || Watchers.Count < MostWatchers;

    /// <summary>Who comes early plays, unless he has been asked to watch. There <see cref="HasPlace"/>.</summary>
    internal void Take(FriendlySeat seat, PvpPlayerRole role)
    {
        var free = Array.IndexOf(Players, null);
        if (free < 0 || (role == PvpPlayerRole.Observer && Watchers.Count < MostWatchers))
        {
            Watchers.Add(seat);
        }
        else
        {
            Players[free] = seat;
        }
    }

    /// <summary>Whether this is the last seat with a real player.</summary>
    internal bool IsLast(FriendlySeat seat) => Seats.All(one => one == seat || one.Player is null);

    public FriendlySeat? SeatOf(IPerson person) => Seats.FirstOrDefault(seat => seat.Person == person);
}
