namespace Veltrane.Client;

/// <summary>The members, and those who would like to be.</summary>
// TODO(ZVCUIGuildLobbyMember): it only stands in its place so far
public sealed class ZVCUIGuildLobbyMember : Component
{
    public void InitUI() { }

    public void SetData(ZVMGuildData guildData) { }
}
