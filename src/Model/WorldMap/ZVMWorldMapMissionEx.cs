/*
 * Keeps the state of a city's mission and decides whether one may be started or cancelled. A
 * currentMissionID of 0 means that none is running, and both checks ask for that first. They only
 * return a code; setting the mission is left to the caller.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Model;

/// <summary>The missions that a city is offered, and the one that it has taken.</summary>
public static class ZVMWorldMapMissionEx
{
    extension(ZVMWorldMapMission mission)
    {
        public bool ValidMissionID(int missionID) => mission.stMissionIDList.Contains(missionID);

        // Ends the running mission but leaves the list of offers as it is.
        public void Reset() => (mission.currentMissionID, mission.completeTime) = (0, 0);

        public void Reset(IEnumerable<int> missionList)
        {
            mission.Reset();
            // The ids are copied into a new collection, so later changes to missionList do not
            // reach the offers.
            mission.stMissionIDList = [.. missionList];
        }

        // The null arm has to stand before those that read the row. A leader-only mission passes
        // before the deck is looked at, so its deckIndex may be anything.
        public ZVM_ERROR_CODE CanStartMission(ZVMUserData userData, int missionID, ZVMDeckIndex deckIndex, ZVMUnitData leaderUnit) =>
            ZVMWorldMapManager.GetMissionTemplet(missionID) switch
            {
                _ when mission.currentMissionID != 0 => NEC_FAIL_WORLDMAP_MISSION_DOING,
                null => NEC_FAIL_WORLDMAP_INVALID_MISSION_ID,
                var row when leaderUnit.m_UnitLevel < row.m_ReqManagerLevel => NEC_FAIL_WORLDMAP_MISSION_LEADER_LEVEL_LOW,
                _ when !mission.ValidMissionID(missionID) => NEC_FAIL_WORLDMAP_INVALID_MISSION_ID,
                var row when ZVMWorldMapManager.IsMissionLeaderOnly(row.m_eMissionType) => NEC_OK,
                _ when deckIndex.m_eDeckType == ZVM_DECK_TYPE.NDT_NONE || userData.m_ArmyData.GetDeckData(deckIndex) is null =>
                    NEC_FAIL_WORLDMAP_MISSION_INVALID_DECK,
                _ => ZVMMain.IsValidDeck(userData.m_ArmyData, deckIndex),
            };

        // The id must be known, on offer and the one that is running, so a request for another
        // mission cancels nothing.
        public ZVM_ERROR_CODE CanCancelMission(int missionID) =>
            mission.currentMissionID == 0 ? NEC_FAIL_WORLDMAP_MISSION_DOING
            : ZVMWorldMapManager.GetMissionTemplet(missionID) is not null
            && mission.ValidMissionID(missionID)
            && mission.currentMissionID == missionID
                ? NEC_OK
            : NEC_FAIL_WORLDMAP_INVALID_MISSION_ID;
    }
}
