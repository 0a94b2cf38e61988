/*
 * Builds a battle condition from a table row and checks it afterwards. LoadFromLUA reads the
 * required columns first and gives up on the row if one is missing, then reads the optional ones.
 * Validate is a separate step, because it looks up buffs in ZVMBuffManager and so needs the buff
 * table loaded. A bad row costs only that row, whereas a failed validation goes to
 * Log.ErrorAndExit.
 */
namespace Veltrane.Model;

public sealed partial class ZVMBattleConditionTemplet
{
    /// <summary>Null for a row that leaves out one of the columns that decide whom the condition reaches.</summary>
    public static ZVMBattleConditionTemplet? LoadFromLUA(ZVMLua cZVMLua)
    {
        var templet = new ZVMBattleConditionTemplet();
        if (!templet.LoadRequired(cZVMLua))
        {
            Log.Error($"ZVMBattleConditionTemplet LoadFromLUA Fail filename:{cZVMLua.Place}");
            return null;
        }

        templet.LoadOptional(cZVMLua);
        return templet;
    }

    public void Validate()
    {
        CheckBuffs(nameof(m_listAllyBuffStrID), m_listAllyBuffStrID);
        CheckBuffs(nameof(m_listEnemyBuffStrID), m_listEnemyBuffStrID);
        CheckValidation();
    }

    /// <summary>Reports buffs that no unit can ever get.</summary>
    public void CheckValidation()
    {
        // A ship flag is enough alone, but a class flag needs land or air beside it. Either unit
        // list also counts once it has an entry. With only m_bAffectSOLDIER set, both hit flags
        // false and both lists empty, nobody is reached.
        var reachesSomeone =
            m_bAffectSHIP
            || ((m_bAffectCOUNTER || m_bAffectSOLDIER || m_bAffectMECHANIC) && (m_bHitLand || m_bHitAir))
            || m_hashAffectUnitID.Count > 0
            || m_hashIgnoreUnitID.Count > 0;
        // A condition without buffs passes whatever its flags say, since there is nothing to hand
        // out.
        if (m_listAllyBuffStrID.Count + m_listEnemyBuffStrID.Count > 0 && !reachesSomeone)
        {
            // The message says that no unit exists to receive the buff.
            Log.ErrorAndExit(
                $"[BattleConditionTemplet] 버프를 받을 유닛이 존재하지 않음 m_BCondID : {m_BCondID}, m_BCondStrID : {m_BCondStrID}"
            );
        }
    }

    /// <summary>
    /// The single &amp; reads all columns even after one has failed, where &amp;&amp; would stop at
    /// the first. Column names come from nameof, so renaming a field also changes the column that
    /// is read.
    /// </summary>
    bool LoadRequired(ZVMLua lua) =>
        lua.GetData(nameof(m_BCondID), ref m_BCondID)
        & lua.GetData(nameof(m_BCondStrID), ref m_BCondStrID)
        & lua.GetData(nameof(m_BCondName), ref m_BCondName)
        & lua.GetData(nameof(m_BCondDescription), ref m_BCondDescription)
        & lua.GetData(nameof(m_UseContentsType), out m_UseContentsType)
        & lua.GetData(nameof(m_bAffectSHIP), ref m_bAffectSHIP)
        & lua.GetData(nameof(m_bAffectCOUNTER), ref m_bAffectCOUNTER)
        & lua.GetData(nameof(m_bAffectSOLDIER), ref m_bAffectSOLDIER)
        & lua.GetData(nameof(m_bAffectMECHANIC), ref m_bAffectMECHANIC)
        & lua.GetData(nameof(m_bAffectCORRUPT), ref m_bAffectCORRUPT)
        & lua.GetData(nameof(m_AffectUnitRole), out m_AffectUnitRole)
        & lua.GetData(nameof(m_bHitLand), ref m_bHitLand)
        & lua.GetData(nameof(m_bHitAir), ref m_bHitAir);

    /// <summary>
    /// The results are ignored, so a missing column here does not reject the row.
    /// </summary>
    void LoadOptional(ZVMLua lua)
    {
        lua.GetData(nameof(m_BCondInfoIcon), ref m_BCondInfoIcon);
        lua.GetData(nameof(m_BCondWarfareIcon), ref m_BCondWarfareIcon);
        lua.GetData(nameof(m_BCondIngameIcon), ref m_BCondIngameIcon);
        lua.GetData(nameof(m_BCondMapStrID), ref m_BCondMapStrID);
        lua.GetData(nameof(m_hashAffectTeamUpID), m_hashAffectTeamUpID);
        // Units go through LoadUnits because the table holds text ids while the sets hold numbers.
        LoadUnits(lua, nameof(m_hashAffectUnitID), m_hashAffectUnitID);
        LoadUnits(lua, nameof(m_hashIgnoreUnitID), m_hashIgnoreUnitID);
        lua.GetData(nameof(m_listAllyBCondUnitStrID), m_listAllyBCondUnitStrID);
        lua.GetData(nameof(m_BoostResource), ref m_BoostResource);
        lua.GetData(nameof(m_listAllyBuffStrID), m_listAllyBuffStrID);
        lua.GetData(nameof(m_listEnemyBCondUnitStrID), m_listEnemyBCondUnitStrID);
        lua.GetData(nameof(m_listEnemyBuffStrID), m_listEnemyBuffStrID);
    }

    /// <summary>Tables name units by text id. Unknown ones are left out.</summary>
    static void LoadUnits(ZVMLua lua, string column, HashSet<int> units)
    {
        lua.GetDataList(column, out List<string> names);
        // An unknown name becomes 0 and is filtered out, so two names of which one is unknown add
        // one id. If the unit table is not loaded yet, no name resolves and the set stays empty.
        // Names given twice merge in the set.
        units.UnionWith(names.Select(name => ZVMUnitTempletBase.Find(name)?.m_UnitID ?? 0).Where(id => id > 0));
    }

    /// <summary>
    /// Reports a text id that has no buff behind it. The column name serves only the message, to
    /// show which of the two lists is wrong.
    /// </summary>
    void CheckBuffs(string column, HashSet<string> buffs)
    {
        foreach (var buff in buffs.Where(buff => ZVMBuffManager.GetBuffTempletByStrID(buff) is null))
        {
            Log.ErrorAndExit(
                $"[ZVMBattleConditionTemplet]  {column} is invalid."
                    + $" m_BCondID [{m_BCondID}], m_BCondStrID [{m_BCondStrID}], {column} [{buff}]"
            );
        }
    }
}
