using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>
/// Hosts the drafts of all modes: takes the players' choices, keeps the clocks, plays for made-up companies, and tells everybody in a room of
/// every change. Like battles, drafts are in memory only.
/// </summary>
public sealed class Drafts : Feature
{
    readonly Dictionary<DraftRoom, List<CompanyDraft>> rooms = [];

    public Drafts(GameServer server)
        : base(server)
    {
        Take<ZVMPacket_DRAFT_PVP_GLOBAL_BAN_REQ, ZVMPacket_DRAFT_PVP_GLOBAL_BAN_ACK>(
            static (room, side, request) => room.Ban(side, request.unitId)
        );
        Take<ZVMPacket_DRAFT_PVP_SELECT_UNIT_REQ, ZVMPacket_DRAFT_PVP_SELECT_UNIT_ACK>(
            static (room, side, request) => room.Consider(side, request.unitUid)
        );
        Take<ZVMPacket_DRAFT_PVP_PICK_UNIT_REQ, ZVMPacket_DRAFT_PVP_PICK_UNIT_ACK>(
            static (room, side, request) => room.Pick(side, request.unitUid)
        );
        Take<ZVMPacket_DRAFT_PVP_OPPONENT_BAN_REQ, ZVMPacket_DRAFT_PVP_OPPONENT_BAN_ACK>(
            static (room, side, request) => room.Banish(side, request.unitIndex)
        );
        Take<ZVMPacket_DRAFT_PVP_PICK_SHIP_REQ, ZVMPacket_DRAFT_PVP_PICK_SHIP_ACK>(
            static (room, side, request) => room.ChooseShip(side, request.shipUid)
        );
        Take<ZVMPacket_DRAFT_PVP_PICK_OPERATOR_REQ, ZVMPacket_DRAFT_PVP_PICK_OPERATOR_ACK>(
            static (room, side, request) => room.ChooseOperator(side, request.operatorUid)
        );
        Take<ZVMPacket_DRAFT_PVP_PICK_LEADER_REQ, ZVMPacket_DRAFT_PVP_PICK_LEADER_ACK>(
            static (room, side, request) => room.ChooseLeader(side, request.leaderIndex)
        );
    }

    public override DateTime NextDue => rooms.Count == 0 ? DateTime.MaxValue : rooms.Min(static one => Next(one.Key, one.Value));

    /// <summary>The draft that somebody plays or watches.</summary>
    public DraftRoom? Of(Player player) => rooms.Keys.FirstOrDefault(room => room.Audience.Contains(player));

    /// <summary>Why somebody cannot draft: too few different people or ships, or a draft that is not over.</summary>
    public ZVM_ERROR_CODE Check(IPerson person)
    {
        var needed = ZVMPvpCommonConst.Instance.DraftBan;
        return person is not Player player ? NEC_OK
            : Of(player) is not null ? NEC_FAIL_DRAFT_PVP_INVALID_STATE
            : player.Sheet.m_ArmyData.GetUnitTypeCount() < needed.MinUnitCount ? NEC_FAIL_DRAFT_PVP_NOT_ENOUGH_UNIT_COUNT
            : player.Sheet.m_ArmyData.GetShipTypeCount() < needed.MinShipCount ? NEC_FAIL_DRAFT_PVP_NOT_ENOUGH_SHIP_COUNT
            : NEC_OK;
    }

    /// <summary>All who are in it are led there. Both sides have passed <see cref="Check"/>.</summary>
    public DraftRoom Open(DraftPlan plan)
    {
        var room = new DraftRoom(plan, Server.Feature<Profiles>().Page);
        rooms[room] = [.. room.Sides.Where(static side => side.Player is null).Select(side => new CompanyDraft(room, side))];
        Server.Changes.WhenSaved(null, failed: () => rooms.Remove(room));
        foreach (var player in room.Audience)
        {
            player.Send(new ZVMPacket_LEAGUE_PVP_ACCEPT_NOT { roomData = room.Data });
        }

        return room;
    }

    /// <summary>Removes a draft that somebody has given up. The mode tells the others.</summary>
    public void Close(DraftRoom room)
    {
        if (rooms.Remove(room, out var companies))
        {
            Server.Changes.WhenSaved(null, failed: () => rooms[room] = companies);
        }
    }

    public override void OnDue(DateTime due)
    {
        foreach (var (room, companies) in rooms.Where(one => Next(one.Key, one.Value) <= due).ToList())
        {
            if (room.Deadline <= due)
            {
                room.RunOut();
            }
            else
            {
                companies.MinBy(static one => one.Next)!.Act();
            }

            if (room.IsOver)
            {
                Close(room);
                room.Plan.Begin(room);
            }
            else
            {
                Tell(room);
            }
        }
    }

    /// <summary>The client goes back into a draft only if there seems to be a battle, too.</summary>
    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply)
    {
        if (Of(player) is { } room)
        {
            room.SideOf(player)?.ForgetEscort();
            (reply.gameData, reply.leaguePvpRoomData, reply.pvpGameLobby) = (new(), room.Data, null!);
        }
    }

    static DateTime Next(DraftRoom room, List<CompanyDraft> companies) =>
        companies.Select(static one => one.Next).Append(room.Deadline).Min();

    /// <summary>The reply goes first: the client's next question follows from it, and not from the room's news.</summary>
    void Take<TRequest, TReply>(Action<DraftRoom, DraftSide, TRequest> choice)
        where TRequest : ISerializable
        where TReply : ISerializable, new() =>
        Answer<TRequest>(
            (player, request) =>
            {
                var (room, side) = (Of(player), Of(player)?.SideOf(player));
                RefusedException.Unless(room is not null && side is not null, NEC_FAIL_DRAFT_PVP_INVALID_STATE);
                choice(room, side, request);
                player.Send(new TReply());
                Tell(room);
                return null;
            }
        );

    void Tell(DraftRoom room)
    {
        rooms[room].ForEach(static company => company.Look());
        foreach (var player in room.Audience)
        {
            player.Send(new ZVMPacket_LEAGUE_PVP_UPDATED_NOT { roomData = room.Data });
        }
    }
}
