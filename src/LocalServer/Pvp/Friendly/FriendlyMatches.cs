using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>One player asks another to a match, without a room. Now and then a made-up friend does the same.</summary>
public sealed class FriendlyMatches : Feature
{
    /// <summary>The least number of minutes between two challenges from companies.</summary>
    const double Quiet = 25;

    /// <summary>The latest that a challenge may come. One that the clock has jumped over is left out.</summary>
    static readonly TimeSpan latest = TimeSpan.FromSeconds(20);

    readonly Dictionary<Player, DateTime> nextQuestions = [];

    public FriendlyMatches(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_PRIVATE_PVP_INVITE_REQ>(Invite);
        Change<ZVMPacket_PRIVATE_PVP_ACCEPT_REQ>(Answer);
        Change<ZVMPacket_PRIVATE_PVP_CANCEL_REQ>(Cancel);
    }

    /// <summary>The rules of companies: friends are seldom of one level.</summary>
    internal static ZVMPrivateGameConfig CompanyRules => new() { applyEquipStat = true, applyAllUnitMaxLevel = true };

    Invitations Invitations => Server.Feature<Invitations>();

    FriendlyLobbies Lobbies => Server.Feature<FriendlyLobbies>();

    public override DateTime NextDue => nextQuestions.Count == 0 ? DateTime.MaxValue : nextQuestions.Values.Min();

    public override void OnJoined(Player player) => Plan(player);

    public override void OnLeft(Player player) => nextQuestions.Remove(player);

    public override void OnDue(DateTime due)
    {
        foreach (var player in nextQuestions.Where(one => one.Value <= due).Select(static one => one.Key).ToList())
        {
            Plan(player);
            if (ServiceTime.UtcNow - due < latest && !Lobbies.IsBusy(player) && !Invitations.IsWaiting(player))
            {
                AskUnprompted(player);
            }
        }
    }

    /// <summary>Has somebody challenge another: <c>challenge NightOwl veteran</c>.</summary>
    [Command]
    static void Challenge(GameServer server, IPerson host, IPerson guest) =>
        server.Feature<Invitations>().Send(server.Feature<FriendlyMatches>().InvitationOf(host, guest));

    /// <summary>The invitation that a company sends: into its own room where there are rooms, otherwise to a match.</summary>
    Invitation InvitationOf(IPerson host, IPerson guest, PvpPlayerRole role = PvpPlayerRole.Player) =>
        FriendlyRooms.AreOpen ? new RoomInvitation(Server, host, guest, role) : new MatchInvitation(Server, host, guest, CompanyRules);

    void Plan(Player player) => nextQuestions[player] = ServiceTime.UtcNow.AddMinutes(Quiet * (1 + PerThreadRandom.Instance.NextDouble()));

    void AskUnprompted(Player player)
    {
        List<Company> friends =
        [
            .. Server
                .Feature<Friends>()
                .Rules.Of(player)
                .Friends.Keys.Select(Server.People.Find)
                .OfType<Company>()
                .Where(static one => one.IsHere),
        ];
        if (friends.Count == 0)
        {
            return;
        }

        try
        {
            // One in three has found somebody to play with, and wants to be seen.
            var role = PerThreadRandom.Instance.Next(3) == 0 ? PvpPlayerRole.Observer : PvpPlayerRole.Player;
            Invitations.Send(InvitationOf(friends[PerThreadRandom.Instance.Next(friends.Count)], player, role));
        }
        catch (RefusedException)
        {
            // The player's options may rule out all challenges.
        }
    }

    ISerializable? Invite(Player player, ZVMPacket_PRIVATE_PVP_INVITE_REQ request)
    {
        var guest = Server.People.Find(request.friendCode) ?? throw new RefusedException(NEC_FAIL_PRIVATE_PVP_TARGET_NOT_FOUND);
        RefusedException.Unless(request.config is not (null or { applyBanUpSystem: true, draftBanMode: true }), NEC_FAIL_INVALID_REQUEST);
        Invitations.Send(new MatchInvitation(Server, player, guest, request.config), new ZVMPacket_PRIVATE_PVP_INVITE_ACK());
        return null;
    }

    /// <summary>The reply goes first: what follows leads both to another screen.</summary>
    ISerializable? Answer(Player player, ZVMPacket_PRIVATE_PVP_ACCEPT_REQ request)
    {
        Invitations.Answer(player, request.targetUserUid, request.accept);
        return new ZVMPacket_PRIVATE_PVP_ACCEPT_ACK
        {
            cancelType = request.accept ? PrivatePvpCancelType.None : PrivatePvpCancelType.IRejectInvitation,
        };
    }

    /// <summary>The back key of the ready screen sends this, too, and means to leave.</summary>
    ZVMPacket_PRIVATE_PVP_CANCEL_ACK Cancel(Player player, ZVMPacket_PRIVATE_PVP_CANCEL_REQ request)
    {
        if (!Invitations.TakeBack(player))
        {
            Lobbies.Leave(Lobbies.Of(player) ?? throw new RefusedException(NEC_FAIL_PRIVATE_PVP_STATE_NOT_JOINED), player);
        }

        return new() { targetUserUid = request.targetUserUid };
    }
}
