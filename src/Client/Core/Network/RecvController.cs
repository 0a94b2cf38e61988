using System.Collections.Concurrent;

namespace Veltrane.Client;

/// <summary>Holds received messages until the main thread takes them to their handlers.</summary>
public sealed class RecvController : IMessageReceiver
{
    readonly ConcurrentQueue<Node> queue = new();
    readonly HandlerMap handlerMap = new();

    /// <summary>For trying the game on a slow line: so many seconds later than it has come each message is handled.</summary>
    public static float Delay { get; set; }

    public void Enqueue(ISerializable message, ushort packetId) => queue.Enqueue(new Node(message, packetId, Time.UnscaledNow));

    public void RegisterHandler(Type containerType) => handlerMap.RegisterHandler(containerType);

    /// <summary>Takes the next message, in the order of arrival, to its handler.</summary>
    /// <returns>Null when there is none.</returns>
    public ISerializable? ProcessResponse(Connection connection)
    {
        if (!queue.TryPeek(out var node) || Time.UnscaledNow < node.Arrival + Delay || !queue.TryDequeue(out node))
        {
            return null;
        }

        try
        {
            handlerMap.Process(node.Message, node.PacketId, connection);
        }
        // One faulty message must not hold up the frame or the messages behind it.
        catch (Exception exception)
        {
            Log.Error($"handler failed. packetId:{PacketController.Instance.GetIdStr(node.PacketId)} exception:{exception}");
        }

        return node.Message;
    }

    public readonly record struct Node(ISerializable Message, ushort PacketId, double Arrival);
}
