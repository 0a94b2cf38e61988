/*
 * Builds the leaderboards anew for each request, from players' records and from computed results
 * of made-up companies. ResultsOf picks how a board scores one person, Server.People.Ranked puts
 * everybody in order, List cuts off the upper end and finds the asking player's place, and Lines
 * turns the entries into the packet's own type. The ranking of a single boss group goes through
 * Hunters instead of Of. Other features can use Of and PlaceAmongHunters to get places without a
 * packet.
 */
using static Veltrane.Model.LeaderBoardType;

namespace Veltrane.LocalServer;

/// <summary>Who is best at what all companies are compared by. Nothing is kept here: it follows from everybody's own records.</summary>
public sealed class Rankings : Feature
{
    /// <summary>
    /// The number of lines in a reply unless the client asks for all.
    /// </summary>
    const int Top = 10;
    /// <summary>
    /// Even a request for all gets no more lines than this.
    /// </summary>
    const int Longest = 100;
    const int SamplePoints = 620;

    public Rankings(GameServer server)
        : base(server)
    {
        // These handlers only read, so they are registered with Answer; handlers that alter a
        // player's record, such as those of Lab, use Change.
        Answer<ZVMPacket_LEADERBOARD_ACHIEVE_LIST_REQ>(Achievements);
        Answer<ZVMPacket_LEADERBOARD_SHADOWPALACE_LIST_REQ>(Palace);
        Answer<ZVMPacket_LEADERBOARD_TIMEATTACK_LIST_REQ>(TimeAttack);
        Answer<ZVMPacket_LEADERBOARD_FIERCE_LIST_REQ>(Bosses);
        Answer<ZVMPacket_LEADERBOARD_FIERCE_BOSSGROUP_LIST_REQ>(BossGroup);
    }

    /// <summary>Everybody with a result, the best first: points, or seconds where the shortest time wins.</summary>
    /// <param name="season">Which ranking of its kind, as the board's criteria say: a season, a palace or a stage.</param>
    public IEnumerable<(IPerson Person, long Score)> Of(LeaderBoardType board, int season)
    {
        var result = ResultsOf(board, season);
        // For times the order is turned round: 90 seconds becomes long.MaxValue - 90, which is
        // more than 120 seconds gives. A time of 0 means no result and must stay 0, or it would
        // become the best of all.
        return board is BT_SHADOW or BT_TIMEATTACK
            ? Server.People.Ranked(result, static seconds => seconds > 0 ? long.MaxValue - seconds : 0)
            : Server.People.Ranked(result, static points => points);
    }

    /// <summary>In the boss battle: the place from 1, or 0 without points, and the share of hunters down to it, in percent.</summary>
    /// <param name="bossGroup">0 for the season's total.</param>
    public (int Number, int Percent) PlaceAmongHunters(Player player, ZVMFierceTemplet season, int bossGroup = 0)
    {
        // The total and a single group have separate rankings, so a player may have a place in one
        // and none in the other.
        var all = (bossGroup == 0 ? Of(BT_FIERCE, season.Key) : Hunters(season, bossGroup)).ToList();
        // FindIndex gives -1 for a player who is not in the list, which makes the place 0.
        var place = 1 + all.FindIndex(one => one.Person.Uid == player.Uid);
        // Rounded up, so the third of seven gets 43 percent, from 42.86, and the first never gets
        // 0. Place 0 is handled first, which also keeps an empty list from being divided by.
        return (place, place == 0 ? 100 : (int)Math.Ceiling(100.0 * place / all.Count));
    }

    /// <summary>Gives sample players a place somewhere in the middle.</summary>
    public override void OnSample(Player player, SamplePlayer sample)
    {
        // Compares by the order of the enum's values, so a new kind of sample player must be put
        // on the right side of Rookie.
        if (sample > SamplePlayer.Rookie)
        {
            player.User.SetMissionAchievePoint(SamplePoints);
        }
    }

