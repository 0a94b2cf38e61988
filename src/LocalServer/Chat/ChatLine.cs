namespace Veltrane.LocalServer;

/// <summary>A text, or an emoticon.</summary>
/// <param name="Written">In service time.</param>
/// <param name="Parameter">The level that a guild has reached.</param>
public sealed record ChatLine(
    long Uid,
    long Writer,
    DateTime Written,
    string Text,
    int Emoticon,
    ChatMessageType Type = ChatMessageType.Normal,
    long Parameter = 0
);
