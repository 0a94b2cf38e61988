/*
 * Fills and runs the result pages for particular kinds of battle, such as raids, kill counts and
 * lost lives. SetData hands a page its figures and decides in ProcessRequired whether there is
 * anything to show; Process of the base class then starts InnerProcess and ends the page early on
 * a touch. Pages of figures inherit a run that waits by Stand, while some replace it: the fierce
 * battle and rearmament pages wait without a limit, and the raid part takes a fixed time. Only the
 * rearmament page creates slots, which its Close destroys again.
 */
using System.Collections;
using static Veltrane.Client.ZVCUIResult;

namespace Veltrane.Client;

/// <summary>A page of figures that stays for a while in an automatic run.</summary>
public abstract class ResultScorePage : ZVCUIResultSubUIBase
{
    /// <summary>
    /// Limits the wait in an automatic run only; otherwise Stand waits for a touch or for the base
    /// class's own limit, 5 seconds unless m_bIgnoreAutoClose is set.
    /// </summary>
    public float UI_END_DELAY_TIME = 2;

    /// <summary>
    /// Zero or less counts as no time at all: a best time of 0 is shown as dashes, not as a run of
    /// no length.
    /// </summary>
    protected static string Clock(float seconds) =>
        seconds > 0 ? ZVCUtilString.GetTimeSpanString(TimeSpan.FromSeconds(seconds)) : "-:--:--";

    protected override IEnumerator InnerProcess(bool bAutoSkip) => Stand(bAutoSkip, UI_END_DELAY_TIME);
}

/// <summary>Advice after a battle that was not won.</summary>
public sealed class ZVCUIResultSubUITip : ResultScorePage
{
    public void SetData(BATTLE_RESULT_TYPE resultType) => ProcessRequired = resultType != BATTLE_RESULT_TYPE.BRT_WIN;

    protected override IEnumerator InnerProcess(bool bAutoSkip)
    {
        // Comes before the page's own wait, so that UI_END_DELAY_TIME is counted only once this
        // has ended.
        yield return ZVCRepeatOperaion.TellEnd(byDefeat: true);
        yield return base.InnerProcess(bAutoSkip);
    }
}

public sealed class ZVCUIResultSubUIFierceBattle : ResultScorePage
{
    public Label m_FIERCE_BATTLE_SCORE = null!;
    public Label m_FIERCE_BATTLE_BEST_SCORE = null!;
    public Label m_FIERCE_BATTLE_HP = null!;
    public Label m_FIERCE_BATTLE_TIME = null!;
    public Label m_FIERCE_BATTLE_SCORE_INFO_TEXT = null!;
    public SceneObject m_NEW_RECORD_TAG_TEXT = null!;

    public void SetData(BattleResultData data)
    {
        ProcessRequired = true;
        // The score has to exceed the boss group point held by the manager, and an equal one is no
        // record. m_iFierceBestScore is only displayed.
        var isRecord = data.m_iFierceScore > (ZVCScenManager.GetScenManager()?.GetZVCFierceBattleSupportDataMgr().GetBossGroupPoint() ?? 0);
        m_NEW_RECORD_TAG_TEXT.SetActive(isRecord);
        m_FIERCE_BATTLE_SCORE_INFO_TEXT.Text = isRecord
            ? ZVCUtilString.GET_FIERCE_BATTLE_END_TEXT_NEW_RECORD
            : ZVCUtilString.GET_FIERCE_BATTLE_END_TEXT;
        m_FIERCE_BATTLE_SCORE.Text = $"{data.m_iFierceScore}";
        m_FIERCE_BATTLE_BEST_SCORE.Text = $"{data.m_iFierceBestScore}";
        m_FIERCE_BATTLE_HP.Text = $"{Math.Max(data.m_fFierceLastBossHPPercent, 0)}%";
        m_FIERCE_BATTLE_TIME.Text = Clock(data.m_fFierceRestTime);
    }

    /// <summary>Only a touch ends this page.</summary>
    protected override IEnumerator InnerProcess(bool bAutoSkip) => WaitTimeOrUserInput(-1);
}

public sealed class ZVCUIResultSubUIKillCount : ResultScorePage
{
    public Label m_lbScoreGain = null!;
    public Label m_lbBestScore = null!;
    public Label m_lbTotalScore = null!;
    public Label m_lbBattleTime = null!;
    public Label m_lbNewRecordDesc = null!;
    public SceneObject m_objNewRecord = null!;

    public void SetData(BattleResultData data)
    {
        ProcessRequired = data.m_KillCountGain != 0;
        // An equal count is no record: against 120, a gain of 120 gets no tag and 121 does.
        var isRecord = data.m_KillCountGain > data.m_KillCountStageRecord;
        m_objNewRecord.SetActive(isRecord);
        m_lbNewRecordDesc.Text = isRecord ? ZVCUtilString.GET_FIERCE_BATTLE_END_TEXT_NEW_RECORD : "";
        m_lbScoreGain.Text = $"{data.m_KillCountGain:#,##0}";
        m_lbBestScore.Text = $"{data.m_KillCountStageRecord:#,##0}";
        m_lbTotalScore.Text = $"{data.m_KillCountTotal:#,##0}";
        // Without battle data the time counts as 0, which Clock turns into dashes.
        m_lbBattleTime.Text = Clock(data.m_battleData?.playTime ?? 0);
    }
}

