namespace Veltrane.LocalServer;

// The guild's own channel.
public sealed partial class Guilds
{
    void AnswerChat() => Change<ZVMPacket_GUILD_CHAT_LIST_REQ>(ListChat);

    /// <summary>Asked for at the door of the hall, so what has happened meanwhile goes out with it.</summary>
    ZVMPacket_GUILD_CHAT_LIST_ACK ListChat(Player player, ZVMPacket_GUILD_CHAT_LIST_REQ request)
    {
        var guild = Of(player, request.guildUid);
        TellRecord(player, guild);
        return new() { guildUid = guild.Uid };
    }
}
