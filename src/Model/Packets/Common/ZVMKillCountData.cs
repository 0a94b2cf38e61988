/*
 * Pairs a kill count with the user's and the server's completed steps.
 */
namespace ClientPacket.Common;

public sealed partial class ZVMKillCountData : ISerializable
{
    public int killCountId;
    public long killCount;
    public int userCompleteStep;
    public int serverCompleteStep;
}
