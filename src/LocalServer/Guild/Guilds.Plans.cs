namespace Veltrane.LocalServer;

// What made-up companies do by themselves, beside their daily visits.
public sealed partial class Guilds
{
    /// <summary>The share of applications that a made-up guild refuses, and of invitations that a company does.</summary>
    const double Refusing = 0.1;

    /// <summary>More would only fill the list of a master who does not care.</summary>
    const int MostApplicants = 8;

    public override DateTime NextDue => Plans is [var next, ..] ? next.Due : DateTime.MaxValue;

    List<GuildPlan> Plans => Server.State<GuildPlans>().All;

    public override void OnDue(DateTime due)
    {
        // Several may fall on the same moment.
        while (Plans is [var plan, ..] && plan.Due <= due)
        {
            Plans.RemoveAt(0);
            if (Book.Cards.ContainsKey(plan.Guild))
            {
                CarryOut(plan);
            }
        }
    }

    void CarryOut(GuildPlan plan)
    {
        switch (plan.Kind)
        {
            case GuildPlanKind.AnswerRequest when Server.Players.Find(plan.Person) is { } player:
                AnswerRequest(Open(plan.Guild), player);
                break;
            case GuildPlanKind.AnswerInvitation when Server.People.Find(plan.Person) is Company company:
                AnswerInvitation(Open(plan.Guild), company);
                break;
            case GuildPlanKind.Dissolve:
                Dissolve(Open(plan.Guild));
                break;
            case GuildPlanKind.Talk:
                Talk(plan.Guild);
                break;
            case GuildPlanKind.Reply:
                Reply(plan.Guild);
                break;
            case GuildPlanKind.Welcome:
                Greet(plan.Guild, plan.Person);
                break;
        }
    }

    void Plan(GuildPlan plan)
    {
        var place = Plans.FindIndex(other => other.Due > plan.Due);
        Plans.Insert(place < 0 ? Plans.Count : place, plan);
    }

    void AnswerRequest(Guild guild, Player player)
    {
        if (!guild.Waiting.ContainsKey(player.Uid))
        {
            return;
        }

        if (
            !guild.IsFull
            && guild.Closing is null
            && Server.People.Find(guild.Master) is Company master
            && master.Draw("lets in", player.Uid) >= Refusing
        )
        {
            LetIn(guild, player);
        }
        else
        {
            Decline(guild, player);
        }
    }

    void AnswerInvitation(Guild guild, Company company)
    {
        if (!guild.Invited.ContainsKey(company.Uid))
        {
            return;
        }

        if (!guild.IsFull && guild.Closing is null && UidOf(company) == 0 && company.Draw("follows", guild.Uid) >= Refusing)
        {
            LetIn(guild, company);
        }
        else
        {
            guild.Invited.Remove(company.Uid);
            Announce(guild);
        }
    }

    /// <summary>Has one or two companies a day apply to a guild in which a player decides about them.</summary>
    void Apply(Guild guild, DateTime day)
    {
        var decides = PlayersOf(guild).Any(player => guild.Members[player.Uid].Grade != GuildMemberGrade.Member);
        if (!decides || guild.JoinType == GuildJoinType.Closed || guild.Closing is not null)
        {
            return;
        }

        if (guild.JoinType == GuildJoinType.NeedApproval ? guild.Waiting.Count >= MostApplicants : guild.IsFull)
        {
            return;
        }

        var number = (day - DateTime.MinValue).Days;
        var count = 1 + (int)(2 * Server.People.Companies[0].Draw("applicants", guild.Uid + number));
        foreach (var company in Strangers(guild).OrderByDescending(one => one.Draw("applies", number)).Take(count))
        {
            if (guild.JoinType == GuildJoinType.NeedApproval && guild.Waiting.Count < MostApplicants)
            {
                guild.Waiting[company.Uid] = day;
            }
            else if (guild.JoinType == GuildJoinType.DirectJoin && !guild.IsFull)
            {
                Enter(guild, company, day);
            }
        }
    }

    /// <summary>The companies that belong to no guild, and have nothing to do with this one yet.</summary>
    IEnumerable<Company> Strangers(Guild guild) =>
        Server.People.Companies.Where(one =>
            one.Level >= MadeUpGuilds.LowestLevel
            && UidOf(one) == 0
            && !guild.Waiting.ContainsKey(one.Uid)
            && !guild.Invited.ContainsKey(one.Uid)
        );
}
