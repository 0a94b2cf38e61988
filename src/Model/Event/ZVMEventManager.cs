namespace Veltrane.Model;

public static partial class ZVMEventManager
{
    public static ZVMEventBingoTemplet? GetBingoTemplet(int eventID) => ZVMTempletContainer<ZVMEventBingoTemplet>.Find(eventID);
}
