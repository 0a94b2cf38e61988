/*
 * Opens the end-of-run screen on made-up data, so that no run has to be played. ShowRun turns its
 * word into a delegate that calls one of the screen's open methods, runs it and lets a frame pass.
 * The helpers below build the reward and clear records which those delegates hand over, and Leave
 * is the callback that they all share.
 */
namespace Veltrane.Roads;

/// <summary>Made-up ends of warfares, dives, palaces and trims.</summary>
public static class RunResultSteps
{
    const int Credit = 1;
    const int Eternium = 2;
    const int Quartz = 101;

    [Step(
        "opens the screen for the end of a run with a made-up one: warfare (all medals, every kind of reward), warfare-recruit, "
            + "warfare-plain (one medal, no loot), warfare-lost, dive, dive-lost, palace, palace-lost, trim, trim-lost, none"
    )]
    public static void ShowRun(this Road road, string kind)
    {
        var screen = ZVCUIWarfareResult.Instance!;
        ZVMDeckIndex squad = new(ZVM_DECK_TYPE.NDT_NORMAL, 0);
        // Only the suffix decides: "dive-lost" gives false, "dive" gives true. The warfare kinds
        // and "none" do not read it.
        var isWin = !kind.EndsWith("-lost", StringComparison.Ordinal);
        var warfare = ZVMWarfareTemplet.Values.First();
        // Set before the screen opens. The multiplier is 2 for "warfare" alone; every other kind
        // gets 1.
        road.Game.SetWarfareGameData(new() { warfareTempletID = warfare.m_WarfareID, rewardMultiply = kind == "warfare" ? 2 : 1 });
        // The switch only chooses; rewards are built when open() runs. An unknown kind therefore
        // throws before any screen has opened, and the search for a recruit happens for
        // "warfare-recruit" alone.
        Action open = kind switch
        {
            "warfare" => () => screen.Open(Medals(warfare.m_WarfareID, Loot()), squad, Leave, true, true, null),
            "warfare-recruit" => () => screen.Open(Medals(warfare.m_WarfareID, Recruit(road.User)), squad, Leave, false, false, null),
            "warfare-plain" => () => screen.Open(NoLoot(warfare.m_WarfareID), squad, Leave, false, false, null),
            "warfare-lost" => () => screen.Open(null, squad, Leave, false, false, null),
            "dive" or "dive-lost" => () =>
                screen.OpenForDive(isWin, Loot(), Items((Eternium, 80)), Items((Quartz, 5)), [1, 2], squad, Leave),
            "palace" or "palace-lost" => () =>
                screen.OpenForShadow(new() { life = isWin ? 2 : 0, rewardData = isWin ? Loot() : null }, [], 1006, 26001, Leave),
            "trim" or "trim-lost" => () => screen.OpenForTrim(Trim(isWin), new() { trimId = 1 }, 0, 1009, true, 9000, [], Leave),
            "none" => () => screen.OpenForTrim(null, null, 0, 0, false, 0, [], Leave),
            _ => throw new RoadFailure($"there is no made-up run {kind}"),
        };
        open();
        road.Frame();
    }

    /// <summary>
    /// Shows the scene that the screen wants to go to as a message instead of changing to it, so
    /// the road stays where it is.
    /// </summary>
    static void Leave(ZVM_SCEN_ID next) => ZVCPopupMessageManager.AddPopupMessage(Proofs.Own($"To {next}"));

    static ZVMRewardData Items(params (int ID, long Count)[] items) =>
        new() { miscItemDataList = [.. items.Select(static item => new ZVMItemMiscData(item.ID, item.Count, 0))] };

    static ZVMRewardData Loot() => Items((Quartz, 150), (Credit, 48000), (Eternium, 120), (3, 14), (1018, 8), (1019, 6), (20, 2));

    static ZVMRewardData Recruit(ZVMUserData user)
    {
        // The unit is taken from the player's own army and put into the list as the same object,
        // not a copy. The army must hold a unit with ID 1006, or First throws.
        var loot = Items((Credit, 9000));
        loot.unitDataList.Add(user.m_ArmyData.m_dicMyUnit.Values.First(static unit => unit.m_UnitID == 1006));
        return loot;
    }

    /// <summary>
    /// Both mission results are set, and the three kinds of reward go into separate fields, so that
    /// the screen gets something for each.
    /// </summary>
    static ZVMWarfareClearData Medals(int warfare, ZVMRewardData loot) =>
        new()
        {
            m_WarfareID = warfare,
            m_mission_result_1 = true,
            m_mission_result_2 = true,
            m_enemiesKillCount = 5,
            m_RewardDataList = loot,
            m_OnetimeRewards = Items((1021, 1)),
            m_ContainerRewards = Items((401, 2)),
        };

    /// <summary>
    /// Leaves the second mission result false and the one-time and container rewards unset; what
    /// remains is 500 of Credit.
    /// </summary>
    static ZVMWarfareClearData NoLoot(int warfare) =>
        new()
        {
            m_WarfareID = warfare,
            m_mission_result_1 = true,
            m_RewardDataList = Items((Credit, 500)),
        };

    /// <summary>
    /// A lost trim keeps its level and score and differs only in the flag and in having no reward
    /// data.
    /// </summary>
    static ZVMTrimClearData Trim(bool isWin) =>
        new()
        {
            isWin = isWin,
            trimId = 1,
            trimLevel = 1,
            score = 8400,
            rewardData = isWin ? Loot() : null,
        };
}
