using static ClientPacket.Pvp.PrivatePvpCancelType;
using static Veltrane.Model.ZVM_ERROR_CODE;
using static Veltrane.Model.ZVM_GAME_STATE;

namespace Veltrane.LocalServer;

/// <summary>
/// Brings friends from their agreement to their battle: squads, readiness, and leaving. It serves matches of two and rooms alike, and is in
/// memory only.
/// </summary>
public sealed class FriendlyLobbies : Feature
{
    const int MostFound = 30;
    const int Recommended = 10;

    /// <summary>The pause before the battle, in which both can see that the other is ready.</summary>
    static readonly TimeSpan pause = TimeSpan.FromSeconds(2);

    /// <summary>Whoever is away longer has left.</summary>
    static readonly TimeSpan longestAbsence = TimeSpan.FromSeconds(30);

    readonly List<FriendlyLobby> lobbies = [];

    public FriendlyLobbies(GameServer server)
        : base(server)
    {
        Answer<ZVMPacket_PRIVATE_PVP_SYNC_DECK_INDEX_REQ>(ChooseSquad);
        Answer<ZVMPacket_PRIVATE_PVP_READY_REQ>(GetReady);
        Change<ZVMPacket_PRIVATE_PVP_EXIT_REQ>(Exit);
        Answer<ZVMPacket_PRIVATE_PVP_SEARCH_USER_REQ>(Search);
    }

    public override DateTime NextDue => lobbies.Count == 0 ? DateTime.MaxValue : lobbies.Min(Next);

    public FriendlyLobby? Of(IPerson person) => lobbies.Find(lobby => lobby.SeatOf(person) is not null);

    /// <summary>Whether somebody can neither invite to a match nor be invited.</summary>
    public bool IsBusy(IPerson person) =>
        Of(person) is not null
        || (
            person is Player player
            && (
                Server.Feature<Battles>().SeatOf(player) is { Battle.IsDecided: false }
                || Server.Feature<Drafts>().Of(player) is not null
                || Server.Feature<Matchmaking>().IsSearching(player)
            )
        );

    /// <summary>Opens a lobby, within a change. The caller tells those who are in it.</summary>
    public FriendlyLobby Open(ZVMPrivateGameConfig rules, bool isRoom, IPerson host)
    {
        var lobby = new FriendlyLobby(rules, isRoom);
        lobby.Players[0] = Seat(host, isHost: true);
        lobbies.Add(lobby);
        Server.Changes.WhenSaved(null, failed: () => lobbies.Remove(lobby));
        return lobby;
    }

    public FriendlySeat Seat(IPerson person, bool isHost = false) => new(person, Server.Feature<Profiles>().Page(person), isHost);

    public static void Tell(FriendlyLobby lobby)
    {
        foreach (var seat in lobby.Seats)
        {
            seat.Player?.Send(new ZVMPacket_PRIVATE_PVP_LOBBY_STATE_NOT { lobbyState = lobby.State });
        }
    }

    /// <summary>
    /// Within a change: both choose their squads now, or draft them. Refuses while a place is free, or somebody cannot draft.
    /// </summary>
    public void BeginSetting(FriendlyLobby lobby)
    {
        RefusedException.Unless(lobby.Players is [not null, not null], NEC_FAIL_PRIVATE_PVP_OTHER_PLAYER_NOT_FOUND);
        if (!lobby.Rules.draftBanMode)
        {
            lobby.Phase = NGS_LOBBY_GAME_SETTING;
            return;
        }

        var players = lobby.Players.Select(static seat => seat!.Person).ToList();
        players.ForEach(person => RefusedException.UnlessOk(Server.Feature<Drafts>().Check(person)));
        Close(lobby);
        Server.Feature<FriendlyBattles>().Draft(lobby, players);
    }

