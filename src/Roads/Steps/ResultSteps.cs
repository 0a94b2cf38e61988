using static Veltrane.Client.ZVCUIResult;

namespace Veltrane.Roads;

/// <summary>Made-up results, for the pages of modes that cannot be played yet.</summary>
public static class ResultSteps
{
    const int Credit = 1;
    const int PvpPoint = 5;

    [Step(
        "opens the result screen with a made-up result: first-clear, defeat, raid, boss, kills, time, lives, trim, tokens, box, extract, city"
    )]
    public static void ShowResult(this Road road, string kind)
    {
        var screen = ZVCUIResult.Instance!;
        Action open = kind switch
        {
            "tokens" => () => screen.OpenComplexResult(Items((PvpPoint, 150)), null, ZVCUIResultSubUIReward.DoubleTokenCount + 75),
            "box" => () => screen.OpenBoxGain([.. Enumerable.Range(1, 23).Select(static i => Items((i % 3 + 1, i * 100)))], "Supply Crate"),
            "extract" => () => screen.OpenRewardRearmExtract(Items((Credit, 4000), (3, 80)), Items((2, 30)), "Extraction"),
            "city" => () => screen.OpenCityMissionResult(CityMission(road.User.m_ArmyData), null),
            _ => () => screen.OpenBattleResult(Battle(kind), null),
        };
        open();
        road.Frame();
    }

    static ZVMRewardData Items(params (int ID, long Count)[] items) =>
        new() { miscItemDataList = [.. items.Select(static item => new ZVMItemMiscData(item.ID, item.Count, 0))] };

    /// <summary>A great success that takes the city up two levels, led by a member of the first squad.</summary>
    static CityMissionResultData CityMission(ZVMArmyData army)
    {
        var mission = ZVMTempletContainer<ZVMWorldMapMissionTemplet>.Values.First(static one =>
            one.m_CompleteRewardType == ZVM_REWARD_TYPE.RT_MISC
        );
        ZVMDeckIndex deck = new(ZVM_DECK_TYPE.NDT_DAILY, 0);
        var (squad, reward) = (army.GetDeckData(deck)!.m_listDeckUnitUID, Items((Credit, 9000), (mission.m_CompleteRewardID, 3)));
        reward.unitExpDataList = [.. squad.Select(static uid => new ZVMRewardUnitExpData { m_UnitUid = uid, m_Exp = 900 })];
        ZVMWorldMapCityData city = new()
        {
            cityID = 1,
            level = 1,
            exp = 40,
            leaderUnitUID = squad[2],
            missionDeckIndex = deck,
        };
        city.worldMapMission.currentMissionID = mission.m_ID;
        return MakeCityMissionCompleteUIData(army, city, reward, cityNewExp: 120, cityNewLevel: 3, bGreatSuccess: true);
    }

    static BattleResultData TrimRun()
    {
        ZVMTrimStageData lost = new() { index = 1, score = 900 };
        ZVCTrimManager.SetTrimModeState(
            new()
            {
                trimLevel = 4,
                lastClearStage = lost,
                stageList = [new() { score = 2400, isWin = true }, lost],
            }
        );
        return new() { m_ZVM_GAME_TYPE = ZVM_GAME_TYPE.NGT_TRIM };
    }

    static BattleResultData Battle(string kind)
    {
        BattleResultData result = kind switch
        {
            "first-clear" => new()
            {
                m_firstRewardData = Items((101, 30)),
                m_firstAllClearData = Items((101, 10)),
                m_RewardData = Items((Credit, 12000)),
            },
            "defeat" => new() { m_RewardData = Items((2, 8)) },
            "raid" => new()
            {
                m_RaidBossResultData = new()
                {
                    curHP = 0.4f,
                    maxHp = 900000,
                    damage = 412345,
                },
            },
            "boss" => new()
            {
                m_ZVM_GAME_TYPE = ZVM_GAME_TYPE.NGT_FIERCE,
                m_iFierceScore = 8120,
                m_iFierceBestScore = 8120,
                m_fFierceRestTime = 41,
            },
            "kills" => new()
            {
                m_KillCountGain = 1200,
                m_KillCountStageRecord = 1500,
                m_KillCountTotal = 18400,
            },
            "time" => new() { m_ShadowCurrClearTime = 71, m_ShadowBestClearTime = 84 },
            "trim" => TrimRun(),
            "lives" => new() { m_ShadowPrevLife = 2, m_ShadowCurrLife = 1 },
            _ => throw new RoadFailure($"there is no made-up result {kind}"),
        };
        result.m_BATTLE_RESULT_TYPE = kind is "defeat" or "raid" or "lives" ? BATTLE_RESULT_TYPE.BRT_LOSE : BATTLE_RESULT_TYPE.BRT_WIN;
        return result;
    }
}
