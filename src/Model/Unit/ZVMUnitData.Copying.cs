/*
 * Moves unit state between ZVMUnitData and its smaller forms, and from a unit to its respawned
 * copy. The fill methods overwrite only the fields they name, so the rest of the target stays as
 * it was. Skill levels, equipment and stat experience go through CopyOver, which writes into the
 * lists the target already has.
 */
namespace Veltrane.Model;

public sealed partial class ZVMUnitData
{
    public void FillDataFromDummy(ZVMDummyUnitData cZVMDummyUnitData)
    {
        m_UnitID = cZVMDummyUnitData.UnitId;
        m_UnitLevel = cZVMDummyUnitData.UnitLevel;
        m_SkinID = cZVMDummyUnitData.SkinId;
        m_LimitBreakLevel = cZVMDummyUnitData.LimitBreakLevel;
    }

    /// <summary>Takes over the module list; what the other lists do not cover keeps its value.</summary>
    public void FillDataFromAsyncUnitData(ZVMAsyncUnitData cZVMAsyncleUnitData)
    {
        m_UnitID = cZVMAsyncleUnitData.unitId;
        m_UnitLevel = cZVMAsyncleUnitData.unitLevel;
        m_SkinID = cZVMAsyncleUnitData.skinId;
        m_LimitBreakLevel = (short)cZVMAsyncleUnitData.limitBreakLevel;
        // Unlike the lists below, this is taken by reference: a later change to the list's content
        // shows in both objects.
        ShipCommandModule = cZVMAsyncleUnitData.shipModules;
        CopyOver(cZVMAsyncleUnitData.skillLevel, m_aUnitSkillLevel);
        CopyOver(cZVMAsyncleUnitData.equipUids, m_EquipItemList);
        CopyOver(cZVMAsyncleUnitData.statExp, m_listStatEXP);
    }

    /// <summary>Gives a spawned copy the growth of the unit it comes from.</summary>
    public void FillDataFromRespawnOrigin(ZVMUnitData cRespawnOriginUnitData, bool bSimple = false)
    {
        m_UnitLevel = cRespawnOriginUnitData.m_UnitLevel;
        m_LimitBreakLevel = cRespawnOriginUnitData.m_LimitBreakLevel;
        // The simple form ends after level and limit break; skills, stat experience, equipment and
        // loyalty keep what the copy had.
        if (bSimple)
        {
            return;
        }

        CopyOver(cRespawnOriginUnitData.m_aUnitSkillLevel, m_aUnitSkillLevel);
        CopyOver(cRespawnOriginUnitData.m_listStatEXP, m_listStatEXP);
        // Only the UIDs are copied. The owner noted in each equipment item is not changed.
        CopyOver(cRespawnOriginUnitData.m_EquipItemList, m_EquipItemList);
        loyalty = cRespawnOriginUnitData.loyalty;
    }

    public ZVMDummyUnitData ToDummyUnitData() =>
        new()
        {
            UnitId = m_UnitID,
            UnitLevel = m_UnitLevel,
            LimitBreakLevel = m_LimitBreakLevel,
            SkinId = m_SkinID,
        };

    public UnitLoyaltyUpdateData ToUnitLoyaltyUpdateData() =>
        new()
        {
            unitUid = m_UnitUID,
            loyalty = loyalty,
            officeRoomId = officeRoomId,
            officeGrade = officeGrade,
            heartGaugeStartTime = officeGaugeStartTime,
        };

    /// <summary>
    /// Stops at the shorter list and does not resize the target, so it works on arrays too. Three
    /// values copied into five slots change the first three; six into five lose the last.
    /// </summary>
    static void CopyOver<T>(IList<T> source, IList<T> target)
    {
        for (var index = 0; index < Math.Min(source.Count, target.Count); index++)
        {
            target[index] = source[index];
        }
    }
}
