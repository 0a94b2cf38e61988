/*
 * Gives a returning user's type and the period it covers.
 */
namespace ClientPacket.Common;

public sealed partial class ZVMReturningUserState : ISerializable
{
    public ReturningUserType type;
    public DateTime startDate;
    public DateTime endDate;
}
