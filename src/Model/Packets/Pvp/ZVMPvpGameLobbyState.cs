/*
 * Describes a private lobby, keeping players and observers in separate lists of the same type.
 */
namespace ClientPacket.Pvp;

public sealed partial class ZVMPvpGameLobbyState : ISerializable
{
    public ZVM_GAME_STATE gameState;
    public ZVMPrivateGameConfig config = new();
    public List<ZVMPvpGameLobbyUserState> users = [];
    public List<ZVMPvpGameLobbyUserState> observers = [];
}
