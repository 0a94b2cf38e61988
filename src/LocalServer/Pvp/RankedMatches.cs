using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>Live matches for a place on the ladder: the search, the battle, and what it does to both standings.</summary>
sealed class RankedMatches : LiveMatches
{
    const ZVM_GAME_TYPE Type = ZVM_GAME_TYPE.NGT_PVP_RANK;

    public RankedMatches(GameServer server)
        : base(server, Type)
    {
        Change<ZVMPacket_PVP_GAME_MATCH_REQ>(Search);
        Change<ZVMPacket_PVP_GAME_MATCH_CANCEL_REQ>((player, _) => Cancel<ZVMPacket_PVP_GAME_MATCH_CANCEL_ACK>(player));
    }

    protected override ZVM_ERROR_CODE Check(Player player) =>
        Standings.CanPlay(player, Type) is not NEC_OK and var closed
            ? closed
            : ZVMMain.IsValidDeck(player.Sheet.m_ArmyData, SquadOf(player), Type);

    protected override ISerializable NoMatch(ZVM_ERROR_CODE reason) => new ZVMPacket_PVP_GAME_MATCH_FAIL_NOT { errorCode = reason };

    protected override void Open(Player first, IPerson second)
    {
        var game = Matches.NewGame(Type, Standings.Season(Type)?.GetTier(Standings.Of(first, Type).LeagueTierID));
        Teams.ForMatch(game.m_ZVMGameTeamDataA, first, SquadOf(first), Type, Server.People);
        Teams.ForMatch(game.m_ZVMGameTeamDataB, second, SquadOf(second), Type, Server.People);
        Server.Feature<ArenaBans>().Apply(game);
        Matches.Begin(game, [first, second as Player], Settle);
    }

    ISerializable? Search(Player player, ZVMPacket_PVP_GAME_MATCH_REQ request)
    {
        RefusedException.Unless(request.gameType == Type, NEC_FAIL_INVALID_REQUEST);
        player.State<RankedSquad>().Index = request.selectDeckIndex;
        return BeginSearch(player, new ZVMPacket_PVP_GAME_MATCH_ACK());
    }

    void Settle(Seat seat, ZVMPacket_GAME_END_NOT notice)
    {
        var (player, game) = (seat.Player, seat.Battle.Game);
        var theirs = seat.Team == ZVM_TEAM_TYPE.NTT_A1 ? game.m_ZVMGameTeamDataB : game.m_ZVMGameTeamDataA;
        var (result, squad) = (Matches.ResultOf(seat), SquadOf(player));
        var opponent = Server.People.Find(theirs.m_user_uid)!;
        var history = Matches.Record(player, squad, opponent, SquadOf(opponent), seat);
        history.TargetScore = theirs.m_Score;
        var (won, rules) = (result == PVP_RESULT.WIN, ZVMPvpCommonConst.Instance);
        player.Report(ZVM_MISSION_COND.PVP_PLAY_RANK);
        player.Report(won ? ZVM_MISSION_COND.PVP_CLEAR_RANK : ZVM_MISSION_COND.PVP_DEFEATED_RANK);
        notice.deckIndex = squad;
        notice.pvpResultData = Matches.Count(
            player,
            history,
            player.User.m_SyncPvpHistory,
            won ? rules.RANK_PVP_WIN_POINT : rules.RANK_PVP_LOSE_POINT
        );
    }

    static ZVMDeckIndex SquadOf(IPerson person) => new(ZVM_DECK_TYPE.NDT_PVP, (person as Player)?.Peek<RankedSquad>().Index ?? 0);

    /// <summary>The squad of the running search or match.</summary>
    sealed class RankedSquad
    {
        public byte Index { get; set; }
    }
}
