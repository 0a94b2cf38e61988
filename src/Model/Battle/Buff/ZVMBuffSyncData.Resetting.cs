namespace Veltrane.Model;

public sealed partial class ZVMBuffSyncData
{
    public void Init() => throw new NotImplementedException();
}
