namespace Veltrane.Model;

public static partial class ZVMShipManager
{
    /// <summary>Upgraded forms of a ship have ids 1000 apart.</summary>
    public static bool IsSameKindShip(int shipID, int otherID) =>
        shipID == otherID || ((shipID >= 10000 || otherID >= 10000) && shipID % 1000 == otherID % 1000);
}
