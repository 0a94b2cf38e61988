namespace Veltrane.Model;

// Where units arrive. Factors are shares of the map; -1 leaves the choice to the battle.
public abstract partial class ZVMGameServerHost
{
    const float NotSet = -1;

    public float GetRespawnPosX(bool bTeamA, float fFactor = NotSet)
    {
        var (map, offset) = (m_ZVMMapTemplet!, MinSummonOffset);
        if (fFactor.IsNearlyEqual(NotSet))
        {
            return bTeamA ? map.m_fMinX + offset : map.m_fMaxX - offset;
        }

        return bTeamA
            ? Math.Max(map.GetMapRatePos(fFactor, bTeamA), map.m_fMinX + offset)
            : Math.Min(map.GetMapRatePos(fFactor, bTeamA), map.m_fMaxX - offset);
    }

    public float GetRespawnPosZ(float fFactorMin = NotSet, float fFactorMax = NotSet)
    {
        var (anyMin, anyMax) = (fFactorMin.IsNearlyEqual(NotSet), fFactorMax.IsNearlyEqual(NotSet));
        var low = anyMin ? 0 : Math.Clamp(fFactorMin, 0, 1);
        var high = anyMax ? 1 : Math.Clamp(fFactorMax, 0, 1);
        if (low > high)
        {
            Log.Error("GetRespawnPosZ fFactorMin > fFactorMax ");
            low = high;
        }

        return GetShipRespawnPosZ(ZVMRandom.Range(low, high));
    }

    public float GetShipRespawnPosX(bool bTeamA) => bTeamA ? m_ZVMMapTemplet!.m_fMinX : m_ZVMMapTemplet!.m_fMaxX;

    public float GetShipRespawnPosZ(float fRate) => m_ZVMMapTemplet!.m_fMinZ + (m_ZVMMapTemplet.m_fMaxZ - m_ZVMMapTemplet.m_fMinZ) * fRate;

    /// <summary>The least distance from the own end at which a summon arrives.</summary>
    float MinSummonOffset => IsPVP() ? ZVMCommonConst.PVP_SUMMON_MIN_POS : ZVMCommonConst.PVE_SUMMON_MIN_POS;

    /// <summary>The place that the dungeon's file names for the spawn.</summary>
    float GetEventPosX(ZVMDungeonRespawnUnitTemplet spawn, bool teamA) =>
        m_ZVMMapTemplet!.GetMapRatePos(spawn.m_ZVMDungeonEventTiming.m_fEventPos, teamA);
}
