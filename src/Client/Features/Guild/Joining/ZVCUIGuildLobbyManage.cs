namespace Veltrane.Client;

/// <summary>The master's settings.</summary>
// TODO(ZVCUIGuildLobbyManage): it only stands in its place so far
public sealed class ZVCUIGuildLobbyManage : Component
{
    public void InitUI() { }

    public void SetData(Action<ZVCUIGuildLobby.GUILD_LOBBY_UI_TYPE, bool> onClose) { }
}
