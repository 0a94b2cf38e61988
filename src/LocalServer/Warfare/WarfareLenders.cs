/*
 * Decides whose squads a player may borrow, records the loan and mails the thanks. List builds
 * friends and guests separately, and Lending keeps only people whose squad has a ship. Lend picks
 * from that same list, so the rules for being listed are also the rules for being borrowed.
 * LentSquads remembers the last loan by friend code for each player; Entry reads it back, and Lend
 * checks the rest against it.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>
/// Who lends a squad for a map: friends, and as guests members of the own guild and companies of about the same level. A lender rests
/// afterwards, and both sides find a small thank-you in their mail.
/// </summary>
sealed class WarfareLenders(GameServer server)
{
    const int Guests = 10;
    const int ThanksOfFriends = 10;
    const int ThanksOfGuests = 5;
    static readonly TimeSpan rest = TimeSpan.FromHours(12);
    static readonly TimeSpan timeToThank = TimeSpan.FromDays(30);

    public ZVMPacket_WARFARE_FRIEND_LIST_ACK List(Player player) =>
        new()
        {
            friends = [.. Friends(player).Select(one => Entry(player, one))],
            guests = [.. Others(player).Select(one => Entry(player, one))],
        };

    public IEnumerable<WarfareSupporterListData> Of(Player player)
    {
        var list = List(player);
        return list.guests.Concat(list.friends);
    }

    /// <summary>
    /// The friend code has to be on the player's current list, as First throws when nobody matches.
    /// </summary>
    public WarfareSupporterListData Lend(Player player, long friendCode)
    {
        var lender = Of(player).First(one => one.commonProfile.friendCode == friendCode);
        // A lender who was never used carries the default date in year 1 and so has long rested.
        // One taken at 08:00 is refused until 20:00 and accepted from exactly then.
        RefusedException.Unless(ServiceTime.UtcNow - lender.lastUsedDate >= rest, NEC_FAIL_WARFARE_FRIEND_ON_COOLDOWN);
        // The time goes into the player's state and into the returned entry alike, so the reply
        // already shows the new loan.
        player.State<LentSquads>().LastUsed[friendCode] = lender.lastUsedDate = ServiceTime.UtcNow;
        return lender;
    }

    public void Thank(Player player, WarfareSupporterListData? lender)
    {
        // No lender, no profile and code 0 all end here without any mail.
        if (lender?.commonProfile.friendCode is not ({ } code and not 0))
        {
            return;
        }

        // Friendship is judged now and not at the loan, so it is the present tie that decides
        // between 10 and 5 points and between the mail texts.
        var isFriend = server.Feature<Friends>().Rules.Of(player).Friends.ContainsKey(code);
        var card = Grants.Of(ZVM_REWARD_TYPE.RT_MISC, ZVMConst.Warfare.FriendshipPointItemId, isFriend ? ThanksOfFriends : ThanksOfGuests);
        var (title, text) = isFriend
            ? (ZVMConst.Warfare.MyFriendhipPointMailTitle, ZVMConst.Warfare.MyFriendhipPointMailText)
            : (ZVMConst.Warfare.MyGuestUsageMailTitle, ZVMConst.Warfare.MyGuestUsageMailText);
        Posts.Deliver(player, title, text, timeToThank, card);
        // The player's own mail is sent in any case; the lender gets the same card only if his
        // code is found among the server's players.
        if (server.Players.Find(code) is { } other)
        {
            (title, text) = isFriend
                ? (ZVMConst.Warfare.FriendFriendhipPointMailTitle, ZVMConst.Warfare.FriendFriendhipPointMailText)
                : (ZVMConst.Warfare.GuestUsageMailTitle, ZVMConst.Warfare.GuestUsageMailText);
            Posts.Deliver(other, title, text, timeToThank, card);
        }
    }

    /// <summary>
    /// Find can come back empty for a friend; Lending drops such gaps through OfType.
    /// </summary>
    IEnumerable<IPerson> Friends(Player player) =>
        Lending(server.Feature<Friends>().Rules.Of(player).Friends.Keys.Select(server.People.Find));

    /// <summary>The strangers among them change from day to day.</summary>
    IEnumerable<IPerson> Others(Player player)
    {
        var (ties, guild, day) = (
            server.Feature<Friends>().Rules.Of(player),
            server.People.Guild(player).guildUid,
            ServiceTime.UtcNow.Date.Ticks
        );
        // Guild 0 means none. Without this case everybody without a guild would count as a
        // colleague.
        var colleagues = guild == 0 ? [] : server.People.All.Where(one => one != player && server.People.Guild(one).guildUid == guild);
        // The lowest sum of level distance and 20 times the day's draw comes first: 3 levels off
        // with a draw of 0.1 gives 5 and beats the same level with a draw of 0.5, which gives 10.
        // The ten are taken before the filters below, so fewer may remain.
        var strangers = server
            .People.Companies.OrderBy(one => Math.Abs(one.Level - player.User.m_UserLevel) + (20 * one.Draw("guest", day)))
            .Take(Guests);
        // Distinct is needed because a company can also be a guild colleague. Friends are left out
        // as they have their own list.
        return Lending(
            colleagues.Concat(strangers).Distinct().Where(one => !ties.Friends.ContainsKey(one.Uid) && !ties.Blocked.ContainsKey(one.Uid))
        );
    }

    static IEnumerable<IPerson> Lending(IEnumerable<IPerson?> people) =>
        people.OfType<IPerson>().Where(static one => one.Squad?.GetShipTemplet() is not null);

    WarfareSupporterListData Entry(Player player, IPerson lender) =>
        new()
        {
            commonProfile = People.Card(lender),
            deckData = lender.Squad,
            lastLoginDate = lender.LastVisit,
            lastUsedDate = player.State<LentSquads>().LastUsed.GetValueOrDefault(lender.Uid),
            message = lender.Comment,
            guildData = server.People.Guild(lender),
        };

    /// <summary>When this player last took whose squad along, in UTC.</summary>
    sealed class LentSquads
    {
        public Dictionary<long, DateTime> LastUsed { get; set; } = [];
    }
}
