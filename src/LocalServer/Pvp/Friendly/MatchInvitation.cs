/*
 * Turns a challenge between two people into a lobby without a room. Check runs before the question
 * goes out and again on a yes, since either side may have become busy in between; Accept relies on
 * it and tests nothing itself.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>To a match of two.</summary>
sealed class MatchInvitation(GameServer server, IPerson host, IPerson guest, ZVMPrivateGameConfig rules) : Invitation(host, guest)
{
    FriendlyLobbies Lobbies => server.Feature<FriendlyLobbies>();

    protected internal override void Check()
    {
        RefusedException.Unless(!Lobbies.IsBusy(Host), NEC_FAIL_PRIVATE_PVP_SENDER_ALREADY_ON_MATCHING);
        RefusedException.Unless(!Lobbies.IsBusy(Guest), NEC_FAIL_PRIVATE_PVP_TARGET_ALREADY_ON_MATCHING);
        // Under these rules both sides must also pass the check for drafts, and the host's refusal
        // comes first.
        if (rules.draftBanMode)
        {
            RefusedException.UnlessOk(server.Feature<Drafts>().Check(Host));
            RefusedException.UnlessOk(server.Feature<Drafts>().Check(Guest));
        }
    }

    protected internal override void Ask(Player player) =>
        player.Send(
            new ZVMPacket_PRIVATE_PVP_INVITE_NOT
            {
                senderProfile = server.Feature<Profiles>().Page(Host),
                timeoutDurationSec = Invitations.Seconds,
                config = rules,
            }
        );

    protected internal override void Accept()
    {
        var lobby = Lobbies.Open(rules, isRoom: false, Host);
        // Open seats only the host. The guest has to sit down before State is read below, or the
        // players would be shown a free place.
        lobby.Players[1] = Lobbies.Seat(Guest);
        Lobbies.BeginSetting(lobby);
        // With a draft this notice is left out. A company's seat has no Player and is passed over.
        if (!rules.draftBanMode)
        {
            foreach (var seat in lobby.Seats)
            {
                seat.Player?.Send(new ZVMPacket_PRIVATE_PVP_ACCEPT_NOT { lobbyState = lobby.State });
            }
        }
    }

    protected internal override void Tell(Player player, IPerson other, PrivatePvpCancelType reason) =>
        player.Send(new ZVMPacket_PRIVATE_PVP_CANCEL_NOT { targetUserUid = other.Uid, cancelType = reason });
}
