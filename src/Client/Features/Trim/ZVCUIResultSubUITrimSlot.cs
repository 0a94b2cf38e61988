/*
 * Shows one stage of the run as won, lost or not yet played; a null stage matches neither isWin
 * pattern, so exactly one of these three marks is on.
 */
namespace Veltrane.Client;

public sealed class ZVCUIResultSubUITrimSlot : Component
{
    public SceneObject m_goCurrent = null!;
    public Label m_lbStageNumber = null!;
    public Label m_lbScore = null!;
    public SceneObject m_goClear = null!;
    public SceneObject m_goFail = null!;
    public SceneObject m_goNone = null!;

    public void SetData(int index)
    {
        var played = ZVCTrimManager.GetFinishedTrimStageData(index);
        (m_lbStageNumber.Text, m_lbScore.Text) = ($"{index + 1}", $"{played?.score ?? 0:#,##0}");
        // The mark for the current stage sits on the one that ended last.
        m_goCurrent.SetActive(played is not null && ZVCTrimManager.TrimModeState?.lastClearStage?.index == index);
        m_goClear.SetActive(played is { isWin: true });
        m_goFail.SetActive(played is { isWin: false });
        m_goNone.SetActive(played is null);
    }
}
