namespace Veltrane.LocalServer;

// Which guild has come furthest, and which one fights best.
public sealed partial class Guilds
{
    void AnswerRankings()
    {
        Answer<ZVMPacket_LEADERBOARD_GUILD_LEVEL_RANK_LIST_REQ>(
            (player, _) =>
            {
                var (lines, mine) = Rank(player, static (_, card) => card.Exp);
                return new ZVMPacket_LEADERBOARD_GUILD_LEVEL_RANK_LIST_ACK { leaderBoard = lines, myRankData = mine };
            }
        );
        Answer<ZVMPacket_LEADERBOARD_GUILD_UNION_RANK_LIST_REQ>(
            (player, request) =>
            {
                var (lines, mine) = Rank(player, (uid, _) => Server.Feature<GuildCoop>().PointsOf(uid, request.seasonId));
                return new ZVMPacket_LEADERBOARD_GUILD_UNION_RANK_LIST_ACK
                {
                    seasonId = request.seasonId,
                    leaderBoard = lines,
                    myRankData = mine,
                };
            }
        );
    }

    (ZVMLeaderBoardGuildData Lines, ZVMRankData Mine) Rank(Player player, Func<long, GuildCard, long> score)
    {
        var own = UidOf(player);
        var all = Uids.Select(uid => (Uid: uid, Card: Card(uid)))
            .Select(one => (one.Uid, one.Card, Score: score(one.Uid, one.Card)))
            .Where(static one => one.Score > 0)
            .OrderByDescending(static one => one.Score)
            .ThenBy(static one => one.Uid)
            .ToList();
        var place = all.FindIndex(one => one.Uid == own);
        return (
            new() { rankDatas = [.. all.Take(GuildTemplet.MaxGuildRankCount).Select(one => Line(one.Uid, one.Card, one.Score))] },
            new() { rank = place + 1, score = place < 0 ? 0 : all[place].Score }
        );
    }

    ZVMGuildRankData Line(long uid, GuildCard card, long score) =>
        new()
        {
            guildUid = uid,
            badgeId = card.Badge,
            guildName = card.Name,
            masterNickname = Server.People.Find(card.Master)?.Nickname ?? "",
            guildLevel = card.Level,
            memberCount = card.Members,
            rankValue = score,
        };
}
