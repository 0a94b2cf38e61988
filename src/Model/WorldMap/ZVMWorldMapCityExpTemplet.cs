/*
 * Holds one row of the city level table, keyed by its level; LoadFromLUA gives null unless all
 * four columns are there.
 */
namespace Veltrane.Model;

/// <summary>What it takes for a city to leave a level.</summary>
public sealed class ZVMWorldMapCityExpTemplet : IZVMTemplet
{
    public int m_Level;

    /// <summary>0 at the last level.</summary>
    public int m_ExpRequired;
    public int m_ExpCumulated;
    public int m_LevelUpReqCredit;

    public int Key => m_Level;

    public static ZVMWorldMapCityExpTemplet? LoadFromLUA(ZVMLua lua)
    {
        var row = new ZVMWorldMapCityExpTemplet();
        // The single & tries every column even after a failure, so the message below can name the
        // level wherever that column was read.
        var isWhole =
            lua.GetData("m_iLevel", ref row.m_Level)
            & lua.GetData("m_iExpRequired", ref row.m_ExpRequired)
            & lua.GetData("m_iExpCumulated", ref row.m_ExpCumulated)
            & lua.GetData("m_LevelUpReqCredit", ref row.m_LevelUpReqCredit);
        return lua.Expect(isWhole, $"ZVMWorldMapCityExpTemplet Load Fail - {row.m_Level}") ? row : null;
    }
}
