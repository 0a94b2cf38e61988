using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

// A raid's battles go on where the last one has left the boss. Each costs a try and the entry, won or lost.
public sealed partial class Raids
{
    ZVMPacket_GAME_LOAD_ACK Load(Player player, ZVMPacket_RAID_GAME_LOAD_REQ request)
    {
        var boss = Find(player, request.raidUID);
        var stage = boss.Stage;
        RefusedException.Unless(!boss.IsFallen, NEC_FAIL_RAID_HAS_BEEN_DEFEATED);
        RefusedException.Unless(ServiceTime.UtcNow < boss.End, NEC_FAIL_RAID_EXPIRED);
        RefusedException.Unless(boss.TriesOf(player.Uid) < stage.RaidTryCount, NEC_FAIL_RAID_EXCEEDED_TRY_COUNT);
        RefusedException.Unless(HasRoom(boss) || boss.TriesOf(player.Uid) > 0, NEC_FAIL_RAID_NOT_JOINED);
        // Opening a battle gives up the one that still runs, and with it a try.
        Server.Feature<Battles>().RefuseWhileFighting(player);

        var support = Support(player, boss, request.buffList, out var price);
        var game = new ZVMGameData
        {
            m_ZVM_GAME_TYPE = boss.IsSolo ? ZVM_GAME_TYPE.NGT_RAID_SOLO : ZVM_GAME_TYPE.NGT_RAID,
            m_DungeonID = stage.DungeonTempletBase!.m_DungeonID,
            m_RaidUID = boss.Uid,
            m_TeamASupply = 2,
            m_lstTeamABuffStrIDListForRaid =
            [
                .. support.SelectMany(static one => one.BuffTempletList).Select(static buff => buff.m_BuffStrID),
            ],
            fExtraRespawnCostAddForA = support.Sum(static one => one.CostChargeRate) * ZVMGame.RESPAWN_COST_Add_ADJUST_VALUE,
        };
        var cost = (stage.StageReqItemID, (long)stage.StageReqItemCount + price);
        player.CheckMeans(cost);
        Server
            .Feature<Battles>()
            .OpenAgainstBoss(
                game,
                player,
                request.selectDeckIndex,
                (boss.Health, boss.FullHealth),
                (seat, damage) => Settle(request.raidUID, seat.Player, damage)
            );
        return new() { gameData = game, costItemDataList = Stake.Pay(player, [cost]) };
    }

    /// <summary>What the player has ordered, at the level that the raid's city offers.</summary>
    static List<ZVMRaidBuffTemplet> Support(Player player, RaidBoss boss, List<int> ids, out int price)
    {
        var city = boss.Finder == player.Uid ? player.User.m_WorldmapData.GetCityData(boss.CityId) : null;
        var level = RaidSupport.LevelIn(city);
        var rows = ids.ConvertAll(id => ZVMRaidBuffTemplet.Find(id, level) ?? throw new RefusedException(NEC_FAIL_RAID_INVALID_RAID_BUFF));
        RefusedException.Unless(ids.Distinct().Count() == ids.Count, NEC_FAIL_RAID_INVALID_RAID_BUFF);
        price = rows.Sum(row => RaidSupport.CostIn(city, row.RaidBuffCost));
        return rows;
    }

    /// <summary>A battle begun in time counts, even if the boss has left before its end.</summary>
    /// <returns>What the boss has left.</returns>
    float Settle(long uid, Player player, float damage)
    {
        var boss = Server.State<RaidBoss>(uid);
        Stake.Spend(player);
        boss.Hit(player.Uid, damage);
        if (player.State<RaidStanding>().Open is var open && !open.Contains(uid))
        {
            open.Add(uid);
        }

        player.Report(ZVM_MISSION_COND.RAID_PLAY);
        return boss.Health;
    }
}
