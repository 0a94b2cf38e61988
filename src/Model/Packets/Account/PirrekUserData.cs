/*
 * Carries one user id, which may be null, for serialization.
 */
namespace ClientPacket.Account;

public sealed partial class PirrekUserData : ISerializable
{
    public string? userId;
}
