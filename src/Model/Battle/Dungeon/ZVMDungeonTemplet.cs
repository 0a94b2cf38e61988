namespace Veltrane.Model;

/// <summary>What happens in a dungeon's battle. Its file is read when someone asks for the dungeon.</summary>
public sealed partial class ZVMDungeonTemplet
{
    public bool m_bLoaded;
    public ZVMDungeonTempletBase m_DungeonTempletBase = null!;
    public bool m_bCanUseAuto;
    public bool m_bRespawnFreePos;
    public float m_fStartCost;
    public float m_fCostSpeedRateA;
    public float m_fCostSpeedRateB;
    public string m_BossUnitStrID = "";
    public int m_BossUnitLevel;
    public string m_BossUnitChangeName = "";
    public float m_fBossPosZ;
    public ZVMDungeonRespawnUnitTemplet m_BossRespawnUnitTemplet = new();
    public bool m_bNoTimeStop;
    public bool m_bNoEnemyRespawnBeforeUserFirstRespawn;

    /// <summary>-1: as the units' own files have it.</summary>
    public float m_fAllyHyperCooltimeStartRatio;
    public float m_fEnemyHyperCooltimeStartRatio;

    public List<ZVMDungeonRespawnUnitTemplet> m_listDungeonDeck = [];
    public List<ZVMDungeonRespawnUnitTemplet> m_listDungeonUnitRespawnA = [];
    public List<ZVMDungeonRespawnUnitTemplet> m_listDungeonUnitRespawnB = [];
    public List<ZVMDungeonWaveTemplet> m_listDungeonWave = [];
    public List<ZVMDungeonEventTemplet> m_listDungeonEventTempletTeamA = [];
    public List<ZVMDungeonEventTemplet> m_listDungeonEventTempletTeamB = [];
    public string m_DungeonTag = "";

    /// <summary>The deployment zone by level; null for the common one.</summary>
    public List<float>? m_listValidLand;

    public bool LoadFromLUA(ZVMLua cZVMLua, ZVMDungeonTempletBase cZVMDungeonTempletBase) => throw new NotImplementedException();

    public ZVMDungeonWaveTemplet? GetWaveTemplet(int waveID) => throw new NotImplementedException();

    /// <summary>0 for no further wave.</summary>
    public int GetNextWave(int waveID) => throw new NotImplementedException();

    public bool CheckValidWave(int waveID) => throw new NotImplementedException();
}
