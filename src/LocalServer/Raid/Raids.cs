using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>
/// The bosses that turn up near cities. Whoever finds one fights it alone or calls for help; then others hit it too, until it has fallen
/// or gone, and everybody collects.
/// </summary>
public sealed partial class Raids : Feature
{
    static readonly TimeSpan stay = TimeSpan.FromHours(24);

    public Raids(GameServer server)
        : base(server)
    {
        Answer<ZVMPacket_MY_RAID_LIST_REQ>(
            (player, _) => new ZVMPacket_MY_RAID_LIST_ACK { myRaidDataList = [.. Own(player).Select(Mine)] }
        );
        Answer<ZVMPacket_RAID_RESULT_LIST_REQ>(
            (player, _) =>
                new ZVMPacket_RAID_RESULT_LIST_ACK { raidResultDataList = [.. TakenUp(player).Select(boss => Result(player, boss))] }
        );
        Answer<ZVMPacket_RAID_DETAIL_INFO_REQ>(
            (player, request) => new ZVMPacket_RAID_DETAIL_INFO_ACK { raidDetailData = Detail(Find(player, request.raidUID)) }
        );
        Change<ZVMPacket_RAID_COOP_LIST_REQ>(ListCalls);
        Change<ZVMPacket_RAID_SET_COOP_REQ>(CallForHelp);
        Change<ZVMPacket_RAID_GAME_LOAD_REQ>(Load);
        Change<ZVMPacket_RAID_RESULT_ACCEPT_REQ>(Collect);
        Change<ZVMPacket_RAID_RESULT_ACCEPT_ALL_REQ>(CollectAll);
        Change<ZVMPacket_RAID_POINT_REWARD_REQ>(TakeSeasonReward);
        server.Discard<RaidBoss>(IsUnneeded);
    }

    /// <summary>For whoever searches the surroundings of a city. Within a change.</summary>
    public RaidBoss Lay(Player player, ZVMWorldMapCityData city, ZVMWorldMapEventTemplet found)
    {
        RefusedException.Unless(city.worldMapEventGroup.worldmapEventID == 0, NEC_FAIL_WORLDMAP_EVENT_IS_ALREADY_SET);
        var stage = found.raidTemplet ?? throw new RefusedException(NEC_FAIL_RAID_NOT_EXIST);
        var boss = Appear(player.Uid, stage, city.cityID);
        city.worldMapEventGroup = new()
        {
            worldmapEventID = found.worldmapEventID,
            eventUid = boss.Uid,
            eventGroupEndDate = boss.End,
        };
        player.State<RaidStanding>().Open.Add(boss.Uid);
        player.Report(ZVM_MISSION_COND.RAID_FIND);
        return boss;
    }

    RaidBoss Appear(long finder, ZVMRaidTemplet stage, int city)
    {
        var uid = ++Server.State<RaidCalls>().LastUid;
        var boss = Server.State<RaidBoss>(uid);
        (boss.Uid, boss.Finder, boss.StageId, boss.CityId) = (uid, finder, stage.StageID, city);
        (boss.End, boss.SeasonId) = (ServiceTime.UtcNow + stay, RunningSeason()?.RaidSeasonId ?? 0);
        boss.Health = boss.FullHealth = ZVMDungeonManager.GetBossHp(stage.DungeonTempletBase!.m_DungeonID, fixedBossLevel: 0);
        return boss;
    }

    /// <summary>It has left, and nobody is still to collect it. Of a player whose file is damaged nobody can say so.</summary>
    bool IsUnneeded(RaidBoss boss) =>
        boss.End < ServiceTime.UtcNow
        && boss.Fighters.Select(static one => one.Uid)
            .Append(boss.Finder)
            .All(uid =>
                Server.People.Find(uid) is Company || Server.Players.Find(uid)?.Peek<RaidStanding>().Open.Contains(boss.Uid) == false
            );

    /// <summary>What is over waits to be collected, and whoever was called for help is not left alone. Within a change.</summary>
    public void GiveUp(Player player, long uid)
    {
        var boss = Find(player, uid);
        RefusedException.Unless(!boss.IsOver, boss.IsFallen ? NEC_FAIL_RAID_HAS_BEEN_DEFEATED : NEC_FAIL_RAID_EXPIRED);
        RefusedException.Unless(!boss.IsCalledOut || boss.Fighters.Count == 0, NEC_FAIL_RAID_COOP_ACTIVATED);
        player.State<RaidStanding>().Open.Remove(uid);
    }

