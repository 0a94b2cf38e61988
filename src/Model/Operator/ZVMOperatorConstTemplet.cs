namespace Veltrane.Model;

public sealed partial class ZVMOperatorConstTemplet
{
    public int unitMaximumLevel;
}
