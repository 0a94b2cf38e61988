/*
 * Brings a record's deaths, full unit states, light states and ship skills onto the field, in that
 * order. ApplyUnit decides on each full state: a living unit takes it over, while one that is not
 * live or is newly deployed goes through RespawnUnit. Live units are in both m_dicZVMUnit and
 * m_listZVMUnit, which have to change together; the others wait in m_dicZVMUnitPool. If the
 * player's side is mirrored, the told data is flipped before a unit gets it.
 */
namespace Veltrane.Model;

// Units that the authority tells of come, go and change here.
public abstract partial class ZVMGameFollower
{
    /// <summary>Brings the unit onto the field; null for one that this battle does not have.</summary>
    public virtual ZVMUnit? RespawnUnit(ZVMUnitSyncData cZVMUnitSyncData)
    {
        var uid = cZVMUnitSyncData.m_GameUnitUID;
        // The pool is searched too, because DieBeforeRespawnSync has just put a redeployed unit
        // there.
        if (GetUnit(uid, bChain: true, bPool: true) is not { } unit)
        {
            return null;
        }

        m_dicZVMUnitPool.Remove(uid);
        // A unit that is in the dictionary already is not listed a second time.
        if (m_dicZVMUnit.TryAdd(uid, unit))
        {
            m_listZVMUnit.Add(unit);
        }

        unit.RespawnUnit(
            cZVMUnitSyncData.m_PosX,
            cZVMUnitSyncData.m_PosZ,
            cZVMUnitSyncData.m_JumpYPos,
            bUseRight: false,
            bRight: true,
            fInitHP: 0,
            bInitHPRate: false
        );
        // Has to follow the respawn, so that the told state replaces starting values such as 0 HP.
        unit.OnRecv(cZVMUnitSyncData);
        return unit;
    }

    /// <summary>The ship has begun one of its skills.</summary>
    protected virtual void ShipSkillSynced(ZVMShipSkillTemplet? cShipSkillTemplet) { }

    void ApplyUnits(ZVMGameSyncData_Base record)
    {
        // Deaths go first: a unit that dies and returns within one record is ended before its new
        // state arrives.
        foreach (var dead in record.m_ZVMGameSyncData_DieUnit)
        {
            foreach (var uid in dead.m_DieGameUnitUID)
            {
                FindLive(uid)?.SetDie(bCheckAllDie: true);
            }

            dead.m_DieGameUnitUID.Clear();
        }

        var reverse = IsReversePosTeam(m_MyTeam);
        foreach (var entry in record.m_ZVMGameSyncData_Unit)
        {
            if (entry.m_ZVMGameUnitSyncData is not { } told)
            {
                continue;
            }

            if (reverse)
            {
                ReverseSyncData(told);
            }

            told.Encrypt();
            ApplyUnit(told);
        }

        foreach (var told in record.m_ZVMGameSyncDataSimple_Unit)
        {
            // XOR with false changes nothing, with true it turns the unit round. A light state has
            // no position to mirror.
            told.m_bRight ^= reverse;
            // A light state never spawns a unit; for one that is not live it is ignored.
            FindLive(told.m_GameUnitUID)?.OnRecv(told);
        }

        foreach (var told in record.m_ZVMGameSyncData_ShipSkill)
        {
            ApplyShipSkill(told, reverse);
        }
    }

    void ApplyShipSkill(ZVMGameSyncData_ShipSkill told, bool reverse)
    {
        if (told.m_ZVMGameUnitSyncData is not { } ship)
        {
            return;
        }

        if (reverse)
        {
            ReverseSyncData(ship);
            told.m_SkillPosX = Reverse(told.m_SkillPosX);
        }

        var unit = ApplyUnit(ship);
        var skill = ZVMShipSkillManager.GetShipSkillTempletByID(told.m_ShipSkillID);
        if (unit is not null && skill is not null)
        {
            (unit.m_UnitFrameData.m_ShipSkillTemplet, unit.m_UnitFrameData.m_fShipSkillPosX) = (skill, told.m_SkillPosX);
        }

        // Called even if the unit or the skill was not found, so an override has to cope with
        // null.
        ShipSkillSynced(skill);
    }

    ZVMUnit? ApplyUnit(ZVMUnitSyncData told)
    {
        var unit = FindLive(told.m_GameUnitUID);
        // m_bRespawnThisFrame asks for a fresh start even if the unit is still alive here.
        if (unit is not null && !told.m_bRespawnThisFrame)
        {
            unit.OnRecv(told);
            return unit;
        }

        if (unit is not null)
        {
            DieBeforeRespawnSync(told.m_GameUnitUID, unit);
        }

        return RespawnUnit(told);
    }

    /// <summary>Ends a unit that still lives here, while the authority has deployed it anew already.</summary>
    void DieBeforeRespawnSync(short gameUnitUID, ZVMUnit unit)
    {
        // RespawnUnit looks for the unit right after this and finds it in the pool.
        m_dicZVMUnitPool.TryAdd(gameUnitUID, unit);
        m_dicZVMUnit.Remove(gameUnitUID);
        m_listZVMUnit.Remove(unit);
        unit.SetDie(bCheckAllDie: true);
    }

    ZVMUnit? FindLive(short gameUnitUID) => GetUnit(gameUnitUID, bChain: true, bPool: false);

    /// <summary>Everybody sees the own ship on the left.</summary>
    void ReverseSyncData(ZVMUnitSyncData told)
    {
        told.m_PosX = Reverse(told.m_PosX);
        told.m_bRight = !told.m_bRight;
        told.m_bDamageSpeedXNegative = !told.m_bDamageSpeedXNegative;
    }

    /// <summary>
    /// Without a map template the position stays as it is.
    /// </summary>
    float Reverse(float x) => m_ZVMMapTemplet?.ReversePosX(x) ?? x;
}
