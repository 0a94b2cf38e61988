namespace Veltrane.LocalServer;

/// <summary>Who belongs to which guild, wherever that is not as <see cref="MadeUpGuilds"/> has it.</summary>
sealed class GuildBook
{
    /// <summary>Of the guilds that have a file. Those of founded ones follow the made-up ones.</summary>
    public Dictionary<long, GuildCard> Cards { get; set; } = [];

    /// <summary>Made-up guilds that are no more.</summary>
    public HashSet<long> Dissolved { get; set; } = [];

    /// <summary>From person to guild; 0 is none.</summary>
    public Dictionary<long, long> Guilds { get; set; } = [];
}
