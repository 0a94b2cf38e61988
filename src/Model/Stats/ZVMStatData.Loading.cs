namespace Veltrane.Model;

public sealed partial class ZVMStatData
{
    static readonly string[] StatNames = [.. Enumerable.Range(0, StatMap.Count).Select(stat => Enum.GetName((ZVM_STAT_TYPE)stat)!)];

    /// <summary>
    /// Reads the tables of the open row. The extra stats of a dungeon's spawn come in other tables: values to add then
    /// stand in the base layer, and factors to multiply by in the one for each level.
    /// </summary>
    public bool LoadFromLUA(ZVMLua cZVMLua, bool bDungeonRespawn)
    {
        LoadStatFromLUA(cZVMLua, "m_Stat", m_StatBase);
        LoadStatFromLUA(cZVMLua, "m_StatPerLevel", m_StatPerLevel);
        LoadStatFromLUA(cZVMLua, "m_StatMaxPerLevel", m_StatMaxPerLevel);
        if (bDungeonRespawn)
        {
            LoadStatFromLUA(cZVMLua, "m_StatValue", m_StatBase);
            LoadStatFromLUA(cZVMLua, "m_StatFactor", m_StatPerLevel);
        }

        return true;
    }

    static void LoadStatFromLUA(ZVMLua lua, string tableKey, StatMap map)
    {
        var numbers = map.Numbers;
        numbers.Clear();
        if (!lua.OpenTable(tableKey))
        {
            return;
        }

        for (var stat = 0; stat < numbers.Length; stat++)
        {
            lua.GetData(StatNames[stat], out numbers[stat], 0);
        }

        lua.CloseTable();
    }
}
