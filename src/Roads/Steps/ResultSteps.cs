/*
 * Fills the result screen with invented numbers, so that its pages can be seen without a battle.
 * ShowResult picks by kind what to open; kinds without an entry of their own go to Battle, which
 * throws for those it does not know. Units come from the player's own army, so the account must
 * have them. Statistics, TrimRun and Arena also write into static managers, and nothing here takes
 * that state back.
 */
using System.Globalization;
using static Veltrane.Client.ZVCUIResult;

namespace Veltrane.Roads;

/// <summary>Made-up results, for the pages of modes that cannot be played yet.</summary>
public static class ResultSteps
{
    const int Credit = 1;
    const int PvpPoint = 5;

    static readonly ZVMDeckIndex FirstSquad = new(ZVM_DECK_TYPE.NDT_NORMAL, 0);

    /// <summary>
    /// For box-12, i runs from 1 to 12 and gives one reward each time: 1 becomes 100 of item 2, 2
    /// becomes 200 of item 3, 3 becomes 300 of item 1. What follows box- must be a number, or
    /// int.Parse throws.
    /// </summary>
    [Step(
        "opens the result screen with a made-up result: first-clear, defeat, raid, assist, arena, boss, kills, time, lives, trim, "
            + "tokens, draw, recruits, extract, city, or box-12 with so many things"
    )]
    public static void ShowResult(this Road road, string kind)
    {
        var (screen, army) = (ZVCUIResult.Instance!, road.User.m_ArmyData);
        var title = ZVCUtilString.GET_STRING_RESULT_MISSION;
        // The switch just chooses; the result is built when open runs. The last arm takes whatever
        // is left, so a new kind needs its arm above it or an entry in Battle.
        Action open = kind switch
        {
            "tokens" => () => screen.OpenComplexResult(Items((PvpPoint, 150)), null, ZVCUIResultSubUIReward.DoubleTokenCount + 75),
            _ when kind.StartsWith("box-", StringComparison.Ordinal) => () =>
                screen.OpenBoxGain(
                    [
                        .. Enumerable
                            .Range(1, int.Parse(kind[4..], CultureInfo.InvariantCulture))
                            .Select(static i => Items((i % 3 + 1, i * 100))),
                    ],
                    title
                ),
            "extract" => () => screen.OpenRewardRearmExtract(Items((Credit, 4000), (3, 80)), Items((2, 30)), title),
            "city" => () => screen.OpenCityMissionResult(CityMission(army), null),
            "draw" => () =>
                screen.OpenPrivatePvpResult(new() { m_BATTLE_RESULT_TYPE = BATTLE_RESULT_TYPE.BRT_DRAW }, null, Statistics(army)),
            "recruits" => () => screen.OpenRewardGain(new() { contractList = [new() { units = Squad(army)[..3] }] }, null, title),
            _ => () => screen.OpenBattleResult(Battle(kind, army), null),
        };
        open();
        road.Frame();
    }

    /// <summary>
    /// Turns pairs of ID and count into a reward: Items((Credit, 4000), (3, 80)) holds two entries.
    /// </summary>
    static ZVMRewardData Items(params (int ID, long Count)[] items) =>
        new() { miscItemDataList = [.. items.Select(static item => new ZVMItemMiscData(item.ID, item.Count, 0))] };