    /// <summary>A boss that the player has found or fought, or may join.</summary>
    RaidBoss Find(Player player, long uid)
    {
        // Reading a record that does not exist would create it.
        RefusedException.Unless(uid > 0 && uid <= Server.State<RaidCalls>().LastUid, NEC_FAIL_RAID_NOT_EXIST);
        var boss = Server.State<RaidBoss>(uid);
        RefusedException.Unless(boss.IsCalledOut || player.Peek<RaidStanding>().Open.Contains(uid), NEC_FAIL_RAID_NOT_EXIST);
        return boss;
    }

    IEnumerable<RaidBoss> Open(Player player) => player.Peek<RaidStanding>().Open.Select(uid => Server.State<RaidBoss>(uid));

    IEnumerable<RaidBoss> Own(Player player) => Open(player).Where(boss => boss.Finder == player.Uid);

    /// <summary>Also those that go on: the cities' own list leaves them out once somebody has fought there.</summary>
    IEnumerable<RaidBoss> TakenUp(Player player) => Open(player).Where(static boss => boss.IsOver || boss.Fighters.Count > 0);

    IEnumerable<RaidBoss> Ended(Player player) => Open(player).Where(static boss => boss.IsOver);

    static bool HasRoom(RaidBoss boss) => !boss.Stage.HasAttendLimit || boss.Fighters.Count < boss.Stage.AttendLimit;

    ZVMRaidDetailData Detail(RaidBoss boss)
    {
        var raid = new ZVMRaidDetailData
        {
            userUID = boss.Finder,
            friendCode = boss.Finder,
            raidJoinDataList = Fighters(boss),
        };
        raid.CopyStateFrom(Mine(boss));
        return raid;
    }

    static ZVMMyRaidData Mine(RaidBoss boss) =>
        new()
        {
            raidUID = boss.Uid,
            stageID = boss.StageId,
            cityID = boss.CityId,
            curHP = boss.Health,
            maxHP = boss.FullHealth,
            isCoop = boss.IsCalledOut,
            isNew = boss.Fighters.Count == 0,
            expireDate = boss.End.Ticks,
            seasonID = boss.SeasonId,
        };

    ZVMRaidResultData Result(Player player, RaidBoss boss)
    {
        var (finder, fighters) = (Server.People.Find(boss.Finder), Fighters(boss));
        var own = fighters.Find(one => one.userUID == player.Uid);
        return new()
        {
            raidUID = boss.Uid,
            stageID = boss.StageId,
            userUID = boss.Finder,
            friendCode = boss.Finder,
            nickname = finder?.Nickname,
            mainUnitID = finder?.Face.UnitId ?? 0,
            mainUnitSkinID = finder?.Face.SkinId ?? 0,
            cityID = boss.CityId,
            curHP = boss.Health,
            maxHP = boss.FullHealth,
            isCoop = boss.IsCalledOut,
            expireDate = boss.End.Ticks,
            highScore = own?.highScore ?? false,
            tryCount = own?.tryCount ?? 0,
            damage = own?.damage ?? 0,
            seasonID = boss.SeasonId,
            raidJoinDataList = fighters,
        };
    }

    ZVMCoopRaidData Call(RaidBoss boss)
    {
        var finder = Server.People.Find(boss.Finder)!;
        return new()
        {
            raidUID = boss.Uid,
            stageID = boss.StageId,
            userUID = boss.Finder,
            friendCode = boss.Finder,
            nickname = finder.Nickname,
            mainUnitID = finder.Face.UnitId,
            mainUnitSkinID = finder.Face.SkinId,
            curHP = boss.Health,
            maxHP = boss.FullHealth,
            expireDate = boss.End.Ticks,
            seasonID = boss.SeasonId,
            raidJoinDataList = Fighters(boss),
        };
    }

    List<ZVMRaidJoinData> Fighters(RaidBoss boss)
    {
        var best = boss.Fighters.Select(static one => one.Damage).DefaultIfEmpty().Max();
        return [.. boss.Fighters.Select(one => (one, Server.People.Find(one.Uid)!)).Select(one => Entry(one.one, one.Item2))];

        ZVMRaidJoinData Entry(RaidBoss.Fighter fighter, IPerson person) =>
            new()
            {
                userUID = person.Uid,
                friendCode = person.Uid,
                nickName = person.Nickname,
                mainUnitID = person.Face.UnitId,
                mainUnitSkinID = person.Face.SkinId,
                damage = fighter.Damage,
                highScore = fighter.Damage > 0 && fighter.Damage == best,
                tryCount = fighter.Tries,
                guildData = Server.People.Guild(person),
                level = person.Level,
            };
    }
}
