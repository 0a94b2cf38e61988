using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>Live matches for a place on the ladder: the search, the battle, and what it does to both standings.</summary>
sealed class RankedMatches : Feature
{
    const ZVM_GAME_TYPE Type = ZVM_GAME_TYPE.NGT_PVP_RANK;

    public RankedMatches(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_PVP_GAME_MATCH_REQ>(Search);
        Change<ZVMPacket_PVP_GAME_MATCH_CANCEL_REQ>(Cancel);
    }

    Matches Matches => Server.Feature<Matches>();

    /// <summary>The reply goes first: the match may be made at once.</summary>
    ISerializable? Search(Player player, ZVMPacket_PVP_GAME_MATCH_REQ request)
    {
        RefusedException.Unless(request.gameType == Type, NEC_FAIL_INVALID_REQUEST);
        Server.Feature<Battles>().RefuseWhileFighting(player);
        RefusedException.UnlessOk(Standings.CanPlay(player, Type));
        player.State<RankedSquad>().Index = request.selectDeckIndex;
        RefusedException.UnlessOk(Check(player));
        player.Send(new ZVMPacket_PVP_GAME_MATCH_ACK());
        Server.Feature<Matchmaking>().Begin(player, Type, Open);
        return null;
    }

    /// <summary>Refused once there is a match, or the client would go back to its squad while the battle begins.</summary>
    ZVMPacket_PVP_GAME_MATCH_CANCEL_ACK Cancel(Player player, ZVMPacket_PVP_GAME_MATCH_CANCEL_REQ request)
    {
        RefusedException.Unless(Server.Feature<Matchmaking>().Cancel(player), NEC_FAIL_INVALID_REQUEST);
        return new();
    }

    void Open(Player first, IPerson second)
    {
        List<Player> players = [first, .. second is Player other ? [other] : Array.Empty<Player>()];
        if (Standings.CheckOpen(Type) != NEC_OK || players.Exists(player => Check(player) != NEC_OK || IsFighting(player)))
        {
            players.ForEach(static player => player.Send(new ZVMPacket_PVP_GAME_MATCH_FAIL_NOT()));
            return;
        }

        var game = Matches.NewGame(Type, Standings.Season(Type)?.GetTier(Standings.Of(first, Type).LeagueTierID));
        Teams.ForMatch(game.m_ZVMGameTeamDataA, first, SquadOf(first), Type, Server.People);
        Teams.ForMatch(game.m_ZVMGameTeamDataB, second, SquadOf(second), Type, Server.People);
        Server.Feature<ArenaBans>().Apply(game);
        var battle = Server.Feature<Battles>().Open(new(game, players, Settle));
        players.ForEach(player => player.Send(new ZVMPacket_PVP_GAME_MATCH_COMPLETE_NOT { gameData = game }));
        Server.Feature<CompanyEmoticons>().Greet(battle);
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

    bool IsFighting(Player player) => Server.Feature<Battles>().SeatOf(player) is { Battle.IsDecided: false };

    static ZVM_ERROR_CODE Check(Player player) => ZVMMain.IsValidDeck(player.Sheet.m_ArmyData, SquadOf(player), Type);

    static ZVMDeckIndex SquadOf(IPerson person) => new(ZVM_DECK_TYPE.NDT_PVP, (person as Player)?.Peek<RankedSquad>().Index ?? 0);

    /// <summary>The squad of the running search or match.</summary>
    sealed class RankedSquad
    {
        public byte Index { get; set; }
    }
}
