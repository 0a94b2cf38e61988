namespace Veltrane.LocalServer;

// Whom one can help: other players, and a few made-up companies.
public sealed partial class Raids
{
    /// <summary>How many have fought a company's boss when the player first sees it.</summary>
    const int BlowsSoFar = 3;

    int companiesInNeed = 4;

    /// <summary>Has so many made-up companies call for help, for long lists: calls 60.</summary>
    [Command]
    static void Calls(GameServer server, int count) => server.Feature<Raids>().companiesInNeed = count;

    ZVMPacket_RAID_COOP_LIST_ACK ListCalls(Player player, ZVMPacket_RAID_COOP_LIST_REQ request)
    {
        var found = Server.State<RaidCalls>().OfCompanies;
        found.RemoveAll(uid => Server.State<RaidBoss>(uid).IsOver);
        while (found.Count < companiesInNeed && FindForCompany() is { } boss)
        {
            found.Add(boss.Uid);
        }

        return new()
        {
            coopRaidDataList =
            [
                .. Server
                    .Players.All.Where(finder => finder != player)
                    .SelectMany(Own)
                    .Concat(found.Select(uid => Server.State<RaidBoss>(uid)))
                    .Where(boss => boss is { IsCalledOut: true, IsOver: false } && (HasRoom(boss) || boss.TriesOf(player.Uid) > 0))
                    .Select(Call),
            ],
        };
    }

    /// <summary>Each finds another boss than the one before.</summary>
    RaidBoss? FindForCompany()
    {
        var next = Server.State<RaidCalls>().LastUid + 1;
        var stages = ZVMTempletContainer<ZVMRaidTemplet>
            .Values.Where(static stage => !stage.IsSolo)
            .OrderBy(static stage => stage.RaidLevel)
            .ToList();
        var stage = stages[(int)(next % stages.Count)];
        if (
            Server.People.Companies.Where(one => one.Level >= stage.RaidLevel).MinBy(one => one.Draw("raid finder", next)) is not { } finder
        )
        {
            return null;
        }

        var cities = ZVMWorldMapManager.m_dicCityTemplet.Keys.Order().ToList();
        var boss = Appear(finder.Uid, stage, cities[(int)(next % cities.Count)]);
        boss.IsCalledOut = true;
        for (var blow = 0; blow < BlowsSoFar && NextHelper(boss) is { } helper; blow++)
        {
            boss.Hit(helper.Uid, Blow(helper, boss));
        }

        AwaitHelp(boss, ServiceTime.UtcNow);
        return boss;
    }
}
