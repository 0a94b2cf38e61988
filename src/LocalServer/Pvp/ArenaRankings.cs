namespace Veltrane.LocalServer;

/// <summary>Who is best in the arena, in each of its three modes.</summary>
sealed class ArenaRankings : Feature
{
    const int Podium = 3;

    public ArenaRankings(GameServer server)
        : base(server)
    {
        Answer<ZVMPacket_PVP_RANK_LIST_REQ>(
            (player, request) =>
                new ZVMPacket_PVP_RANK_LIST_ACK
                {
                    rankType = request.rankType,
                    userProfileDataList = List(player, ZVM_GAME_TYPE.NGT_PVP_RANK, request.rankType, request.isAll),
                }
        );
        Answer<ZVMPacket_ASYNC_PVP_RANK_LIST_REQ>(
            (player, request) =>
                new ZVMPacket_ASYNC_PVP_RANK_LIST_ACK
                {
                    rankType = request.rankType,
                    isAll = request.isAll,
                    userProfileDataList = List(player, ZVM_GAME_TYPE.NGT_ASYNC_PVP, request.rankType, request.isAll),
                }
        );
        Answer<ZVMPacket_LEAGUE_PVP_RANK_LIST_REQ>(
            (player, request) =>
                new ZVMPacket_LEAGUE_PVP_RANK_LIST_ACK
                {
                    rankType = request.rankType,
                    list = List(player, ZVM_GAME_TYPE.NGT_PVP_LEAGUE, request.rankType, request.range == LeaderBoardRangeType.ALL),
                }
        );
        Answer<ZVMPacket_LEAGUE_PVP_WEEKLY_RANKER_REQ>(
            (_, _) => new ZVMPacket_LEAGUE_PVP_WEEKLY_RANKER_ACK { userProfileData = [.. Best(ZVM_GAME_TYPE.NGT_PVP_LEAGUE).Take(Podium)] }
        );
    }

    /// <param name="isWhole">Otherwise the short one that a tab opens with.</param>
    List<ZVMUserSimpleProfileData> List(Player player, ZVM_GAME_TYPE type, RANK_TYPE kind, bool isWhole)
    {
        var emblem = EmblemOf(Standings.Of(player, type), type);
        var (people, ranking) = (Server.People, Server.Feature<Standings>().Ranking(type));
        var chosen = kind switch
        {
            RANK_TYPE.ALL => ranking,
            RANK_TYPE.FRIEND => ranking.Where(one =>
                one.Person.Uid == player.Uid || Server.Feature<Friends>().Rules.Of(player).Friends.ContainsKey(one.Person.Uid)
            ),
            RANK_TYPE.MY_LEAGUE => ranking.Where(one => EmblemOf(one.State, type) == emblem),
            _ => throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_INVALID_REQUEST),
        };
        var rules = ZVMPvpCommonConst.Instance;
        var most =
            !isWhole ? rules.RANK_SIMPLE_COUNT
            : kind == RANK_TYPE.ALL ? rules.ALL_RANK_LIST_MAX_COUNT
            : rules.LEAGUE_RANK_LIST_MAX_COUNT;
        return
        [
            .. chosen
                .Take(most)
                .Select(one =>
                {
                    var line = people.SimpleProfile(one.Person);
                    (line.pvpScore, line.pvpTier) = (one.State.Score, one.State.LeagueTierID);
                    return line;
                }),
        ];
    }

    IEnumerable<ZVMUserProfileData> Best(ZVM_GAME_TYPE type) =>
        Server.Feature<Standings>().Ranking(type).Select(one => Server.Feature<Profiles>().Page(one.Person));

    static LEAGUE_TIER_ICON? EmblemOf(PvpState state, ZVM_GAME_TYPE type) =>
        Standings.Season(type)?.GetTier(state.LeagueTierID)?.LeagueTierIcon;
}
