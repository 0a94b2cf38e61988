namespace Veltrane.Model;

// What the jump to the boss costs and gives for each column of sectors that it leaves out.
public sealed partial class ZVMDiveTemplet
{
    public static int DiveStormCostMiscId = 3;
    public static int DiveStormCostMultiply = 2;
    public static int DiveStormRewardMiscId = 1;
    public static int DiveStormRewardMultiply = 2;
}
