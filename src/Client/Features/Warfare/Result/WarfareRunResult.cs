/*
 * Answers the result screen's questions about a finished warfare: grade, goals, rewards, next
 * stage and where to go afterwards. A missing record means defeat, and most answers branch on
 * that; what the record lacks is taken from the running game's data through Run. MakeRewards pools
 * the plain rewards and uses TakeOut to lift the first-clear shares out of the pool, so that
 * nothing is listed twice. GoOn runs after the telling and decides whether the screen waits,
 * closes or starts the warfare again.
 */
using System.Collections;
using static Veltrane.Client.ZVCUISlot;
using static Veltrane.Client.ZVCUIWarfareResult;

namespace Veltrane.Client;

/// <summary>The end of a warfare.</summary>
/// <param name="record">None when it was lost.</param>
/// <param name="guest">A stranger whose squad has helped.</param>
public sealed class WarfareRunResult(
    ZVMWarfareClearData? record,
    ZVMDeckIndex deck,
    bool isFirstClear,
    bool isFirstAllClear,
    WarfareSupporterListData? guest
) : RunResult
{
    /// <summary>
    /// Has to match the number of goals listed in Goals, so that an unknown warfare yields as many
    /// empty lines as a known one.
    /// </summary>
    const int GoalCount = 3;

    /// <summary>The share of the animation after which a tutorial may begin.</summary>
    const float TUTORIAL_CHECK_NORMALIZED_TIME = 0.8701923f;

    /// <summary>
    /// Asked once when the result is made, with play off, so that nothing starts yet; GoOn starts
    /// the tutorial later.
    /// </summary>
    readonly bool isTutorialDue = ZVCTutorialManager.TutorialRequired(TutorialPoint.WarfareResult, play: false) != TutorialStep.None;

    public override bool IsWin => record is not null;

    /// <summary>
    /// Both extra goals give S, exactly one gives A and none gives B; C is left for defeat. The
    /// last arm is reached only when the two differ, for example true and false.
    /// </summary>
    public override ZVC_WARFARE_RESULT_GRADE Grade =>
        record switch
        {
            null => ZVC_WARFARE_RESULT_GRADE.NWRG_C,
            { m_mission_result_1: true, m_mission_result_2: true } => ZVC_WARFARE_RESULT_GRADE.NWRG_S,
            { m_mission_result_1: false, m_mission_result_2: false } => ZVC_WARFARE_RESULT_GRADE.NWRG_B,
            _ => ZVC_WARFARE_RESULT_GRADE.NWRG_A,
        };

    public override string Motion => IsWin ? "ZVM_UI_WARFARE_RESULT_INTRO" : "ZVM_UI_WARFARE_RESULT_INTRO_DEFEAT";

    public override ZVMDeckIndex Deck => deck;

    /// <summary>Without a deck, the first who has learned something.</summary>
    public override ZVMUnitData? Leader =>
        deck.m_eDeckType != ZVM_DECK_TYPE.NDT_NONE ? base.Leader
        : record?.m_RewardDataList?.unitExpDataList is [var first, ..] ? Army?.GetUnitFromUID(first.m_UnitUid)
        : null;

    public override string Tips => ZVCUtilString.GET_STRING_WARFARE_RESULT_GAME_TIP;

    public override (List<ZVMRewardData?> Rewards, int SlotsBefore) Newcomers
    {
        get
        {
            List<ZVMRewardData?> rewards = [record?.m_RewardDataList, record?.m_OnetimeRewards];
            // If either reward has units, both are passed on, but only slots of rewards with units
            // are counted. With 7 slots in the main reward, units among them, and 2 unitless
            // one-time slots, SlotsBefore is 7.
            var withUnits = rewards.FindAll(static reward => reward is { unitDataList.Count: > 0 });
            return withUnits.Count == 0 ? ([], 0) : (rewards, withUnits.Sum(static reward => MakeSlotDataListFromReward(reward).Count));
        }
    }

    /// <summary>
    /// A defeat, or a run whose data are gone, counts as 1.
    /// </summary>
    public override int RewardMultiply => IsWin ? Run?.rewardMultiply ?? 1 : 1;

    public override STAGE_UNLOCK_REQ_TYPE? Unlocks => STAGE_UNLOCK_REQ_TYPE.SURT_CLEAR_WARFARE;

    public override bool IsAutomatic => User is { m_UserOption.m_bAutoWarfare: true };

    public override bool BelongsToStage => true;

    /// <summary>
    /// The second goal comes before the first, and clearing comes last. The warfare is looked up
    /// through Run, so the texts are there after a defeat too, when all three are unreached.
    /// </summary>
    public override IReadOnlyList<(string Text, bool IsReached)> Goals =>
        ZVMWarfareTemplet.Find(Run?.warfareTempletID ?? 0) is not { } warfare
            ? [.. Enumerable.Repeat(("", false), GoalCount)]
            :
            [
                (
                    ZVCUtilString.GetWFMissionText(warfare.m_WFMissionType_2, warfare.m_WFMissionValue_2),
                    record is { m_mission_result_2: true }
                ),
                (
                    ZVCUtilString.GetWFMissionText(warfare.m_WFMissionType_1, warfare.m_WFMissionValue_1),
                    record is { m_mission_result_1: true }
                ),
                (ZVCUtilString.GetWFMissionText(WARFARE_GAME_MISSION_TYPE.WFMT_CLEAR, 0), IsWin),
            ];

    /// <summary>The stage after this one, if it can be fought now.</summary>
    public override ZVMStageTemplet? NextOperation =>
        Stage?.ActTemplet.Stages.SkipWhile(stage => stage.Key != Stage.Key).ElementAtOrDefault(1) is { } next
        && next.DungeonTempletBase?.m_DungeonType != ZVM_DUNGEON_TYPE.NDT_CUTSCENE
        && ZVMEpisodeMgr.CheckEpisodeMission(User, next)
            ? next
            : null;

    /// <summary>No enemy was met, so nobody has left anything.</summary>
    public bool HasNoLoot => record is { m_enemiesKillCount: 0 };

    /// <summary>
    /// Known from the record only. Without a stage, NextOperation is null and HasEntries is true.
    /// </summary>
    public ZVMStageTemplet? Stage => ZVMWarfareTemplet.Find(record?.m_WarfareID ?? 0)?.StageTemplet;

    /// <summary>After a defeat the server has the say.</summary>
    public bool HasEntries =>
        Stage is not { } stage || stage.EntriesLeft() is null or > 0 || User?.GetStageRestoreCnt(stage.Key) < stage.RestoreLimit;

    static WarfareGameData? Run => ZVCScenManager.GetScenManager()?.WarfareGameData;

    public override List<ResultReward> MakeRewards()
    {
        if (record is null)
        {
            return [];
        }

        // This list is the pool that the two Take methods shorten, so what they return is missing
        // from the plain rewards below.
        var rewards = MakeSlotDataListFromReward(record.m_RewardDataList);
        if (isFirstAllClear)
        {
            rewards.AddRange(MakeSlotDataListFromReward(record.m_MissionReward));
        }

        var multiply = RewardMultiply;
        // The first-clear shares must be taken before the rest is listed; the last Select is lazy
        // and sees only what they have left. Those shares keep a multiplier of 1, while the other
        // groups carry the run's.
        return
        [
            .. TakeFirstClear(rewards).Select(static data => new ResultReward(data, RewardMarks.FirstClear)),
            .. TakeFirstAllClear(rewards).Select(static data => new ResultReward(data, RewardMarks.FirstAllClear)),
            .. ResultReward.Of(record.m_OnetimeRewards, RewardMarks.ChanceUp, multiply),
            .. ResultReward.Of(record.m_ContainerRewards, RewardMarks.Container, multiply),
            .. rewards.Select(data => new ResultReward(data, Multiply: multiply)),
        ];
    }

    /// <summary>Takes that many of a thing out of the rewards, and returns them.</summary>
    public static List<SlotData> TakeOut(List<SlotData> rewards, ZVM_REWARD_TYPE type, int id, int quantity)
    {
        var first = SlotData.MakeRewardTypeData(type, id, quantity);
        // A reward described as a unit count also matches single unit slots of the same ID,
        // because units may lie in the list one per slot.
        var same = rewards.FindAll(one => one.ID == first.ID && (one.eType == first.eType || IsUnitOf(one, first)));
        if (same is [{ eType: eSlotMode.Unit or eSlotMode.UnitCount }, ..])
        {
            // Each slot stands for one unit here, so the quantity is a number of slots: asked for
            // 2 out of 3, it returns two and leaves one.
            var units = same.Take(quantity).ToList();
            units.ForEach(unit => rewards.Remove(unit));
            return units;
        }

        if (same is not [var pile, ..])
        {
            return [];
        }

        var index = rewards.IndexOf(pile);
        if (pile.Count > quantity)
        {
            // The rest stays at the same place: taking 200 from a pile of 500 leaves 300 there and
            // returns a new slot of 200. A pile of exactly 200 is removed whole.
            rewards[index] = pile with { Count = pile.Count - quantity };
        }
        else
        {
            rewards.RemoveAt(index);
        }

        return [first];

        static bool IsUnitOf(SlotData one, SlotData first) => (one.eType, first.eType) == (eSlotMode.Unit, eSlotMode.UnitCount);
    }

    public override ZVM_SCEN_ID PrepareExit()
    {
        ZVCRepeatOperaion.Current?.Init();
        // After a defeat the number comes from the running game. If no warfare is found, the way
        // leads home.
        if (ZVMWarfareTemplet.Find(record?.m_WarfareID ?? Run?.warfareTempletID ?? 0) is not { } warfare)
        {
            return ZVM_SCEN_ID.NSI_HOME;
        }

        // The stage to return to has to be set before the scene changes. A warfare without a stage
        // still leads to the episode scene, with nothing preset.
        if (warfare.StageTemplet is { } stage)
        {
            Operations.EpisodeScene.ReturnTo(stage);
        }

        return ZVM_SCEN_ID.NSI_EPISODE;
    }

    public override IEnumerator GoOn(ZVCUIWarfareResult screen)
    {
        // A repeating operation skips the friend offer, which would hold up the next round.
        if (guest is not null && !ZVCRepeatOperaion.IsRunning)
        {
            yield return screen.WhilePaused(ZVCPopupFriendRequest.Offer(guest));
        }

        // Each of the two endings is asked about in turn, and the routine waits for each before it
        // goes on.
        yield return screen.WhilePaused(ZVCRepeatOperaion.TellEnd(byDefeat: true));
        yield return screen.WhilePaused(ZVCRepeatOperaion.TellEnd(byDefeat: false));
        if (isTutorialDue && !ZVCRepeatOperaion.IsRunning)
        {
            // Holds the tutorial back until about 87 percent of the animation has played.
            yield return Wait.Until(() => screen.m_Animtor.Current.NormalizedTime > TUTORIAL_CHECK_NORMALIZED_TIME);
            screen.m_btn_ZVM_UI_WARFARE_RESULT_BTN_MAIN.Object.Show();
            ZVCTutorialManager.TutorialRequired(TutorialPoint.WarfareResult);
            // The screen stays open for the tutorial, even when warfares are played automatically.
            yield break;
        }

        yield return screen.UntilItGoesOn();
        // The repeat state is read again, since it can change while the routine waits. A warfare
        // played by hand ends here, and the buttons take over.
        if (!ZVCRepeatOperaion.IsRunning && !IsAutomatic)
        {
            yield break;
        }

        ZVCUIManager.SwallowLateInput();
        // Repeating wins over automatic play: it starts the same warfare again instead of leaving
        // for the episode scene.
        if (ZVCRepeatOperaion.IsRunning)
        {
            Retry();
        }
        else
        {
            screen.CloseToOK();
        }
    }

    /// <summary>
    /// Only MakeRewards calls this, after it has returned early for a missing record, so the record
    /// is there.
    /// </summary>
    List<SlotData> TakeFirstClear(List<SlotData> rewards) =>
        isFirstClear && ZVMWarfareTemplet.Find(record!.m_WarfareID)?.GetFirstRewardData() is { Type: not ZVM_REWARD_TYPE.RT_NONE } first
            ? TakeOut(rewards, first.Type, first.RewardId, first.RewardQuantity)
            : [];

    /// <summary>
    /// Works on what TakeFirstClear has left. From one pile of 300, a first clear of 200 leaves
    /// 100, and an all-clear share of 100 then takes the rest.
    /// </summary>
    List<SlotData> TakeFirstAllClear(List<SlotData> rewards) =>
        isFirstAllClear
        && Stage?.MissionReward is { rewardType: not ZVM_REWARD_TYPE.RT_NONE } all
        && ZVMRewardTemplet.IsOpenedReward(all.rewardType, all.ID, false)
            ? TakeOut(rewards, all.rewardType, all.ID, all.Count)
            : [];
}
