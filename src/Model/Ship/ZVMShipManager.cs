namespace Veltrane.Model;

public static partial class ZVMShipManager
{
    public static ZVMShipBuildTemplet? GetShipBuildTemplet(int shipID) => ZVMShipBuildTemplet.Find(shipID);

    /// <summary>Upgraded forms of a ship have ids 1000 apart.</summary>
    public static bool IsSameKindShip(int shipID, int otherID) =>
        shipID == otherID || ((shipID >= 10000 || otherID >= 10000) && shipID % 1000 == otherID % 1000);
}
