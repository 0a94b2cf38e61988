namespace Veltrane.Client;

// TODO(ZVCPopupPrivateChatLobby): the popup itself
public sealed partial class ZVCPopupPrivateChatLobby
{
    public enum CHAT_LOBBY_TAB_TYPE
    {
        FRIEND,
        GUILD_MEMBER,
    }
}
