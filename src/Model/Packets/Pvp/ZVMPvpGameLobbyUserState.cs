/*
 * Describes one lobby member; the same shape serves players and observers, so deckData may be
 * null.
 */
namespace ClientPacket.Pvp;

public sealed partial class ZVMPvpGameLobbyUserState : ISerializable
{
    public ZVMUserProfileData profileData = new();
    public bool isReady;
    public bool isHost;
    public ZVMDeckIndex deckIndex;
    public ZVMDummyDeckData? deckData;
}
