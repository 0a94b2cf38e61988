/*
 * Pairs a status effect with its remaining time, for serialization.
 */
namespace Veltrane.Model;

public sealed partial class ZVMUnitStatusTimeSyncData : ISerializable
{
    public ZVM_UNIT_STATUS_EFFECT m_eStatusType;

    /// <summary>Seconds left.</summary>
    public float m_fTime;
}
