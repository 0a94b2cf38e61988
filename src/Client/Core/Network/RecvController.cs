using System.Collections.Concurrent;

namespace Veltrane.Client;

/// <summary>Holds received messages until the main thread takes them to their handlers.</summary>
public sealed class RecvController : IMessageReceiver
{
    readonly ConcurrentQueue<Node> queue = new();
    readonly HandlerMap handlerMap = new();

    public void Enqueue(ISerializable message, ushort packetId) => queue.Enqueue(new Node(message, packetId));

    public void RegisterHandler(Type containerType) => handlerMap.RegisterHandler(containerType);

    /// <summary>In the order of arrival, those included that arrive meanwhile.</summary>
    public void ProcessResponses(Connection connection)
    {
        while (queue.TryDequeue(out var node))
        {
            try
            {
                handlerMap.Process(node.Message, node.PacketId, connection);
            }
            // One faulty message must not hold up the frame or the messages behind it.
            catch (Exception exception)
            {
                Log.Error($"handler failed. packetId:{PacketController.Instance.GetIdStr(node.PacketId)} exception:{exception}");
            }
        }
    }

    public readonly record struct Node(ISerializable Message, ushort PacketId);
}
