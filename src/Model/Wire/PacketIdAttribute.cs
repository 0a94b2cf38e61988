using System.Globalization;

namespace Veltrane.Model;

/// <summary>Names the kind of a message on the wire: <c>[PacketId(ClientPacketId.kZVMPacket_…)]</c>.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class PacketIdAttribute : Attribute
{
    public const ushort InvalidPacketId = 65535;

    /// <param name="packetId">A member of an enumeration of unsigned 16-bit values.</param>
    public PacketIdAttribute(object packetId)
    {
        PacketId = (ushort)packetId;
        PacketIdStr = string.Create(CultureInfo.InvariantCulture, $"[{PacketId}] {packetId}");
    }

    public ushort PacketId { get; }

    /// <summary>Id and name, for log lines.</summary>
    public string PacketIdStr { get; }
}
