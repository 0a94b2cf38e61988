namespace Veltrane.Client;

/// <summary>The notice board: the notice, the co-op, and the ways to shop, missions and management.</summary>
// TODO(ZVCUIGuildLobbyInfo): it only stands in its place so far
public sealed class ZVCUIGuildLobbyInfo : Component
{
    public void InitUI() { }

    public void SetData(GuildMemberGrade myGrade, Action<ZVCUIGuildLobby.GUILD_LOBBY_UI_TYPE, bool> onMoveToTab) { }

    public void ResetPosition() { }

    public void OpenShop() { }
}
