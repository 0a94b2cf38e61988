/*
 * Builds a buff from a table row, copies one from another and checks what it refers to. Loading
 * reads the plain columns first, then adds statuses from the flag columns, clears links back to
 * the buff itself and last looks up the damage templet and heal event by name. A copy looks these
 * two up again, since they are not among the copied fields. Validation looks up another buff by
 * name, so it has to wait until the buff tables are loaded.
 */
namespace Veltrane.Model;

public sealed partial class ZVMBuffTemplet
{
    // Older rows name statuses by flags.
    static readonly (string Column, ZVM_UNIT_STATUS_EFFECT Status)[] appliedFlags =
    [
        ("m_bDetect", ZVM_UNIT_STATUS_EFFECT.NUSE_DETECTER),
        ("m_bNoTargeted", ZVM_UNIT_STATUS_EFFECT.NUSE_CLOCKING),
        ("m_bSleep", ZVM_UNIT_STATUS_EFFECT.NUSE_SLEEP),
        ("m_bSilence", ZVM_UNIT_STATUS_EFFECT.NUSE_SILENCE),
        ("m_bInvincible", ZVM_UNIT_STATUS_EFFECT.NUSE_INVINCIBLE),
        ("m_bForceMiss", ZVM_UNIT_STATUS_EFFECT.NUSE_FORCE_MISS),
        ("m_bForceEvade", ZVM_UNIT_STATUS_EFFECT.NUSE_FORCE_EVADE),
        ("m_bForceHit", ZVM_UNIT_STATUS_EFFECT.NUSE_FORCE_HIT),
        ("m_bConfuse", ZVM_UNIT_STATUS_EFFECT.NUSE_CONFUSE),
        ("m_bImmortal", ZVM_UNIT_STATUS_EFFECT.NUSE_IMMORTAL),
        ("m_bImmuneBuffDamage", ZVM_UNIT_STATUS_EFFECT.NUSE_BUFF_DAMAGE_IMMUNE),
        ("m_bCrashBarrier", ZVM_UNIT_STATUS_EFFECT.NUSE_NULLIFY_BARRIER),
        ("m_bImmuneBarrier", ZVM_UNIT_STATUS_EFFECT.NUSE_NULLIFY_BARRIER),
        ("m_bImmuneMoveSlow", ZVM_UNIT_STATUS_EFFECT.NUSE_IMMUNE_MOVE_SLOW),
        ("m_bImmuneAttackSlow", ZVM_UNIT_STATUS_EFFECT.NUSE_IMMUNE_ATTACK_SLOW),
        ("m_bImmuneAirborne", ZVM_UNIT_STATUS_EFFECT.NUSE_IMMUNE_AIRBORNE),
        ("m_bImmuneSkillCoolTime", ZVM_UNIT_STATUS_EFFECT.NUSE_IMMUNE_SKILL_COOLTIME_DAMAGE),
        ("m_bStun", ZVM_UNIT_STATUS_EFFECT.NUSE_STUN),
    ];

    /// <summary>
    /// These flags go to the immune set under the plain status: m_bImmuneStun adds NUSE_STUN there,
    /// while m_bStun adds the same value to the applied set. Immunities that have a status of their
    /// own, such as NUSE_IMMUNE_AIRBORNE, stand in the list above.
    /// </summary>
    static readonly (string Column, ZVM_UNIT_STATUS_EFFECT Status)[] immuneFlags =
    [
        ("m_bImmuneSleep", ZVM_UNIT_STATUS_EFFECT.NUSE_SLEEP),
        ("m_bImmuneSilence", ZVM_UNIT_STATUS_EFFECT.NUSE_SILENCE),
        ("m_bImmuneForceMiss", ZVM_UNIT_STATUS_EFFECT.NUSE_FORCE_MISS),
        ("m_bImmuneConfuse", ZVM_UNIT_STATUS_EFFECT.NUSE_CONFUSE),
        ("m_bImmuneStun", ZVM_UNIT_STATUS_EFFECT.NUSE_STUN),
    ];

