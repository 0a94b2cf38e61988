using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>Into the host's room. A company opens its own when the guest comes.</summary>
/// <param name="ownRules">Of a company's room.</param>
sealed class RoomInvitation(GameServer server, IPerson host, IPerson guest, PvpPlayerRole role, ZVMPrivateGameConfig? ownRules = null)
    : Invitation(host, guest)
{
    ZVMPrivateGameConfig OwnRules => ownRules ?? FriendlyMatches.CompanyRules;

    FriendlyLobbies Lobbies => server.Feature<FriendlyLobbies>();

    protected internal override void Check()
    {
        var room = Lobbies.Of(Host);
        RefusedException.Unless(room?.SeatOf(Guest) is null, NEC_FAIL_PVP_ROOM_USER_ALREADY_EXIST);
        RefusedException.Unless(!Lobbies.IsBusy(Guest), NEC_FAIL_PRIVATE_PVP_TARGET_ALREADY_ON_MATCHING);
        if (room is null && Host is Company)
        {
            return;
        }

        RefusedException.Unless(room is { IsRoom: true }, NEC_FAIL_PVP_ROOM_NOT_EXIST);
        RefusedException.Unless(room.Phase == ZVM_GAME_STATE.NGS_LOBBY_MATCHING, NEC_FAIL_PVP_ROOM_INVALID_GAME_STATE);
        RefusedException.Unless(room.HasPlace, NEC_FAIL_PVP_ROOM_MAX_COUNT_EXCEED);
    }

    protected internal override void Ask(Player player) =>
        player.Send(
            new ZVMPacket_PVP_ROOM_INVITE_NOT
            {
                senderProfile = server.Feature<Profiles>().Page(Host),
                timeoutDurationSec = Invitations.Seconds,
                config = Lobbies.Of(Host)?.Rules ?? OwnRules,
                preferRole = role,
            }
        );

    /// <summary>The guest needs the room before the reply, which leads there.</summary>
    protected internal override void Accept()
    {
        var room = Lobbies.Of(Host) ?? server.Feature<FriendlyRooms>().OpenOf(Host, Guest, role, OwnRules);
        room.Take(Lobbies.Seat(Guest), role);
        foreach (var seat in room.Seats)
        {
            seat.Player?.Send(new ZVMPacket_PVP_ROOM_ACCEPT_INVITE_NOT { lobbyState = room.State });
        }
    }

    protected internal override void Tell(Player player, IPerson other, PrivatePvpCancelType reason) =>
        player.Send(new ZVMPacket_PVP_ROOM_CANCEL_INVITE_NOT { targetUserUid = other.Uid, cancelType = reason });
}
