namespace Veltrane.LocalServer;

/// <summary>What a message wants to hear.</summary>
enum ChatMood
{
    Greeting,
    Thanks,
    Question,
    Emoticon,
    Other,
}
