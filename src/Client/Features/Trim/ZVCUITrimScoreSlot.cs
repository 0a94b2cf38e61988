/*
 * Writes one stage's number, score and outcome into the slot; stages count from 0 but are shown
 * from 1 with two digits, so index 0 reads 01, and exactly one of the two marks is on.
 */
namespace Veltrane.Client;

/// <summary>What one stage of a run has brought.</summary>
public sealed class ZVCUITrimScoreSlot : Component
{
    public Label m_lbStageIndex = null!;
    public Label m_lbScore = null!;
    public SceneObject m_objNone = null!;
    public SceneObject m_objClear = null!;

    public void SetData(ZVMTrimStageData trimStageData)
    {
        m_lbStageIndex.Text = ZVCStringTable.GetString("SI_DP_TRIM_DUNGEON_STAGE_TEXT", $"{trimStageData.index + 1:D2}");
        m_lbScore.Text = $"{trimStageData.score:#,0}";
        m_objNone.SetActive(!trimStageData.isWin);
        m_objClear.SetActive(trimStageData.isWin);
    }

    public void SetActive(bool value) => Object.SetActive(value);
}