    public static ZVMBuffTemplet? LoadFromLUA(ZVMLua cZVMLua)
    {
        var templet = new ZVMBuffTemplet();
        templet.LoadFields(cZVMLua);
        foreach (var (column, status) in appliedFlags)
        {
            LoadStatusFromBool(cZVMLua, status, column, templet.m_ApplyStatus);
        }

        foreach (var (column, status) in immuneFlags)
        {
            LoadStatusFromBool(cZVMLua, status, column, templet.m_ImmuneStatus);
        }

        // Both calls compare with m_BuffStrID, so they have to follow LoadFields, which fills it.
        templet.DropItself(cZVMLua, nameof(m_FinalBuffStrID), ref templet.m_FinalBuffStrID);
        templet.DropItself(cZVMLua, nameof(m_MaxOverlapBuffStrID), ref templet.m_MaxOverlapBuffStrID);
        templet.FindParts();
        return cZVMLua.Named(templet);
    }

    public static void LoadStatusFromBool(
        ZVMLua cZVMLua,
        ZVM_UNIT_STATUS_EFFECT status,
        string oldName,
        ICollection<ZVM_UNIT_STATUS_EFFECT> targetHashSet
    )
    {
        // A missing column counts as false, and false adds nothing: it does not take out a status
        // that is already in the set.
        if (cZVMLua.GetBoolean(oldName, false))
        {
            targetHashSet.Add(status);
        }
    }

    public void DeepCopyFromSource(ZVMBuffTemplet source)
    {
        CopyFields(source);
        FindParts();
    }

    public void Validate()
    {
        if (m_FinalBuffStrID.Length > 0 && Find(m_FinalBuffStrID) is null)
        {
            Log.ErrorAndExit(
                $"[ZVMBuffTemplet] m_FinalBuffStrID is invalid. m_BuffStrID [{m_BuffStrID}], m_FinalBuffStrID [{m_FinalBuffStrID}]"
            );
        }

        if (m_RangeOverlap && m_MaxOverlapCount > 1)
        {
            Log.ErrorAndExit("[ZVMBuffTemplet] m_MaxOverlapCount > 1 is not allowed when m_RangeOverlap is true.");
        }

        if (m_RangeOverlap && m_RangeSonCount < 1)
        {
            Log.ErrorAndExit("[ZVMBuffTemplet] m_RangeSonCount must 1 or higher for m_RangeOverlap buff");
        }

        // The default count is 1, so a row that names this buff must also set the count: 1 is
        // reported, 2 passes.
        if (m_MaxOverlapBuffStrID.Length > 0 && m_MaxOverlapCount < 2)
        {
            Log.ErrorAndExit("[ZVMBuffTemplet] if buff has m_MaxOverlapBuffStrID, m_MaxOverlapCount must 2 or higher!");
        }
    }

    /// <summary>A buff that leads to itself would never end, so it leads nowhere.</summary>
    void DropItself(ZVMLua lua, string column, ref string buffStrID)
    {
        if (buffStrID.Length == 0 || buffStrID != m_BuffStrID)
        {
            return;
        }

        ZVMTempletError.Add($"[ZVMBuffTemplet] {column} names the buff itself. m_BuffStrID [{m_BuffStrID}] filename:{lua.Place}");
        // The field comes in by ref, so this changes the templet: a buff "A" with the final buff
        // "A" ends up with none, and Validate then skips the lookup.
        buffStrID = "";
    }

    void FindParts()
    {
        // Names shorter than two characters count as none and give null. The results are kept, so
        // a later reload of either table is not seen here until this runs again.
        m_ZVMDamageTemplet = m_DamageTempletStrID.Length > 1 ? ZVMDamageManager.GetTempletByStrID(m_DamageTempletStrID) : null;
        m_ZVMEventHeal = m_EventHealStrID.Length > 1 ? ZVMCommonUnitEvent.GetZVMEventHeal(m_EventHealStrID) : null;
    }
}
