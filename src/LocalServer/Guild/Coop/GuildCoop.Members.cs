namespace Veltrane.LocalServer;

// What made-up members do: each comes a few times in a session, and fights where there is room.
public sealed partial class GuildCoop
{
    /// <summary>The share of their fights that made-up members miss.</summary>
    const double Absent = 0.12;

    /// <summary>The share of a boss's health that one fight of the weakest and of the best member takes.</summary>
    const double LeastBlow = 0.06;
    const double BestBlow = 0.24;

    static readonly TimeSpan lastCall = TimeSpan.FromMinutes(30);

    /// <summary>Older events are not told: a client that missed them asks for the whole session anew.</summary>
    static readonly TimeSpan oldNews = TimeSpan.FromHours(6);

    /// <summary>True while events are worked out that happened too long ago to be told.</summary>
    bool isCatchingUp;

    public override DateTime NextDue => Server.State<CoopPlans>().First;

    static int VisitsEach => Rules.ArenaPlayCountBasic + Rules.BossPlayCountBasic;

    public override void OnDue(DateTime due)
    {
        // Everything that was missed is worked out at once.
        foreach (var guild in Server.State<CoopPlans>().TakeDue(ServiceTime.UtcNow).Where(Guilds.Uids.Contains))
        {
            Open(Guilds.Look(guild));
        }
    }

    /// <summary>Lets made-up members do what has fallen due for them.</summary>
    public void CatchUp(Guild guild) => Open(guild);

    /// <summary>As it is now. Of earlier sessions only the one that the guild was in is fought to its end.</summary>
    CoopSession Open(Guild guild)
    {
        var (session, now) = (Server.State<CoopSession>(guild.Uid), ServiceTime.Now);
        if (CoopDate.At(now) is not { } date)
        {
            return session;
        }

        if (session.Number != date.Number)
        {
            if (CoopDate.Find(session.Number) is { } last)
            {
                Live(guild, session, last, last.End);
            }

            session.Begin(date);
            session.SeasonPoints[date.Season.SeasonId] = Math.Max(
                session.SeasonPoints.GetValueOrDefault(date.Season.SeasonId),
                UsualPoints(guild.Uid, guild.Members.Count, date.Season, date.Start)
            );
        }

        Live(guild, session, date, now < date.End ? now : date.End);
        return session;
    }

    void Live(Guild guild, CoopSession session, CoopDate date, DateTime until)
    {
        isCatchingUp = until - session.LivedUntil > oldNews;
        var visits = VisitsOf(guild, date);
        foreach (var visit in visits.Where(visit => visit.Start > session.LivedUntil && visit.Start <= until))
        {
            EndFight(guild, session, date, visit.Start);
            if (session.Guest is null)
            {
                BeginFight(guild, session, date, visit);
            }
        }

        EndFight(guild, session, date, until);
        (session.LivedUntil, isCatchingUp) = (until, false);
        var next = session.Guest?.End ?? visits.FirstOrDefault(visit => visit.Start > until)?.Start;
        if (next is { } time && Guilds.PlayersOf(guild).Any(static player => player.IsHere))
        {
            Server.State<CoopPlans>().By[guild.Uid] = ServiceTime.ToUtcTime(time);
        }
    }

    /// <summary>The made-up members' visits, spread over the session, one after the other.</summary>
    List<Visit> VisitsOf(Guild guild, CoopDate date)
    {
        var span = (date.End - date.Start - lastCall) / VisitsEach;
        var visits = new List<Visit>();
        var free = date.Start;
        foreach (
            var (company, start, number) in Guilds
                .CompaniesOf(guild)
                .SelectMany(company =>
                    Enumerable
                        .Range(0, VisitsEach)
                        .Select(turn => (company, Number: (date.Number * 10L) + turn, turn))
                        .Where(static one => one.company.Draw("stays away", one.Number) >= Absent)
                        .Select(one => (company, date.Start + (span * (one.turn + company.Draw("co-op", one.Number))), one.Number))
                )
                .Where(one => one.Item2 > guild.Members[one.company.Uid].Joined)
                .OrderBy(static one => one.Item2)
        )
        {
            var begin = start > free ? start : free;
            free = begin.AddSeconds(60 + (60 * company.Draw("co-op fight", number)));
            visits.Add(new(company, number, begin, free));
        }

        return visits;
    }

