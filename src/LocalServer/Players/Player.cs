namespace Veltrane.LocalServer;

/// <summary>
/// Somebody with an account, whether signed in or not. Records and states are other objects after a failed change, so keep the player
/// and not what it hands out.
/// </summary>
public sealed partial class Player : SavedFile
{
    readonly GameServer server;
    PlayerRecord record;

    internal Player(GameServer server, long uid, PlayerRecord record)
        : base(server.Changes, $"{PlayerStore.Folder}/{uid}{PlayerStore.Extension}")
    {
        this.server = server;
        this.record = record;
        Uid = uid;
    }

    public long Uid { get; }

    public PlayerRecord Record
    {
        get
        {
            Changes.Touch(this);
            return record;
        }
    }

    public ZVMUserData User => Record.Lobby.userData!;

    /// <summary>The player's client, while there is one.</summary>
    public Session? Session { get; set; }

    /// <summary>Spares a client that lost its connection the sign-in. Empty before the first join.</summary>
    public string ReconnectKey { get; set; } = "";

    public long NewUid() => ++Record.LastUid;

    /// <summary>What a feature keeps of this player: a class of public properties or fields, saved under its name.</summary>
    public T State<T>()
        where T : class, new() => Record.State<T>();

    /// <summary>For notices. Within a change they leave when it is saved, before its reply. Whoever is away misses them.</summary>
    public void Send(ISerializable message) => Session?.Tell(message);

    /// <summary>Tells the missions, and whoever else counts.</summary>
    public void Report(ZVM_MISSION_COND kind, long times = 1, int subject = 0)
    {
        NeedChange();
        server.Features.ForEach(feature => feature.OnDeed(this, new(kind, times, subject)));
    }

    internal override Snapshot TakeSnapshot() => record.TakeSnapshot();

    internal override void Restore(Snapshot? snapshot)
    {
        if (snapshot is null)
        {
            server.Players.Remove(this);
        }
        else
        {
            record = PlayerRecord.From(snapshot).Complete();
        }
    }

    internal override byte[] ToText(Snapshot snapshot) => RecordJson.Write(PlayerRecord.From(snapshot));

    void NeedChange()
    {
        if (!Changes.IsOpen)
        {
            throw new InvalidOperationException("outside a change this would not be saved");
        }
    }
}
