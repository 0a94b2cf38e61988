/*
 * Shows the clear time beside the best one, and is required only after a win with a time other
 * than 0. Less is better: 90 beats 100, an equal time is no record, and against a best time of 0
 * any time counts as one.
 */
using static Veltrane.Client.ZVCUIResult;

namespace Veltrane.Client;

public sealed class ZVCUIResultSubUIShadowTime : ResultScorePage
{
    public Label m_txtRecentTime = null!;
    public Label m_txtBestTime = null!;
    public SceneObject m_objNewRecord = null!;

    public void SetData(BATTLE_RESULT_TYPE resultType, int currClearTime, int bestClearTime)
    {
        ProcessRequired = resultType == BATTLE_RESULT_TYPE.BRT_WIN && currClearTime != 0;
        (m_txtRecentTime.Text, m_txtBestTime.Text) = (Clock(currClearTime), Clock(bestClearTime));
        m_objNewRecord.SetActive(bestClearTime == 0 || currClearTime < bestClearTime);
    }
}
