/*
 * Defines a named date interval by numeric and string key, with integer repeat bounds.
 */
namespace ClientPacket.Common;

public sealed partial class ZVMIntervalData : ISerializable
{
    public int key;
    public string? strKey;
    public DateTime startDate;
    public DateTime endDate;
    public int repeatStartDate;
    public int repeatEndDate;
}
