/*
 * Wraps the full state of one unit; the follower skips null.
 */
namespace Veltrane.Model;

public sealed partial class ZVMGameSyncData_Unit : ISerializable
{
    public ZVMUnitSyncData? m_ZVMGameUnitSyncData;
}
