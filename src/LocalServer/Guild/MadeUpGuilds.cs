using static ClientPacket.Guild.GuildJoinType;

namespace Veltrane.LocalServer;

/// <summary>
/// The guilds of the made-up companies. As long as no player has to do with one, it stays at its level, and only its members come and go.
/// </summary>
sealed class MadeUpGuilds
{
    public const long FirstUid = 50_001;

    /// <summary>Guilds open to companies at this level, as they do to players.</summary>
    public const int LowestLevel = 15;

    /// <summary>One member in so many is on the staff.</summary>
    const int StaffShare = 6;
    const int OldestMember = 500;

    readonly Dictionary<long, long> guildOf = [];
    readonly Dictionary<long, List<Company>> members = [];

    public MadeUpGuilds(IEnumerable<Company> companies)
    {
        var free = companies.Where(static one => one.Level >= LowestLevel).OrderBy(static one => one.Draw("guild")).ToList();
        foreach (var (place, plan) in Plans.Index())
        {
            // Whoever has a name like the guild's comes first.
            var crew = free.OrderByDescending(one => one.IsKorean == plan.Name[0] > 'z').Take(plan.Size).ToList();
            free.RemoveAll(crew.Contains);
            members[FirstUid + place] = [.. crew.OrderByDescending(static one => one.Skill)];
            crew.ForEach(one => guildOf[one.Uid] = FirstUid + place);
        }
    }

    public IEnumerable<long> Uids => members.Keys;

    /// <summary>The first one is full. A new one goes to the end, as does its greeting among the texts.</summary>
    static IReadOnlyList<Plan> Plans { get; } =
    [
        new("Lamplighters", 8, 24, DirectJoin, 1_003_002_001),
        new("NightTram", 12, 20, DirectJoin, 2_006_004_002),
        new("TidewatchInn", 11, 18, NeedApproval, 1_005_005_001),
        new("등대지기들", 10, 16, NeedApproval, 4_002_001_008),
        new("PierNine", 9, 14, DirectJoin, 3_006_005_002),
        new("LastFerry", 7, 12, NeedApproval, 3_008_001_005),
        new("SoupAtTwo", 6, 10, DirectJoin, 2_002_002_003),
        new("새벽우편", 6, 9, DirectJoin, 1_007_004_001),
        new("RoofCats", 5, 8, DirectJoin, 4_004_003_008),
        new("안개상회", 5, 7, NeedApproval, 1_001_006_008),
        new("BellAndAnchor", 4, 6, Closed, 3_003_005_001),
        new("골목야시장", 4, 6, NeedApproval, 2_003_002_002),
        new("UmbrellaClub", 4, 5, DirectJoin, 4_005_003_001),
        new("SlowSundays", 3, 5, DirectJoin, 2_004_001_001),
        new("구리주전자", 3, 4, NeedApproval, 1_002_002_008),
        new("은하수역", 3, 4, DirectJoin, 4_007_001_002),
        new("SevenLanterns", 3, 3, DirectJoin, 3_002_002_003),
        new("나방학회", 2, 3, NeedApproval, 1_007_006_002),
        new("항구합창단", 2, 3, DirectJoin, 2_006_003_001),
        new("야간도서관", 2, 2, NeedApproval, 3_005_005_002),
        new("종이배", 2, 2, DirectJoin, 4_001_004_006),
        new("TwoLeftBoots", 1, 2, DirectJoin, 1_004_006_001),
        new("SaltLane12", 1, 1, DirectJoin, 2_008_005_002),
        new("DryDockCrew", 1, 1, Closed, 3_006_004_001),
    ];

    /// <summary>0 for none.</summary>
    public long GuildOf(long company) => guildOf.GetValueOrDefault(company);

    public static (string Name, long Badge) Sign(long uid) => Plans[(int)(uid - FirstUid)] is var plan ? (plan.Name, plan.Badge) : default;

    /// <summary>As it is before anybody has to do with it.</summary>
    /// <param name="remains">A company may have gone to a player's guild.</param>
    public void Begin(Guild guild, long uid, Func<Company, bool> remains)
    {
        var place = (int)(uid - FirstUid);
        var (plan, now) = (Plans[place], ServiceTime.Now);
        (guild.Uid, guild.Name, guild.Badge, guild.JoinType, guild.Greeting) = (
            uid,
            plan.Name,
            plan.Badge,
            plan.JoinType,
            CompanyLines.Key("GUILD", place + 1)
        );
        guild.Notice = CompanyLines.Key("NOTICE", 1 + (place % CompanyLines.Counts["NOTICE"]));
        guild.Exp = ExpAt(Math.Min(plan.Level, GuildLevelTemplet.MaxLevel));
        // The members' doings are worked out from the start of this week or of yesterday, whichever is earlier.
        var (week, yesterday) = (WeeklyReset.CalcLastReset(now, DayOfWeek.Monday), DailyReset.CalcLastReset(now.AddDays(-1)));
        guild.LivedUntil = week < yesterday ? week : yesterday;
        foreach (var (rank, company) in members[uid].Where(remains).Index())
        {
            var days = 10 + (int)(OldestMember * company.Draw("in the guild"));
            guild.Members[company.Uid] = new()
            {
                Grade =
                    rank == 0 ? GuildMemberGrade.Master
                    : rank <= members[uid].Count / StaffShare ? GuildMemberGrade.Staff
                    : GuildMemberGrade.Member,
                Joined = guild.LivedUntil.AddDays(-days),
                Greeting = CompanyLines.GuildGreetingOf(company),
                Points = days * GuildVisit.UsualPoints(company),
            };
        }
    }

    /// <summary>A little way into the level.</summary>
    static long ExpAt(int level) =>
        GuildExpTemplet.Find(level) is { } row ? row.GuildExpCumulated - row.GuildExpRequired + (row.GuildExpRequired / 5) : 0;

    sealed record Plan(string Name, int Level, int Size, GuildJoinType JoinType, long Badge);
}
