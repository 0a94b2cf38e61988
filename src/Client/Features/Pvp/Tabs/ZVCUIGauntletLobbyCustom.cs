namespace Veltrane.Client;

/// <summary>The tab of friendly matches.</summary>
public sealed class ZVCUIGauntletLobbyCustom : GauntletTab
{
    // TODO(ZVCUIGauntletLobbyCustom): friends, search and rooms
}
