/*
 * Fills a fixed set of mission lines and a clear gauge from the data handed in, then holds the
 * page for a short delay before it finishes. SetData has to run before the process, as it decides
 * through ProcessRequired whether there is anything to show.
 */
using System.Collections;

namespace Veltrane.Client;

/// <summary>The battle's three missions, and how far a guild's arena is cleared.</summary>
public sealed class ZVCUIResultSubUIDungeon : ZVCUIResultSubUIBase
{
    public List<ResultMissionLine> m_lstMissionUI = [];
    public SceneObject m_objClearPoint = null!;
    public Image m_imgClearPoint = null!;
    public Label m_lbClearPoint = null!;
    public float DelayAfterMission = 0.2f;

    public void SetData(List<MissionData> lstMissionData, bool bShowMedal, bool bShowClearPoint, float fClearPoint)
    {
        ProcessRequired = lstMissionData.Count > 0;
        // Lines beyond the data get a default MissionData, which is a struct and so never null.
        foreach (var (i, line) in m_lstMissionUI.Index())
        {
            line.Show(lstMissionData.ElementAtOrDefault(i), bShowMedal);
        }

        // fClearPoint is a share of one: 0.25 fills a quarter and reads 25%.
        m_objClearPoint.SetActive(bShowClearPoint);
        (m_lbClearPoint.Text, m_imgClearPoint.FillAmount) = ($"{fClearPoint * 100:N0}%", fClearPoint);
    }

    protected override IEnumerator InnerProcess(bool bAutoSkip)
    {
        yield return Wait.Seconds(DelayAfterMission);
        FinishProcess();
    }

    public readonly record struct MissionData(DUNGEON_GAME_MISSION_TYPE eMissionType, int iMissionValue, bool bSuccess);
}
