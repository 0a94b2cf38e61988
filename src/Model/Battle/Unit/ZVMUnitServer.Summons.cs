/*
 * Brings further units into the battle when events of the current state fire. Respawn events
 * summon helpers, which may cost the summoner HP, and a unit change event brings in a successor at
 * this unit's place. Both ways take a unit id from a pool and hand it to the host's
 * DynamicRespawnUnitReserve, which can return null, so what follows must allow for that.
 */
namespace Veltrane.Model;

// Summons, and the change into another unit.
public partial class ZVMUnitServer
{
    public override void ProcessEventRespawn(bool bStateEnd = false)
    {
        if (m_UnitStateNow is not { } state)
        {
            return;
        }

        foreach (var respawn in state.m_listZVMEventRespawn)
        {
            if (Fires(respawn, bStateEnd))
            {
                ProcessEventRespawn(respawn, m_UnitSyncData.m_PosX);
            }
        }
    }

    /// <summary>
    /// False means that summoning is barred or the templet is unknown. True does not promise a
    /// summon, as it is also returned when the host reserves nothing.
    /// </summary>
    public override bool ProcessEventRespawn(ZVMEventRespawn cZVMEventRespawn, float fRespawnPosX)
    {
        if (m_UnitFrameData.m_bNotCastSummon && !IsBoss())
        {
            return false;
        }

        var gameUnitUID = GetDynamicRespawnPool(cZVMEventRespawn);
        // An id below 1 means the pool has none to give. Only events that allow it then ask the
        // second pool, and the host is told so through this flag.
        var again = gameUnitUID < 1 && cZVMEventRespawn.m_bMaxCountReRespawn;
        if (again)
        {
            gameUnitUID = GetDynamicRespawnPoolReRespawn(cZVMEventRespawn);
        }

        if (ZVMUnitManager.GetUnitTemplet(cZVMEventRespawn.m_UnitStrID) is not { } templet)
        {
            Log.Error($"Can not found UnitTemplet. UnitStrId:{cZVMEventRespawn.m_UnitStrID}");
            return false;
        }

        var x = cZVMEventRespawn.m_bShipSkillPos ? m_UnitFrameData.m_fShipSkillPosX : fRespawnPosX;
        // The offset is mirrored with the facing: at x 200 with an offset of 50, the summon
        // appears at 250 when facing right and at 150 when facing left.
        var offset = m_UnitSyncData.m_bRight ? cZVMEventRespawn.m_fOffsetX : -cZVMEventRespawn.m_fOffsetX;
        var summoned = m_ZVMGameServerHost.DynamicRespawnUnitReserve(
            again,
            gameUnitUID,
            x + offset,
            GetSummonPosZ(templet),
            fJumpYPos: 0,
            bUseRight: false,
            bRight: true,
            fHPRate: 0,
            cZVMEventRespawn.m_RespawnState
        );
        // The price is due only once a unit has been reserved.
        if (summoned is not null)
        {
            PayForSummon(cZVMEventRespawn.m_ReduceHPRate);
        }

        return true;
    }

    public override void ProcessEventUnitChange(bool bStateEnd = false)
    {
        if (m_UnitStateNow?.m_ZVMEventUnitChange is { } change && Fires(change, bStateEnd))
        {
            SummonSuccessor(change);
        }

        base.ProcessEventUnitChange(bStateEnd);
    }

    /// <summary>
    /// Only when both limits are -1 does the host choose freely; otherwise both are passed on as
    /// they are.
    /// </summary>
    float GetSummonPosZ(ZVMUnitTemplet templet) =>
        templet.m_fForceRespawnZposMin.IsNearlyEqual(-1) && templet.m_fForceRespawnZposMax.IsNearlyEqual(-1)
            ? m_ZVMGameServerHost.GetRespawnPosZ()
            : m_ZVMGameServerHost.GetRespawnPosZ(templet.m_fForceRespawnZposMin, templet.m_fForceRespawnZposMax);

    void PayForSummon(float share)
    {
        if (share > 0)
        {
            AddDamage(
                bAttackCountOver: false,
                GetMaxHP(share),
                ZVM_DAMAGE_RESULT_TYPE.NDRT_NO_MARK,
                m_UnitDataGame.m_GameUnitUID,
                GetTeam()
            );
        }
    }

    /// <summary>In this unit's place, with its share of HP and its part in the dungeon.</summary>
    void SummonSuccessor(ZVMEventUnitChange change)
    {
        // Unlike a summon, the successor takes over height, facing and HP rate.
        var successor = m_ZVMGameServerHost.DynamicRespawnUnitReserve(
            bMaxCountReRespawn: false,
            GetUnitChangeRespawnPool(change.m_UnitStrID),
            m_UnitSyncData.m_PosX,
            m_UnitSyncData.m_PosZ,
            m_UnitSyncData.m_JumpYPos,
            bUseRight: true,
            m_UnitSyncData.m_bRight,
            GetHPRate()
        );
        // If no unit was reserved or it has no unit data, nothing is copied.
        successor?.m_UnitData?.SetDungeonRespawnUnitTemplet(m_UnitData?.DungeonRespawnUnitTemplet);
    }
}
