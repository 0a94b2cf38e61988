/*
 * Reads a tactical command from its table row and later checks the names and counts in it.
 * LoadFromLUA turns a row away when its contents version does not match, fills the plain fields,
 * and then lets LoadCombo add the deployments of a combo command. Validate is a second pass: it
 * looks buffs and units up by name, so those tables have to be loaded before it runs. Both passes
 * send their problems through Report.
 */
namespace Veltrane.Model;

public sealed partial class ZVMTacticalCommandTemplet
{
    const int MaxRespawnCost = 10;

    public static ZVMTacticalCommandTemplet? LoadFromLUA(ZVMLua cZVMLua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(cZVMLua))
        {
            return null;
        }

        var templet = new ZVMTacticalCommandTemplet();
        templet.LoadFields(cZVMLua);
        // The type has to be read before this test, because only combo commands need combo
        // columns. LoadFields does not fill m_listComboType, so LoadCombo has to.
        if (templet.m_ZVM_TACTICAL_COMMAND_TYPE == ZVM_TACTICAL_COMMAND_TYPE.NTCT_COMBO && !templet.LoadCombo(cZVMLua))
        {
            Report($"ComboValue is not found, m_TCStrID : {templet.m_TCStrID} filename:{cZVMLua.Place}");
            return null;
        }

        return cZVMLua.Named(templet);
    }

    public void Validate()
    {
        CheckBuffs("m_lstBuffStrID_Enemy", m_lstBuffStrID_Enemy);
        CheckBuffs("m_lstBuffStrID_Team", m_lstBuffStrID_MyTeam);
        if (m_lstTCDescMyTeam.Count != m_lstBuffStrID_MyTeam.Count)
        {
            Report($"m_lstTCDescMyTeam and m_lstBuffStrID_MyTeam Count different, m_TCStrID = {m_TCStrID}");
        }

        if (m_lstTCDescEnemy.Count != m_lstBuffStrID_Enemy.Count)
        {
            Report($"m_lstTCDescEnemy and m_lstBuffStrID_Enemy Count different : , m_TCStrID = {m_TCStrID}");
        }

        foreach (var combo in m_listComboType)
        {
            CheckCombo(combo);
        }
    }

    /// <summary>The first missing or bad value ends the combo.</summary>
    bool LoadCombo(ZVMLua lua)
    {
        var value = "";
        // Columns count from 1 without gaps: with m_ComboValue1 and m_ComboValue3 alone, the list
        // gets one entry.
        for (var i = 1; lua.GetData($"m_ComboValue{i}", ref value); i++)
        {
            var combo = new ZVMTacticalCombo();
            if (!combo.Load(value))
            {
                break;
            }

            m_listComboType.Add(combo);
        }

        return m_listComboType.Count > 0;
    }

    void CheckBuffs(string list, List<string> buffs)
    {
        foreach (var buff in buffs.Where(buff => ZVMBuffManager.GetBuffTempletByStrID(buff) is null))
        {
            Report($"{list} is invalid. m_TCStrID [{m_TCStrID}], {list} [{buff}]");
        }
    }

    void CheckCombo(ZVMTacticalCombo combo)
    {
        // Both ends are allowed: 1 and 10 pass, 0 and 11 are reported.
        if (combo is { m_ZVM_TACTICAL_COMBO_TYPE: ZVM_TACTICAL_COMBO_TYPE.NTCBT_RESPAWN_COST, m_ValueInt: < 1 or > MaxRespawnCost })
        {
            Report($"NTCBT_RESPAWN_COST is invalid, m_ValueInt is {combo.m_ValueInt}, m_TCStrID = {m_TCStrID}");
        }

        if (combo.m_ZVM_TACTICAL_COMBO_TYPE == ZVM_TACTICAL_COMBO_TYPE.NTCBT_UNIT_STR_ID && ZVMUnitTempletBase.Find(combo.m_Value) is null)
        {
            Report($"NTCBT_UNIT_ID is invalid, m_ValueInt is {combo.m_Value}, m_TCStrID = {m_TCStrID}");
        }
    }

    static void Report(string problem) => Log.ErrorAndExit($"[ZVMTacticalCommandTemplet] {problem}");
}
