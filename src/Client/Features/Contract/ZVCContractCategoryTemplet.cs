/*
 * Describes one tab of the contract screen as a table row: LoadFromLUA reads it, Find looks it up
 * by Key, and GetName turns the string key in m_Name into display text.
 */
namespace Veltrane.Client;

/// <summary>A tab of the contract screen.</summary>
public sealed class ZVCContractCategoryTemplet : IZVMTemplet
{
    public int m_CategoryID;
    public int IDX;
    public string m_Name = "";
    public TabType m_Type;

    public enum TabType
    {
        Basic,
        Awaken,
        FollowTarget,
        Hidden,
    }

    public int Key => m_CategoryID;

    public static ZVCContractCategoryTemplet? Find(int id) => ZVMTempletContainer<ZVCContractCategoryTemplet>.Find(id);

    public static ZVCContractCategoryTemplet? LoadFromLUA(ZVMLua lua)
    {
        // A row meant for other content versions is skipped by returning null.
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var row = new ZVCContractCategoryTemplet
        {
            IDX = lua.GetInt32("IDX", 0),
            m_Name = lua.GetText("m_Name"),
            m_Type = lua.GetEnum("m_Type", TabType.Basic),
        };
        // The id is the one required field. Without it the row is dropped, while a missing IDX
        // becomes 0 and a missing type Basic.
        return lua.GetData("m_CategoryID", ref row.m_CategoryID) ? row : null;
    }

    public string GetName() => ZVCStringTable.GetString(m_Name);
}
