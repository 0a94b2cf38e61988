namespace Veltrane.Client;

/// <summary>Whose names a player who is being watched hides.</summary>
public enum GameOptionStreamingOption
{
    Normal,
    HideOpponent,
    HideAll,
}
