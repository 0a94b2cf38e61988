using System.Text.Json;
using System.Text.Json.Serialization;

namespace Veltrane.LocalServer;

/// <summary>All that the server keeps of a player, as it lies in the player's file.</summary>
public sealed class PlayerRecord
{
    public string AccountId { get; set; } = "";

    public string PasswordHash { get; set; } = "";

    /// <summary>The last uid given to one of the player's units, ships, operators, pieces of equipment or mails.</summary>
    public long LastUid { get; set; }

    /// <summary>The daily renewal, in service time, of the last day that the player was here.</summary>
    public DateTime LastDay { get; set; }

    /// <summary>
    /// What the player's client gets at sign-in. The fields that <see cref="ZVMUserData.FillJoin"/> fills are changed in the player's
    /// own record; the others are changed here.
    /// </summary>
    public ZVMPacket_JOIN_LOBBY_ACK Lobby { get; set; } = new();

    public List<ZVMPostData> Posts { get; set; } = [];

    public string Greeting { get; set; } = "";

    /// <summary>By the names of their classes. Each stays the text that was read until its feature asks for it.</summary>
    [JsonInclude]
    Dictionary<string, object> States { get; set; } = [];

    /// <summary>When the items that fill up with time were last charged; no field of the join reply has room for that.</summary>
    [JsonInclude]
    Dictionary<int, DateTime> Charged { get; set; } = [];

    public T State<T>()
        where T : class, new() => (T)State(typeof(T));

    internal object State(Type type)
    {
        var held = States.GetValueOrDefault(type.Name);
        return States[type.Name] = held is JsonElement text ? RecordJson.Read(text, type) : held ?? Activator.CreateInstance(type)!;
    }

    internal static PlayerRecord From(Snapshot snapshot)
    {
        var record = RecordJson.Read<PlayerRecord>(snapshot.Json);
        record.Lobby = new();
        record.Lobby.FromBytes(snapshot.Wire);
        return record;
    }

    /// <summary>After reading: gives the player's own record what lies beside it.</summary>
    internal PlayerRecord Complete()
    {
        var user = Lobby?.userData is null ? throw new JsonException("a player without data") : ZVMUserData.FromJoin(Lobby);
        foreach (var (item, time) in Charged)
        {
            user.SetUpdateDate(new() { itemData = new(item, 0, 0), lastUpdateDate = time });
        }

        return this;
    }

    internal Snapshot TakeSnapshot()
    {
        var user = Lobby.userData!;
        user.FillJoin(Lobby);
        Charged[ZVMMain.IMI_ZERODUZE] = user.lastZeroduzeUpdateDate;
        Charged[ZVMMain.IMI_ASYNC_PVP_TICKET] = user.lastAsyncTicketUpdateDate;
        var rest = (PlayerRecord)MemberwiseClone();
        rest.Lobby = null!;
        return new(RecordJson.Write(rest), Lobby.ToBytes());
    }
}
