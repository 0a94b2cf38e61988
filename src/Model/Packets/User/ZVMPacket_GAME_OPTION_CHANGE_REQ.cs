/*
 * Carries five game options together; no field can say "unchanged", so the others need their
 * current values too.
 */
namespace ClientPacket.User;

[PacketId(ClientPacketId.kZVMPacket_GAME_OPTION_CHANGE_REQ)]
public sealed partial class ZVMPacket_GAME_OPTION_CHANGE_REQ : ISerializable
{
    public bool isActionCamera;
    public bool isTrackCamera;
    public bool isViewSkillCutIn;
    public bool autoSyncFriendDeck;
    public ZVM_GAME_AUTO_RESPAWN_TYPE defaultPvpAutoRespawn;
}
