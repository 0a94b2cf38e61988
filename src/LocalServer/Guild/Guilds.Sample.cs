namespace Veltrane.LocalServer;

// What guilds are to the sample players.
public sealed partial class Guilds
{
    const string InvitesVeteran = "TidewatchInn";
    const int DaysOfHoarding = 200;

    /// <summary>The veteran has an invitation. The hoarder leads a full guild of the highest level, with a queue before its door.</summary>
    public override void OnSample(Player player, SamplePlayer sample)
    {
        if (sample == SamplePlayer.Veteran)
        {
            var guild = Open(Uids.First(static uid => uid >= MadeUpGuilds.FirstUid && MadeUpGuilds.Sign(uid).Name == InvitesVeteran));
            Invite(guild, player);
            Announce(guild);
        }
        else if (sample == SamplePlayer.Hoarder)
        {
            var begun = ServiceTime.Now.AddDays(-DaysOfHoarding);
            var guild = Begin(player, "GrandBazaar", 3_003_003_002, GuildJoinType.NeedApproval, CompanyLines.Key("GUILD", 11), begun);
            (guild.Exp, guild.UnionPoints) = (GuildLevelTemplet.MaxExpCumulated - 1, 50_000);
            guild.Notice = CompanyLines.Key("NOTICE", 1);
            Crowd(guild, begun);
            Announce(guild);
            Server.Feature<GuildCoop>().Sample(player, guild);
        }
    }

    void Crowd(Guild guild, DateTime begun)
    {
        var people = new Queue<Company>(
            Server
                .People.Companies.Where(static one => one.Level >= MadeUpGuilds.LowestLevel)
                .OrderBy(one => UidOf(one) is > 0 and var uid ? 1 + (Card(uid).Master == one.Uid ? 1 : 0) : 0)
                .ThenBy(static one => one.Draw("hoarded"))
        );
        while (!guild.IsFull)
        {
            var company = people.Dequeue();
            guild.Members[company.Uid] = new()
            {
                Grade = guild.Members.Count <= Rules.MaxStaffCount ? GuildMemberGrade.Staff : GuildMemberGrade.Member,
                Joined = begun,
                Greeting = CompanyLines.GuildGreetingOf(company),
                Points = DaysOfHoarding * GuildVisit.UsualPoints(company),
            };
        }

        while (guild.Waiting.Count < GuildTemplet.MaxJoinReceiveCount)
        {
            var company = people.Dequeue();
            Book.Guilds[company.Uid] = 0;
            guild.Waiting[company.Uid] = ServiceTime.Now.AddHours(-guild.Waiting.Count);
        }

        // Its members have been here yesterday, and today until now.
        guild.LivedUntil = DailyReset.CalcLastReset(ServiceTime.Now).AddDays(-1);
    }
}
