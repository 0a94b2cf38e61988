namespace Veltrane.Model;

// Which statuses the unit takes, and what they change at once.
public partial class ZVMUnit
{
    public bool IsImmuneStatus(ZVM_UNIT_STATUS_EFFECT status)
    {
        if (status == ZVM_UNIT_STATUS_EFFECT.NUSE_NONE)
        {
            return false;
        }

        if (
            m_UnitTemplet?.m_listFixedStatusImmune.Contains(status) == true
            || m_UnitStateNow?.m_listFixedStatusImmune.Contains(status) == true
        )
        {
            return true;
        }

        var unit = m_UnitTemplet?.m_UnitTempletBase;
        var templet = ZVMUnitStatusTemplet.Find(status);
        return (IsBoss() && templet?.m_bAllowBoss != true)
            || (unit?.IsShip() == true && templet?.m_bAllowShip != true)
            || (status == ZVM_UNIT_STATUS_EFFECT.NUSE_SLEEP && unit?.HasUnitStyleType(ZVM_UNIT_STYLE_TYPE.NUST_MECHANIC) == true)
            || m_UnitFrameData.m_hsImmuneStatus.Contains(status);
    }

    public bool CanApplyStatus(ZVM_UNIT_STATUS_EFFECT status) => status != ZVM_UNIT_STATUS_EFFECT.NUSE_NONE && !IsImmuneStatus(status);

    public void ApplyStatus(ZVM_UNIT_STATUS_EFFECT status)
    {
        if (CanApplyStatus(status))
        {
            m_UnitFrameData.m_hsStatus.Add(status);
        }
    }

    public void ApplyStatus(StatusSet hsStatus)
    {
        foreach (var status in hsStatus)
        {
            ApplyStatus(status);
        }
    }

    /// <summary>Also ends the status, with the buffs that give it.</summary>
    public void ApplyImmuneStatus(ZVM_UNIT_STATUS_EFFECT status)
    {
        m_UnitFrameData.m_hsImmuneStatus.Add(status);
        RemoveStatus(status);
    }

    public void ApplyImmuneStatus(StatusSet hsStatus)
    {
        foreach (var status in hsStatus)
        {
            ApplyImmuneStatus(status);
        }
    }

    /// <summary>The state that the unit takes instead of the status, if any.</summary>
    public string? GetBadStatusStateChange(ZVM_UNIT_STATUS_EFFECT stateType)
    {
        var stateName = stateType switch
        {
            ZVM_UNIT_STATUS_EFFECT.NUSE_STUN => m_UnitTemplet?.m_StateChangeStun,
            ZVM_UNIT_STATUS_EFFECT.NUSE_SLEEP => m_UnitTemplet?.m_StateChangeSleep,
            ZVM_UNIT_STATUS_EFFECT.NUSE_SILENCE => m_UnitTemplet?.m_StateChangeSilence,
            ZVM_UNIT_STATUS_EFFECT.NUSE_CONFUSE => m_UnitTemplet?.m_StateChangeConfuse,
            _ => null,
        };
        return string.IsNullOrEmpty(stateName) ? null : stateName;
    }

    public string? GetBadStatusStateChange(StatusSet hsStateType)
    {
        foreach (var status in hsStateType)
        {
            if (GetBadStatusStateChange(status) is { } stateName)
            {
                return stateName;
            }
        }

        return null;
    }

    /// <summary>
    /// Confusion takes the unit to the side of whoever confuses it, and back when that is its own side. False when the
    /// status is not to be kept.
    /// </summary>
    public bool OnApplyStatus(ZVM_UNIT_STATUS_EFFECT type, ZVMUnit? applierUnit)
    {
        if (type != ZVM_UNIT_STATUS_EFFECT.NUSE_CONFUSE)
        {
            return true;
        }

        if (applierUnit is null || IsBoss() || IsImmuneStatus(type))
        {
            return false;
        }

        if (IsOnOtherSide && m_ZVMGame.IsSameTeam(m_UnitDataGame.m_ZVM_TEAM_TYPE_ORG, applierUnit.GetTeam()))
        {
            RemoveStatus(type);
            m_UnitDataGame.m_ZVM_TEAM_TYPE = m_UnitDataGame.m_ZVM_TEAM_TYPE_ORG;
            return false;
        }

        m_UnitDataGame.m_ZVM_TEAM_TYPE = applierUnit.GetTeam();
        return true;
    }

    /// <summary>Goes through the whole set, even after a status that is not to be kept. False if there was one.</summary>
    public bool OnApplyStatus(StatusSet hsType, ZVMUnit? applierUnit)
    {
        var kept = true;
        foreach (var status in hsType)
        {
            kept &= OnApplyStatus(status, applierUnit);
        }

        return kept;
    }
}
