/*
 * Describes one office chat message, which carries an emotion id rather than text.
 */
namespace ClientPacket.Office;

public sealed partial class ZVMOfficeChatMessageData : ISerializable
{
    public long messageUid;
    public ZVMCommonProfile commonProfile = new();
    public int emotionId;
    public DateTime createdAt;
}
