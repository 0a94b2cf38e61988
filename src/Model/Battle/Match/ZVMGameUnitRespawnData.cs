/*
 * Carries a unit's id, side, place and remaining wait in a pooled object. The constructor sets the
 * pool type once, and Close clears the rest through Init for the next use.
 */
namespace Veltrane.Model;

/// <summary>A unit on its way to the field.</summary>
public sealed class ZVMGameUnitRespawnData : ZVMObjectPoolData
{
    const float NotSet = -1;

    public long m_UnitUID;

    /// <summary>Seconds left.</summary>
    public float m_fRespawnCoolTime;

    /// <summary>-1 for the default place.</summary>
    public float m_fRespawnPosX = NotSet;

    public ZVM_TEAM_TYPE m_eZVM_TEAM_TYPE;

    public ZVMGameUnitRespawnData() => m_ZVM_OBJECT_POOL_TYPE = ZVM_OBJECT_POOL_TYPE.NOPT_ZVMGameUnitRespawnData;

    public void Init()
    {
        m_UnitUID = 0;
        m_fRespawnCoolTime = 0;
        // Back to -1 and not 0, or a reused object would ask for position 0 instead of the default
        // place.
        m_fRespawnPosX = NotSet;
        m_eZVM_TEAM_TYPE = ZVM_TEAM_TYPE.NTT_INVALID;
    }

    public override void Close() => Init();

    /// <summary>
    /// The pool type is not copied, since each instance has it from its constructor.
    /// </summary>
    public void DeepCopyFromSource(ZVMGameUnitRespawnData source)
    {
        m_UnitUID = source.m_UnitUID;
        m_fRespawnCoolTime = source.m_fRespawnCoolTime;
        m_fRespawnPosX = source.m_fRespawnPosX;
        m_eZVM_TEAM_TYPE = source.m_eZVM_TEAM_TYPE;
    }
}
