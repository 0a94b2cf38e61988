namespace Veltrane.Model;

public sealed partial class ZVMDungeonWaveTemplet
{
    public int m_WaveID;
    public int m_NextWaveID;
    public float m_fNextWavetime;
    public List<ZVMDungeonRespawnUnitTemplet> m_listDungeonUnitRespawnA = [];
    public List<ZVMDungeonRespawnUnitTemplet> m_listDungeonUnitRespawnB = [];

    public bool LoadFromLUA(ZVMLua cZVMLua, ZVMDungeonTempletBase cZVMDungeonTempletBase) => throw new NotImplementedException();

    public void Validate(string dungeonStrID) => throw new NotImplementedException();
}
