namespace Veltrane.Client;

/// <summary>What a module does to its particle systems when it starts. The last two leave alone those that do so already.</summary>
public enum ActionMode
{
    Play,
    Stop,
    PlayContinue,
    StopContinue,
}
