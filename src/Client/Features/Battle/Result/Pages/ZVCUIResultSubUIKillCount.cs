/*
 * Shows the kills gained in a battle beside the stage record and the total, with the battle's
 * time. The page is required only when the gain is not zero. A record has to be beaten, not met:
 * 500 against a record of 500 is none.
 */
using static Veltrane.Client.ZVCUIResult;

namespace Veltrane.Client;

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
        var isRecord = data.m_KillCountGain > data.m_KillCountStageRecord;
        m_objNewRecord.SetActive(isRecord);
        m_lbNewRecordDesc.Text = isRecord ? ZVCUtilString.GET_FIERCE_BATTLE_END_TEXT_NEW_RECORD : "";
        m_lbScoreGain.Text = $"{data.m_KillCountGain:#,##0}";
        m_lbBestScore.Text = $"{data.m_KillCountStageRecord:#,##0}";
        m_lbTotalScore.Text = $"{data.m_KillCountTotal:#,##0}";
        // Without battle data the clock is given 0.
        m_lbBattleTime.Text = Clock(data.m_battleData?.playTime ?? 0);
    }
}
