/*
 * Fills a unit state from the open table. LoadFromLUA reads the required kinds first, then the
 * other fields, then turns older yes/no columns into statuses, and last logs doubtful game speeds.
 * The tables are laid over what the state already holds, so values that a table leaves out can
 * stay.
 */
namespace Veltrane.Model;

public sealed partial class ZVMUnitState
{
    const string ObsoleteList = "m_listZVMEventSuperArmorGlobal";

    /// <summary>Lays the open state table over this state. False when a kind that every state must name is missing.</summary>
    public bool LoadFromLUA(ZVMLua cZVMLua, ZVMUnitTempletBase cZVMUnitTempletBase)
    {
        var complete = cZVMLua.Overlay(nameof(m_ZVM_UNIT_STATE_TYPE), ref m_ZVM_UNIT_STATE_TYPE);
        cZVMLua.GetData(nameof(m_StateName), ref m_StateName);
        // &= rather than &&, so this column is read even when the one before it was missing.
        complete &= cZVMLua.Overlay(nameof(m_ZVM_SKILL_TYPE), ref m_ZVM_SKILL_TYPE);
        if (m_ZVM_SKILL_TYPE.IsStatHoldType())
        {
            ZVMTempletError.Add(
                $"스테이트 [{m_StateName}]에 스킬 타입 [{m_ZVM_SKILL_TYPE}]이 지정되어 있습니다. 오작동의 가능성이 있습니다 filename:{cZVMLua.Place}"
            );
            // Leaves before the remaining fields are read, so the state is only partly filled.
            return false;
        }

        complete &= cZVMLua.Overlay(nameof(m_SuperArmorLevel), ref m_SuperArmorLevel);
        LoadFields(cZVMLua);
        LoadStatuses(cZVMLua);
        CheckTables(cZVMLua, cZVMUnitTempletBase);
        return complete;
    }

    void LoadStatuses(ZVMLua lua)
    {
        if (lua.GetBoolean("m_bSleepState", false))
        {
            m_StatusEffectType = ZVM_UNIT_STATUS_EFFECT.NUSE_SLEEP;
        }

        // Tested after sleep, so stun wins when both flags are set.
        if (lua.GetBoolean("m_bStunState", false))
        {
            m_StatusEffectType = ZVM_UNIT_STATUS_EFFECT.NUSE_STUN;
        }

        if (lua.GetBoolean("m_bNoDamageBackSpeed", false))
        {
            m_listFixedStatusEffect.Add(ZVM_UNIT_STATUS_EFFECT.NUSE_NO_DAMAGE_BACK_SPEED);
        }

        // bClearList is false to keep the status just added from its flag, and those the state
        // held before.
        lua.GetDataListEnum(nameof(m_listFixedStatusEffect), m_listFixedStatusEffect, bClearList: false);
        lua.GetDataListEnum(nameof(m_listFixedStatusImmune), m_listFixedStatusImmune, bClearList: false);
    }

    void CheckTables(ZVMLua lua, ZVMUnitTempletBase templetBase)
    {
        if (lua.HasTable(ObsoleteList))
        {
            Log.Error($"{ObsoleteList} Obsolete! filename:{lua.Place}");
        }

        // Only a table that brings its own list is checked, so entries the state already held are
        // not logged again. Damage states may slow the game.
        if (m_ZVM_UNIT_STATE_TYPE == ZVM_UNIT_STATE_TYPE.NUST_DAMAGE || !lua.HasTable(nameof(m_listZVMEventGameSpeed)))
        {
            return;
        }

        foreach (var change in m_listZVMEventGameSpeed)
        {
            // 0.5 is logged and 1 passes; the state loads either way.
            if (change.m_fGameSpeed < 1)
            {
                Log.Error($"EventSpeed is too low! : unit[{templetBase.m_UnitStrID}] state[{m_StateName}] speed[{change.m_fGameSpeed}]");
            }
        }
    }
}
