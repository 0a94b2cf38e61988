namespace Veltrane.Model;

// What a storm, the assault variant of a dive, costs and gives per random slot set.
public sealed partial class ZVMDiveTemplet
{
    public static int DiveStormCostMiscId = 3;
    public static int DiveStormCostMultiply = 2;
    public static int DiveStormRewardMiscId = 1;
    public static int DiveStormRewardMultiply = 2;
}
