/*
 * Pairs an emblem's id with its count, held as a long.
 */
namespace ClientPacket.Common;

public sealed partial class ZVMEmblemData : ISerializable
{
    public int id;
    public long count;
}