    /// <summary>Within a change. A match of two ends with it, and a room when its host goes.</summary>
    public void Leave(FriendlyLobby lobby, IPerson person, PrivatePvpCancelType reason = OtherPlayerCancelGame)
    {
        var seat = lobby.SeatOf(person)!;
        if (!lobby.IsRoom || seat.Entry.isHost || lobby.IsLast(seat))
        {
            Close(lobby);
            foreach (var other in lobby.Seats.Where(one => one != seat))
            {
                Tell(other.Player, person, lobby.IsRoom ? HostWasGone : reason);
            }

            return;
        }

        if (!lobby.Watchers.Remove(seat))
        {
            // Those who are left go back to gathering players.
            lobby.Players[Array.IndexOf(lobby.Players, seat)] = null;
            lobby.Phase = NGS_LOBBY_MATCHING;
            (lobby.Start, lobby.CompaniesReady) = (DateTime.MaxValue, DateTime.MaxValue);
            foreach (var one in lobby.Seats)
            {
                one.Entry.isReady = false;
            }
        }

        Tell(lobby);
    }

    /// <summary>Has somebody leave the room that he is in: <c>leaveroom NightOwl</c>.</summary>
    [Command]
    static void LeaveRoom(GameServer server, IPerson person)
    {
        var lobbies = server.Feature<FriendlyLobbies>();
        lobbies.Leave(lobbies.Of(person) ?? throw new InvalidOperationException($"{person.Nickname} is in no room"), person);
    }

    /// <summary>Within a change: somebody begins a battle, and lets nobody wait here for him.</summary>
    public void LeaveForBattle(Player player)
    {
        if (Of(player) is { } lobby)
        {
            Leave(lobby, player);
        }
    }

    /// <summary>Within a change: the player has changed a squad, and may be about to play with it.</summary>
    public void ShowSquad(Player player)
    {
        if (Of(player) is { Phase: NGS_LOBBY_GAME_SETTING } lobby && lobby.SeatOf(player) is { } seat)
        {
            seat.Choose(seat.Entry.deckIndex);
            Tell(lobby);
        }
    }

    public override void OnDue(DateTime due)
    {
        foreach (var lobby in lobbies.FindAll(one => Next(one) <= due))
        {
            if (lobby.Seats.FirstOrDefault(seat => seat.GoneSince + longestAbsence <= due) is { } gone)
            {
                Leave(lobby, gone.Person, OtherPlayerLogout);
            }
            else if (lobby.Start <= due && lobby.Players.FirstOrDefault(static seat => !HasSquad(seat!)) is { } spoilt)
            {
                // The squad has been taken apart since its player was ready.
                Leave(lobby, spoilt.Person);
                Tell(spoilt.Player, spoilt.Person, OtherPlayerCancelGame);
            }
            else if (lobby.Start <= due)
            {
                Close(lobby);
                Server.Feature<FriendlyBattles>().Begin(lobby);
            }
            else
            {
                lobby.CompaniesReady = DateTime.MaxValue;
                foreach (var seat in lobby.Players.Where(static seat => seat?.Person is Company))
                {
                    seat!.Entry.isReady = true;
                }

                GoOnWhenReady(lobby);
                Tell(lobby);
            }
        }
    }

    public override void OnLeft(Player player)
    {
        if (Of(player)?.SeatOf(player) is { } seat)
        {
            seat.GoneSince = ServiceTime.UtcNow;
        }
    }

