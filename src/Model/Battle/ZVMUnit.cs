/*
 * Holds the data of one unit in battle and declares what can be asked of it or done to it. The
 * virtual methods have neutral bodies here: questions answer false or an empty list, and actions
 * change nothing, so the real behaviour comes from overrides. Adding a buff by string id is the
 * exception, as it resolves the id and hands over to the numeric overload.
 */
namespace Veltrane.Model;

/// <summary>A unit in a battle.</summary>
public partial class ZVMUnit
{
    /// <summary>The owned unit behind it.</summary>
    public ZVMUnitData? m_UnitData;

    public ZVMUnitDataGame m_UnitDataGame = new();
    public ZVMUnitTemplet? m_UnitTemplet;
    public ZVMUnitState? m_UnitStateNow;
    public ZVMUnitSyncData m_UnitSyncData = new();
    public ZVMUnitFrameData m_UnitFrameData = new();

    public virtual bool CheckEventCondition(ZVMEventCondition cCondition) => false;

    public virtual bool EventTimer(bool bAnim, float fTime, bool bOneTime) => false;

    /// <summary>All units of the battle but environment objects, this one included.</summary>
    public virtual List<ZVMUnit> GetSortUnitListByNearDist() => [];

    /// <summary>
    /// Passes the other arguments on unchanged. An unknown string id gives 0, which is also what
    /// the base AddBuffByID returns.
    /// </summary>
    public short AddBuffByStrID(
        string buffStrID,
        byte buffLevel,
        byte buffTimeLevel,
        short masterGameUnitUID,
        bool bUseMasterStat,
        bool bRangeSon,
        bool bStateEndRemove,
        byte overlapCount) =>
        ZVMBuffManager.GetBuffTempletByStrID(buffStrID) is { } buff
            ? AddBuffByID(buff.m_BuffID, buffLevel, buffTimeLevel, masterGameUnitUID, bUseMasterStat, bRangeSon, bStateEndRemove, overlapCount)
            : (short)0;

    /// <summary>
    /// An override also changes the result of AddBuffByStrID, which ends in this call.
    /// </summary>
    public virtual short AddBuffByID(
        short buffID,
        byte buffLevel,
        byte buffTimeLevel,
        short masterGameUnitUID,
        bool bUseMasterStat,
        bool bRangeSon,
        bool bStateEndRemove,
        byte overlapCount) => 0;

    public virtual bool DeleteBuff(string buffStrID, bool bFromEnemy) => false;

    public virtual void ApplyStatusTime(ZVM_UNIT_STATUS_EFFECT type, float time, ZVMUnit? applierUnit, bool bForceOverwrite, bool bServerOnly)
    {
    }

    public virtual void RemoveStatus(ZVM_UNIT_STATUS_EFFECT type)
    {
    }
}
