/*
 * Fills the score page shown after a boss battle: score, best score, the boss's remaining health
 * and the time left. IsRecord decides on the new-record tag and on the wording below the score.
 */
using System.Collections;
using static Veltrane.Client.ZVCUIResult;

namespace Veltrane.Client;

public sealed class ZVCUIResultSubUIFierceBattle : ResultScorePage
{
    public Label m_FIERCE_BATTLE_SCORE = null!;
    public Label m_FIERCE_BATTLE_BEST_SCORE = null!;
    public Label m_FIERCE_BATTLE_HP = null!;
    public Label m_FIERCE_BATTLE_TIME = null!;
    public Label m_FIERCE_BATTLE_SCORE_INFO_TEXT = null!;
    public SceneObject m_NEW_RECORD_TAG_TEXT = null!;

    /// <summary>
    /// Compares with the points in the season manager, not with the best score in the result, so it
    /// must be asked before the manager takes in this run. An equal score is no record.
    /// </summary>
    public static bool IsRecord(BattleResultData data) =>
        data.m_ZVM_GAME_TYPE == ZVM_GAME_TYPE.NGT_FIERCE
        && data.m_iFierceScore > (ZVCScenManager.GetScenManager()?.GetZVCFierceBattleSupportDataMgr().GetBossGroupPoint() ?? 0);

    public void SetData(BattleResultData data)
    {
        ProcessRequired = true;
        var isRecord = IsRecord(data);
        m_NEW_RECORD_TAG_TEXT.SetActive(isRecord);
        m_FIERCE_BATTLE_SCORE_INFO_TEXT.Text = isRecord
            ? ZVCUtilString.GET_FIERCE_BATTLE_END_TEXT_NEW_RECORD
            : ZVCUtilString.GET_FIERCE_BATTLE_END_TEXT;
        m_FIERCE_BATTLE_SCORE.Text = $"{data.m_iFierceScore:#,##0}";
        m_FIERCE_BATTLE_BEST_SCORE.Text = $"{data.m_iFierceBestScore:#,##0}";
        // Health below zero is shown as 0%.
        m_FIERCE_BATTLE_HP.Text = $"{Math.Max(data.m_fFierceLastBossHPPercent, 0)}%";
        m_FIERCE_BATTLE_TIME.Text = Clock(data.m_fFierceRestTime);
    }

    /// <summary>Only a touch ends this page.</summary>
    protected override IEnumerator InnerProcess(bool bAutoSkip) => WaitTimeOrUserInput(-1);
}
