namespace Veltrane.Model;

public sealed partial class ZVMDungeonTempletBase : IZVMTemplet
{
    public int m_DungeonID;
    public string m_DungeonStrID = "";

    public int Key => m_DungeonID;

    public void Join()
    {
    }

    public void Validate()
    {
    }
}
