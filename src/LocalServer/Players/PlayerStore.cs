using System.Globalization;
using System.Text.Json;

namespace Veltrane.LocalServer;

/// <summary>All players, each in a file named after the player's uid. The server may be killed at any moment: a file is whole, old or new.</summary>
public sealed class PlayerStore
{
    const string Extension = ".json";
    const long FirstUid = 100_001;

    readonly string folder;
    readonly Dictionary<string, Player> byAccount = new(StringComparer.Ordinal);

    /// <summary>A damaged file keeps its uid, so that no new player overwrites it.</summary>
    long lastUid = FirstUid - 1;

    public PlayerStore(string folder)
    {
        this.folder = folder;
        Directory.CreateDirectory(folder);
        foreach (var file in Directory.EnumerateFiles(folder, "*" + Extension))
        {
            Load(file);
        }
    }

    public IEnumerable<Player> All => byAccount.Values;

    public Player? Find(string accountId) => byAccount.GetValueOrDefault(accountId);

    public Player Add(string accountId, string passwordHash)
    {
        var record = new PlayerRecord { AccountId = accountId, PasswordHash = passwordHash };
        NewPlayer.Fill(record, lastUid + 1);
        var player = new Player(record);
        Save(player);
        lastUid++;
        byAccount.Add(accountId, player);
        return player;
    }

    /// <summary>A change counts when it is in the file. If it fails on the way there, the record is as before.</summary>
    public T Change<T>(Player player, Func<T> change)
    {
        try
        {
            var result = change();
            Save(player);
            return result;
        }
        catch
        {
            player.Record = Read(PathOf(player.Uid));
            throw;
        }
    }

    void Load(string file)
    {
        if (!long.TryParse(Path.GetFileNameWithoutExtension(file), CultureInfo.InvariantCulture, out var uid))
        {
            return;
        }

        lastUid = Math.Max(lastUid, uid);
        try
        {
            var player = new Player(Read(file));
            byAccount.Add(player.Record.AccountId, player);
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException or ArgumentException)
        {
            Log.Error($"The player in {file} is left out. {exception.Message}");
        }
    }

    static PlayerRecord Read(string file)
    {
        var record = RecordJson.Read(File.ReadAllBytes(file));
        var user = record.Lobby.userData ?? throw new JsonException("a player without data");
        user.m_ArmyData.SetOwner(user);
        return record;
    }

    void Save(Player player)
    {
        WholeFile.Write(
            PathOf(player.Uid),
            file =>
            {
                file.Write(RecordJson.Write(player.Record));
                file.Flush(flushToDisk: true);
            }
        );
    }

    string PathOf(long uid) => Path.Combine(folder, uid.ToString(CultureInfo.InvariantCulture) + Extension);
}