    /// <summary>The client goes back there only if there seems to be a battle, too.</summary>
    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply)
    {
        reply.pvpGameLobby = null!;
        if (Of(player) is { } lobby)
        {
            lobby.SeatOf(player)!.GoneSince = null;
            (reply.gameData, reply.pvpGameLobby) = (new(), lobby.State);
        }
    }

    static DateTime Next(FriendlyLobby lobby) =>
        lobby
            .Seats.Select(static seat => seat.GoneSince + longestAbsence ?? DateTime.MaxValue)
            .Append(lobby.Start)
            .Append(lobby.CompaniesReady)
            .Min();

    static void Tell(Player? player, IPerson gone, PrivatePvpCancelType reason) =>
        player?.Send(new ZVMPacket_PRIVATE_PVP_CANCEL_NOT { targetUserUid = gone.Uid, cancelType = reason });

    static bool HasSquad(FriendlySeat seat) =>
        ZVMMain.IsValidDeck(seat.Person.Sheet.m_ArmyData, seat.Entry.deckIndex, FriendlyBattles.Type) == NEC_OK;

    static void GoOnWhenReady(FriendlyLobby lobby)
    {
        if (Array.TrueForAll(lobby.Players, static seat => seat is { Entry.isReady: true }))
        {
            lobby.Start = ServiceTime.UtcNow + pause;
        }
    }

    void Close(FriendlyLobby lobby)
    {
        lobbies.Remove(lobby);
        Server.Changes.WhenSaved(null, failed: () => lobbies.Add(lobby));
    }

    /// <summary>The lobby and seat of a player who chooses a squad now and is not ready yet.</summary>
    (FriendlyLobby Lobby, FriendlySeat Seat) Choosing(Player player)
    {
        var lobby = Of(player);
        var seat = lobby?.Players.FirstOrDefault(seat => seat?.Person == player);
        RefusedException.Unless(lobby is { Phase: NGS_LOBBY_GAME_SETTING } && seat is not null, NEC_FAIL_PRIVATE_PVP_NOT_IN_GAME_ROOM);
        RefusedException.Unless(!seat.Entry.isReady, NEC_FAIL_INVALID_REQUEST);
        return (lobby, seat);
    }

    /// <summary>Takes a player's choice of squad, and shows it to the other side.</summary>
    ISerializable? ChooseSquad(Player player, ZVMPacket_PRIVATE_PVP_SYNC_DECK_INDEX_REQ request)
    {
        var (lobby, seat) = Choosing(player);
        CheckSquad(player, request.deckIndex);
        seat.Choose(request.deckIndex);
        player.Send(new ZVMPacket_PRIVATE_PVP_SYNC_DECK_INDEX_ACK());
        Tell(lobby);
        return null;
    }

    ISerializable? GetReady(Player player, ZVMPacket_PRIVATE_PVP_READY_REQ request)
    {
        var (lobby, seat) = Choosing(player);
        CheckSquad(player, request.deckIndex);
        RefusedException.UnlessOk(ZVMMain.IsValidDeck(player.Sheet.m_ArmyData, request.deckIndex, FriendlyBattles.Type));
        seat.Choose(request.deckIndex);
        seat.Entry.isReady = true;
        if (
            lobby.CompaniesReady == DateTime.MaxValue
            && Array.Exists(lobby.Players, static one => one is { Person: Company, Entry.isReady: false })
        )
        {
            lobby.CompaniesReady = ServiceTime.UtcNow.AddSeconds(1 + (2 * PerThreadRandom.Instance.NextDouble()));
        }

        GoOnWhenReady(lobby);
        player.Send(new ZVMPacket_PRIVATE_PVP_READY_ACK());
        Tell(lobby);
        return null;
    }

    static void CheckSquad(Player player, ZVMDeckIndex squad) =>
        RefusedException.Unless(
            squad.m_eDeckType == ZVM_DECK_TYPE.NDT_PVP && player.Sheet.m_ArmyData.GetDeckData(squad) is not null,
            NEC_FAIL_PRIVATE_PVP_INVALID_DECK_INDEX
        );

    /// <summary>Leaves a lobby or a draft, or stops watching a battle of others.</summary>
    ISerializable? Exit(Player player, ZVMPacket_PRIVATE_PVP_EXIT_REQ request)
    {
        if (Of(player) is { } lobby)
        {
            Leave(lobby, player);
        }
        else if (!Server.Feature<Battles>().StopWatching(player))
        {
            Server.Feature<FriendlyBattles>().LeaveDraft(player);
        }

        return new ZVMPacket_PRIVATE_PVP_EXIT_ACK();
    }

    /// <summary>Finds people by a word. Without one, these are players who are here and have about the same level.</summary>
    ZVMPacket_PRIVATE_PVP_SEARCH_USER_ACK Search(Player player, ZVMPacket_PRIVATE_PVP_SEARCH_USER_REQ request)
    {
        var word = request.searchKeyword?.Trim() ?? "";
        var found =
            word.Length > 0
                ? Server.People.Search(word).Where(person => person != player).Take(MostFound)
                : Server
                    .People.All.Where(person => person != player && person.IsHere)
                    .OrderBy(person => person is Company ? 1 + Math.Abs(person.Level - player.Level) : 0)
                    .Take(Recommended);
        var list = found.Select(Server.People.Entry).ToList();
        if (word.Length == 0)
        {
            // The client puts the latest first. Ticks apart, those who are here now would come in the reverse order.
            var now = ServiceTime.UtcNow;
            list.ForEach(one => one.lastLoginDate = now);
        }

        return new() { list = list };
    }
}
