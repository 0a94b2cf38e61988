namespace Veltrane.Client;

/// <summary>What a unit says in the speech bubble of a result, and with which face.</summary>
public sealed class ZVCDescTemplet
{
    /// <summary>How the columns of each kind begin, in the order of the kinds.</summary>
    static readonly string[] columns = ["m_ResultWin", "m_ResultLose", "m_GetUnit", "m_Super", "m_ResultWinLife", "m_ResultLoseLife"];

    public int m_UnitID;
    public int m_SkinID;
    public ZVCDescData[] m_arrDescData = [];

    public enum ZVC_DESC_TEMPLET_TYPE
    {
        NDTT_RESULT_WIN,
        NDTT_RESULT_LOSE,
        NDTT_GET_UNIT,
        NDTT_SUPER,
        NDTT_RESULT_WIN_LIFE,
        NDTT_RESULT_LOSE_LIFE,
        NDTT_COUNT,
    }

    public ZVCDescData this[ZVC_DESC_TEMPLET_TYPE kind] => m_arrDescData[(int)kind];

    public static ZVCDescTemplet LoadFromLUA(ZVMLua lua) =>
        new()
        {
            m_UnitID = lua.GetInt32("m_UnitID", 0),
            m_SkinID = lua.GetInt32("m_SkinID", 0),
            m_arrDescData = [.. columns.Select(kind => new ZVCDescData(lua.GetText(kind + "Desc"), lua.GetText(kind + "Ani")))],
        };

    /// <param name="m_Desc">The key of the text.</param>
    public sealed record ZVCDescData(string m_Desc, string m_Ani)
    {
        public string GetDesc() => ZVCStringTable.GetString(m_Desc);
    }
}
