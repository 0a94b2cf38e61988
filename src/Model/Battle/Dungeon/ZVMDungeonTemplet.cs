namespace Veltrane.Model;

/// <summary>What happens in a dungeon's battle. Its file is read when someone asks for the dungeon.</summary>
[TableRecord]
public sealed partial class ZVMDungeonTemplet
{
    [NotRead]
    public bool m_bLoaded;

    [NotRead]
    public ZVMDungeonTempletBase m_DungeonTempletBase = null!;

    public bool m_bCanUseAuto = true;

    /// <summary>Team A may deploy nearly everywhere.</summary>
    public bool m_bRespawnFreePos;

    public float m_fStartCost;
    public float m_fCostSpeedRateA = 1;
    public float m_fCostSpeedRateB = 1;
    public string m_BossUnitStrID = "";
    public int m_BossUnitLevel;
    public string m_BossUnitChangeName = "";

    /// <summary>As a share of the lane's depth.</summary>
    public float m_fBossPosZ = 1;

    [NotRead]
    public ZVMDungeonRespawnUnitTemplet m_BossRespawnUnitTemplet = new();

    public bool m_bNoTimeStop;
    public bool m_bNoEnemyRespawnBeforeUserFirstRespawn;

    /// <summary>-1: as the units' own files have it.</summary>
    public float m_fAllyHyperCooltimeStartRatio = -1;

    /// <inheritdoc cref="m_fAllyHyperCooltimeStartRatio"/>
    public float m_fEnemyHyperCooltimeStartRatio = -1;

    [NotRead]
    public List<ZVMDungeonRespawnUnitTemplet> m_listDungeonDeck = [];

    [NotRead]
    public List<ZVMDungeonRespawnUnitTemplet> m_listDungeonUnitRespawnA = [];

    [NotRead]
    public List<ZVMDungeonRespawnUnitTemplet> m_listDungeonUnitRespawnB = [];

    [NotRead]
    public List<ZVMDungeonWaveTemplet> m_listDungeonWave = [];

    public List<ZVMDungeonEventTemplet> m_listDungeonEventTempletTeamA = [];
    public List<ZVMDungeonEventTemplet> m_listDungeonEventTempletTeamB = [];
    public string? m_DungeonTag;

    /// <summary>The deployment zone by level; null for the common one.</summary>
    [NotRead]
    [NotCopied]
    public List<float>? m_listValidLand;

    public ZVMDungeonWaveTemplet? GetWaveTemplet(int waveID)
    {
        foreach (var wave in m_listDungeonWave)
        {
            if (wave.m_WaveID == waveID)
            {
                return wave;
            }
        }

        return null;
    }

    /// <summary>0 for no further wave.</summary>
    public int GetNextWave(int waveID) => GetWaveTemplet(waveID)?.m_NextWaveID ?? 0;

    public bool CheckValidWave(int waveID) => GetWaveTemplet(waveID) is not null;
}
