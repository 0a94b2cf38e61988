namespace Veltrane.Client;

/// <summary>Buffs, for oneself and for the guild.</summary>
// TODO(ZVCUIGuildLobbyWelfare): it only stands in its place so far
public sealed class ZVCUIGuildLobbyWelfare : Component
{
    public void InitUI() { }

    public void SetData() { }
}
