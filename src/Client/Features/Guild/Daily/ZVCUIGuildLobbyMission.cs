namespace Veltrane.Client;

/// <summary>The week's missions.</summary>
// TODO(ZVCUIGuildLobbyMission): it only stands in its place so far
public sealed class ZVCUIGuildLobbyMission : Component
{
    public void InitUI() { }

    public void SetData() { }
}
