/*
 * Shows a trim run stage by stage, read from ZVCTrimManager; the battle data only tells whether
 * the game was of that type. SetData gives each slot its place in the list, and the slot fetches
 * its own stage by that index, so the order of m_lstSlot has to be the order of the stages.
 */
using System.Collections;

namespace Veltrane.Client;

/// <summary>How the stages of a trim run have gone so far.</summary>
public sealed class ZVCUIResultSubUITrim : ZVCUIResultSubUIBase
{
    public List<ZVCUIResultSubUITrimSlot> m_lstSlot = [];
    public Label m_lbTrimLevel = null!;

    public void SetData(ZVCUIResult.BattleResultData data)
    {
        ProcessRequired = data.m_ZVM_GAME_TYPE == ZVM_GAME_TYPE.NGT_TRIM && ZVCTrimManager.TrimModeState is not null;
        // Without a run the text is empty, as null is written as nothing.
        m_lbTrimLevel.Text = $"{ZVCTrimManager.TrimModeState?.trimLevel}";
        foreach (var (i, slot) in m_lstSlot.Index())
        {
            slot.SetData(i);
        }
    }

    /// <summary>Only a touch ends this page.</summary>
    protected override IEnumerator InnerProcess(bool bAutoSkip) => WaitTimeOrUserInput(-1);
}

/// <summary>
/// One stage of the run, marked as cleared, failed or, without a result, neither.
/// </summary>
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
        (m_lbStageNumber.Text, m_lbScore.Text) = ($"{index + 1}", $"{played?.score ?? 0}");
        // A matching index is not enough; the stage must have a result too.
        m_goCurrent.SetActive(played is not null && ZVCTrimManager.TrimModeState?.lastClearStage.index == index);
        m_goClear.SetActive(played is { isWin: true });
        m_goFail.SetActive(played is { isWin: false });
        m_goNone.SetActive(played is null);
    }
}
