namespace Veltrane.Model;

public sealed partial class ZVMDungeonTempletBase : IZVMTemplet
{
    public int m_DungeonID;
    public string m_DungeonStrID = "";
    public ZVM_DUNGEON_TYPE m_DungeonType = ZVM_DUNGEON_TYPE.NDT_BOSS_KILL;

    public int Key => m_DungeonID;

    public void Join()
    {
    }

    public void Validate()
    {
    }
}
