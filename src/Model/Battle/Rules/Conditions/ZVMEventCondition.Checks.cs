/*
 * Answers, one limit at a time, whether a condition holds for a level, a phase, a position or a
 * unit. A limit that is not set passes, so callers can ask for just the checks they need and join
 * the answers. Skills and buffs are named by text, and the two Resolve methods store the matching
 * numbers in the condition's fields. CheckSkillID does this for skills beforehand, while
 * CanUseBuff does it for buffs on its own.
 */
namespace Veltrane.Model;

public sealed partial class ZVMEventCondition
{
    /// <summary>Finds the ids of the named skills; to be called before the skill checks.</summary>
    public void CheckSkillID()
    {
        Resolve(m_SkillStrID, ref m_SkillID, ref m_bShipSkill);
        Resolve(m_MasterSkillStrID, ref m_MasterSkillID, ref m_bMasterShipSkill);
    }

    public bool CanUseSkill(int skillLevel) => CanUse(skillLevel, m_SkillID, m_bShipSkill, m_SkillLevel);

    public bool CanUseMasterSkill(int masterSkillLevel) =>
        CanUse(masterSkillLevel, m_MasterSkillID, m_bMasterShipSkill, m_MasterSkillLevel);

    public bool CanUsePhase(int phaseNow) => Holds(m_Phase, phaseNow);

    public bool CanUseMapPosition(float mapPosition) =>
        (m_MapPositon.m_Min == -1 || mapPosition >= m_MapPositon.m_Min) && (m_MapPositon.m_Max == -1 || mapPosition <= m_MapPositon.m_Max);

    public bool CheckHPRate(ZVMUnit? unit)
    {
        if (m_fHPRate.m_Min < 0 || m_fHPRate.m_Max < 0)
        {
            return true;
        }

        // A missing unit fails here, but passes above when the check is off. Both ends are
        // included.
        return unit?.GetHPRate() is { } rate && rate >= m_fHPRate.m_Min && rate <= m_fHPRate.m_Max;
    }

    public bool CanUseStatus(ZVMUnit unit)
    {
        if (m_NeedStatusEffect != ZVM_UNIT_STATUS_EFFECT.NUSE_NONE && !unit.HasStatus(m_NeedStatusEffect))
        {
            return false;
        }

        return m_IgnoreStatusEffect == ZVM_UNIT_STATUS_EFFECT.NUSE_NONE || !unit.HasStatus(m_IgnoreStatusEffect);
    }

    public bool CanUseLevelRange(ZVMUnit? unit)
    {
        // One open end does not skip the check, unlike in CheckHPRate: with 10 and -1, level 12
        // passes and level 9 fails.
        if (m_LevelRange is { m_Min: < 0, m_Max: < 0 })
        {
            return true;
        }

        return unit?.m_UnitData is { } data
            && (m_LevelRange.m_Min < 0 || data.m_UnitLevel >= m_LevelRange.m_Min)
            && (m_LevelRange.m_Max < 0 || data.m_UnitLevel <= m_LevelRange.m_Max);
    }

    /// <summary>
    /// A buff that blocks decides alone as soon as the unit has it, at whatever level; only without it does the needed
    /// buff count.
    /// </summary>
    public bool CanUseBuff(Dictionary<short, ZVMBuffSyncData> dicBuffData)
    {
        // Loading sets both ids back to 0, so they are looked up here on first use and then kept.
        // An id still below 1 afterwards sets no limit.
        Resolve(m_IgnoreBuffStrID, ref m_IgnoreBuffID);
        Resolve(m_NeedBuffStrID, ref m_NeedBuffID);
        if (m_IgnoreBuffID > 0 && Find(dicBuffData, m_IgnoreBuffID) is { } blocking)
        {
            // It blocks only when level and count both lie in their ranges. With ignored levels
            // from 3 up and any count, level 2 gives true and level 3 false.
            return !Holds(m_IgnoreBuffLevel, blocking.m_BuffStatLevel) || !Holds(m_IgnoreBuffOverlapCount, blocking.m_OverlapCount);
        }

        return m_NeedBuffID < 1
            || (
                Find(dicBuffData, m_NeedBuffID) is { } needed
                && Holds(m_NeedBuffLevel, needed.m_BuffStatLevel)
                && Holds(m_NeedBuffOverlapCount, needed.m_OverlapCount)
            );
    }

    /// <summary>
    /// Both ends are included, and only -1 opens an end; any other negative number is compared as
    /// it stands.
    /// </summary>
    static bool Holds(ZVMMinMaxInt range, int value) =>
        (range.m_Min == -1 || value >= range.m_Min) && (range.m_Max == -1 || value <= range.m_Max);

    /// <summary>
    /// The order matters: a level of -1 or an unresolved skill passes before the range is looked
    /// at. Level 0 fails for a ship skill even with an open range, but for a unit skill the range
    /// decides.
    /// </summary>
    static bool CanUse(int level, int skillID, bool shipSkill, ZVMMinMaxInt range) =>
        level == -1 || skillID == Unresolved || ((level != 0 || !shipSkill) && Holds(range, level));

    /// <summary>A buff of an enemy stands under its negative id.</summary>
    static ZVMBuffSyncData? Find(Dictionary<short, ZVMBuffSyncData> buffs, short buffID)
    {
        foreach (var buff in buffs.Values)
        {
            if (buff.m_BuffID == buffID || buff.m_BuffID == -buffID)
            {
                return buff;
            }
        }

        return null;
    }

    static void Resolve(string skillStrID, ref int skillID, ref bool shipSkill)
    {
        // A skill already found is not looked up again, and a name of one character or none counts
        // as no name.
        if (skillID != Unresolved || skillStrID.Length <= 1)
        {
            return;
        }

        var unitSkill = ZVMUnitSkillManager.GetSkillID(skillStrID);
        // Ship skills are searched only when no unit skill has the name. A name unknown to both
        // leaves this flag true with the id at -1, so the flag means something only once the id is
        // found.
        shipSkill = unitSkill == Unresolved;
        skillID = shipSkill ? ZVMShipSkillManager.GetSkillID(skillStrID) : unitSkill;
    }

    static void Resolve(string buffStrID, ref short buffID)
    {
        if (buffID < 1 && buffStrID.Length > 1 && ZVMBuffManager.GetBuffTempletByStrID(buffStrID) is { } buff)
        {
            buffID = buff.m_BuffID;
        }
    }
}