    void BeginFight(Guild guild, CoopSession session, CoopDate date, Visit visit)
    {
        if (Choose(guild, session, date, visit) is not { } place)
        {
            return;
        }

        session.Guest = new(visit.Company.Uid, place, visit.End);
        Report(guild, Taken(place, visit.Company.Uid));
    }

    /// <summary>Artifacts first: most leave the boss for later.</summary>
    /// <returns>An arena, 0 for the boss, or null if nothing is free.</returns>
    int? Choose(Guild guild, CoopSession session, CoopDate date, Visit visit)
    {
        var fights = session.Fights.GetValueOrDefault(visit.Company.Uid) ?? new();
        var arenas =
            fights.Arenas.Count >= Rules.ArenaPlayCountBasic
                ? []
                : date
                    .Arenas.Where(arena => !session.IsFull(arena) && HolderOf(guild, session, date, arena) == 0)
                    .Select(static arena => arena.StageArenaIndex)
                    .ToList();
        var isBossFree =
            fights.BossTries < Rules.BossPlayCountBasic && session.BossHealth > 0 && HolderOf(guild, session, date, arena: null) == 0;
        var isLate = visit.Number % 10 >= VisitsEach - 1;
        return isBossFree && (arenas.Count == 0 || isLate || visit.Company.Draw("boss first", visit.Number) < 0.25) ? 0
            : arenas.Count > 0 ? visit.Company.Pick("arena", arenas, visit.Number)
            : null;
    }

    void EndFight(Guild guild, CoopSession session, CoopDate date, DateTime time)
    {
        if (session.Guest is not { } guest || guest.End > time)
        {
            return;
        }

        session.Guest = null;
        if (Server.People.Find(guest.Uid) is not Company company)
        {
            return;
        }

        if (!session.Fights.TryGetValue(company.Uid, out var fights))
        {
            session.Fights[company.Uid] = fights = new();
        }

        var number = (date.Number * 10L) + fights.Count;
        if (guest.Arena == 0)
        {
            var luck = 0.8 + (0.4 * company.Draw("guild boss", number));
            var blow = session.FullHealth * luck * double.Lerp(LeastBlow, BestBlow, company.Skill);
            WoundBoss(guild, session, date, company, fights, (float)Math.Round(blow), guest.End);
        }
        else
        {
            var medals = (int)Math.Clamp(0.8 + (2.2 * company.Skill) + (1.6 * company.Draw("medals", number)) - 0.3, 0, 3);
            WinMedals(guild, session, company, fights, guest.Arena, medals, guest.End);
        }
    }

    void WinMedals(Guild guild, CoopSession session, IPerson person, CoopFights fights, int arena, int medals, DateTime when)
    {
        fights.Arenas.Add(new(arena, medals, when));
        var artifact = session.WinMedals(arena, medals);
        if (person is Player)
        {
            Guilds.TellDeed(guild, person, when, Rules.arenaEndString, arena, medals);
        }

        if (artifact > 0)
        {
            Guilds.TellDeed(guild, person, when, Rules.artifactString, arena, artifact);
        }

        Report(
            guild,
            new ZVMPacket_GUILD_DUNGEON_ARENA_PLAY_END_NOT
            {
                playedUserUid = person.Uid,
                arenaId = arena,
                totalGrade = session.MedalsOf(arena),
            }
        );
    }

    void WoundBoss(Guild guild, CoopSession session, CoopDate date, IPerson person, CoopFights fights, float damage, DateTime when)
    {
        var (number, points) = (session.Fallen + 1, session.Wound(date, damage));
        if (session.Fallen == number)
        {
            Guilds.TellDeed(guild, person, when, Rules.bossClearString, number);
        }
        else if (person is Player && damage > 0)
        {
            Guilds.TellDeed(guild, person, when, Rules.bossEndString, number, (long)MathF.Round(damage));
        }

        fights.BossTries++;
        fights.BossPoints += points;
        Report(
            guild,
            new ZVMPacket_GUILD_DUNGEON_BOSS_PLAY_END_NOT
            {
                playedUserUid = person.Uid,
                bossStageId = session.Boss(date)?.stageId ?? 0,
                damage = damage,
                remainHp = session.BossHealth,
                point = points,
            }
        );
    }

    void Report(Guild guild, ISerializable news)
    {
        if (!isCatchingUp)
        {
            Guilds.Tell(guild, news);
        }
    }

    /// <param name="Number">Of the session, and the member's turn in it.</param>
    sealed record Visit(Company Company, long Number, DateTime Start, DateTime End);
}
