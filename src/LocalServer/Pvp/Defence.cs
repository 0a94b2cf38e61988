namespace Veltrane.LocalServer;

/// <summary>
/// Attacks on a player's defence squad, which bring history, a small change of the score, and the right to revenge. Other players fight
/// theirs. Besides, while the player is away, one to three companies a day attack: that is reckoned at the next visit, not fought.
/// </summary>
public sealed class Defence : Feature
{
    const ZVM_GAME_TYPE Type = ZVM_GAME_TYPE.NGT_PVP_STRATEGY;
    const int MostPerDay = 3;

    /// <summary>The longest absence for which attacks are made up.</summary>
    const int MostDays = 7;
    const int MostRemembered = 20;
    const int Attackers = 8;

    /// <summary>The odds of a side that is ten levels higher: it wins nine of ten.</summary>
    const double OddsOfTenLevels = 9;

    public Defence(GameServer server)
        : base(server) => Answer<ZVMPacket_REVENGE_PVP_TARGET_LIST_REQ>(List);

    public static bool CanRevenge(Player player, long attacker) =>
        player.Peek<Attacks>().List.Exists(attack => attack.Attacker == attacker && !attack.IsAvenged);

    /// <summary>Notes the revenge for an attack. There is only one for each, however it ends.</summary>
    public static void TakeRevenge(Player player, long attacker, PVP_RESULT result)
    {
        if (player.State<Attacks>().List.Find(attack => attack.Attacker == attacker && !attack.IsAvenged) is { } attack)
        {
            (attack.IsAvenged, attack.Revenge) = (true, result);
        }
    }

    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply)
    {
        var (attacks, now) = (player.State<Attacks>(), ServiceTime.UtcNow);
        var since = attacks.ReckonedUntil;
        attacks.ReckonedUntil = now;
        if (since == default || Standings.CheckOpen(Type) != ZVM_ERROR_CODE.NEC_OK || !StrategyTargets.HasSquad(player))
        {
            return;
        }

        var near = Near(player);
        for (var day = Later(since, now.AddDays(-MostDays)).Date; day <= now; day = day.AddDays(1))
        {
            var drawn = new Random((int)(player.Uid + (day.Ticks / TimeSpan.TicksPerDay)));
            for (var left = drawn.Next(1, MostPerDay + 1); left > 0; left--)
            {
                var when = day.AddMinutes(drawn.Next(24 * 60));
                var luck = drawn.NextDouble();
                if (when > since && when <= now)
                {
                    BeAttacked(player, near[drawn.Next(near.Count)], when, luck);
                }
            }
        }

        if (player.User.m_AsyncPvpHistory.GetData(0)?.RegdateTick > since.Ticks)
        {
            Server.Feature<Standings>().Place(player, Type);
        }
    }

    /// <summary>Attacks are made up only for the time in which the player is away, which begins now.</summary>
    public override void OnLeft(Player player) => Server.Changes.Make(() => player.State<Attacks>().ReckonedUntil = ServiceTime.UtcNow);

    static DateTime Later(DateTime one, DateTime other) => one > other ? one : other;

    /// <summary>The companies that may attack the player: those with the nearest scores.</summary>
    public IReadOnlyList<Company> Near(Player player)
    {
        var score = Standings.Of(player, Type).Score;
        return [.. Server.People.Companies.OrderBy(one => Math.Abs(Standings.Of(one, Type).Score - score)).Take(Attackers)];
    }

    /// <param name="luck">From 0 for the defender to 1 for the attacker.</param>
    public void BeAttacked(Player player, Company attacker, DateTime when, double luck)
    {
        var lead = LevelOf(player) - LevelOf(attacker);
        var result = luck < 1 / (1 + Math.Pow(OddsOfTenLevels, -lead / 10)) ? PVP_RESULT.WIN : PVP_RESULT.LOSE;
        var history = Server.Feature<Matches>().Record(player, StrategyTargets.DefenceSquad, attacker, StrategyTargets.DefenceSquad, Type);
        (history.gameUid, history.idx) = (-when.Ticks, -when.Ticks);
        (history.RegdateTick, history.Result) = (when.Ticks, result);
        Count(player, history);
        Remember(player, attacker, result);
    }

    /// <summary>
    /// Within a change: another player has fought the squad. One who is here learns of the new score at once, and of the rest when he opens
    /// the list of attackers, and at the next sign-in.
    /// </summary>
    /// <param name="squad">The attacker's.</param>
    public void BeFought(Player player, Seat attacker, ZVMDeckIndex squad)
    {
        var type = attacker.Battle.Game.m_ZVM_GAME_TYPE;
        var history = Server.Feature<Matches>().Record(player, StrategyTargets.DefenceSquad, attacker.Player, squad, type);
        Matches.Finish(history, attacker.Battle, ZVM_TEAM_TYPE.NTT_B1);
        Count(player, history);
        // A revenge settles the matter.
        if (type != ZVM_GAME_TYPE.NGT_PVP_STRATEGY_REVENGE)
        {
            Remember(player, attacker.Player, history.Result);
        }

        Server.Feature<Standings>().Place(player, Type);
        player.Send(new ZVMPacket_STRATEGY_PVP_REFRESH_NOT { data = player.User.m_AsyncData });
    }

    static void Count(Player player, PvpSingleHistory history)
    {
        history.GainScore = Standings.Defend(player, Type, history.Result);
        player.User.m_AsyncPvpHistory.Add(history);
    }

    static void Remember(Player player, IPerson attacker, PVP_RESULT result)
    {
        var attacks = player.State<Attacks>().List;
        attacks.Insert(0, new() { Attacker = attacker.Uid, Result = result });
        attacks.RemoveRange(Math.Min(attacks.Count, MostRemembered), Math.Max(0, attacks.Count - MostRemembered));
    }

    static double LevelOf(IPerson person)
    {
        var army = person.Sheet.m_ArmyData;
        return army.GetDeckData(StrategyTargets.DefenceSquad)!
            .GetUnits(army)
            .OfType<ZVMUnitData>()
            .Average(static unit => unit.m_UnitLevel);
    }

    ZVMPacket_REVENGE_PVP_TARGET_LIST_ACK List(Player player, ZVMPacket_REVENGE_PVP_TARGET_LIST_REQ request)
    {
        var ranking = Server.Feature<Standings>().Ranking(Type).Index().ToDictionary(static one => one.Item.Person.Uid);
        return new()
        {
            targetList =
            [
                .. player
                    .Peek<Attacks>()
                    .List.GroupBy(static attack => attack.Attacker)
                    // Of several attacks, the one that can still be avenged.
                    .Select(static all => all.FirstOrDefault(static attack => !attack.IsAvenged) ?? all.First())
                    .Where(attack => ranking.ContainsKey(attack.Attacker))
                    .Select(attack => Show(attack, ranking[attack.Attacker].Item, ranking[attack.Attacker].Index + 1)),
            ],
        };
    }

    RevengePvpTarget Show(Attack attack, (IPerson Person, PvpState State) one, int rank)
    {
        var (unit, skin) = one.Person.Face;
        return new()
        {
            userLevel = one.Person.Level,
            userNickName = one.Person.Nickname,
            userFriendCode = one.Person.Uid,
            rank = rank,
            score = one.State.Score,
            tier = one.State.LeagueTierID,
            mainUnitId = unit,
            mainUnitSkinId = skin,
            selfieFrameId = one.Person.FrameId,
            revengeAble = !attack.IsAvenged,
            result = attack.IsAvenged ? attack.Revenge : attack.Result,
            asyncDeck = StrategyTargets.Veiled(one.Person, one.State),
            guildData = Server.People.Guild(one.Person),
        };
    }

    sealed class Attacks
    {
        public DateTime ReckonedUntil { get; set; }

        /// <summary>The latest first.</summary>
        public List<Attack> List { get; set; } = [];
    }

    sealed class Attack
    {
        public long Attacker { get; set; }

        /// <summary>For the defender.</summary>
        public PVP_RESULT Result { get; set; }

        public bool IsAvenged { get; set; }

        public PVP_RESULT Revenge { get; set; }
    }
}
