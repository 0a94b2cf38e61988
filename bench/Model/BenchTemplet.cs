/*
 * Gives the loading benchmark a row type of 20 columns: ten of mixed types and ten plain integers.
 * The table loader calls LoadFromLUA for a row, which returns either a filled templet or null.
 * Read and the generated table have to agree on the column names.
 */
namespace Veltrane.Bench;

/// <summary>A row as wide as those of the unit and item tables, read as they are.</summary>
public sealed class BenchTemplet : IZVMTemplet
{
    /// <summary>
    /// Columns are fields because GetData fills them by ref or out, which a property does not
    /// allow.
    /// </summary>
    int m_ID;
    string m_StrID = "";
    string m_Name = "";
    string m_Icon = "";
    string m_OpenTag = "";
    /// <summary>
    /// The table spells these as 'Monday' and 'Friday', so a row's cost includes turning two names
    /// into enum values.
    /// </summary>
    DayOfWeek m_Grade;
    DayOfWeek m_Kind;
    bool m_bOpen;
    float m_fRate;
    float m_fSpeed;
    int m_Value11,
        m_Value12,
        m_Value13,
        m_Value14,
        m_Value15,
        m_Value16,
        m_Value17,
        m_Value18,
        m_Value19,
        m_Value20;

    public int Key => m_ID;

    public string StrID => m_StrID;

    public static BenchTemplet? LoadFromLUA(ZVMLua lua)
    {
        // Checked before the row is created, so a row outside the contents version costs no
        // templet.
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var row = new BenchTemplet();
        return row.Read(lua) ? row : null;
    }

    public void Join() { }

    public void Validate() { }

    /// <summary>
    /// A single &amp; calls GetData for all 20 columns even after one has returned false, where
    /// &amp;&amp; would stop. One false is enough for LoadFromLUA to return null.
    /// </summary>
    bool Read(ZVMLua lua) =>
        lua.GetData("m_ID", ref m_ID)
        & lua.GetData("m_StrID", ref m_StrID)
        & lua.GetData("m_Name", ref m_Name)
        & lua.GetData("m_Icon", ref m_Icon)
        & lua.GetData("m_Grade", out m_Grade)
        & lua.GetData("m_Kind", out m_Kind)
        & lua.GetData("m_bOpen", ref m_bOpen)
        & lua.GetData("m_OpenTag", ref m_OpenTag)
        & lua.GetData("m_fRate", ref m_fRate)
        & lua.GetData("m_fSpeed", ref m_fSpeed)
        & lua.GetData("m_Value11", ref m_Value11)
        & lua.GetData("m_Value12", ref m_Value12)
        & lua.GetData("m_Value13", ref m_Value13)
        & lua.GetData("m_Value14", ref m_Value14)
        & lua.GetData("m_Value15", ref m_Value15)
        & lua.GetData("m_Value16", ref m_Value16)
        & lua.GetData("m_Value17", ref m_Value17)
        & lua.GetData("m_Value18", ref m_Value18)
        & lua.GetData("m_Value19", ref m_Value19)
        & lua.GetData("m_Value20", ref m_Value20);
}
