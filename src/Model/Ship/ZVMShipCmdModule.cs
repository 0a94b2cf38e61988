/*
 * Holds the two slots of one command module; each entry is null until a slot is assigned.
 */
namespace Veltrane.Model;

public sealed partial class ZVMShipCmdModule : ISerializable
{
    public ZVMShipCmdSlot?[] slots = new ZVMShipCmdSlot?[2];
}
