namespace Veltrane.Model;

public static partial class ZVMDungeonManager
{
    static readonly Dictionary<long, ZVMDungeonRespawnUnitTemplet> m_dicZVMDungeonRespawnUnitTemplet = [];

    public static ZVMDungeonTempletBase? GetDungeonTempletBase(int dungeonID) => ZVMTempletContainer<ZVMDungeonTempletBase>.Find(dungeonID);

    public static ZVMDungeonTempletBase? GetDungeonTempletBase(string dungeonStrID) =>
        ZVMTempletContainer<ZVMDungeonTempletBase>.Find(dungeonStrID);

    public static ZVMDungeonRespawnUnitTemplet? GetZVMDungeonRespawnUnitTemplet(long UID) =>
        m_dicZVMDungeonRespawnUnitTemplet.GetValueOrDefault(UID);
}
