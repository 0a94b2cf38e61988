/*
 * Lets a player call at other people's offices, by uid or at random, and sends a list of guests
 * after joining. HasOffice decides throughout who can be visited and is also handed to
 * server.People. Both kinds of visit end in StateOf, which builds the view of the host's office.
 * Random visits are remembered per player in SeenOffices, so that the same office does not come up
 * again soon.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>Calls at other people's offices, and guests in the player's own.</summary>
sealed class Visits : Feature
{
    const int Guests = 12;

    public Visits(GameServer server)
        : base(server)
    {
        server.People.HasOffice = HasOffice;
        Answer<ZVMPacket_OFFICE_STATE_REQ>(Visit);
        Change<ZVMPacket_OFFICE_RANDOM_VISIT_REQ>(VisitAnybody);
    }

    /// <summary>Friends come first, then others, who change from day to day.</summary>
    public override void OnJoined(Player player)
    {
        // The day goes into the key by which strangers are sorted, together with the player's uid,
        // so the order depends on both.
        var (ties, today) = (Server.Feature<Friends>().Rules.Of(player), ServiceTime.Now.DayOfYear);
        var strangers = Server
            .People.Companies.Where(one => ties.IsStranger(one.Uid))
            .OrderBy(one => one.Draw("guest", player.Uid + today));
        // Friends who cannot be found drop out. Five friends leave seven places to strangers, and
        // twelve or more leave none.
        player.Send(
            new ZVMPacket_OFFICE_GUEST_LIST_NOT
            {
                guestList =
                [
                    .. ties
                        .Friends.Keys.Select(Server.People.Find)
                        .OfType<IPerson>()
                        .Concat(strangers)
                        .Take(Guests)
                        .Select(guest => new ZVMUserProfileData
                        {
                            commonProfile = People.Card(guest),
                            friendIntro = guest.Comment,
                            guildData = Server.People.Guild(guest),
                            hasOffice = HasOffice(guest),
                        }),
                ],
            }
        );
    }

    /// <summary>
    /// A player needs the office unlocked and at least one room. For anybody else only the level
    /// conditions on the office count: with a required level of 20, level 19 has none and level 20
    /// has one. Without such a condition everybody has one.
    /// </summary>
    static bool HasOffice(IPerson person) =>
        person is Player player
            ? player.HasOpened(ContentsType.OFFICE) && player.Sheet.OfficeData.Rooms.Count > 0
            : ZVMTempletContainer<ZVMContentUnlockTemplet>.Values.All(lockUp =>
                lockUp.m_eContentsType != ContentsType.OFFICE
                || lockUp.m_UnlockInfo.eReqType != STAGE_UNLOCK_REQ_TYPE.SURT_PLAYER_LEVEL
                || lockUp.m_UnlockInfo.reqValue <= person.Level
            );

    ZVMPacket_OFFICE_STATE_ACK Visit(Player player, ZVMPacket_OFFICE_STATE_REQ request)
    {
        // The player's own office is not visited this way.
        RefusedException.Unless(request.userUid != player.Uid, NEC_FAIL_OFFICE_FAIL);
        var host = Server.People.Find(request.userUid);
        RefusedException.Unless(host is not null && HasOffice(host), NEC_FAIL_OFFICE_PROFILE_NOT_FOUND);
        return new() { userUid = host.Uid, officeState = StateOf(host) };
    }

    /// <summary>Leads to a random office, but to none that the player has seen lately or whose owner he has blocked.</summary>
    ZVMPacket_OFFICE_RANDOM_VISIT_ACK VisitAnybody(Player player, ZVMPacket_OFFICE_RANDOM_VISIT_REQ request)
    {
        var (seen, blocked) = (player.State<SeenOffices>(), Server.Feature<Friends>().Rules.Of(player).Blocked);
        var hosts = Server
            .People.All.Where(host => host != player && HasOffice(host) && !blocked.ContainsKey(host.Uid) && !seen.Last.Contains(host.Uid))
            .ToList();
        RefusedException.Unless(hosts.Count > 0, NEC_FAIL_OFFICE_NO_VISITOR_AVAILABLE);
        // The upper bound is exclusive, so the index stays within the list, which the check above
        // has shown not to be empty.
        var host = hosts[ZVMRandom.Range(0, hosts.Count)];
        seen.Add(host.Uid);
        return new() { officeState = StateOf(host) };
    }

    static ZVMOfficeState StateOf(IPerson host)
    {
        if (host is Company company)
        {
            return CompanyHouse.Of(company);
        }

        // Fill writes the host's sections and rooms into a fresh state, from which the parts of
        // the reply are taken. Of the units only those living in these rooms are sent, with just
        // their ids and skin.
        var (mine, army) = (new ZVMMyOfficeState(), host.Sheet.m_ArmyData);
        host.Sheet.OfficeData.Fill(mine);
        return new()
        {
            commonProfile = People.Card(host),
            openedSectionIds = mine.openedSectionIds,
            rooms = mine.rooms,
            units =
            [
                .. mine
                    .rooms.SelectMany(static room => room.unitUids)
                    .Select(army.GetUnitOrTrophyFromUID)
                    .OfType<ZVMUnitData>()
                    .Select(static unit => new ZVMOfficeUnitData
                    {
                        unitUid = unit.m_UnitUID,
                        unitId = unit.m_UnitID,
                        skinId = unit.m_SkinID,
                    }),
            ],
        };
    }

    sealed class SeenOffices
    {
        const int Remembered = 30;

        public List<long> Last { get; set; } = [];

        /// <summary>
        /// The newest comes first and the list stays at 30: with 30 remembered, another visit
        /// pushes out the oldest, whose office can then be drawn again.
        /// </summary>
        public void Add(long uid) => Last = [uid, .. Last.Take(Remembered - 1)];
    }
}
