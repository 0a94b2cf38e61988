namespace Veltrane.Model;

/// <summary>Whom the unit goes for, and when it moves.</summary>
public partial class ZVMUnit
{
    protected bool m_bSortUnitDirty = true;
    protected float m_fSortUnitDirtyCheckTime;
    protected readonly List<ZVMUnit> m_listSortUnit = [];

    /// <summary>The distance to the unit that is sorting.</summary>
    float m_TempSortDist;

    // As they were at the start of the frame.
    protected int m_TargetUIDOrg;
    protected bool m_bRightOrg;

    public float GetTempSortDist() => m_TempSortDist;

    public void SetSortUnitDirty() => throw new NotImplementedException();

    /// <summary>All units of the battle but environment objects, this one included.</summary>
    public virtual List<ZVMUnit> GetSortUnitListByNearDist() => [];

    /// <summary>The nearest or farthest unit that passes.</summary>
    public ZVMUnit? GetSortUnit(
        bool bNearFirst,
        bool bExceptMyTeam,
        bool bExceptEnemyTeam,
        float fUseNearDist,
        float fUseFarDist,
        bool bExceptMe,
        bool bExceptEnv,
        bool bExceptDie) => throw new NotImplementedException();

    /// <summary>The enemy to face while idle.</summary>
    public ZVMUnit? GetIdleDirRight(ref bool bRight, ref float fDist) => throw new NotImplementedException();

    public bool IsArriveTarget() => throw new NotImplementedException();

    public bool AIMove() => throw new NotImplementedException();

    public virtual void AITarget() => throw new NotImplementedException();

    public void StateChangeToASTAND(bool bForceChange = true, bool bImmediate = false) => throw new NotImplementedException();

    public void StateChangeToRUN(bool bForceChange = true, bool bImmediate = false) => throw new NotImplementedException();

    protected void ProcessAI() => throw new NotImplementedException();
}
