using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

// Calls for help: from time to time one of a few made-up companies comes by and hits the boss, whether or not anybody looks.
public sealed partial class Raids
{
    const int Helpers = 6;

    /// <summary>The share of the boss's health that one try of the weakest and of the best helper takes.</summary>
    const double LeastBlow = 0.015;
    const double BestBlow = 0.06;

    public override DateTime NextDue => Server.State<RaidCalls>().First;

    public override void OnDue(DateTime due)
    {
        foreach (var uid in Server.State<RaidCalls>().TakeDue(due))
        {
            var boss = Server.State<RaidBoss>(uid);
            if (due < boss.End && !boss.IsFallen && NextHelper(boss) is { } helper)
            {
                boss.Hit(helper.Uid, Blow(helper, boss));
                AwaitHelp(boss, due);
            }
        }
    }

    ZVMPacket_RAID_SET_COOP_ACK CallForHelp(Player player, ZVMPacket_RAID_SET_COOP_REQ request)
    {
        var boss = Find(player, request.raidUID);
        RefusedException.Unless(boss.Finder == player.Uid, NEC_FAIL_RAID_NOT_OWNER);
        RefusedException.Unless(!boss.IsSolo, NEC_FAIL_INVALID_REQUEST);
        RefusedException.Unless(!boss.IsFallen, NEC_FAIL_RAID_HAS_BEEN_DEFEATED);
        RefusedException.Unless(!boss.IsOver, NEC_FAIL_RAID_EXPIRED);
        if (!boss.IsCalledOut)
        {
            boss.IsCalledOut = true;
            AwaitHelp(boss, ServiceTime.UtcNow);
            player.Report(ZVM_MISSION_COND.RAID_HELP_PUSH);
        }

        return new() { raidUID = boss.Uid, raidJoinDataList = Fighters(boss) };
    }

    /// <summary>Plans when the next helper comes. The first comes soon, while the player may still be looking.</summary>
    void AwaitHelp(RaidBoss boss, DateTime now)
    {
        var tries = boss.Fighters.Sum(static one => one.Tries);
        var minutes = boss.Fighters.Exists(one => one.Uid != boss.Finder) ? 20 + (tries * 17 % 50) : 3;
        Server.State<RaidCalls>().By[boss.Uid] = now + TimeSpan.FromMinutes(minutes);
    }

    /// <summary>They take turns, and leave when their tries are used up or no place is left.</summary>
    Company? NextHelper(RaidBoss boss) =>
        Server
            .People.Companies.Where(company => company.Level >= boss.Stage.RaidLevel / 2)
            .OrderBy(company => company.Draw("raid", boss.Uid))
            .Take(Helpers)
            .Where(company => boss.TriesOf(company.Uid) is var tries && (tries > 0 ? tries < boss.Stage.RaidTryCount : HasRoom(boss)))
            .MinBy(company => boss.TriesOf(company.Uid));

    static float Blow(Company company, RaidBoss boss)
    {
        var luck = 0.8 + (0.4 * company.Draw("raid blow", boss.Uid + boss.TriesOf(company.Uid)));
        return (float)Math.Round(boss.FullHealth * luck * double.Lerp(LeastBlow, BestBlow, company.Skill));
    }
}
