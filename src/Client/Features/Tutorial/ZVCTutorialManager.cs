namespace Veltrane.Client;

/// <summary>The battles that teach the game; still only which they are.</summary>
public static partial class ZVCTutorialManager
{
    const int FirstOfPrologue = 1004;

    public static bool IsTutorialDungeon(int dungeonID) => ZVMDungeonManager.IsTutorialDungeon(dungeonID);

    public static bool IsPrologueDungeon(int dungeonID) => dungeonID is >= FirstOfPrologue and <= 1006;

    /// <summary>Not before the first victory in the prologue and the battle after it.</summary>
    public static bool CanGiveupDungeon(int dungeonID) =>
        dungeonID is not (>= FirstOfPrologue and <= 1007) || (ZVCScenManager.CurrentUserData()?.CheckDungeonClear(dungeonID) ?? false);
}
