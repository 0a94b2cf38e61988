/*
 * Carries one chat message with its sender's profile, type, emotion and creation time.
 */
namespace ClientPacket.Common;

public sealed partial class ZVMChatMessageData : ISerializable
{
    public long messageUid;
    public ChatMessageType messageType;
    public ZVMCommonProfile commonProfile = new();
    public int emotionId;
    /// <summary>
    /// May be null, so check before displaying the text.
    /// </summary>
    public string? message;
    public DateTime createdAt;
    public long typeParam;
    public bool blocked;
}