    /// <summary>A great success that takes the city up two levels, led by a member of the first squad.</summary>
    static CityMissionResultData CityMission(ZVMArmyData army)
    {
        // The mission must pay a misc item, because its reward ID is put into Items below.
        var mission = ZVMTempletContainer<ZVMWorldMapMissionTemplet>.Values.First(static one =>
            one.m_CompleteRewardType == ZVM_REWARD_TYPE.RT_MISC
        );
        ZVMDeckIndex deck = new(ZVM_DECK_TYPE.NDT_DAILY, 0);
        var (squad, reward) = (army.GetDeckData(deck)!.m_listDeckUnitUID, Items((Credit, 9000), (mission.m_CompleteRewardID, 3)));
        reward.unitExpDataList = [.. squad.Select(static uid => new ZVMRewardUnitExpData { m_UnitUid = uid, m_Exp = 900 })];
        // The city starts at level 1 with 40 experience, and the result says level 3 with 120. The
        // third slot leads, so the deck needs at least three.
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
        // The lost stage is one object in two places, as lastClearStage and at the end of the
        // list, so both have the score of 900.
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

    /// <summary>
    /// OfType drops slots for which no unit is found, so the list may be shorter than the deck.
    /// </summary>
    static List<ZVMUnitData> Squad(ZVMArmyData army) =>
        [.. army.GetDeckData(FirstSquad)!.m_listDeckUnitUID.Select(army.GetUnitFromUID).OfType<ZVMUnitData>()];

    /// <summary>Half of the squad against the other, in a week with a ban and a boost on each side.</summary>
    static ZVCUIBattleStatistics.BattleData Statistics(ZVMArmyData army)
    {
        // Row gets the index as place. With 8 units, rows 0 to 3 are team A, 4 to 6 are team B,
        // and 7 takes the place of B's ship; the ranges need at least 5. Rows 1 and 5 are banned,
        // 2 and 6 boosted, so both teams have one of each.
        var rows = Squad(army).Select(Row).ToList();
        // Unit IDs are the keys, so two banned rows of the same unit would make ToDictionary
        // throw; the same goes for boosts.
        var bans = rows.Where(static (_, i) => i % 4 == 1).ToDictionary(static row => row.UnitID, Ban);
        var boosts = rows.Where(static (_, i) => i % 4 == 2).ToDictionary(static row => row.UnitID, Boost);
        ZVCBanManager.UpdatePVPBanData(
            new()
            {
                unitBanList = bans,
                unitFinalBanList = bans,
                unitUpList = boosts,
            }
        );
        return new()
        {
            mainShipA = Row(army.m_dicMyShip.Values.First(), 9),
            mainShipB = rows[^1],
            teamA = rows[..4],
            teamB = rows[4..^1],
            maxValue = 30000,
            maxDps = 700,
            playTime = 94,
            m_bBanGame = true,
            m_bUpUnitGame = true,
        };

        static ZVMBanData Ban(ZVCUIBattleStatistics.UnitBattleData row) => new() { m_UnitID = row.UnitID, m_BanLevel = 2 };

        static ZVMUnitUpData Boost(ZVCUIBattleStatistics.UnitBattleData row) => new() { unitId = row.UnitID, upLevel = 1 };
    }

    /// <summary>
    /// Derives the numbers from the place, so that rows differ: place 0 leads with 30000 damage,
    /// the maxValue of Statistics, and 9 kills; place 3 deals 7500, heals 9400 and has 6 kills.
    /// Ship A gets place 9, the last one that keeps kills from going below 0.
    /// </summary>
    static ZVCUIBattleStatistics.UnitBattleData Row(ZVMUnitData unit, int place) =>
        new(
            unit,
            new()
            {
                unitId = unit.m_UnitID,
                isLeader = place == 0,
                recordGiveDamage = 30000f / (place + 1),
                recordTakeDamage = 1500 * place,
                recordHeal = place == 3 ? 9400 : 0,
                recordSummonCount = 2,
                recordKillCount = 9 - place,
                playtime = 48,
            }
        );

    /// <summary>The guild's first arena, half of the way to its next artifact.</summary>
    static BattleResultData Arena(ZVMArmyData army)
    {
        // An integer division: an odd count is rounded down.
        var medals = ZVMCommonConst.GuildDungeonConstTemplet.ArtifactFulificationCount / 2;
        // Comes before the lookup and the result below, so that the manager already has arena 1
        // with its medals by then.
        ZVCGuildCoopManager.OnRecv(
            new ZVMPacket_GUILD_DUNGEON_INFO_ACK
            {
                guildDungeonState = GuildDungeonState.PlayableGuildDungeon,
                seasonId = 101,
                sessionId = 1,
                bossStageId = 1105,
                arenaList = [new() { arenaIndex = 1, totalMedalCount = medals }],
            }
        );
        var dungeonID = ZVCGuildCoopManager.m_dicGuildDungeonInfoTemplet[1].SeasonDungeonId;
        ZVMDungeonClearData clear = new() { missionResult1 = true, rewardData = Items((Credit, 5000)) };
        return MakeGuildCoopArenaResultData(army, dungeonID, bWin: true, clear, FirstSquad, null);
    }

    /// <summary>
    /// The switch fills in what is special to a kind; statistics and outcome are set for all of
    /// them afterwards, over whatever Arena had put there.
    /// </summary>
    static BattleResultData Battle(string kind, ZVMArmyData army)
    {
        // In this switch raid gets a curHP of 0.4 and assist one of 310000, both beside a maxHp of
        // 900000, so the two must not be given the same number.
        BattleResultData result = kind switch
        {
            "first-clear" => new()
            {
                m_firstRewardData = Items((101, 30)),
                m_firstAllClearData = Items((101, 10)),
                m_RewardData = Items((Credit, 12000)),
            },
            "defeat" => new() { m_RewardData = Items((2, 8)) },
            "arena" => Arena(army),
            "raid" or "assist" => new()
            {
                m_ZVM_GAME_TYPE = kind == "raid" ? ZVM_GAME_TYPE.NGT_RAID : ZVM_GAME_TYPE.NGT_GUILD_DUNGEON_BOSS,
                m_RaidBossResultData = new()
                {
                    curHP = kind == "raid" ? 0.4f : 310000,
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
        result.m_battleData = Statistics(army);
        // Four kinds show a defeat; the others, trim with its lost stage included, a win.
        result.m_BATTLE_RESULT_TYPE = kind is "defeat" or "raid" or "assist" or "lives"
            ? BATTLE_RESULT_TYPE.BRT_LOSE
            : BATTLE_RESULT_TYPE.BRT_WIN;
        return result;
    }
}
