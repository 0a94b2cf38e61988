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
            // Whoever speaks the guild's language comes first.
            var crew = free.OrderByDescending(one => one.IsKorean == plan.Name[0] > 'z').Take(plan.Size).ToList();
            free.RemoveAll(crew.Contains);
            members[FirstUid + place] = [.. crew.OrderByDescending(static one => one.Skill)];
            crew.ForEach(one => guildOf[one.Uid] = FirstUid + place);
        }
    }

    public IEnumerable<long> Uids => members.Keys;

    /// <summary>The first one is full. A new one goes to the end.</summary>
    static IReadOnlyList<Plan> Plans { get; } =
    [
        new("Lamplighters", 8, 24, DirectJoin, 1_003_002_001, "Lamps first, soup at two."),
        new("NightTram", 12, 20, DirectJoin, 2_006_004_002, "Jump on. We don't stop for long."),
        new("TidewatchInn", 11, 18, NeedApproval, 1_005_005_001, "Regulars only. Knock twice."),
        new("등대지기들", 10, 16, NeedApproval, 4_002_001_008, "매일 불을 켜는 길드입니다."),
        new("PierNine", 9, 14, DirectJoin, 3_006_005_002, "Boats, biscuits and bosses."),
        new("LastFerry", 7, 12, NeedApproval, 3_008_001_005, "Better late than alone."),
        new("SoupAtTwo", 6, 10, DirectJoin, 2_002_002_003, "Bring a spoon."),
        new("새벽우편", 6, 9, DirectJoin, 1_007_004_001, "새벽에 만나요. 편하게 오세요."),
        new("RoofCats", 5, 8, DirectJoin, 4_004_003_008, "Quiet feet, loud opinions."),
        new("FogAndSons", 5, 7, NeedApproval, 1_001_006_008, "Family business since last week."),
        new("BellAndAnchor", 4, 6, Closed, 3_003_005_001, "Full house, thank you."),
        new("골목야시장", 4, 6, NeedApproval, 2_003_002_002, "떡볶이와 협력전을 좋아합니다."),
        new("UmbrellaClub", 4, 5, DirectJoin, 4_005_003_001, "Somebody always has a spare one."),
        new("SlowSundays", 3, 5, DirectJoin, 2_004_001_001, "No duties, no hurry."),
        new("CopperKettle", 3, 4, NeedApproval, 1_002_002_008, "Tell us how you take your tea."),
        new("은하수역", 3, 4, DirectJoin, 4_007_001_002, "다음 역은 은하수역입니다."),
        new("SevenLanterns", 3, 3, DirectJoin, 3_002_002_003, "Three so far. Help us count."),
        new("MothSociety", 2, 3, NeedApproval, 1_007_006_002, "We go where the light is."),
        new("HarbourChoir", 2, 3, DirectJoin, 2_006_003_001, "Beginners welcome. Tenors urgently."),
        new("야간도서관", 2, 2, NeedApproval, 3_005_005_002, "조용히 책 읽는 사람들."),
        new("PaperBoats", 2, 2, DirectJoin, 4_001_004_006, "We float, mostly."),
        new("TwoLeftBoots", 1, 2, DirectJoin, 1_004_006_001, "New here, like you."),
        new("SaltLane12", 1, 1, DirectJoin, 2_008_005_002, "Ring the bell, it's only me."),
        new("DryDockCrew", 1, 1, Closed, 3_006_004_001, "Gone fishing."),
    ];

    static string[] English { get; } =
    [
        "Lamps first",
        "Ask me later",
        "On the roof",
        "Tea is ready",
        "Tailwind!",
        "Not my fault",
        "La la la",
        "Back at dawn",
        "Half asleep",
        "More soup?",
        "Gone fishing",
        "Rain again",
        "Mind the cat",
        "One more!",
        "Night shift",
        "Who's there?",
    ];

    static string[] Korean { get; } =
    ["차 끓였어요", "옥상이에요", "밤샘 중", "나중에 봐요", "또 비 오네요", "제 탓 아님", "국물 추가요", "한 판만 더"];

    /// <summary>0 for none.</summary>
    public long GuildOf(long company) => guildOf.GetValueOrDefault(company);

    public static (string Name, long Badge) Sign(long uid) => Plans[(int)(uid - FirstUid)] is var plan ? (plan.Name, plan.Badge) : default;

    /// <summary>As it is before anybody has to do with it.</summary>
    /// <param name="remains">A company may have gone to a player's guild.</param>
    public void Begin(Guild guild, long uid, Func<Company, bool> remains)
    {
        var (plan, now) = (Plans[(int)(uid - FirstUid)], ServiceTime.Now);
        (guild.Uid, guild.Name, guild.Badge, guild.JoinType, guild.Greeting) = (uid, plan.Name, plan.Badge, plan.JoinType, plan.Greeting);
        guild.Notice = plan.Name[0] > 'z' ? "출석과 기부 부탁드려요!" : "Come by every day, and donate!";
        guild.Exp = ExpAt(Math.Min(plan.Level, GuildLevelTemplet.MaxLevel));
        // The members' doings are worked out from the start of this week or of yesterday, whichever is earlier.
        var (week, yesterday) = (WeeklyReset.CalcLastReset(now, DayOfWeek.Monday), DailyReset.CalcLastReset(now.AddDays(-1)));
        guild.LivedUntil = week < yesterday ? week : yesterday;
        foreach (var (place, company) in members[uid].Where(remains).Index())
        {
            var days = 10 + (int)(OldestMember * company.Draw("in the guild"));
            guild.Members[company.Uid] = new()
            {
                Grade =
                    place == 0 ? GuildMemberGrade.Master
                    : place <= members[uid].Count / StaffShare ? GuildMemberGrade.Staff
                    : GuildMemberGrade.Member,
                Joined = guild.LivedUntil.AddDays(-days),
                Greeting = GreetingOf(company),
                Points = days * GuildVisit.UsualPoints(company),
            };
        }
    }

    /// <summary>A member's greeting, which is empty for some.</summary>
    public static string GreetingOf(Company company) =>
        company.Draw("guild silence") < 0.2 ? "" : company.Pick("guild greeting", company.IsKorean ? Korean : English);

    /// <summary>A little way into the level.</summary>
    static long ExpAt(int level) =>
        GuildExpTemplet.Find(level) is { } row ? row.GuildExpCumulated - row.GuildExpRequired + (row.GuildExpRequired / 5) : 0;

    sealed record Plan(string Name, int Level, int Size, GuildJoinType JoinType, long Badge, string Greeting);
}
