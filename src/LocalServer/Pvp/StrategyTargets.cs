namespace Veltrane.LocalServer;

/// <summary>Whom a player is offered for strategy matches, and how much of their squads he sees.</summary>
public sealed class StrategyTargets(GameServer server) : Feature(server)
{
    const int Offered = 10;

    public static readonly ZVMDeckIndex DefenceSquad = new(ZVM_DECK_TYPE.NDT_PVP_DEFENCE, 0);

    const ZVM_GAME_TYPE Type = ZVM_GAME_TYPE.NGT_PVP_STRATEGY;

    /// <summary>A person's strength, which is that of the defending squad.</summary>
    public static int PowerOf(IPerson person) => person.Sheet.m_ArmyData.GetArmyAvarageOperationPower(DefenceSquad);

    /// <summary>Within a change: ten others from among those who stand nearest to where the player finds a fair fight.</summary>
    public List<AsyncPvpTarget> Draw(Player player)
    {
        var (list, score) = (player.State<Offer>(), Server.Feature<Matchmaking>().FairScore(player, Type));
        var ranking = Server.Feature<Standings>().Ranking(Type).ToList();
        var near = ranking
            .Index()
            .Where(one => one.Item.Person.Uid != player.Uid)
            .OrderBy(one => Math.Abs(one.Item.State.Score - score))
            .Where(static one => HasSquad(one.Item.Person))
            .Take(ZVMPvpCommonConst.Instance.ASYNC_TARTGET_COUNT_STANDARD_ME)
            .ToArray();
        PerThreadRandom.Instance.Shuffle(near);
        var chosen = near.Take(Offered).OrderByDescending(static one => one.Item.State.Score).ToList();
        list.Uids = chosen.ConvertAll(static one => one.Item.Person.Uid);
        return chosen.ConvertAll(one => Show(one.Item.Person, one.Item.State, one.Index + 1));
    }

    /// <summary>The opponents of the last list, as they stand now.</summary>
    public List<AsyncPvpTarget> Current(Player player)
    {
        var offer = player.Peek<Offer>().Uids;
        return
        [
            .. Server
                .Feature<Standings>()
                .Ranking(Type)
                .Index()
                .Where(one => offer.Contains(one.Item.Person.Uid))
                .Select(one => Show(one.Item.Person, one.Item.State, one.Index + 1)),
        ];
    }

    public static bool IsOffered(Player player, long uid) => player.Peek<Offer>().Uids.Contains(uid);

    /// <summary>A company always has one, which is put together only when somebody looks at it.</summary>
    public static bool HasSquad(IPerson person) =>
        person is Company || ZVMMain.IsValidDeck(person.Sheet.m_ArmyData, DefenceSquad, Type) == ZVM_ERROR_CODE.NEC_OK;

    /// <summary>The higher the tier, the more of its last units a squad hides.</summary>
    public static ZVMAsyncDeckData Veiled(IPerson person, PvpState state)
    {
        var squad = Squads.Opponent(person.Sheet, DefenceSquad);
        var hidden = (Standings.Season(Type)?.GetTier(state.LeagueTierID) as ZVMPvpRankTemplet)?.BlindQuestionMark ?? 0;
        for (var place = squad.units.Count - 1; place >= 0 && hidden > 0; place--)
        {
            if (place != squad.leaderIndex)
            {
                (squad.units[place], squad.operationPower, hidden) = (new(), -1, hidden - 1);
            }
        }

        return squad;
    }

    AsyncPvpTarget Show(IPerson person, PvpState state, int rank)
    {
        var (unit, skin) = person.Face;
        return new()
        {
            userLevel = person.Level,
            userNickName = person.Nickname,
            userFriendCode = person.Uid,
            rank = rank,
            score = state.Score,
            tier = state.LeagueTierID,
            mainUnitId = unit,
            mainUnitSkinId = skin,
            selfieFrameId = person.FrameId,
            asyncDeck = Veiled(person, state),
            guildData = Server.People.Guild(person),
        };
    }

    sealed class Offer
    {
        public List<long> Uids { get; set; } = [];
    }
}
