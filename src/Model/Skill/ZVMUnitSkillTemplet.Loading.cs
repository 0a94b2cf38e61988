/*
 * Turns one table row into one skill at one level. LoadFromLUA reads the identity first, then the
 * single values, the stats and the training cost. A row with a bad identity or a negative cost
 * gives null, while missing stats or an empty cost are accepted.
 */
namespace Veltrane.Model;

public sealed partial class ZVMUnitSkillTemplet
{
    public static ZVMUnitSkillTemplet? LoadFromLUA(ZVMLua cZVMLua)
    {
        var templet = new ZVMUnitSkillTemplet();
        if (!templet.LoadIdentity(cZVMLua))
        {
            return null;
        }

        cZVMLua.GetData("m_AttackCount", out templet.m_AttackCount, 0);
        cZVMLua.GetData("m_UnlockReqUpgrade", out templet.m_UnlockReqUpgrade, 0);
        cZVMLua.GetData("m_fCooltimeSecond", out templet.m_fCooltimeSecond, 0);
        // Falls back to 1, not 0: the factor multiplies the attack, so a missing column leaves it
        // unchanged.
        cZVMLua.GetData("m_fEmpowerFactor", out templet.m_fEmpowerFactor, 1);
        templet.LoadStats(cZVMLua);
        return templet.LoadCost(cZVMLua) ? templet : null;
    }

    /// <summary>False when a column is missing that every skill needs.</summary>
    bool LoadIdentity(ZVMLua lua)
    {
        // The single & reads each column even after one is missing; && would stop at the first
        // failure.
        var complete =
            lua.GetData("m_UnitSkillID", ref m_ID)
            & lua.GetData("m_UnitSkillStrID", ref m_strID)
            & lua.GetData("m_Level", ref m_Level)
            & lua.GetData("m_UnitSkillIcon", ref m_UnitSkillIcon)
            & lua.GetData("m_SkillName", ref m_SkillName)
            & lua.GetData("m_SkillDesc", ref m_SkillDesc)
            & lua.GetData("m_ZVM_SKILL_TYPE", out m_ZVM_SKILL_TYPE);
        // Covers two outcomes: an incomplete row returns false without the message below, and a
        // complete row with a real type returns true.
        if (!complete || m_ZVM_SKILL_TYPE != ZVM_SKILL_TYPE.NST_INVALID)
        {
            return complete;
        }

        Log.Error($"Skill Templet with INVALID skill type, table error! id = {m_strID} filename:{lua.Place}");
        return false;
    }

    /// <summary>False for a cost below zero: training would pay out. Without its row the level cannot be trained.</summary>
    bool LoadCost(ZVMLua lua)
    {
        // Looks at all slots, so a gap does no harm: with slot 1 empty and slot 2 holding item 7
        // times 30, the list gets that one entry.
        for (var slot = 1; slot <= MAX_REQ_ITEM_TYPE_COUNT; slot++)
        {
            lua.GetData($"m_UpgradeReqtemID_{slot}", out int itemID, 0);
            lua.GetData($"m_UpgradeReqtemValue_{slot}", out int count, 0);
            // Refuses the whole row, not just the slot, so the level does not become cheaper by
            // losing a cost.
            if (count < 0)
            {
                ZVMTempletError.Add($"[UnitSkill:{m_strID}] negative m_UpgradeReqtemValue_{slot}:{count} filename:{lua.Place}");
                return false;
            }

            // A slot counts only with both an item and an amount; half-filled ones are skipped.
            if (itemID != 0 && count != 0)
            {
                m_lstUpgradeReqItem.Add(new(itemID, count));
            }
        }

        return true;
    }

    /// <summary>The first empty slot is the end.</summary>
    void LoadStats(ZVMLua lua)
    {
        for (var slot = 1; slot <= ZVMMain.MAX_COUNT_UNIT_SKILL_STAT; slot++)
        {
            lua.GetData($"m_ZVM_STAT_TYPE{slot}", out var type, ZVM_STAT_TYPE.NST_END);
            // NST_END is also the fallback for a missing column, so it marks an empty slot. With
            // slots 1 and 3 filled, slot 3 is not read.
            if (type == ZVM_STAT_TYPE.NST_END)
            {
                return;
            }

            lua.GetData($"m_fStatValue{slot}", out float value, 0);
            lua.GetData($"m_fStatRate{slot}", out float rate, 0);
            m_lstSkillStatData.Add(new(type, value, rate));
        }
    }
}
