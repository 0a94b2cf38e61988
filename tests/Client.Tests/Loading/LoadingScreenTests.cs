/*
 * Registers three loading screens and asks for the one that fits best: first the exact value, then
 * the dungeon, then the general screen of the contents type, and null when none of them exists.
 */
using Veltrane.Model;
using static Veltrane.Client.ZVCLoadingScreenManager.eGameContentsType;

namespace Veltrane.Client.Tests;

public sealed class LoadingScreenTests
{
    [Fact]
    public void The_nearest_screen_wins()
    {
        // Value 0 makes the screen for a whole type, while 1001 is a dungeon id, passed as the
        // third argument of the lookup.
        var (one, any, dungeon) = (Add(WARFARE, 7), Add(WARFARE, 0), Add(DUNGEON, 1001));

        Assert.Same(one, ZVCLoadingScreenManager.GetLoadingTemplet(WARFARE, 7, 1001));
        // No screen exists for warfare 8, so the dungeon's comes before the general one.
        Assert.Same(dungeon, ZVCLoadingScreenManager.GetLoadingTemplet(WARFARE, 8, 1001));
        Assert.Same(any, ZVCLoadingScreenManager.GetLoadingTemplet(WARFARE, 8, 0));
        Assert.Null(ZVCLoadingScreenManager.GetLoadingTemplet(RAID, 8, 0));
    }

    static ZVCLoadingScreenManager.ZVCLoadingScreenTemplet Add(ZVCLoadingScreenManager.eGameContentsType type, int value)
    {
        // The key combines type and value, and the templet must be stored under the same key that
        // it carries.
        var key = ZVCLoadingScreenManager.BuildKey(type, value);
        var templet = new ZVCLoadingScreenManager.ZVCLoadingScreenTemplet(key, []);
        ZVMTempletContainer<ZVCLoadingScreenManager.ZVCLoadingScreenTemplet>.SetForTest(key, templet);
        return templet;
    }
}
