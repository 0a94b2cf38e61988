using static Veltrane.Client.ZVCFierceBattleSupportDataMgr;

namespace Veltrane.Client;

public static partial class ZVCTutorialManager
{
    const int FullSupply = 2;

    static WarfareGameData? Warfare => ZVCScenManager.GetScenManager()?.WarfareGameData;

    static WarfareGameData? RunningWarfare => Warfare is { warfareGameState: ZVM_WARFARE_GAME_STATE.NWGS_PLAYING } game ? game : null;

    /// <summary>Some conditions complete the step when they fail: the player has got there without help.</summary>
    public static bool CheckReq(TutorialStep step, TutorialReq kind, string value)
    {
        if (kind == TutorialReq.None)
        {
            return true;
        }

        if (ZVCScenManager.CurrentUserData() is not { m_eAuthLevel: not ZVM_USER_AUTH_LEVEL.SUPER_ADMIN } user)
        {
            return false;
        }

        var (army, number) = (user.m_ArmyData, NumberOf(value));
        return kind switch
        {
            TutorialReq.EventClear => Enum.TryParse(value, out TutorialStep earlier) && TutorialCompleted(earlier),
            TutorialReq.DungeonClear => user.CheckDungeonClear(value),
            TutorialReq.WarfarePlay => IsOnMap(value),
            TutorialReq.WarfareClear => user.CheckWarfareClear(value),
            TutorialReq.WarfareUseSupply => IsOnMap(value) && Squads().Any(static squad => squad is { hp: > 0, supply: < FullSupply }),
            TutorialReq.WarfareSupplyTile => IsOnMap(value) && Squads().Any(static squad => squad.hp != 0 && StandsOnSupplies(squad)),
            TutorialReq.WarfareSquadCount => RunningWarfare is not null
                && number is not null
                && OrComplete(Squads().Count() >= number, step),
            TutorialReq.UnlockDeckCount => OrComplete(
                army.GetUnlockedDeckCount(ZVM_DECK_TYPE.NDT_NORMAL) < army.GetMaxDeckCount(ZVM_DECK_TYPE.NDT_NORMAL),
                step
            ),
            TutorialReq.DeckSlotEmpty => AreSlotsEmpty(army, value, step),
            TutorialReq.DeckUnits => StandsIn(army, value),
            TutorialReq.WorldMapCityLevel => user.m_WorldmapData.worldMapCityDataMap.Values.Any(city => city.level >= number),
            TutorialReq.FierceCond => (ZVCScenManager.GetScenManager()?.GetZVCFierceBattleSupportDataMgr().GetStatus(), number)
                is
                    (FIERCE_STATUS.FS_ACTIVATE, 1)
                    or
                    (FIERCE_STATUS.FS_REWARD or FIERCE_STATUS.FS_COMPLETE, 2),
            TutorialReq.GuildDungeonCond => (ZVCGuildCoopManager.m_GuildDungeonState, number)
                is
                    (GuildDungeonState.Invalid or GuildDungeonState.SeasonOut or GuildDungeonState.SessionOut, 0)
                    or
                    (GuildDungeonState.PlayableGuildDungeon, 1),
            _ => true,
        };
    }

    static int? NumberOf(string text) => int.TryParse(text, out var number) ? number : null;

    static bool OrComplete(bool holds, TutorialStep step)
    {
        if (!holds)
        {
            CompleteTutorial(step);
        }

        return holds;
    }

    static bool IsOnMap(string warfareStrID) =>
        Warfare is { } game && ZVMWarfareTemplet.Find(game.warfareTempletID)?.m_WarfareStrID == warfareStrID;

    static IEnumerable<WarfareUnitData> Squads() => RunningWarfare?.warfareTeamDataA.warfareUnitDataByUIDMap.Values.AsEnumerable() ?? [];

    static bool StandsOnSupplies(WarfareUnitData squad) =>
        Warfare?.warfareTileDataList.Find(tile => tile.index == squad.tileIndex)?.tileType == ZVM_WARFARE_MAP_TILE_TYPE.NWMTT_RESUPPLY;

    /// <param name="value">The deck's index, then the ids of units that have to be in it; with a minus, of such that must not.</param>
    static bool StandsIn(ZVMArmyData army, string value) =>
        value.Split(',').Select(NumberOf).OfType<int>().ToList() is [var index, .. var wanted]
        && army.GetDeckData(ZVM_DECK_TYPE.NDT_NORMAL, index)?.m_listDeckUnitUID is { } units
        && units.Select(uid => army.GetUnitFromUID(uid)?.m_UnitID ?? 0).ToHashSet() is var squad
        && wanted.TrueForAll(unit => squad.Contains(Math.Abs(unit)) == unit > 0);

    /// <param name="value">The deck's index and those of its slots, parted by commas.</param>
    static bool AreSlotsEmpty(ZVMArmyData army, string value, TutorialStep step) =>
        value.Split(',').Select(NumberOf).OfType<int>().ToList() is [var index, .. var slots]
        && army.GetDeckData(ZVM_DECK_TYPE.NDT_NORMAL, index)?.m_listDeckUnitUID is { } units
        && slots.TrueForAll(slot => slot >= 0 && slot < units.Count && OrComplete(units[slot] == 0, step));
}
