namespace Veltrane.Model;

/// <summary>An order to the whole team: buffs for all of the own units and of the enemy's.</summary>
[TableRecord]
public sealed partial class ZVMTacticalCommandTemplet : IZVMTemplet
{
    /// <summary>The highest price of a command. It has to stay below the most deploy cost that a side can have.</summary>
    const int MaxCost = 9;

    public short m_TCID;
    public string m_TCStrID = "";
    public string? m_TCName;

    /// <summary>A line for each buff, in the same order.</summary>
    public List<string> m_lstTCDescMyTeam = [];
    public List<string> m_lstTCDescEnemy = [];

    public string m_TCIconName = "";
    public string m_TCEffectName = "";
    public string m_TCEffectSound = "";
    public float m_fCoolTime;
    public ZVM_TACTICAL_COMMAND_TYPE m_ZVM_TACTICAL_COMMAND_TYPE;

    /// <summary>The deployments that must follow each other, each within the reset time.</summary>
    [NotRead]
    public List<ZVMTacticalCombo> m_listComboType = [];

    public float m_fComboResetCoolTime;

    public int m_StartCost;

    /// <summary>Added for each use before.</summary>
    public int m_CostAdd;

    public List<string> m_lstBuffStrID_MyTeam = [];
    public List<string> m_lstBuffStrID_Enemy = [];

    /// <summary>Deploy cost that the side gets back.</summary>
    public float m_fCostPump;
    public float m_fCostPumpPerLevel;

    public bool m_bTargetBossMyTeam;
    public bool m_bTargetBossEnemy;

    public int Key => m_TCID;

    public static ZVMTacticalCommandTemplet? Find(int key) => ZVMTempletContainer<ZVMTacticalCommandTemplet>.Find(key);

    public float GetNeedCost(ZVMTacticalCommandData? cZVMTacticalCommandData) =>
        cZVMTacticalCommandData is null ? 0 : Math.Min(m_StartCost + m_CostAdd * cZVMTacticalCommandData.m_UseCount, MaxCost);

    public bool CheckMyTeamTargetBuffExist() => m_lstBuffStrID_MyTeam.Count > 0;

    public bool CheckEnemyTargetBuffExist() => m_lstBuffStrID_Enemy.Count > 0;
}
