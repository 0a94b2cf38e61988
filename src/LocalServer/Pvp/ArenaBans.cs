using static Veltrane.Model.ZVM_ERROR_CODE;
using static Veltrane.Model.ZVMPvpCommonConst;

namespace Veltrane.LocalServer;

/// <summary>
/// Who is held back in the arena this week, and who is favoured. Part of it changes by itself, part is voted for the week before, by players
/// and made-up companies alike.
/// </summary>
public sealed class ArenaBans : Feature
{
    const int RestedUnits = 5;
    const int RestedShips = 2;
    const int RestedOperators = 1;
    const int FavouredUnits = 5;
    const int VotedUnits = 3;
    const int VotedShips = 1;
    const int VotedOperators = 1;
    const byte Level = 1;

    public ArenaBans(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_PVP_CASTING_VOTE_UNIT_REQ>(
            (player, request) =>
                new ZVMPacket_PVP_CASTING_VOTE_UNIT_ACK
                {
                    pvpCastingVoteData = Vote(player, request.unitIdList, static votes => votes.unitIdList),
                }
        );
        Change<ZVMPacket_PVP_CASTING_VOTE_SHIP_REQ>(
            (player, request) =>
                new ZVMPacket_PVP_CASTING_VOTE_SHIP_ACK
                {
                    pvpCastingVoteData = Vote(player, request.shipIdList, static votes => votes.shipIdList),
                }
        );
        Change<ZVMPacket_PVP_CASTING_VOTE_OPERATOR_REQ>(
            (player, request) =>
                new ZVMPacket_PVP_CASTING_VOTE_OPERATOR_ACK
                {
                    pvpCastingVoteData = Vote(player, request.operatorIdList, static votes => votes.operatorIdList),
                }
        );
    }

    static DateTime ThisWeek => WeeklyReset.CalcLastReset(ServiceTime.Now, DayOfWeek.Monday);

    /// <summary>At the beginning of each week all who are here learn of the new lists.</summary>
    public override DateTime NextDue =>
        Server.State<ArenaWeek>().Start == default ? ServiceTime.UtcNow : ServiceTime.ToUtcTime(Server.State<ArenaWeek>().Start.AddDays(7));