public sealed class ZVCUIResultSubUIShadowTime : ResultScorePage
{
    public Label m_txtRecentTime = null!;
    public Label m_txtBestTime = null!;
    public SceneObject m_objNewRecord = null!;

    public void SetData(BATTLE_RESULT_TYPE resultType, int currClearTime, int bestClearTime)
    {
        ProcessRequired = resultType == BATTLE_RESULT_TYPE.BRT_WIN && currClearTime != 0;
        (m_txtRecentTime.Text, m_txtBestTime.Text) = (Clock(currClearTime), Clock(bestClearTime));
        // A best time of 0 means there was none, so that any time is a record. bestClearTime has
        // to be the one from before this run: a new record would otherwise equal it and get no
        // tag.
        m_objNewRecord.SetActive(bestClearTime == 0 || currClearTime < bestClearTime);
    }
}

public sealed class ZVCUIResultSubUIShadowLife : ResultScorePage
{
    const string Alive = "ZVM_UI_SHADOW_READY_LIFE";

    int m_prevLife;
    int m_updateLife;

    public List<Animator> m_lstLife = [];

    public void SetData(BATTLE_RESULT_TYPE resultType, int prevLife, int currLife)
    {
        ProcessRequired = resultType == BATTLE_RESULT_TYPE.BRT_LOSE && currLife < prevLife;
        (m_prevLife, m_updateLife) = (prevLife, currLife);
    }

    protected override IEnumerator InnerProcess(bool bAutoSkip)
    {
        foreach (var (i, life) in m_lstLife.Index())
        {
            // With 3 lives before, 1 now and 4 animators, the first stays alive, the second and
            // third play the loss, and the fourth is off.
            life.Play(
                i < m_updateLife ? Alive
                : i < m_prevLife ? $"{Alive}_DOWN"
                : $"{Alive}_OFF"
            );
        }

        // The awaited animator is that of the last life there was before the battle, which is
        // among those lost. If the list has none at that place, this is null, and a touch or the
        // time limit ends the wait.
        return Stand(bAutoSkip, UI_END_DELAY_TIME, m_lstLife.ElementAtOrDefault(m_prevLife - 1));
    }
}

/// <summary>A part of the middle page: the damage to a raid's boss, and what is left of it.</summary>
public sealed class ZVCUIResultSubUIRaid : ZVCUIResultSubUIBase
{
    public Label m_lbDamageAmount = null!;
    public Label m_lbRemainBossHP = null!;
    public Image m_imgRemainBossHP = null!;
    public float RAID_DELAY_TIME = 1;

    public void SetData(BattleResultData data)
    {
        ProcessRequired = data.m_RaidBossResultData is not null;
        if (data.m_RaidBossResultData is not { } boss)
        {
            return;
        }

        // A sliver of health is not shown as none.
        var (left, max, damage) = (boss.curHP is > 0 and < 1 ? 1 : (long)boss.curHP, (long)boss.maxHp, (long)boss.damage);
        m_lbDamageAmount.Text = $"{damage} ({Share(damage) * 100:0.##}%)";
        m_lbRemainBossHP.Text = $"{left} ({Share(left) * 100:0.##}%)";
        m_imgRemainBossHP.FillAmount = Share(left);

        // A maximum of 0 would make the division give NaN or infinity. 500 of 2000 gives 0.25,
        // shown as 25%.
        float Share(long part) => max == 0 ? 0 : (float)part / max;
    }

    protected override IEnumerator InnerProcess(bool bAutoSkip)
    {
        // The wait is the same in an automatic run, and a touch ends it early through Process.
        yield return Wait.Seconds(RAID_DELAY_TIME);
        FinishProcess();
    }
}

/// <summary>What taking units apart has brought.</summary>
public sealed class ZVCUIResultSubUIRearmament : ZVCUIResultSubUIBase
{
    /// <summary>
    /// SetData only adds to these slots, so Close has to run before the page is filled again, or
    /// the old ones stay beside the new.
    /// </summary>
    readonly List<ZVCUISlot> m_lstRewardSlot = [];

    public SceneObject m_ObjSynergy = null!;
    public ZVCUISlot m_SynergyRewardSlot = null!;
    public SceneObject m_rtExtractRewardSlotParent = null!;

    public void SetData(ZVMRewardData? rewardData, ZVMRewardData? synergyRewardData)
    {
        ProcessRequired = rewardData is not null;
        foreach (var entry in ZVCUISlot.MakeSlotDataListFromReward(rewardData))
        {
            if (ZVCUISlot.GetNewInstance(m_rtExtractRewardSlotParent) is { } slot)
            {
                slot.SetData(entry);
                slot.SetActive(true);
                m_lstRewardSlot.Add(slot);
            }
        }

        // Only the first item is shown; without a synergy reward, or with an empty one, this is
        // null and the block is hidden.
        var bonus = synergyRewardData?.miscItemDataList.FirstOrDefault();
        m_ObjSynergy.SetActive(bonus is not null);
        if (bonus is not null)
        {
            m_SynergyRewardSlot.Init();
            m_SynergyRewardSlot.SetData(ZVCUISlot.SlotData.MakeMiscItemData(bonus));
        }
    }

    public override void Close()
    {
        base.Close();
        m_lstRewardSlot.ForEach(static slot => slot.Object.Destroy());
        m_lstRewardSlot.Clear();
    }

    /// <summary>Only a touch ends this page.</summary>
    protected override IEnumerator InnerProcess(bool bAutoSkip) => WaitTimeOrUserInput(-1);
}
