namespace Veltrane.LocalServer;

/// <summary>What a message wants to hear.</summary>
public enum ChatMood
{
    Greeting,
    Thanks,
    Question,
    Emoticon,
    Other,
}
