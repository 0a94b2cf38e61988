namespace Veltrane.Client;

/// <summary>The tab of replays.</summary>
public sealed class ZVCUIGauntletLobbyReplay : GauntletTab
{
    // TODO(ZVCUIGauntletLobbyReplay): its list
}
