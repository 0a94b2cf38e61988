namespace Veltrane.Client;

/// <summary>The traits of one enemy.</summary>
public sealed class ZVCMonsterTagTemplet : IZVMTemplet
{
    readonly List<int> m_MonsterTagID = [];

    public int m_UnitID;

    public int Key => m_UnitID;

    public IReadOnlyList<int> lstTags => m_MonsterTagID;

    public static ZVCMonsterTagTemplet? Find(int key) => ZVMTempletContainer<ZVCMonsterTagTemplet>.Find(key);

    public static ZVCMonsterTagTemplet? LoadFromLUA(ZVMLua lua)
    {
        var enemy = new ZVCMonsterTagTemplet();
        return lua.GetData("m_UnitID", ref enemy.m_UnitID) && lua.GetData("m_MonsterTagID", enemy.m_MonsterTagID) ? enemy : null;
    }
}
