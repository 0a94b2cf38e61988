namespace Veltrane.Model;

/// <summary>One level of the operators of a grade.</summary>
public sealed partial class ZVMOperatorExpData : IZVMTemplet
{
    public int m_iLevel;
    public ZVM_UNIT_GRADE m_ZVM_UNIT_GRADE;

    /// <summary>From this level to the next.</summary>
    public int m_iExpRequiredOpr;

    /// <summary>From the first level to this one.</summary>
    public int m_iExpCumulatedOpr;

    public int Key => (int)m_ZVM_UNIT_GRADE;

    public static ZVMOperatorExpData? LoadFromLua(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var row = new ZVMOperatorExpData();
        var complete =
            lua.GetData("m_iLevel", ref row.m_iLevel)
            & lua.GetData("m_ZVM_UNIT_GRADE", out row.m_ZVM_UNIT_GRADE)
            & lua.GetData("m_iExpRequiredOpr", ref row.m_iExpRequiredOpr)
            & lua.GetData("m_iExpCumulatedOpr", ref row.m_iExpCumulatedOpr);
        return complete ? row : null;
    }
}
