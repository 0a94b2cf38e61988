namespace Veltrane.Client;

/// <summary>The handlers of one connection by packet id.</summary>
public sealed class HandlerMap
{
    const int UsualHandlerCount = 300;

    // Several a second: their names would drown the log.
    static readonly HashSet<ushort> unloggedIds =
    [
        (ushort)ClientPacketId.kZVMPacket_HEART_BIT_ACK,
        (ushort)ClientPacketId.kZVMPacket_NPT_GAME_SYNC_DATA_PACK_NOT,
    ];

    readonly Dictionary<ushort, PacketHandler> handlers = new(UsualHandlerCount);

    /// <summary>Takes every handler of the class. A second one for the same message throws, and so does a class without any.</summary>
    public void RegisterHandler(Type containerType)
    {
        foreach (var handler in PacketHandler.Extract(containerType))
        {
            handlers.Add(handler.PacketId, handler);
        }

        if (handlers.Count == 0)
        {
            throw new InvalidOperationException("No packet handlers registered.");
        }
    }

    public void Process(ISerializable message, ushort packetId, Connection connection)
    {
        if (!handlers.TryGetValue(packetId, out var handler))
        {
            var name = PacketController.Instance.GetIdStr(packetId);
            Log.Error($"packet handler not found. packetId:{name}, Connection Type:{connection.ServerType}");
            return;
        }

        if (!unloggedIds.Contains(packetId))
        {
            Log.Info($"<color=#00FF00FF>{(ClientPacketId)packetId}</color>");
        }

        handler.Execute(message, connection);
    }
}
