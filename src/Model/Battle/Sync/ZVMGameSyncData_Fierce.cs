/*
 * Carries the fierce points of a record as a whole number.
 */
namespace Veltrane.Model;

public sealed partial class ZVMGameSyncData_Fierce : ISerializable
{
    public int m_fFiercePoint;
}
