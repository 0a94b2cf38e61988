/*
 * Checks a player's dive actions against the user's data and keeps decks and world map in step
 * with the run. CanStart, CanMoveForward and CanGiveUp only return a code and change nothing.
 * UpdateAllDiveDeckState writes a state to the decks behind the squads, and
 * ProcessWorldmapContentsAfterDiveEnd settles the city's event by how the run ended. These last
 * two read m_DiveGameData, so they must run while the finished dive is still there.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Model;

/// <summary>Whether a dive may start, go on or be given up.</summary>
public static class ZVMDiveGameManager
{
    public static int GetCost(ZVMDiveTemplet templet, ZVMWorldMapCityData? cityData, bool bJump = false)
    {
        var cost = templet.StageReqItemCount + (bJump ? templet.GetDiveJumpPlusCost() : 0);
        // The discount is worked out on the sum that includes the jump surcharge. With 100 + 50
        // and a building stat of 22.2 it is 23, which leaves 127. It is capped at the cost, so the
        // result does not drop below 0.
        return cost - GetDiscount(cityData, cost);
    }

    /// <summary>What the buildings of the city that the dive starts from take off, rounded up.</summary>
    public static int GetDiscount(ZVMWorldMapCityData? cityData, int cost) =>
        Math.Min(cost, (int)MathF.Ceiling(cityData?.CalcBuildStat(ZVM_CITY_BUILDING_STAT.CBS_DIVE_INFORMATION_REDUCE_RATE, cost) ?? 0));

    /// <param name="cityID">Of the city that has found the dive, or 0.</param>
    public static ZVM_ERROR_CODE CanStart(
        int cityID,
        int stageID,
        List<int> deckIndexes,
        ZVMUserData user,
        DateTime utcNow,
        bool bJump = false
    )
    {
        var city = user.m_WorldmapData.GetCityData(cityID);
        // The arms are tried from top to bottom and the first that fits gives the code, so the
        // later ones can rely on a stage that exists. Event dives skip the check for an earlier
        // clear and can be repeated. Too many squads fail just as too few do.
        return ZVMDiveTemplet.Find(stageID) switch
        {
            null => NEC_FAIL_DIVE_INVALID_STAGE_ID,
            { IsEventDive: false } when user.CheckDiveClear(stageID) => NEC_FAIL_DIVE_ALREADY_CLEARED,
            _ when user.m_DiveGameData is not null => NEC_FAIL_DIVE_ALREADY_STARTED,
            var dive when deckIndexes.Count != dive.SquadCount => NEC_FAIL_DIVE_NOT_ENOUGH_SQUAD_COUNT,
            var dive when !ZVMContentUnlockManager.IsContentUnlocked(user, dive.Unlock) => NEC_FAIL_DIVE_LOCKED_STAGE,
            var dive => DeckFault(user, deckIndexes)
                ?? EventFault(city, stageID, utcNow)
                ?? (user.CheckPrice(GetCost(dive, city, bJump), dive.StageReqItemId) ? NEC_OK : NEC_FAIL_INSUFFICIENT_ITEM),
        };
    }

    /// <summary>
    /// The target column comes from GetNextSlotSetIndex, so the caller chooses only the sector
    /// within it. Midway through a dive, squads on sector 2 may go to 1, 2 or 3, as far as the
    /// column has them.
    /// </summary>
    public static ZVM_ERROR_CODE CanMoveForward(int slotIndex, ZVMUserData user) =>
        user.m_DiveGameData is not { Player: { } player, Floor: { } floor } ? NEC_FAIL_DIVE_HAS_NOT_STARTED_YET
        : player.PlayerBase.State == ZVMDivePlayerState.Exploring && player.CanMove(floor, player.GetNextSlotSetIndex(), slotIndex) ? NEC_OK
        : NEC_FAIL_DIVE_CANNOT_MOVE_FORWARD;

    public static ZVM_ERROR_CODE CanGiveUp(ZVMUserData user) =>
        user.m_DiveGameData?.Player is not { } player ? NEC_FAIL_DIVE_HAS_NOT_STARTED_YET
        : player.IsInBattle() ? NEC_FAIL_DIVE_CANNOT_GIVE_UP
        : NEC_OK;

    /// <summary>Sets the state of the dive's decks, but for those that are marked as diving already.</summary>
    public static void UpdateAllDiveDeckState(ZVM_DECK_STATE state, ZVMUserData user)
    {
        // Without a running dive or a player the sequence is empty and nothing happens.
        foreach (var squad in user.m_DiveGameData?.Player?.Squads.Values.AsEnumerable() ?? [])
        {
            var index = new ZVMDeckIndex(ZVM_DECK_TYPE.NDT_NORMAL, squad.DeckIndex);
            if (user.m_ArmyData.GetDeckData(index) is not { } deck)
            {
                Log.Error($"Invalid Deck Index. UserUid:{user.m_UserUID}, DeckType:{index.m_eDeckType}, DeckIndex:{squad.DeckIndex}");
                continue;
            }

            if (deck.GetState() != ZVM_DECK_STATE.DECK_STATE_DIVE)
            {
                deck.SetState(state);
            }

            // Reached also for decks whose state was left alone; only a deck that was not found is
            // skipped.
            user.m_ArmyData.DeckUpdated(index, deck);
        }
    }

    /// <summary>The city's event goes with a dive that is cleared. After a defeat it can be tried again.</summary>
    public static void ProcessWorldmapContentsAfterDiveEnd(ZVMUserData? user)
    {
        // A null at any step of the pattern, or a dive that is no event, ends the method here.
        if (user?.m_DiveGameData is not { Floor.Templet.IsEventDive: true, Player.PlayerBase.State: var state } dive)
        {
            return;
        }

        // In any state but Clear and Annihilation the event stays untouched.
        if (state == ZVMDivePlayerState.Clear)
        {
            user.m_WorldmapData.RemoveEvent(ZVM_WORLDMAP_EVENT_TYPE.WET_DIVE, dive.DiveUid, out _);
        }
        else if (state == ZVMDivePlayerState.Annihilation)
        {
            FreeCityOfRun(user);
        }
    }

    /// <summary>Lets the city that has found the running dive send squads into it once more.</summary>
    public static void FreeCityOfRun(ZVMUserData user)
    {
        if (user.m_DiveGameData is { Floor.Templet.IsEventDive: true, DiveUid: var uid })
        {
            // Only the link to the run is cut. The event id and end date stay, so EventFault lets
            // the city start again until the event expires.
            user.m_WorldmapData.GetCityData(user.m_WorldmapData.GetCityID(uid))?.worldMapEventGroup.eventUid = 0;
        }
    }

    /// <summary>
    /// The cast to a nullable type matters: when all decks pass, FirstOrDefault gives null, and
    /// CanStart goes on to the next check. Without it the enum's default value would come back and
    /// be taken for a fault.
    /// </summary>
    static ZVM_ERROR_CODE? DeckFault(ZVMUserData user, List<int> deckIndexes) =>
        deckIndexes
            .Select(slot => (ZVM_ERROR_CODE?)ZVMMain.IsValidDeck(user.m_ArmyData, ZVM_DECK_TYPE.NDT_NORMAL, slot))
            .FirstOrDefault(static code => code != NEC_OK);

    /// <summary>
    /// Null means no objection. A dive without a city has no event to check.
    /// </summary>
    static ZVM_ERROR_CODE? EventFault(ZVMWorldMapCityData? city, int stageID, DateTime utcNow)
    {
        if (city is null)
        {
            return null;
        }

        if (city.worldMapEventGroup.worldmapEventID == 0)
        {
            return NEC_FAIL_WORLDMAP_INVALID_EVENT_GROUP_ID;
        }

        // A start at exactly the end date is still allowed.
        if (city.worldMapEventGroup.eventGroupEndDate < utcNow)
        {
            return NEC_FAIL_WORLDMAP_EXPIRE_EVENT;
        }

        if (ZVMWorldMapEventTemplet.Find(city.worldMapEventGroup.worldmapEventID) is not { } found)
        {
            Log.Error($"Invalid Templet City ID. CityID : {city.cityID}");
            return NEC_FAIL_WORLDMAP_INVALID_CITY_ID;
        }

        // The event must be a dive and lead to this very stage, or a city could open a stage that
        // it has not found.
        return found.eventType == ZVM_WORLDMAP_EVENT_TYPE.WET_DIVE && found.stageID == stageID
            ? null
            : NEC_FAIL_WORLDMAP_INVALID_EVENT_GROUP_ID;
    }
}
