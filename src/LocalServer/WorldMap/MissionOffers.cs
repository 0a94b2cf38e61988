using static Veltrane.Model.ZVMWorldMapMissionTemplet;

namespace Veltrane.LocalServer;

/// <summary>
/// What a city has to offer: a mission from each pool in turn, of those that its level allows, and others than before. Some buildings
/// find the better ones.
/// </summary>
static class MissionOffers
{
    public static List<int> Draw(ZVMWorldMapCityData city)
    {
        var pools = ZVMTempletContainer<ZVMWorldMapMissionTemplet>
            .Values.Where(mission => mission.m_bEnableMission && mission.m_MissionLevel <= city.level)
            .GroupBy(static mission => mission.m_WorldmapMissionPoolID)
            .OrderBy(static pool => pool.Key)
            .Select(Enumerable.ToList)
            .ToList();
        var offers = new List<int>();
        for (
            var turn = 0;
            offers.Count < ZVMWorldMapManager.CITY_MISSION_GROUP_COUNT && pools.Exists(static pool => pool.Count > 0);
            turn++
        )
        {
            if (pools[turn % pools.Count] is { Count: > 0 } pool)
            {
                var others = pool.FindAll(mission => !city.worldMapMission.ValidMissionID(mission.m_ID));
                var drawn = DrawFrom(others.Count > 0 ? others : pool, city);
                pool.Remove(drawn);
                offers.Add(drawn.m_ID);
            }
        }

        return offers;
    }

    static ZVMWorldMapMissionTemplet DrawFrom(List<ZVMWorldMapMissionTemplet> pool, ZVMWorldMapCityData city)
    {
        var left = RandomGenerator.Next(Math.Max(pool.Sum(mission => WeightOf(mission, city)), 1));
        return pool.First(mission => (left -= WeightOf(mission, city)) < 0 || mission == pool[^1]);
    }

    static int WeightOf(ZVMWorldMapMissionTemplet mission, ZVMWorldMapCityData city)
    {
        var weight = mission.m_WorldmapMissionRatio;
        var isGood = mission.m_eMissionRank is WorldMapMissionRank.WMMR_S or WorldMapMissionRank.WMMR_A;
        return isGood ? weight + (int)city.CalcBuildStat(ZVM_CITY_BUILDING_STAT.CBS_MISSION_RANK_SEARCH_RATE, weight) : weight;
    }
}
