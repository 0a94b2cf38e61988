/*
 * Turns the present state of a unit into entries for the sync records. AddUnitRecord makes the
 * full entry from a snapshot plus speeds and cool times, SyncUnitSimpleSync a smaller one, and
 * SyncShipSkillSync one for a ship's skill. Each of these three paths copies first; the public
 * methods then call SetTold, which clears what should be told only once. AddUnitRecord clears
 * nothing on the unit, and MakeFullSyncData depends on that.
 */
namespace Veltrane.Model;

// What followers learn of single units. Marks and the like count as told once they are in a record.
public abstract partial class ZVMGameServerHost
{
    /// <summary>Puts the unit's full record into the current pack, or into the one given.</summary>
    public void SyncUnitSync(ZVMUnit cUnit, ZVMGameSyncDataPack? cZVMGameSyncDataPack = null)
    {
        AddUnitRecord(cUnit, cZVMGameSyncDataPack ?? m_ZVMGameSyncDataPack);
        SetTold(cUnit.m_UnitSyncData);
        cUnit.m_UnitSyncData.m_listStatusTimeData.Clear();
    }

    public void SyncShipSkillSync(ZVMUnit cUnit)
    {
        // This snapshot does not pass through SyncUnitSyncHalfData, so speeds and cool times are
        // whatever m_UnitSyncData holds. A skill ID of 0 is sent when the frame has no skill
        // templet.
        GetCurrentSyncData()
            .m_ZVMGameSyncData_ShipSkill.Add(
                new()
                {
                    m_ZVMGameUnitSyncData = cUnit.m_UnitSyncData.Snapshot(),
                    m_ShipSkillID = cUnit.m_UnitFrameData.m_ShipSkillTemplet?.m_ShipSkillID ?? 0,
                    m_SkillPosX = cUnit.m_UnitFrameData.m_fShipSkillPosX,
                }
            );
        SetTold(cUnit.m_UnitSyncData);
    }

    public void SyncUnitSimpleSync(ZVMUnit cUnit)
    {
        var own = cUnit.m_UnitSyncData;
        var entry = ZVCPacketObjectPool.OpenObject<ZVMGameSyncDataSimple_Unit>();
        (entry.m_GameUnitUID, entry.m_TargetUID, entry.m_bRight) = (own.m_GameUnitUID, own.m_TargetUID, own.m_bRight);
        // The contents are copied, not the list itself: the unit's own lists are cleared below,
        // and a shared list would be emptied in the entry as well.
        entry.m_listZVM_UNIT_EVENT_MARK.AddRange(own.m_listZVM_UNIT_EVENT_MARK);
        entry.m_listStatusTimeData.AddRange(own.m_listStatusTimeData);
        foreach (var buff in own.m_dicBuffData.Values)
        {
            // Copied so that the entry keeps m_bNew as it is now, while SetTold turns it off on
            // the unit's own buff.
            entry.m_dicBuffData[buff.m_BuffID] = buff.Copy();
        }

        GetCurrentSyncData().m_ZVMGameSyncDataSimple_Unit.Add(entry);
        SetTold(own);
        own.m_listStatusTimeData.Clear();
    }

    /// <summary>
    /// Fills the record given, reading from the unit's frame data; the unit's own sync data is not
    /// written unless it is what the caller passes in.
    /// </summary>
    protected void SyncUnitSyncHalfData(ZVMUnit cUnit, ZVMUnitSyncData cZVMUnitSyncData)
    {
        var frame = cUnit.m_UnitFrameData;
        cZVMUnitSyncData.m_usSpeedX = ZVMUtil.FloatToHalf(frame.m_fSpeedX);
        cZVMUnitSyncData.m_usSpeedY = ZVMUtil.FloatToHalf(frame.m_fSpeedY);
        cZVMUnitSyncData.m_usSpeedZ = ZVMUtil.FloatToHalf(frame.m_fSpeedZ);
        // The sign of this speed travels apart from its size: -3.5 is sent as true and 3.5.
        cZVMUnitSyncData.m_bDamageSpeedXNegative = frame.m_fDamageSpeedX < 0;
        cZVMUnitSyncData.m_usDamageSpeedX = ZVMUtil.FloatToHalf(Math.Abs(frame.m_fDamageSpeedX));
        cZVMUnitSyncData.m_usDamageSpeedZ = ZVMUtil.FloatToHalf(frame.m_fDamageSpeedZ);
        cZVMUnitSyncData.m_usDamageSpeedJumpY = ZVMUtil.FloatToHalf(frame.m_fDamageSpeedJumpY);
        cZVMUnitSyncData.m_usDamageSpeedKeepTimeX = ZVMUtil.FloatToHalf(frame.m_fDamageSpeedKeepTimeX);
        cZVMUnitSyncData.m_usDamageSpeedKeepTimeZ = ZVMUtil.FloatToHalf(frame.m_fDamageSpeedKeepTimeZ);
        cZVMUnitSyncData.m_usDamageSpeedKeepTimeJumpY = ZVMUtil.FloatToHalf(frame.m_fDamageSpeedKeepTimeJumpY);
        cZVMUnitSyncData.m_usSkillCoolTime = GetCoolTime(cUnit, cUnit.m_UnitTemplet?.m_listSkillStateData);
        cZVMUnitSyncData.m_usHyperSkillCoolTime = GetCoolTime(cUnit, cUnit.m_UnitTemplet?.m_listHyperSkillStateData);

        // Only the first skill in the list is reported. A missing or empty list gives 0, the same
        // as no cool time.
        static ushort GetCoolTime(ZVMUnit unit, List<ZVMAttackStateData>? skills) =>
            skills is [var first, ..] ? ZVMUtil.FloatToHalf(unit.GetStateCoolTime(first.m_StateName)) : (ushort)0;
    }

    /// <summary>
    /// Returns the copy that is now in the pack, so a caller can still change what will be sent
    /// without touching the unit.
    /// </summary>
    ZVMUnitSyncData AddUnitRecord(ZVMUnit unit, ZVMGameSyncDataPack pack)
    {
        var copy = unit.m_UnitSyncData.Snapshot();
        SyncUnitSyncHalfData(unit, copy);
        var entry = ZVCPacketObjectPool.OpenObject<ZVMGameSyncData_Unit>();
        entry.m_ZVMGameUnitSyncData = copy;
        GetSyncData(pack).m_ZVMGameSyncData_Unit.Add(entry);
        return copy;
    }

    static void SetTold(ZVMUnitSyncData data)
    {
        data.m_bRespawnThisFrame = false;
        foreach (var buff in data.m_dicBuffData.Values)
        {
            buff.m_bNew = false;
        }

        data.m_listZVM_UNIT_EVENT_MARK.Clear();
    }
}
