/*
 * Holds the switchable rules of a private game; all default to off.
 */
namespace ClientPacket.Pvp;

public sealed partial class ZVMPrivateGameConfig : ISerializable
{
    public bool applyEquipStat;
    public bool applyAllUnitMaxLevel;
    public bool applyBanUpSystem;
    public bool draftBanMode;
}
