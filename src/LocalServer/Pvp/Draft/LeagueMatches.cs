/*
 * Runs league matches from the search to the counted result. A matched pair goes to Drafts, which
 * holds the room and calls back into Begin once all choices are made. Begin builds the game from
 * the two drafted sides, and its Settle counts the result when the battle ends. GiveUp is the
 * other way out: it closes the draft and counts a result for both sides at once, with no battle.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>The league: whoever is matched drafts a squad first. Giving up there loses the match, and brings nothing.</summary>
sealed class LeagueMatches : LiveMatches
{
    const ZVM_GAME_TYPE Type = ZVM_GAME_TYPE.NGT_PVP_LEAGUE;

    public LeagueMatches(GameServer server)
        : base(server, Type)
    {
        Change<ZVMPacket_LEAGUE_PVP_MATCH_REQ>((player, _) => BeginSearch(player, new ZVMPacket_LEAGUE_PVP_MATCH_ACK()));
        Change<ZVMPacket_LEAGUE_PVP_MATCH_CANCEL_REQ>((player, _) => Cancel<ZVMPacket_LEAGUE_PVP_MATCH_CANCEL_ACK>(player));
        Change<ZVMPacket_LEAGUE_PVP_GIVEUP_REQ>(GiveUp);
    }

    Drafts Drafts => Server.Feature<Drafts>();

    /// <summary>
    /// The first refusal wins: the standing, then the opening hours, then whether the player can
    /// draft at all.
    /// </summary>
    protected override ZVM_ERROR_CODE Check(Player player) =>
        Standings.CanPlay(player, Type) is not NEC_OK and var closed ? closed
        : !ZVMPvpCommonConst.Instance.LeaguePvp.IsValidTime(ServiceTime.Now) ? NEC_FAIL_DRAFT_PVP_INVALID_TIME
        : Drafts.Check(player);

    protected override ISerializable NoMatch(ZVM_ERROR_CODE reason) => new ZVMPacket_LEAGUE_PVP_MATCH_FAIL_NOT { errorCode = reason };

    /// <summary>Who begins is drawn.</summary>
    protected override void Open(Player first, IPerson second)
    {
        var isFirst = PerThreadRandom.Instance.Next(2) == 0;
        Drafts.Open(isFirst ? new(Type, first, second, Begin) : new(Type, second, first, Begin));
    }

    void Begin(DraftRoom room)
    {
        // Side A alone sets the tier, even if B stands in another.
        var game = Matches.NewGame(Type, Standings.Season(Type)?.GetTier(Standings.Of(room.A.Person, Type).LeagueTierID));
        Teams.FromDraft(game.m_ZVMGameTeamDataA, room.A, Type, Server.People);
        Teams.FromDraft(game.m_ZVMGameTeamDataB, room.B, Type, Server.People);
        Matches.Begin(game, room.Audience, Settle);

        // Finish goes before Count, because Count picks the points by the result in the history.
        void Settle(Seat seat, ZVMPacket_GAME_END_NOT notice)
        {
            var history = Record(room, seat.Player);
            Matches.Finish(history, seat);
            notice.pvpResultData = Count(seat.Player, history, ZVMPvpCommonConst.Instance.LEAGUE_PVP_LOSE_POINT);
        }
    }

    ISerializable? GiveUp(Player player, ZVMPacket_LEAGUE_PVP_GIVEUP_REQ request)
    {
        var room = Drafts.Of(player);
        // The type is checked too, since Drafts.Of also finds friendly drafts.
        RefusedException.Unless(room is { Type: Type, CanBeLeft: true }, NEC_FAIL_DRAFT_PVP_INVALID_STATE);
        Drafts.Close(room);
        player.Send(new ZVMPacket_LEAGUE_PVP_GIVEUP_ACK());
        // A side without a player is dropped here, so against a company only the one who gives up
        // is counted.
        foreach (var one in room.Sides.Select(static side => side.Player).OfType<Player>())
        {
            var history = Record(room, one);
            (history.Result, history.forfeitured) = (one == player ? PVP_RESULT.LOSE : PVP_RESULT.WIN, true);
            var notice = Battles.EndNotice(hasWon: one != player, hasGivenUp: one == player);
            // The zero reaches only the loser: the other's result is WIN, for which Count takes
            // the full win points.
            notice.pvpResultData = Count(one, history, pointsForDefeat: 0);
            one.Send(notice);
        }

        return null;
    }

    /// <summary>
    /// The player must be one of the two sides, as a watcher has none.
    /// </summary>
    PvpSingleHistory Record(DraftRoom room, Player player)
    {
        var history = Matches.Record(player, room);
        // As it was before the match: the other side may have been counted already.
        history.TargetScore = room.Other(room.SideOf(player)!).Team.userProfileData.leaguePvpData.score;
        return history;
    }

    /// <summary>
    /// Anything but a win brings pointsForDefeat. A match given up in the draft counts as played
    /// for the mission, too.
    /// </summary>
    ZVMPVPResultDataForClient Count(Player player, PvpSingleHistory history, int pointsForDefeat)
    {
        player.Report(ZVM_MISSION_COND.PVP_PLAY_LEAGUE);
        return Matches.Count(
            player,
            history,
            player.User.m_LeaguePvpHistory,
            history.Result == PVP_RESULT.WIN ? ZVMPvpCommonConst.Instance.LEAGUE_PVP_WIN_POINT : pointsForDefeat
        );
    }
}
