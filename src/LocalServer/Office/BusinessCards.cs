using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>Cards that are left in offices, or sent round to all friends, and what they bring.</summary>
sealed class BusinessCards : Feature
{
    public BusinessCards(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_OFFICE_POST_SEND_REQ>(Leave);
        Change<ZVMPacket_OFFICE_POST_BROADCAST_REQ>(SendRound);
        Change<ZVMPacket_OFFICE_POST_LIST_REQ>(List);
        Change<ZVMPacket_OFFICE_POST_RECV_REQ>(Collect);
    }

    /// <summary>The hoarder's box is full, and he has already collected something today.</summary>
    public override void OnSample(Player player, SamplePlayer sample)
    {
        var waiting = sample switch
        {
            SamplePlayer.Rookie => 0,
            SamplePlayer.Veteran => 3,
            _ => ZVMCommonConst.Office.MaxPostCountPerPage,
        };
        var box = player.State<CardBox>();
        box.LastCall = CardBox.CallAt(ServiceTime.UtcNow);
        foreach (var sender in Server.People.Companies.OrderByDescending(static one => one.Draw("sample")).Take(waiting))
        {
            box.Put(player, sender, ServiceTime.UtcNow.AddHours(-6 * sender.Draw("card")));
        }
    }

    ZVMPacket_OFFICE_POST_SEND_ACK Leave(Player player, ZVMPacket_OFFICE_POST_SEND_REQ request)
    {
        var (box, state) = Today(player);
        RefusedException.Unless(request.receiverUserUid != player.Uid, NEC_FAIL_OFFICE_POST_MYSELF);
        var host = Server.People.Find(request.receiverUserUid);
        RefusedException.Unless(host is not null && Server.People.HasOffice(host), NEC_FAIL_OFFICE_PROFILE_NOT_FOUND);
        RefusedException.Unless(!box.LeftToday.Contains(host.Uid), NEC_FAIL_OFFICE_POST_ALREADY_SEND_TARGET);
        RefusedException.Unless(state.sendCount < ZVMOfficeConst.NAMECARD_SEND_DAILY_LIMIT, NEC_FAIL_OFFICE_POST_DAILY_LIMIT_FULL);
        state.sendCount++;
        box.LeftToday.Add(host.Uid);
        Hand(player, host);
        player.Report(ZVM_MISSION_COND.GIVE_NAME_CARD);
        return new() { receiverUserUid = host.Uid, postState = state };
    }

    ZVMPacket_OFFICE_POST_BROADCAST_ACK SendRound(Player player, ZVMPacket_OFFICE_POST_BROADCAST_REQ request)
    {
        var (_, state) = Today(player);
        RefusedException.Unless(!state.broadcastExecution, NEC_FAIL_OFFICE_POST_SEND_DAILY_LIMIT);
        var friends = Server.Feature<Friends>().Rules.Of(player).Friends.Keys.Select(Server.People.Find).OfType<IPerson>().ToList();
        RefusedException.Unless(friends.Count > 0, NEC_FAIL_OFFICE_POST_NO_FRIENDSHIP_EXIST);
        state.broadcastExecution = true;
        friends.ForEach(friend => Hand(player, friend));
        player.Report(ZVM_MISSION_COND.GIVE_NAME_CARD_ALL);
        return new() { postState = state };
    }

    ZVMPacket_OFFICE_POST_LIST_ACK List(Player player, ZVMPacket_OFFICE_POST_LIST_REQ request)
    {
        // The reply has no field for the day's counts, so they stay as the client knows them.
        var box = BoxOf(player);
        return new() { postList = Page(box, request.lastPostUid), postCount = box.Cards.Count };
    }

    /// <summary>What is beyond the day's limit waits for another day.</summary>
    ZVMPacket_OFFICE_POST_RECV_ACK Collect(Player player, ZVMPacket_OFFICE_POST_RECV_REQ request)
    {
        var ((box, state), rules) = (Today(player), ZVMCommonConst.Office.NameCard);
        RefusedException.Unless(box.Cards.Count > 0, NEC_FAIL_OFFICE_POST_NOT_EXIST);
        var count = Math.Min(box.Cards.Count, rules.DailyLimit - state.recvCount);
        RefusedException.Unless(count > 0, NEC_FAIL_OFFICE_POST_RECV_DAILY_LIMIT);
        state.recvCount += count;
        box.Cards.RemoveRange(0, count);
        return new()
        {
            rewardData = player.Grant(ZVM_REWARD_TYPE.RT_MISC, rules.ItemTemplet!.Key, count * rules.ItemValue),
            postList = Page(box, 0),
            postCount = box.Cards.Count,
            postState = state,
        };
    }

    /// <summary>The player's box, including the cards that have come since it was last opened.</summary>
    CardBox BoxOf(Player player)
    {
        var box = player.State<CardBox>();
        box.Receive(player, Server);
        return box;
    }

    /// <summary>The player's box and the day's counts, which begin anew after a renewal.</summary>
    (CardBox Box, ZVMOfficePostState State) Today(Player player)
    {
        var (box, state, now) = (BoxOf(player), player.User.OfficeData.PostState, ServiceTime.Now);
        if (state.nextResetDate <= now)
        {
            player.User.OfficeData.PostState = state = new() { nextResetDate = DailyReset.CalcNextReset(now) };
            box.LeftToday.Clear();
        }

        return (box, state);
    }

    /// <summary>Made-up companies need no cards, but some return the call.</summary>
    static void Hand(Player player, IPerson receiver)
    {
        if (receiver is Player other)
        {
            other.State<CardBox>().Put(other, player, ServiceTime.UtcNow);
        }
        else
        {
            player.State<CardBox>().Expect(receiver.Uid);
        }
    }

    List<ZVMOfficePost> Page(CardBox box, long lastUid) =>
        [
            .. from card in box.Cards
            where card.Uid > lastUid
            let sender = Server.People.Find(card.Sender)
            where sender is not null
            select new ZVMOfficePost
            {
                postUid = card.Uid,
                senderProfile = People.Card(sender),
                senderGuildData = Server.People.Guild(sender),
                expirationDate = card.Expires,
            },
        ];
}
