namespace Veltrane.Model;

/// <summary>One sub skill that a new operator of a group may come with.</summary>
public sealed class ZVMOperatorRandomPassiveTemplet : IZVMTemplet
{
    public int groupId;
    public int operSkillId;

    /// <summary>Weight within the group.</summary>
    public int ratio;

    public int Key => groupId;

    public static ZVMOperatorRandomPassiveTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var row = new ZVMOperatorRandomPassiveTemplet();
        var complete =
            lua.GetData("m_OprPassiveGroupID", ref row.groupId)
            & lua.GetData("m_OperSkillID", ref row.operSkillId)
            & lua.GetData("m_Ratio", ref row.ratio);
        return complete ? row : null;
    }
}
