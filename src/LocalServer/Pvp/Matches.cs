namespace Veltrane.LocalServer;

/// <summary>What all battles of the arena have in common: their rules, and what they bring.</summary>
public sealed class Matches(GameServer server) : Feature(server)
{
    /// <summary>Anything from 1 on lets the first side's ship skills be ready at the start, as the other side's are.</summary>
    const int ReadyShips = 1;

    /// <summary>The teams are the caller's to fill.</summary>
    public ZVMGameData NewGame(ZVM_GAME_TYPE type, PvpTier? tier)
    {
        var game = new ZVMGameData
        {
            m_ZVM_GAME_TYPE = type,
            m_MapID = ZVMMapManager.GetPVPRandomMap(),
            m_TeamASupply = ReadyShips,
            m_ZVMGameStatRateID = tier?.m_GameStatRateID,
        };
        if (Standings.Season(type)?.BattleConditiaon is { } condition)
        {
            game.m_BattleConditionIDs.Add(condition.Key, 1);
        }

        return game;
    }

    /// <summary>Within a change: the live battle opens, and all who are to see it are led there.</summary>
    /// <param name="audience">Who plays and who watches; null for a company.</param>
    public void Begin(ZVMGameData game, IEnumerable<Player?> audience, Action<Seat, ZVMPacket_GAME_END_NOT> settle)
    {
        List<Player> players = [.. audience.OfType<Player>()];
        var battle = Server.Feature<Battles>().Open(new(game, players, settle));
        players.ForEach(player => player.Send(new ZVMPacket_PVP_GAME_MATCH_COMPLETE_NOT { gameData = game }));
        Server.Feature<CompanyEmoticons>().Greet(battle);
    }

    public static PVP_RESULT ResultOf(Seat seat) => ResultOf(seat.Battle, seat.Team);

    static PVP_RESULT ResultOf(HostedBattle battle, ZVM_TEAM_TYPE team) =>
        battle.Runtime.m_WinTeam == ZVM_TEAM_TYPE.NTT_DRAW ? PVP_RESULT.DRAW
        : battle.Runtime.m_WinTeam == team ? PVP_RESULT.WIN
        : PVP_RESULT.LOSE;

    /// <summary>One match as the player sees it, before it counts for the standing.</summary>
    public PvpSingleHistory Record(Player player, ZVMDeckIndex squad, IPerson opponent, ZVMDeckIndex theirs, Seat seat)
    {
        var history = Record(player, squad, opponent, theirs, seat.Battle.Game.m_ZVM_GAME_TYPE);
        Finish(history, seat);
        return history;
    }

    /// <summary>What the battle adds to its record.</summary>
    public static void Finish(PvpSingleHistory history, Seat seat) => Finish(history, seat.Battle, seat.Team);

    /// <param name="own">The team of the one whose history it is.</param>
    public static void Finish(PvpSingleHistory history, HostedBattle battle, ZVM_TEAM_TYPE own)
    {
        var game = battle.Game;
        (history.gameUid, history.idx, history.Result) = (game.m_GameUID, game.m_GameUID, ResultOf(battle, own));
        history.forfeitured = battle.Seats.Any(static one => one.HasGivenUp);
        var other = ZVMGame.IsATeamStaticFunc(own) ? ZVM_TEAM_TYPE.NTT_B1 : ZVM_TEAM_TYPE.NTT_A1;
        foreach (var (squad, team) in new[] { (history.MyDeckData, own), (history.TargetDeckData, other) })
        {
            // Whoever attacks an absent player's squad is free of the bans that hold for it.
            if (squad is not null && ZVMGame.ApplyUpBanByGameType(game, team))
            {
                (squad.unitBanData, squad.unitUpData) = (game.m_dicZVMBanData, game.m_dicZVMUpData);
            }
        }
    }

    /// <summary>Within a change: a match for a place on a ladder counts for standing, history and points.</summary>
    /// <param name="history">Its result, and the opponent's score at the beginning, are known.</param>
    /// <param name="point">Paid out of the points that charge by themselves.</param>
    public ZVMPVPResultDataForClient Count(Player player, PvpSingleHistory history, PvpHistoryList histories, int point)
    {
        var user = player.User;
        history.GainScore = Server.Feature<Standings>().Count(player, history.GameType, history.Result, history.TargetScore);
        histories.Add(history);
        var (paid, left) = ArenaPoints.Turn(player, ZVMMain.IMI_PVP_CHARGE_POINT, point);
        return new()
        {
            result = history.Result,
            myInfo = Standings.Held(user, history.GameType).DeepCopy(),
            history = history.DeepCopy(),
            pvpPoint = paid,
            pvpChargePoint = left,
            pvpPointChargeTime = ServiceTime.FromUtcTime(user.LastPvpPointChargeTimeUTC),
            rankPvpOpen = user.m_RankOpen,
            leaguePvpOpen = user.m_LeagueOpen,
        };
    }

    /// <summary>The same for a match with drafted squads.</summary>
    public PvpSingleHistory Record(Player player, DraftRoom room)
    {
        var own = room.SideOf(player)!;
        var other = room.Other(own);
        var first = new ZVMDeckIndex(ZVM_DECK_TYPE.NDT_PVP, 0);
        var history = Record(player, first, other.Person, first, room.Type);
        (history.MyDeckData, history.TargetDeckData) = (own.Deck, other.Deck);
        (history.myBanUnitIds, history.targetBanUnitIds) = ([.. own.Team.globalBanUnitIdList], [.. other.Team.globalBanUnitIdList]);
        return history;
    }

    /// <inheritdoc cref="Record(Player, ZVMDeckIndex, IPerson, ZVMDeckIndex, Seat)"/>
    public PvpSingleHistory Record(Player player, ZVMDeckIndex squad, IPerson opponent, ZVMDeckIndex theirs, ZVM_GAME_TYPE type)
    {
        var (own, other) = (Server.People.Guild(player), Server.People.Guild(opponent));
        var (before, standing) = (Standings.Of(player, type), Standings.Of(opponent, type));
        return new()
        {
            GameType = type,
            RegdateTick = ServiceTime.UtcNow.Ticks,
            MyUserLevel = player.Level,
            MyTier = before.LeagueTierID,
            MyScore = before.Score,
            MyDeckData = Squads.Opponent(player.Sheet, squad),
            TargetUserLevel = opponent.Level,
            TargetNickName = opponent.Nickname,
            TargetFriendCode = opponent.Uid,
            TargetTier = standing.LeagueTierID,
            TargetScore = standing.Score,
            TargetDeckData = Squads.Opponent(opponent.Sheet, theirs),
            SourceGuildUid = own.guildUid,
            SourceGuildName = own.guildName,
            SourceGuildBadgeId = own.badgeId,
            TargetGuildUid = other.guildUid,
            TargetGuildName = other.guildName,
            TargetGuildBadgeId = other.badgeId,
        };
    }
}
