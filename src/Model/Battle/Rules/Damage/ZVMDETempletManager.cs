/*
 * Loads damage effects from Lua files into one static dictionary and hands them out by text id.
 * For each row, ReadRow builds a templet, starting from a copy of its base if it names one, and
 * Keep then stores it, fills the existing one or reports a duplicate. Since bases are looked up in
 * that same dictionary, the order of files and rows matters. Drop empties it before a fresh start.
 */
namespace Veltrane.Model;

/// <summary>All damage effects by text id. A reload fills those that exist, so that battles can keep them.</summary>
public static class ZVMDETempletManager
{
    static readonly Dictionary<string, ZVMDamageEffectTemplet> m_dicZVMDamageEffectTemplet = [];

    public static bool LoadFromLUA(IEnumerable<string> listFileName, bool bReload)
    {
        foreach (var fileName in listFileName)
        {
            LoadFromLUA(fileName, bReload);
        }

        return true;
    }

    public static void LoadFromLUA(string fileName, bool bReload)
    {
        using var lua = new ZVMLua();
        if (
            !lua.LoadCommonPath("AB_SCRIPT_EFFECT", fileName, bAddCompiledLuaPostFix: true)
            || !lua.OpenTable(nameof(m_dicZVMDamageEffectTemplet))
        )
        {
            return;
        }

        // A null templet skips only its own row; the loop ends when ReadRow returns false.
        for (var row = 1; lua.ReadRow(row, ReadRow, out var templet); row++)
        {
            if (templet is not null)
            {
                Keep(templet, bReload, lua);
            }
        }
    }

    public static ZVMDamageEffectTemplet? GetDETemplet(string deID)
    {
        if (m_dicZVMDamageEffectTemplet.TryGetValue(deID, out var templet))
        {
            return templet;
        }

        ZVMTempletError.Add($"GetDETemplet null: {deID}");
        return null;
    }

    public static void Drop() => m_dicZVMDamageEffectTemplet.Clear();

    /// <summary>Null when the row's base is not there yet.</summary>
    static ZVMDamageEffectTemplet? ReadRow(ZVMLua lua)
    {
        var templet = new ZVMDamageEffectTemplet();
        var baseID = lua.GetString(nameof(templet.m_BASE_ID), "");
        if (baseID.Length > 1)
        {
            if (!m_dicZVMDamageEffectTemplet.TryGetValue(baseID, out var baseTemplet))
            {
                var id = lua.GetString(nameof(templet.m_DamageEffectID), "");
                Report($"m_BASE_ID dont exist m_DamageEffectID: {id}, m_BASE_ID: {baseID}", lua);
                return null;
            }

            // The copy has to come before the row is read, so that the row's own columns win over
            // the inherited ones. It leaves the ids alone.
            templet.DeepCopyFromSource(baseTemplet);
        }

        templet.LoadFromLUA(lua);
        return templet;
    }

    static void Keep(ZVMDamageEffectTemplet templet, bool reload, ZVMLua lua)
    {
        if (m_dicZVMDamageEffectTemplet.TryAdd(templet.m_DamageEffectID, templet))
        {
            return;
        }

        if (reload)
        {
            // Writes into the stored object, so references to it stay good. States that the new
            // row lacks remain, since the copy only adds or overwrites states.
            m_dicZVMDamageEffectTemplet[templet.m_DamageEffectID].DeepCopyFromSource(templet);
        }
        else
        {
            // The templet stored first stays, and the new one is let go.
            Report($"duplicate TempletID m_DamageEffectID: {templet.m_DamageEffectID}", lua);
        }
    }

    static void Report(string problem, ZVMLua lua) =>
        ZVMTempletError.Add($"ZVMDETempletManager LoadFromLUA {problem} filename:{lua.Place}");
}