    public override void OnDue(DateTime due)
    {
        var week = Server.State<ArenaWeek>();
        var (start, isFirst) = (ThisWeek, week.Start == default);
        (week.Chosen, week.Start) = (Count(start), start);
        foreach (var player in isFirst ? [] : Server.Players.Online)
        {
            player.Send(new ZVMPacket_PVP_BAN_LIST_UPDATED_NOT { pvpBanResult = Current });
        }
    }

    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply)
    {
        reply.pvpBanResult = Current;
        reply.pvpCastingVoteData = VotesOf(player).Cast.DeepCopy();
    }

    /// <summary>Casts all votes of a player, for whoever comes first on the lists. To be called within a change.</summary>
    public void CastAll(Player player)
    {
        var (cast, lists) = (VotesOf(player).Cast, Current);
        cast.unitIdList = [.. Units.Except(lists.unitFinalBanList.Keys).Take(MAX_CASTING_BAN_CNT)];
        cast.shipIdList = [.. Ships.Except(lists.shipFinalBanList.Keys).Take(MAX_CASTING_BAN_CNT)];
        cast.operatorIdList = [.. Operators.Except(lists.operatorFinalBanList.Keys).Take(MAX_CASTING_BAN_CNT)];
    }

    /// <summary>Applies the bans to a match whose teams are filled. With a beginner in it, nobody is banned.</summary>
    public void Apply(ZVMGameData game)
    {
        if (PvpState.IsBanPossibleScore(Math.Min(game.m_ZVMGameTeamDataA.m_Score, game.m_ZVMGameTeamDataB.m_Score)))
        {
            ApplyToAnybody(game);
        }
        else
        {
            game.m_dicZVMUpData = Current.unitUpList;
        }
    }

    /// <summary>Applies the bans to a match between two sides that have both asked for them.</summary>
    public void ApplyToAnybody(ZVMGameData game)
    {
        var lists = Current;
        game.m_dicZVMUpData = lists.unitUpList;
        (game.m_dicZVMBanData, game.m_dicZVMBanShipData) = (lists.unitFinalBanList, lists.shipFinalBanList);
        game.m_dicZVMBanOperatorData = lists.operatorFinalBanList;
    }

    static IEnumerable<int> Units => Playable(ZVM_UNIT_TYPE.NUT_NORMAL).Select(static unit => unit.m_UnitID);

    static IEnumerable<int> Ships => Playable(ZVM_UNIT_TYPE.NUT_SHIP).Select(static ship => ship.m_ShipGroupID).Distinct();

    static IEnumerable<int> Operators => Playable(ZVM_UNIT_TYPE.NUT_OPERATOR).Select(static one => one.m_UnitID);

    public ZVMPvpBanResult Current
    {
        get
        {
            var chosen = Server.State<ArenaWeek>().Chosen;
            var week = ThisWeek.Ticks;
            var units = Drawn(Units, week).ToList();
            var (restedUnits, restedShips) = (units.Take(RestedUnits), Drawn(Ships, week).Take(RestedShips));
            var restedOperators = Drawn(Operators, week).Take(RestedOperators);
            return new()
            {
                unitBanList = Held(restedUnits),
                shipBanList = HeldShips(restedShips),
                operatorBanList = HeldOperators(restedOperators),
                unitCastingBanList = Held(chosen.unitIdList),
                shipCastingBanList = HeldShips(chosen.shipIdList),
                operatorCastingBanList = HeldOperators(chosen.operatorIdList),
                unitFinalBanList = Held(restedUnits.Union(chosen.unitIdList)),
                shipFinalBanList = HeldShips(restedShips.Union(chosen.shipIdList)),
                operatorFinalBanList = HeldOperators(restedOperators.Union(chosen.operatorIdList)),
                unitUpList = units
                    .Skip(RestedUnits)
                    .Except(chosen.unitIdList)
                    .Take(FavouredUnits)
                    .ToDictionary(static id => id, static id => new ZVMUnitUpData { unitId = id, upLevel = Level }),
            };
        }
    }

    /// <summary>The votes of the week before. Each made-up company has one of every kind, for anybody.</summary>
    PvpCastingVoteData Count(DateTime start)
    {
        var last = start.AddDays(-7);
        var cast = Server.Players.All.Select(static player => player.Peek<CastVotes>()).Where(votes => votes.Week == last).ToList();
        return new()
        {
            unitIdList = Most(Units, VotedUnits, votes => votes.unitIdList),
            shipIdList = Most(Ships, VotedShips, votes => votes.shipIdList),
            operatorIdList = Most(Operators, VotedOperators, votes => votes.operatorIdList),
        };

        List<int> Most(IEnumerable<int> all, int count, Func<PvpCastingVoteData, List<int>> kind)
        {
            var ids = all.ToList();
            var votes = cast.SelectMany(one => kind(one.Cast))
                .Concat(Server.People.Companies.Select(company => company.Pick("vote", ids, last.Ticks)));
            return
            [
                .. votes
                    .CountBy(static id => id)
                    .OrderByDescending(static one => one.Value)
                    .ThenBy(static one => one.Key)
                    .Take(count)
                    .Select(static one => one.Key),
            ];
        }
    }

    PvpCastingVoteData Vote(Player player, List<int> wanted, Func<PvpCastingVoteData, List<int>> kind)
    {
        RefusedException.Unless(ZVMOpenTagManager.IsSystemOpened(SystemOpenTagType.PVP_CASTING_BAN), NEC_FAIL_INVALID_REQUEST);
        RefusedException.UnlessOk(Standings.CheckOpen(ZVM_GAME_TYPE.NGT_PVP_RANK));
        // An empty list takes the votes back.
        RefusedException.Unless(
            wanted.Count <= MAX_CASTING_BAN_CNT && wanted.Distinct().Count() == wanted.Count && !wanted.Except(kind(Eligible())).Any(),
            NEC_FAIL_INVALID_REQUEST
        );
        var cast = VotesOf(player).Cast;
        var list = kind(cast);
        list.Clear();
        list.AddRange(wanted);
        return cast.DeepCopy();
    }

    /// <summary>All who can be voted for. Those whose ban can get no stronger are left out.</summary>
    PvpCastingVoteData Eligible()
    {
        var lists = Current;
        return new()
        {
            unitIdList = [.. Units.Where(id => lists.unitFinalBanList.GetValueOrDefault(id)?.m_BanLevel is not >= HeldBanLevel)],
            shipIdList = [.. Ships.Where(id => lists.shipFinalBanList.GetValueOrDefault(id)?.m_BanLevel is not >= HeldBanLevel)],
            operatorIdList =
            [
                .. Operators.Where(id => lists.operatorFinalBanList.GetValueOrDefault(id)?.m_BanLevel is not >= HeldBanLevel),
            ],
        };
    }

    /// <summary>The player's votes of this week. Those of the last are dropped.</summary>
    static CastVotes VotesOf(Player player)
    {
        var votes = player.State<CastVotes>();
        (votes.Cast, votes.Week) = votes.Week == ThisWeek ? (votes.Cast, votes.Week) : (new(), ThisWeek);
        return votes;
    }

    static IEnumerable<ZVMUnitTempletBase> Playable(ZVM_UNIT_TYPE type) =>
        ZVMTempletContainer<ZVMUnitTempletBase>.Values.Where(unit =>
            unit.m_ZVM_UNIT_TYPE == type && !unit.IsTrophy() && NewUnits.IsPlayable(unit)
        );

    /// <summary>The ids in a random order, which stays the same all week.</summary>
    static IEnumerable<int> Drawn(IEnumerable<int> all, long week)
    {
        var ids = all.Order().ToArray();
        new Random((int)(week / TimeSpan.TicksPerDay)).Shuffle(ids);
        return ids;
    }

    static Dictionary<int, ZVMBanData> Held(IEnumerable<int> ids) =>
        ids.ToDictionary(static id => id, static id => new ZVMBanData { m_UnitID = id, m_BanLevel = Level });

    static Dictionary<int, ZVMBanShipData> HeldShips(IEnumerable<int> ids) =>
        ids.ToDictionary(static id => id, static id => new ZVMBanShipData { m_ShipGroupID = id, m_BanLevel = Level });

    static Dictionary<int, ZVMBanOperatorData> HeldOperators(IEnumerable<int> ids) =>
        ids.ToDictionary(static id => id, static id => new ZVMBanOperatorData { m_OperatorID = id, m_BanLevel = Level });

    sealed class ArenaWeek
    {
        /// <summary>Service time.</summary>
        public DateTime Start { get; set; }

        public PvpCastingVoteData Chosen { get; set; } = new();
    }

    sealed class CastVotes
    {
        public DateTime Week { get; set; }

        public PvpCastingVoteData Cast { get; set; } = new();
    }
}
