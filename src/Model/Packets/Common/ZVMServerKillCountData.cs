/*
 * Carries a kill count by id, without the per-user steps ZVMKillCountData has.
 */
namespace ClientPacket.Common;

public sealed partial class ZVMServerKillCountData : ISerializable
{
    public int killCountId;
    public long killCount;
}
