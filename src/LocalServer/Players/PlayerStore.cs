using System.Globalization;

namespace Veltrane.LocalServer;

/// <summary>All players, each in a file named after the player's uid.</summary>
public sealed class PlayerStore
{
    internal const string Folder = "players";
    internal const string Extension = ".json";
    const long FirstUid = 100_001;

    /// <summary>The units of two players meet in one battle, so each player numbers things in a range of its own.</summary>
    internal const long UidsOfAPlayer = 100_000_000;

    readonly GameServer server;
    readonly StateFolder folder;
    readonly Dictionary<string, Player> byAccount = new(StringComparer.Ordinal);
    readonly Dictionary<long, Player> byUid = [];

    /// <summary>A damaged file keeps its uid, so that no new player overwrites it.</summary>
    long lastUid = FirstUid - 1;

    internal PlayerStore(GameServer server, StateFolder folder)
    {
        (this.server, this.folder) = (server, folder);
        foreach (var file in Directory.CreateDirectory(folder.PathOf(Folder)).EnumerateFiles("*" + Extension))
        {
            Load(file.FullName);
        }

        // Players' files may have been put here by hand, so the list of accounts is filled from them.
        server.Changes.Make(() =>
        {
            foreach (var (accountId, player) in byAccount)
            {
                Accounts[accountId] = player.Uid;
            }
        });
        lastUid = Accounts.Values.Append(lastUid).Max();
    }

    public IEnumerable<Player> All => byUid.Values;

    public IEnumerable<Player> Online => All.Where(static player => player.Session is not null);

    Dictionary<string, long> Accounts => server.State<AccountList>().Uids;

    public Player? Find(string accountId) => byAccount.GetValueOrDefault(accountId);

    public Player? Find(long uid) => byUid.GetValueOrDefault(uid);

    /// <summary>An account whose file is damaged or gone stays its owner's until somebody mends that.</summary>
    public Player Add(string accountId, string passwordHash) =>
        server.Changes.Make(() =>
        {
            if (Accounts.TryGetValue(accountId, out var lost))
            {
                server.Changes.Trouble = folder.PathOf($"{Folder}/{lost}{Extension}");
                Log.Error($"{accountId} is not let in: {server.Changes.Trouble} is missing, or cannot be read.");
                throw new RefusedException(ZVM_ERROR_CODE.NEC_DB_FAIL_CREATE_MEMBER);
            }

            Accounts.Add(accountId, lastUid + 1);
            var record = new PlayerRecord { AccountId = accountId, PasswordHash = passwordHash };
            var player = new Player(server, ++lastUid, record);
            record.LastUid = player.Uid * UidsOfAPlayer;
            NewPlayer.Fill(player.Record, player.Uid);
            player.User.m_UserNickName = Nicknames.First(this, accountId, player.Uid);
            byAccount.Add(accountId, player);
            byUid.Add(player.Uid, player);
            server.Features.ForEach(feature => feature.OnNewPlayer(player));
            return player;
        });

    /// <summary>Lets the features catch up with the clock, and renew what they renew daily if the player has not been here today.</summary>
    internal void BeginDay(Player player)
    {
        var (lastDay, today) = (player.Record.LastDay, TimeReset.CalcLastReset(TimeResetType.Day));
        var isNewDay = lastDay < today;
        if (isNewDay)
        {
            // Events may have begun and ended overnight, and every feature asks for their dates.
            GameTables.RenewIntervals();
        }

        server.Features.ForEach(feature => feature.OnTimePassed(player));
        if (!isNewDay)
        {
            return;
        }

        server.Changes.Make(() =>
        {
            player.Record.LastDay = today;
            // Before anything begins anew.
            server.Feature<Leftovers>().Send(player);
            server.Features.ForEach(feature => feature.OnNewDay(player, lastDay));
            player.Report(ZVM_MISSION_COND.LOGIN_DAYS);
        });
    }

    internal void Remove(Player player)
    {
        if (byUid.Remove(player.Uid))
        {
            byAccount.Remove(player.Record.AccountId);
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
            var player = new Player(server, uid, RecordJson.Read<PlayerRecord>(File.ReadAllBytes(file)).Complete());
            player.Latest = player.OnDisk = player.TakeSnapshot();
            byAccount.Add(player.Record.AccountId, player);
            byUid.Add(uid, player);
            // The file may have been put here by hand, from a server that was further. Whatever a player does moves some mission on.
            server.Clock.GoOnFrom(
                player.User.m_MissionData.GetAllMissions().Select(static one => one.LastUpdateDate).DefaultIfEmpty().Max()
            );
        }
        // A file that is JSON and no player fails in as many ways as a record has parts.
        catch (Exception exception) when (exception is not OutOfMemoryException)
        {
            Log.Error($"The player in {file} is left out. {exception.Message}");
        }
    }

    /// <summary>Kept apart from the players' files, because a damaged one no longer tells whose it is.</summary>
    sealed class AccountList
    {
        public Dictionary<string, long> Uids { get; set; } = [];
    }
}
