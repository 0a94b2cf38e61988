/*
 * Asks for one guild chat message to be translated into targetLanguage.
 */
namespace ClientPacket.Guild;

[PacketId(ClientPacketId.kZVMPacket_GUILD_CHAT_TRANSLATE_REQ)]
public sealed partial class ZVMPacket_GUILD_CHAT_TRANSLATE_REQ : ISerializable
{
    public long guildUid;
    public long messageUid;
    public string? targetLanguage;
}
