namespace Veltrane.LocalServer;

/// <summary>A feature whose battles are asked for with the common load request. What none of them takes is a plain dungeon.</summary>
public interface IBattleLoader
{
    /// <summary>Within a change. Null when the request is not for this feature.</summary>
    ZVMPacket_GAME_LOAD_ACK? Load(Player player, ZVMPacket_GAME_LOAD_REQ request);
}
