using System.Reflection;

namespace Veltrane.Client;

/// <summary>A method that takes one kind of message.</summary>
public sealed class PacketHandler(MethodInfo methodInfo, ushort packetId)
{
    const string HandlerName = "OnRecv";

    readonly MethodInvoker invoker = MethodInvoker.Create(methodInfo);

    public ushort PacketId => packetId;

    /// <summary>
    /// Every public static <c>void OnRecv(MESSAGE)</c> of a class; of the connection's own class, its instance methods.
    /// </summary>
    public static IEnumerable<PacketHandler> Extract(Type containerType)
    {
        var kind = containerType == typeof(Connection) ? BindingFlags.Instance : BindingFlags.Static;
        foreach (var method in containerType.GetMethods(BindingFlags.Public | kind))
        {
            if (method.Name != HandlerName || method.ReturnType != typeof(void) || method.GetParameters() is not [var parameter])
            {
                continue;
            }

            var packetId = PacketController.Instance.GetId(parameter.ParameterType);
            if (packetId != PacketIdAttribute.InvalidPacketId)
            {
                yield return new PacketHandler(method, packetId);
            }
        }
    }

    public void Execute(ISerializable message, Connection connection) => invoker.Invoke(methodInfo.IsStatic ? null : connection, message);
}
