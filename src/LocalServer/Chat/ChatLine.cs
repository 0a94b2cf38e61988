namespace Veltrane.LocalServer;

/// <summary>A text, or an emoticon.</summary>
/// <param name="Written">In service time.</param>
public sealed record ChatLine(
    long Uid,
    long Writer,
    DateTime Written,
    string Text,
    int Emoticon,
    ChatMessageType Type = ChatMessageType.Normal
);
