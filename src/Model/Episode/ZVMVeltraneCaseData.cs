namespace Veltrane.Model;

/// <summary>A dungeon of the side stories that the player has seen.</summary>
public sealed partial class ZVMVeltraneCaseData : ISerializable
{
    public int m_DungeonID;
    public bool m_Unlocked;

    public ZVMVeltraneCaseData() { }

    public ZVMVeltraneCaseData(int dungeonID, bool unlocked)
    {
        m_DungeonID = dungeonID;
        m_Unlocked = unlocked;
    }
}
