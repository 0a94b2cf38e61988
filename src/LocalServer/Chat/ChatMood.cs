namespace Veltrane.LocalServer;

/// <summary>The kind of answer that a message calls for.</summary>
public enum ChatMood
{
    Greeting,
    Thanks,
    Question,
    Emoticon,
    Other,
}
