using System.Reflection;

namespace Veltrane.LocalServer;

/// <summary>
/// Makes the reply that belongs to a request, with an error code. A client waits behind a closed screen for nearly every reply, so
/// that a request without any answer would stop the game.
/// </summary>
static class Refusals
{
    const string Request = "_REQ";
    const string Reply = "_ACK";

    static readonly Dictionary<string, Type> replies = PacketController
        .Instance.Descriptions.OfType<PacketController.PacketDescription>()
        .Select(static description => description.Type)
        .Where(static type => type.Name.EndsWith(Reply, StringComparison.Ordinal))
        .ToDictionary(static type => type.Name);

    /// <summary>Null for a message that is no request.</summary>
    public static ISerializable? Make(ISerializable request, ZVM_ERROR_CODE errorCode)
    {
        // A second form of a request has the reply of the first.
        var name = request.GetType().Name.TrimEnd('2');
        if (!name.EndsWith(Request, StringComparison.Ordinal))
        {
            return null;
        }

        var reply = (ISerializable)Activator.CreateInstance(FindReply(name[..^Request.Length]))!;
        reply.GetType().GetField("errorCode", BindingFlags.Instance | BindingFlags.Public)?.SetValue(reply, errorCode);
        return reply;
    }

    // All kinds of battle are loaded with one reply, and so are some of the sign-ins.
    static Type FindReply(string name) =>
        replies.GetValueOrDefault(name + Reply)
        ?? name switch
        {
            _ when name.EndsWith("_GAME_LOAD", StringComparison.Ordinal) => typeof(ZVMPacket_GAME_LOAD_ACK),
            _ when name.EndsWith("_LOGIN", StringComparison.Ordinal) => typeof(ZVMPacket_LOGIN_ACK),
            _ => typeof(ZVMPacket_COMMON_FAIL_ACK),
        };
}
