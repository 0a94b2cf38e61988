/*
 * Carries the trim points of a record as a whole number.
 */
namespace Veltrane.Model;

public sealed partial class ZVMGameSyncData_Trim : ISerializable
{
    public int m_fTrimPoint;
}
