/*
 * Sets the working state back in place when a unit enters a new life, keeping the same object,
 * lists and arrays. RespawnInit clears the life's own values and calls four helpers, which write
 * separate fields and so may run in any order. Animation speed, m_fAirHigh and m_bNotCastSummon
 * also keep their values. A new field that belongs to one life must be reset here, or it carries
 * over.
 */
namespace Veltrane.Model;

public sealed partial class ZVMUnitFrameData
{
    /// <summary>A new life begins. Stats, buffs, colours and the ship's skill stay.</summary>
    public void RespawnInit()
    {
        m_fInitHP = m_fLiveTime = 0;
        m_fFindTargetTime = m_fAttackedTarget = m_fTargetLostDurationTime = 0;
        m_bFindTargetThisFrame = m_bTargetChangeThisFrame = false;
        // Damage gathered but not yet taken is dropped, so it cannot hurt the new life.
        m_fDamageThisFrame = m_fDamageBeforeFrame = 0;
        m_PhaseNow = m_KillCount = 0;
        ResetClocks();
        ResetMovement();
        ResetEffects();
        ResetCounters();
    }

    /// <summary>
    /// Sets each counter to 0 but keeps the length, so [3, 1] becomes [0, 0]. Clearing the list
    /// itself would lose the one slot that each feedback needs.
    /// </summary>
    static void ClearCounters(List<byte> counters) => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(counters).Clear();

    void ResetClocks()
    {
        m_fStateTimeBack = m_fStateTime = 0;
        m_fAnimTimeBack = m_fAnimTime = m_fAnimTimeMax = 0;
        m_AnimPlayCount = 0;
        m_bAnimPlayCountAddThisFrame = false;
        m_fStopReserveTime = 0;
        Array.Clear(m_StopTime);
        m_fHitLightTime = 0;
    }

    void ResetMovement()
    {
        m_bFootOnLand = true;
        m_LastTargetPosX = m_LastTargetPosZ = m_LastTargetJumpYPos = NotKnown;
        m_PosXBefore = m_PosZBefore = m_JumpYPosBefore = NotKnown;
        m_PosXCalc = m_PosZCalc = m_JumpYPosCalc = 0;
        m_fSpeedX = m_fSpeedY = m_fSpeedZ = 0;
        m_fDamageSpeedX = m_fDamageSpeedZ = m_fDamageSpeedJumpY = 0;
        m_fDamageSpeedKeepTimeX = m_fDamageSpeedKeepTimeZ = m_fDamageSpeedKeepTimeJumpY = 0;
    }

    void ResetEffects()
    {
        m_BarrierBuffData = null;
        m_bInvincible = m_bImmortalStart = false;
        m_SuperArmorLevel = m_BuffSuperArmorLevel = ZVM_SUPER_ARMOR_LEVEL.NSAL_NO;
        m_fAddAttackRange = 0;
        m_fDamageTransferGameUnitUID = m_fHealFeedbackMasterGameUnitUID = 0;
        m_fDamageTransfer = m_fDamageReflection = m_fHealFeedback = 0;
        // The byte stands on the right because its value widens to int; the other way round would
        // not compile.
        m_BuffUnitLevel = m_AddAttackUnitCount = 0;
        m_hashNoReuseBuffID.Clear();
        m_hsStatus.Clear();
        m_hsImmuneStatus.Clear();
        m_dicStatusTime.Clear();
    }

    void ResetCounters()
    {
        ClearCounters(m_listHitFeedBackCount);
        ClearCounters(m_listHitCriticalFeedBackCount);
        ClearCounters(m_listHitEvadeFeedBackCount);
        foreach (var pack in m_listUnitAccumStateData)
        {
            // The packs stay in the list; only their counters go.
            pack.m_dicAccumStateChange.Clear();
        }

        // -1 means that no charge is running, which 0 would not say.
        m_fDangerChargeTime = -1;
        m_fDangerChargeDamage = 0;
        m_DangerChargeHitCount = 0;
    }
}
