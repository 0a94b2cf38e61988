/*
 * Keeps a player's mails in the record, hands them out in pages, and turns them into rewards when
 * they are claimed. Send and Deliver both store through Add, and Deliver also notifies the player.
 * Whatever reads mails goes through Current, so an expired one can be neither seen nor claimed,
 * even before OnNewDay removes it from the record.
 */
namespace Veltrane.LocalServer;

/// <summary>The player's mails, newest first. A client asks for them page by page.</summary>
sealed class Posts : Feature
{
    const int PageSize = 30;

    public Posts(GameServer server)
        : base(server)
    {
        Answer<ZVMPacket_POST_LIST_REQ>(List);
        Change<ZVMPacket_POST_RECEIVE_REQ>(Receive);
    }

    /// <summary>A mail that never expires, for a player who is not signed in.</summary>
    public static void Send(PlayerRecord record, string title, string contents, params IEnumerable<ZVMRewardInfo> items) =>
        Add(record, title, contents, ZVMConst.Post.MaxExpirationUtcDate, items);

    /// <summary>A player who is there hears of it.</summary>
    /// <param name="lasts">Null for a mail that never expires.</param>
    public static void Deliver(Player player, string title, string contents, TimeSpan? lasts, params IEnumerable<ZVMRewardInfo> items)
    {
        // The sum binds before "??": adding a null duration gives null, and the latest possible
        // date takes its place.
        Add(player.Record, title, contents, ServiceTime.UtcNow + lasts ?? ZVMConst.Post.MaxExpirationUtcDate, items);
        player.Send(new ZVMPacket_POST_ARRIVE_NOT { count = 1 });
    }

    public override void OnNewDay(Player player, DateTime lastDay) => player.Record.Posts = [.. Current(player)];

    public override void OnSample(Player player, SamplePlayer sample)
    {
        if (sample == SamplePlayer.Rookie)
        {
            return;
        }

        var gift = Grants.Of(ZVM_REWARD_TYPE.RT_MISC, ZVMMain.IMI_ZERODUZE, 60);
        // Counts down, so the newest mail expires first: with four mails the first lasts 60.5
        // hours and the last half an hour. A hoarder gets 90, which fills three pages.
        for (var left = sample == SamplePlayer.Hoarder ? 3 * PageSize : 4; left > 0; left--)
        {
            Deliver(player, "SI_ATTENDANCE_MAIL_TITLE", "SI_ATTENDANCE_MAIL_DESC", TimeSpan.FromHours(left * 20 - 19.5), gift);
        }
    }

    static void Add(PlayerRecord record, string title, string contents, DateTime end, IEnumerable<ZVMRewardInfo> items)
    {
        // Each mail gets a higher index than those before it in this record. List relies on that
        // for its order and its pages.
        var post = new ZVMPostData(ZVM_POST_TYPE.NORMAL, title, contents, ServiceTime.UtcNow, end, ++record.LastUid);
        post.items.AddRange(items);
        record.Posts.Add(post);
    }

    static ZVMPacket_POST_LIST_ACK List(Player player, ZVMPacket_POST_LIST_REQ request)
    {
        // The count in the reply is of all current mails, not of the page.
        var posts = Current(player).ToList();
        // The client names the last index it has: with mails 1 to 70 it gets 70 to 41, then asks
        // with 41 for 40 to 11. New mails do not shift later pages.
        var page = posts
            .Where(post => request.lastPostIndex == 0 || post.postIndex < request.lastPostIndex)
            .OrderByDescending(static post => post.postIndex)
            .Take(PageSize);
        return new() { postDataList = [.. page], postCount = posts.Count };
    }

    /// <summary>Index 0 takes all mails. What does not fit into the player's rosters stays.</summary>
    static ZVMPacket_POST_RECEIVE_ACK Receive(Player player, ZVMPacket_POST_RECEIVE_REQ request)
    {
        var wanted = Current(player).Where(post => request.postIndex == 0 || post.postIndex == request.postIndex).ToList();
        if (wanted.Count == 0)
        {
            throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_POST_INVALID_POST_INDEX);
        }

        var taken = new List<ZVMPostData>();
        foreach (var post in wanted)
        {
            // Room is checked for this mail together with those already taken, as they are granted
            // at once. One that does not fit is passed over, and a smaller one after it may still
            // be taken.
            if (Grants.HasRoom(player.User, [.. taken.Append(post).SelectMany(static one => one.items)]))
            {
                taken.Add(post);
            }
        }

        player.Record.Posts.RemoveAll(taken.Contains);
        // Taking only some, or none, is answered with an error code instead of an exception, so
        // that what was taken still reaches the client. The remaining mails are counted after the
        // removal above.
        return new()
        {
            errorCode = taken.Count < wanted.Count ? ZVM_ERROR_CODE.NEC_FAIL_POST_RECV_ITEM_FULL : ZVM_ERROR_CODE.NEC_OK,
            postIndex = request.postIndex,
            rewardDate = player.Grant(taken.SelectMany(static post => post.items)),
            postCount = Current(player).Count(),
        };
    }

    static IEnumerable<ZVMPostData> Current(Player player) =>
        player.Record.Posts.Where(static post => post.expirationDate > ServiceTime.UtcNow);
}
