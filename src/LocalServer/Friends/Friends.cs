using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>Friends, requests and the blocked.</summary>
sealed partial class Friends : Feature
{
    const int MostFound = 30;
    const int Recommended = 10;

    /// <summary>The client asks for others no sooner.</summary>
    static readonly TimeSpan betweenRecommendations = TimeSpan.FromSeconds(3);

    public Friends(GameServer server)
        : base(server)
    {
        Rules = new(server);
        Answer<ZVMPacket_FRIEND_LIST_REQ>(List);
        Answer<ZVMPacket_FRIEND_SEARCH_REQ>(Search);
        Answer<ZVMPacket_FRIEND_RECOMMEND_REQ>(Recommend);
        Change<ZVMPacket_FRIEND_REQUEST_REQ>(Ask);
        Change<ZVMPacket_FRIEND_CANCEL_REQUEST_REQ>(TakeBack);
        Change<ZVMPacket_FRIEND_ACCEPT_REQ>(Accept);
        Change<ZVMPacket_FRIEND_DELETE_REQ>(Delete);
        Change<ZVMPacket_FRIEND_BLOCK_REQ>(Block);
        Answer<ZVMPacket_GREETING_MESSAGE_REQ>(
            static (player, _) => new ZVMPacket_GREETING_MESSAGE_ACK { message = player.Record.Greeting }
        );
    }

    /// <summary>The friendships themselves, for features that have to know or change them.</summary>
    public Friendships Rules { get; }

    ZVMPacket_FRIEND_LIST_ACK List(Player player, ZVMPacket_FRIEND_LIST_REQ request)
    {
        var ties = Rules.Of(player);
        var uids = request.friendListType switch
        {
            ZVM_FRIEND_LIST_TYPE.FRIEND => ties.Friends,
            ZVM_FRIEND_LIST_TYPE.BLOCKER => ties.Blocked,
            ZVM_FRIEND_LIST_TYPE.SEND_REQUEST => ties.Asked,
            ZVM_FRIEND_LIST_TYPE.RECEIVE_REQUEST => ties.AskedBy,
            _ => throw new RefusedException(NEC_FAIL_INVALID_REQUEST),
        };
        return new() { friendListType = request.friendListType, list = Entries(uids.Keys.Select(Server.People.Find).OfType<IPerson>()) };
    }

    ZVMPacket_FRIEND_SEARCH_ACK Search(Player player, ZVMPacket_FRIEND_SEARCH_REQ request)
    {
        var word = request.searchKeyword?.Trim() ?? "";
        var found = Server.People.Search(word).Where(person => person != player).Take(MostFound).ToList();
        RefusedException.Unless(word.Length > 0 && found.Count > 0, NEC_FAIL_FRIEND_SEARCH_RESULT_EMPTY);
        return new() { list = Entries(found) };
    }

    /// <summary>Strangers: first those who are really played, then some of about the same level.</summary>
    ZVMPacket_FRIEND_RECOMMEND_ACK Recommend(Player player, ZVMPacket_FRIEND_RECOMMEND_REQ request)
    {
        var (ties, number) = (Rules.Of(player), ServiceTime.UtcNow.Ticks / betweenRecommendations.Ticks);
        var companies = Server.People.Companies.OrderBy(one => Math.Abs(one.Level - player.Level) + (40 * one.Draw("recommended", number)));
        var strangers = Server.Players.All.Where(other => other != player).Concat<IPerson>(companies);
        return new() { list = Entries(strangers.Where(person => ties.IsStranger(person.Uid)).Take(Recommended)) };
    }

    ZVMPacket_FRIEND_REQUEST_ACK Ask(Player player, ZVMPacket_FRIEND_REQUEST_REQ request)
    {
        Rules.Ask(player, Find(request.friendCode));
        return new() { friendCode = request.friendCode };
    }

    ZVMPacket_FRIEND_CANCEL_REQUEST_ACK TakeBack(Player player, ZVMPacket_FRIEND_CANCEL_REQUEST_REQ request)
    {
        Rules.TakeBack(player, Find(request.friendCode));
        return new() { friendCode = request.friendCode };
    }

    ZVMPacket_FRIEND_ACCEPT_ACK Accept(Player player, ZVMPacket_FRIEND_ACCEPT_REQ request)
    {
        Rules.Answer(player, Find(request.friendCode), request.isAllow);
        return new() { friendCode = request.friendCode, isAllow = request.isAllow };
    }

    ZVMPacket_FRIEND_DELETE_ACK Delete(Player player, ZVMPacket_FRIEND_DELETE_REQ request)
    {
        Rules.Delete(player, Find(request.friendCode));
        return new() { friendCode = request.friendCode };
    }

    ZVMPacket_FRIEND_BLOCK_ACK Block(Player player, ZVMPacket_FRIEND_BLOCK_REQ request)
    {
        if (request.isCancel)
        {
            Rules.Unblock(player, Find(request.friendCode));
        }
        else
        {
            Rules.Block(player, Find(request.friendCode));
        }

        return new() { friendCode = request.friendCode, isCancel = request.isCancel };
    }

    IPerson Find(long friendCode) => Server.People.Find(friendCode) ?? throw new RefusedException(NEC_INVALID_FRIEND_CODE);

    List<FriendListData> Entries(IEnumerable<IPerson> people) => [.. people.Select(Server.People.Entry)];
}
