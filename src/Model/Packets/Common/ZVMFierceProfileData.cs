/*
 * Summarises a user's fierce result for a profile: deck, power, points and penalties.
 */
namespace ClientPacket.Common;

public sealed partial class ZVMFierceProfileData : ISerializable
{
    public int fierceBossGroupId;
    public ZVMDummyDeckData? profileDeck;
    public int operationPower;
    public int totalPoint;
    /// <summary>
    /// Kept apart from totalPoint; penaltyIds lists the penalties by id.
    /// </summary>
    public int penaltyPoint;
    public List<int> penaltyIds = [];
}
