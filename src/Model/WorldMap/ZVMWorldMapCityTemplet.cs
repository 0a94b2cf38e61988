/*
 * Describes one city and reads it from its table row. LoadFromLUA collects the columns, has
 * CheckValidation test the type and the level limit, and returns null when a required column is
 * missing. The test looks into the experience table, which must therefore be loaded before the
 * cities.
 */
namespace Veltrane.Model;

/// <summary>A city in which the company can open a branch.</summary>
public sealed class ZVMWorldMapCityTemplet : IZVMTemplet
{
    public int m_ID = -1;
    public string m_StrID = "";
    public string m_Name = "";
    public string m_NameEng = "";
    public CityType m_CityType;
    public int m_MaxLevel = 1;
    public string m_Title = "";
    public string m_Description = "";

    public enum CityType
    {
        CT_INVALID,
        CT_MINING,
        CT_RELAY,
        CT_DEFENCE,
    }

    public int Key => m_ID;

    public static ZVMWorldMapCityTemplet? LoadFromLUA(ZVMLua lua)
    {
        // The two texts are read apart from the required columns and do not count towards isWhole.
        var row = new ZVMWorldMapCityTemplet { m_Title = lua.GetText("m_Title"), m_Description = lua.GetText("m_Description") };
        var isWhole =
            lua.GetData("m_CityID", ref row.m_ID)
            & lua.GetData("m_CityStrID", ref row.m_StrID)
            & lua.GetData("m_CityName", ref row.m_Name)
            & lua.GetData("m_CityNameEng", ref row.m_NameEng)
            & lua.GetDataEnum("m_CityType", out row.m_CityType)
            & lua.GetData("m_MaxLevel", ref row.m_MaxLevel);
        // Runs even for an incomplete row, on whatever defaults remain; its outcome is not part of
        // the return value.
        row.CheckValidation(lua);
        return lua.Expect(isWhole, $"ZVMWorldMapCityTemplet Load Fail - {row.m_ID}") ? row : null;
    }

    void CheckValidation(ZVMLua lua)
    {
        lua.Expect(
            m_CityType != CityType.CT_INVALID,
            $"[WorldMapCityTemplet] 도시 타입이 존재하지 않음 m_ID : {m_ID}, m_CityType : {m_CityType}"
        );
        // Every level up to the limit needs its own experience row: a limit of 3 looks up 1, 2 and
        // 3, and one of 0 looks up nothing.
        for (var level = 1; level <= m_MaxLevel; level++)
        {
            lua.Expect(
                ZVMWorldMapManager.GetCityExpTable(level) is not null,
                $"[WorldMapCityTemplet] 도시 레벨은 {level} 보다 클 수 없음 m_ID : {m_ID}, m_MaxLevel : {m_MaxLevel}"
            );
        }
    }
}