    /// <summary>
    /// Gives a function that scores one person, after looking up once what is the same for
    /// everybody. Companies are computed by CompanyResults, while players are read from their
    /// sheets. A palace, stage or boss season that is not found fails its "when" and ends in the
    /// default case, so the request is refused before anybody is scored.
    /// </summary>
    static Func<IPerson, long> ResultsOf(LeaderBoardType board, int season)
    {
        switch (board)
        {
            case BT_ACHIEVE:
                // Kept outside the returned function, since the sum runs over the whole mission
                // table and would otherwise be repeated for each company.
                var most = MostAchievePoints();
                return person =>
                    person is Company company ? CompanyResults.AchievePoints(company, most) : person.Sheet.GetMissionAchievePoint();
            case BT_SHADOW when ZVMShadowPalaceManager.GetBattleTemplets(season) is { } battles:
                // The season is a palace's ID here. A company's time is the sum over these
                // dungeons, and 0 if the hardest is above its level.
                var dungeons = battles.Select(static battle => ZVMDungeonManager.GetDungeonTempletBase(battle.DUNGEON_ID)!).ToList();
                return person =>
                    person is Company company
                        ? CompanyResults.BestTime(company, dungeons)
                        : ZVMShadowPalaceManager.GetRecordTime(
                            person.Sheet.m_ShadowPalace.palaceDataList.Find(palace => palace.palaceId == season)
                        );
            case BT_TIMEATTACK when ZVMStageTemplet.Find(season)?.DungeonTempletBase is { } dungeon:
                return person =>
                    person is Company company ? CompanyResults.BestTime(company, [dungeon]) : person.Sheet.GetStageBestClearSec(season);
            case BT_FIERCE when ZVMFierceTemplet.Find(season) is { } bosses:
                // Adds up all boss groups of the season. SeasonPoints divides a company's share by
                // the number of groups, so with three groups each weighs 1.2 / 3 = 0.4 of the
                // goal, and the total does not grow with their number.
                return person => bosses.FierceBossGroupIdList.Sum(group => PointsAgainst(person, bosses, group));
            default:
                throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_INVALID_REQUEST);
        }
    }

    /// <summary>
    /// Used by both the season's total and the ranking of one group, so the two agree on what a
    /// person has scored. A company below the boss's level gets 0.
    /// </summary>
    static long PointsAgainst(IPerson person, ZVMFierceTemplet season, int bossGroup) =>
        person is Company company
            ? CompanyResults.SeasonPoints(company, season, bossGroup)
            : BossSeason.Peek(person, season).PointsAgainst(bossGroup);

    /// <summary>
    /// Does not check that the group belongs to the season; BossGroup does so before it calls this.
    /// </summary>
    IEnumerable<(IPerson Person, long Score)> Hunters(ZVMFierceTemplet season, int bossGroup) =>
        Server.People.Ranked(person => PointsAgainst(person, season, bossGroup), static points => points);

    /// <summary>
    /// The most achievement points there are to get, which CompanyResults scales down by skill.
    /// Values are widened to long before they are added, so the sum is not bound to the range of
    /// int.
    /// </summary>
    static long MostAchievePoints() =>
        ZVMMissionManager.DicMissionId.Values.Sum(static mission =>
            mission
                .m_MissionReward.Where(static reward => reward.reward_id == ZVMMain.IMI_ACHIEVE_POINT)
                .Sum(static reward => (long)reward.reward_value)
        );

    /// <summary>
    /// The season by the server's clock. Between seasons there is none, and the request is refused.
    /// </summary>
    static ZVMFierceTemplet Season() =>
        ZVMFierceTemplet.GetCurrentFierceTemplet(ServiceTime.Now) ?? throw new RefusedException(ZVM_ERROR_CODE.NEC_FAIL_INVALID_REQUEST);

    ZVMPacket_LEADERBOARD_ACHIEVE_LIST_ACK Achievements(Player player, ZVMPacket_LEADERBOARD_ACHIEVE_LIST_REQ request)
    {
        // This board has no seasons, and ResultsOf does not look at the 0.
        var (lines, rank) = List(player, Of(BT_ACHIEVE, 0), request.isAll);
        return new()
        {
            isAll = request.isAll,
            userRank = rank,
            leaderBoardAchieveData = new()
            {
                achieveData = Lines(
                    lines,
                    static (card, guild, points) =>
                        new ZVMAchieveData
                        {
                            commonProfile = card,
                            guildData = guild,
                            achievePoint = points,
                        }
                ),
            },
        };
    }

    ZVMPacket_LEADERBOARD_SHADOWPALACE_LIST_ACK Palace(Player player, ZVMPacket_LEADERBOARD_SHADOWPALACE_LIST_REQ request)
    {
        // The act is the palace's ID, which ResultsOf compares with the palaceId of the player's
        // records.
        var (lines, rank) = List(player, Of(BT_SHADOW, request.actId), request.isAll);
        return new()
        {
            actId = request.actId,
            isAll = request.isAll,
            userRank = rank,
            leaderBoardShadowPalaceData = new()
            {
                shadowPalaceData = Lines(
                    lines,
                    static (card, guild, seconds) =>
                        new ZVMShadowPalaceData
                        {
                            commonProfile = card,
                            guildData = guild,
                            bestTime = (int)seconds,
                        }
                ),
            },
        };
    }

    ZVMPacket_LEADERBOARD_TIMEATTACK_LIST_ACK TimeAttack(Player player, ZVMPacket_LEADERBOARD_TIMEATTACK_LIST_REQ request)
    {
        // The stage's ID takes the place of the season. Score is still in seconds here, not the
        // turned-round value that was used for sorting.
        var (lines, rank) = List(player, Of(BT_TIMEATTACK, request.stageId), request.isAll);
        return new()
        {
            stageId = request.stageId,
            isAll = request.isAll,
            userRank = rank,
            leaderBoardTimeAttackData = new()
            {
                timeAttackData = Lines(
                    lines,
                    static (card, guild, seconds) =>
                        new ZVMTimeAttackData
                        {
                            commonProfile = card,
                            guildData = guild,
                            bestTime = (int)seconds,
                        }
                ),
            },
        };
    }

    ZVMPacket_LEADERBOARD_FIERCE_LIST_ACK Bosses(Player player, ZVMPacket_LEADERBOARD_FIERCE_LIST_REQ request)
    {
        // The request names no season, so the reply tells the client which one it got.
        var season = Season();
        var (lines, rank) = List(player, Of(BT_FIERCE, season.Key), request.isAll);
        return new()
        {
            fierceId = season.Key,
            isAll = request.isAll,
            userRank = rank,
            leaderBoardfierceData = new() { fierceData = Lines(lines, BossLine) },
        };
    }

    ZVMPacket_LEADERBOARD_FIERCE_BOSSGROUP_LIST_ACK BossGroup(Player player, ZVMPacket_LEADERBOARD_FIERCE_BOSSGROUP_LIST_REQ request)
    {
        var (season, group) = (Season(), request.fierceBossGroupId);
        // Has to come before Hunters, which would score any group it is given.
        RefusedException.Unless(season.FierceBossGroupIdList.Contains(group), ZVM_ERROR_CODE.NEC_FAIL_INVALID_REQUEST);
        var (lines, rank) = List(player, Hunters(season, group), request.isAll);
        return new()
        {
            fierceId = season.Key,
            fierceBossGroupId = group,
            isAll = request.isAll,
            userRank = rank,
            leaderBoardfierceData = new() { fierceData = Lines(lines, BossLine) },
        };
    }

    static ZVMFierceData BossLine(ZVMCommonProfile card, ZVMGuildSimpleData guild, long points) =>
        new()
        {
            commonProfile = card,
            guildData = guild,
            fiercePoint = points,
        };

    /// <returns>The upper end of the ranking, and the player's place in the whole of it: from 1, or 0 without one.</returns>
    static (List<(IPerson Person, long Score)> Lines, int Rank) List(
        Player player,
        IEnumerable<(IPerson Person, long Score)> ranking,
        bool isWhole
    )
    {
        // Made into a list once, since both the lines and the place are taken from it.
        var all = ranking.ToList();
        // The place is looked for in the whole ranking, not in the lines sent: a player in place
        // 250 gets 250 though no more than 100 lines go out.
        return ([.. all.Take(isWhole ? Longest : Top)], 1 + all.FindIndex(one => one.Person.Uid == player.Uid));
    }

    /// <summary>
    /// Lines keep the ranking's order, and the client gets no place number for each of them.
    /// </summary>
    List<T> Lines<T>(List<(IPerson Person, long Score)> ranking, Func<ZVMCommonProfile, ZVMGuildSimpleData, long, T> line) =>
        [.. ranking.Select(one => line(People.Card(one.Person), Server.People.Guild(one.Person), one.Score))];
}
