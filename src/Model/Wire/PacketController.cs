using System.Reflection;

namespace Veltrane.Model;

/// <summary>Knows every message class by its packet id. It is filled once, before the first connection, and only read afterwards.</summary>
public sealed class PacketController
{
    readonly PacketDescription?[] packets = new PacketDescription?[ushort.MaxValue + 1];
    readonly Dictionary<Type, ushort> type2Id = [];
    bool initialized;

    PacketController() { }

    public static PacketController Instance { get; } = new();

    /// <summary>By id, with empty places.</summary>
    public IReadOnlyList<PacketDescription?> Descriptions => packets;

    public void Initialize()
    {
        if (initialized)
        {
            return;
        }

        foreach (var type in typeof(PacketController).Assembly.GetTypes())
        {
            if (type.GetCustomAttribute<PacketIdAttribute>(inherit: false) is { } attribute)
            {
                Add(new PacketDescription(type, attribute.PacketId, attribute.PacketIdStr));
            }
        }

        initialized = true;
    }

    public ushort GetId(ISerializable message) => GetId(message.GetType());

    /// <summary>65535 for a class that is no message.</summary>
    public ushort GetId(Type type) => type2Id.GetValueOrDefault(type, PacketIdAttribute.InvalidPacketId);

    public string GetIdStr(ushort packetId) => packets[packetId]?.IdStr ?? $"[invalid id:{packetId}]";

    public string GetIdStr(ISerializable message) => GetDescription(message.GetType())?.IdStr ?? "[Not a PacketType]";

    public PacketDescription? GetDescription(Type type) => type2Id.TryGetValue(type, out var packetId) ? packets[packetId] : null;

    public bool IsPacket(ISerializable message) => type2Id.ContainsKey(message.GetType());

    /// <summary>
    /// The reply that bears the request's name; a second form of a request has the reply of the first. None for a request that notices
    /// answer, or nothing at all.
    /// </summary>
    public static Type? FindReply(Type request) =>
        request.FullName!.TrimEnd('2') is var name && name.EndsWith("_REQ", StringComparison.Ordinal)
            ? request.Assembly.GetType($"{name[..^"_REQ".Length]}_ACK")
            : null;

    /// <summary>A recycled or new message of this id, or none.</summary>
    public ISerializable? Create(ushort packetId)
    {
        if (packets[packetId] is { } description)
        {
            return ZVCPacketObjectPool.OpenObject(description.Type) as ISerializable;
        }

        Log.Error($"invalid packet id:{packetId}");
        return null;
    }

    void Add(PacketDescription description)
    {
        ref var place = ref packets[description.Id];
        if (place != null)
        {
            Log.ErrorAndExit($"packet id duplicated. id:{description.Id} typeA:{place.Type.Name} typeB:{description.Type.Name}");
        }

        type2Id.Add(description.Type, description.Id);
        place = description;
    }

    public sealed record PacketDescription(Type Type, ushort Id, string IdStr);
}
