using System.Text.Json.Serialization;

namespace Veltrane.LocalServer;

/// <summary>A guild's line in the lists of guilds, so that they need not read it whole.</summary>
public sealed record GuildCard(
    string Name,
    long Badge,
    int Level,
    long Exp,
    GuildJoinType JoinType,
    string Greeting,
    long Master,
    int Members
)
{
    [JsonIgnore]
    public bool IsFull => Members >= Guild.CapacityAt(Level);

    public static GuildCard Of(Guild guild) =>
        new(guild.Name, guild.Badge, guild.Level, guild.Exp, guild.JoinType, guild.Greeting, guild.Master, guild.Members.Count);
}
