namespace Veltrane.Client;

/// <summary>The rankings of all guilds.</summary>
// TODO(ZVCUIGuildLobbyRank): it only stands in its place so far
public sealed class ZVCUIGuildLobbyRank : Component
{
    public void InitUI() { }

    public void SetData() { }
}
