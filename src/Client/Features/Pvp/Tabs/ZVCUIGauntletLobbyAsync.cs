namespace Veltrane.Client;

/// <summary>The tab of strategy matches, in its first form.</summary>
public sealed class ZVCUIGauntletLobbyAsync : GauntletTab
{
    // TODO(ZVCUIGauntletLobbyAsync): opponents and rankings
}
