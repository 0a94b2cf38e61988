using static Veltrane.Model.ZVM_ERROR_CODE;
using static Veltrane.Model.ZVM_GAME_STATE;

namespace Veltrane.LocalServer;

/// <summary>Rooms in which people gather. Their host leads two of them to a match, which the others watch.</summary>
public sealed class FriendlyRooms : Feature
{
    /// <summary>Time for a guest to look around before a company that is the host goes on.</summary>
    static readonly TimeSpan welcome = TimeSpan.FromSeconds(6);

    /// <summary>In UTC, for the rooms of companies.</summary>
    readonly Dictionary<FriendlyLobby, DateTime> starts = [];

    public FriendlyRooms(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_PRIVATE_PVP_CREATE_ROOM_REQ>(Create);
        Change<ZVMPacket_PVP_ROOM_INVITE_REQ>(Invite);
        Change<ZVMPacket_PVP_ROOM_CANCEL_INVITE_REQ>(Cancel);
        Change<ZVMPacket_PVP_ROOM_ACCEPT_INVITE_REQ>(Answer);
        Change<ZVMPacket_PVP_ROOM_START_GAME_SETTING_REQ>(Start);
    }

    public static bool AreOpen => ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.PVP_PRIVATE_ROOM);

    Invitations Invitations => Server.Feature<Invitations>();

    FriendlyLobbies Lobbies => Server.Feature<FriendlyLobbies>();

    public override DateTime NextDue => starts.Count == 0 ? DateTime.MaxValue : starts.Values.Min();

    public override void OnDue(DateTime due)
    {
        foreach (var room in starts.Where(one => one.Value <= due).Select(static one => one.Key).ToList())
        {
            starts.Remove(room);
            if (room is not { Phase: NGS_LOBBY_MATCHING, Players: [{ } host, not null] } || Lobbies.Of(host.Person) != room)
            {
                continue;
            }

            Lobbies.BeginSetting(room);
            if (room.Phase != NGS_LOBBY_GAME_SETTING)
            {
                // They draft, and have left the room for it.
                continue;
            }

            if (Array.TrueForAll(room.Players, static seat => seat!.Person is Company))
            {
                room.CompaniesReady = ServiceTime.UtcNow + welcome;
            }

            FriendlyLobbies.Tell(room);
        }
    }

    /// <summary>Within a change: a company's own room. Who is to watch finds a second company there.</summary>
    internal FriendlyLobby OpenOf(IPerson host, IPerson guest, PvpPlayerRole role, ZVMPrivateGameConfig rules)
    {
        var room = Lobbies.Open(rules, isRoom: true, host);
        if (role == PvpPlayerRole.Observer)
        {
            var rival = Server
                .People.All.OfType<Company>()
                .Where(one => one != host && one != guest && !Lobbies.IsBusy(one))
                .MinBy(one => Math.Abs(one.Level - host.Level))!;
            room.Players[1] = Lobbies.Seat(rival);
        }

        starts[room] = ServiceTime.UtcNow + welcome;
        return room;
    }

    /// <summary>Has somebody invite another to watch a match: <c>showmatch NightOwl veteran</c>.</summary>
    [Command]
    static void ShowMatch(GameServer server, IPerson host, IPerson guest) =>
        server.Feature<Invitations>().Send(new RoomInvitation(server, host, guest, PvpPlayerRole.Observer));

    /// <summary>The same with a draft.</summary>
    [Command]
    static void ShowDraft(GameServer server, IPerson host, IPerson guest) =>
        server
            .Feature<Invitations>()
            .Send(new RoomInvitation(server, host, guest, PvpPlayerRole.Observer, new() { applyEquipStat = true, draftBanMode = true }));

    ZVMPacket_PRIVATE_PVP_CREATE_ROOM_ACK Create(Player player, ZVMPacket_PRIVATE_PVP_CREATE_ROOM_REQ request)
    {
        RefusedException.Unless(AreOpen, NEC_FAIL_PVP_ROOM_CREATION_FAILED);
        var rules = request.config;
        RefusedException.Unless(rules is not (null or { applyBanUpSystem: true, draftBanMode: true }), NEC_FAIL_PVP_ROOM_INVALID_CONFIG);
        RefusedException.Unless(!Lobbies.IsBusy(player) && !Invitations.IsWaiting(player), NEC_FAIL_PVP_ROOM_INVALID_USER_STATE);
        if (rules.draftBanMode)
        {
            RefusedException.UnlessOk(Server.Feature<Drafts>().Check(player));
        }

        return new() { lobbyState = Lobbies.Open(rules, isRoom: true, player).State };
    }

    ISerializable? Invite(Player player, ZVMPacket_PVP_ROOM_INVITE_REQ request)
    {
        var guest = Server.People.Find(request.friendCode) ?? throw new RefusedException(NEC_FAIL_PRIVATE_PVP_TARGET_NOT_FOUND);
        Invitations.Send(new RoomInvitation(Server, player, guest, request.preferRole), new ZVMPacket_PVP_ROOM_INVITE_ACK());
        return null;
    }

    /// <summary>The back key of the choice of squads sends this, too, and means to leave.</summary>
    ZVMPacket_PVP_ROOM_CANCEL_INVITE_ACK Cancel(Player player, ZVMPacket_PVP_ROOM_CANCEL_INVITE_REQ request)
    {
        if (!Invitations.TakeBack(player) && Lobbies.Of(player) is { Phase: NGS_LOBBY_GAME_SETTING } room)
        {
            Lobbies.Leave(room, player);
        }

        return new() { targetUserUid = request.targetUserUid };
    }

    ZVMPacket_PVP_ROOM_ACCEPT_INVITE_ACK Answer(Player player, ZVMPacket_PVP_ROOM_ACCEPT_INVITE_REQ request)
    {
        Invitations.Answer(player, request.targetUserUid, request.accept);
        return new() { cancelType = request.accept ? PrivatePvpCancelType.None : PrivatePvpCancelType.IRejectInvitation };
    }

    /// <summary>The reply goes first: what follows leads everybody to another screen.</summary>
    ISerializable? Start(Player player, ZVMPacket_PVP_ROOM_START_GAME_SETTING_REQ request)
    {
        var room = Lobbies.Of(player);
        RefusedException.Unless(room is { IsRoom: true }, NEC_FAIL_PVP_ROOM_NOT_EXIST);
        RefusedException.Unless(room.SeatOf(player)!.Entry.isHost, NEC_FAIL_PVP_ROOM_NOT_HOST_USER);
        RefusedException.Unless(room.Phase == NGS_LOBBY_MATCHING, NEC_FAIL_PVP_ROOM_INVALID_GAME_STATE);
        RefusedException.Unless(room.Players is [not null, not null], NEC_FAIL_PVP_ROOM_NOT_ENOUGH_PLAYER);
        player.Send(new ZVMPacket_PVP_ROOM_START_GAME_SETTING_ACK());
        Lobbies.BeginSetting(room);
        if (room.Phase == NGS_LOBBY_GAME_SETTING)
        {
            FriendlyLobbies.Tell(room);
        }

        return null;
    }
}
