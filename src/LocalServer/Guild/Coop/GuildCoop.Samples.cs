namespace Veltrane.LocalServer;

// The players that roads are played with, and the way into a session.
public sealed partial class GuildCoop
{
    /// <summary>The time into a session at which others have already fought in it.</summary>
    static readonly TimeSpan midSession = TimeSpan.FromHours(56);

    /// <summary>For somebody who has just founded it: last week's session was fought, and waits to be collected.</summary>
    public void Sample(Player player, Guild guild)
    {
        var now = ServiceTime.Now;
        if (Now is not { } date || CoopDate.At(date.Start.AddDays(-1)) is not { } last)
        {
            return;
        }

        var (session, standing) = (Server.State<CoopSession>(guild.Uid), player.State<CoopStanding>());
        session.Begin(last);
        standing.Renew(last, last.Start);
        standing.Guild = guild.Uid;
        foreach (var (arena, medals) in new[] { (1, 3), (2, 2), (4, 3) })
        {
            WinMedals(guild, session, player, standing.Fights, arena, medals, last.Start.AddHours(9 + arena));
        }

        WoundBoss(guild, session, last, player, standing.Fights, session.BossHealth / 4, last.End);
        standing.Renew(date, now);
        // Weeks before that one; a season that has just begun has none.
        var weeks = date.Session.SessionId - 1;
        (standing.Points, standing.Tries) = (3000 * weeks, 4 * weeks);
        Open(guild);
    }

    /// <summary>Moves the clock into a session of the guilds that runs: the middle of this one, or of the next.</summary>
    [Command]
    static string Session(GameServer server)
    {
        var now = ServiceTime.Now;
        var start = Now is { } date && date.Start + midSession > now ? date.Start : CoopDate.NextStart(now);
        server.Clock.Advance(start + midSession - now);
        return $"{Now?.Season.SeasonId} {Now?.Session.SessionId}";
    }
}
