/*
 * Prepares and opens the result screen for a finished city mission, and for a plain reward shown
 * beside a unit's figure. MakeCityMissionCompleteUIData takes a snapshot while the city still
 * holds its old level and experience; run later, it would find no difference to show.
 * OpenCityMissionResult then hands that snapshot to the pages, between Prepare and Begin.
 */
namespace Veltrane.Client;

// The results of the world map's missions.
public sealed partial class ZVCUIResult
{
    const float CityMissionEndDelay = 2;

    public ZVCUIResultSubUIWorldmap m_uiWorldmap = null!;

    /// <summary>Runs before the reply changes the city and the army.</summary>
    public static CityMissionResultData MakeCityMissionCompleteUIData(
        ZVMArmyData armyData,
        ZVMWorldMapCityData cityData,
        ZVMRewardData rewardData,
        int cityNewExp,
        int cityNewLevel,
        bool bGreatSuccess
    )
    {
        // The filter below and m_RewardData share this one copy, so what the filter takes out for
        // the great success is missing from m_RewardData too, while the caller's rewardData stays
        // whole.
        var (reward, leader) = (rewardData.DeepCopy(), armyData.GetUnitFromUID(cityData.leaderUnitUID));
        // Null when the reward holds no experience for the leader; LeaderUnitLevelupData is then
        // null as well.
        var leaderGain = reward.unitExpDataList.Find(gain => gain.m_UnitUid == cityData.leaderUnitUID);
        var mission = ZVMWorldMapManager.GetMissionTemplet(cityData.worldMapMission.currentMissionID);
        return new()
        {
            m_CityID = cityData.cityID,
            m_LeaderUnitData = leader,
            m_CityLevelOld = cityData.level,
            m_CityLevelNew = cityNewLevel,
            m_CityExpOld = cityData.exp,
            m_CityExpNew = cityNewExp,
            m_bGreatSuccess = bGreatSuccess,
            m_lstUnitLevelupData = MakeUnitLevelupExpData(armyData, reward.unitExpDataList, cityData.missionDeckIndex, null),
            LeaderUnitLevelupData = leader is null || leaderGain is null ? null : MakeLevelupData(leader, leaderGain, newLoyalty: -1),
            m_RewardData = reward,
            m_SuccessRewardData =
                bGreatSuccess && mission is { m_CompleteRewardQuantity: > 0 }
                    ? GetRewardItemAfterFilter(reward, mission.m_CompleteRewardType, mission.m_CompleteRewardID, rewardCount: null)
                    : null,
            m_SuccessSlotText = ZVCStringTable.GetString("SI_DP_WORLDMAP_CITY_MISSION_REWARD_ADD_TEXT"),
        };
    }

    /// <summary>
    /// Without a result nothing opens and onClose runs at once, so a caller that goes on from there
    /// is not left waiting.
    /// </summary>
    public void OpenCityMissionResult(CityMissionResultData? resultData, Action? onClose)
    {
        if (resultData is null)
        {
            onClose?.Invoke();
            return;
        }

        Prepare(onClose, eTitleType.Get, ZVCStringTable.GetString("SI_DP_RESULT_CITY_MISSION"));
        m_uiWorldmap.SetData(resultData.m_bGreatSuccess, resultData.m_LeaderUnitData);
        m_uiSubUIMiddle.SetDataWorldMapMissionResult(resultData, CityMissionEndDelay);
        SetReward(
            new()
            {
                rewardData = resultData.m_RewardData,
                selectRewardData = resultData.m_SuccessRewardData,
                selectSlotText = resultData.m_SuccessSlotText,
            }
        );
        // Both parts are passed because a great success has its share kept apart; a unit in either
        // one has to be found.
        SetUnitGetOpenData([resultData.m_RewardData, resultData.m_SuccessRewardData]);
        // The leader comes first, a missing one is dropped by OfType, and DistinctBy keeps the
        // first unit of each m_UnitID. Leader A with a squad of B, A, C gives A, B, C.
        var squad = resultData.m_lstUnitLevelupData.Select(static gain => gain.m_UnitData).Prepend(resultData.m_LeaderUnitData);
        ShowSquad(squad.OfType<ZVMUnitData>().DistinctBy(static unit => unit.m_UnitID), hasWon: true);
        Begin();
    }

    public void OpenRewardGainWithUnitSD(
        ZVMRewardData? rewardData,
        ZVMAdditionalReward? additionalReward,
        int unitID,
        string Title,
        Action? onClose = null
    )
    {
        Prepare(onClose, eTitleType.Get, Title);
        SetReward(new() { rewardData = rewardData, additionalReward = additionalReward });
        // Has to follow SetReward, since the figure depends on whether the reward page now has
        // something to run.
        m_uiWorldmap.SetData(bBigSuccess: m_uiReward.ProcessRequired, unitID);
        BeginUnlessEmpty();
    }

    /// <summary>
    /// Keeps old and new values side by side, so the pages can still run from one to the other
    /// after the city itself has changed.
    /// </summary>
    public sealed class CityMissionResultData
    {
        public int m_CityID;
        public ZVMUnitData? m_LeaderUnitData;
        public int m_CityLevelOld;
        public int m_CityLevelNew;
        public int m_CityExpOld;
        public int m_CityExpNew;
        public bool m_bGreatSuccess;
        public List<ZVCUIResultSubUIUnitExp.UnitLevelupUIData> m_lstUnitLevelupData = [];
        /// <summary>
        /// Null when the leader is not in the army or gained nothing.
        /// </summary>
        public ZVCUIResultSubUIUnitExp.UnitLevelupUIData? LeaderUnitLevelupData;

        /// <summary>A copy, without what a great success has added.</summary>
        public ZVMRewardData? m_RewardData;
        /// <summary>
        /// Null unless the mission was a great success and its templet has a
        /// m_CompleteRewardQuantity above 0.
        /// </summary>
        public ZVMRewardData? m_SuccessRewardData;
        public string m_SuccessSlotText = "";
    }
}
