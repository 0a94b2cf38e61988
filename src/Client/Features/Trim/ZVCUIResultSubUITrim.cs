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
        m_lbTrimLevel.Text = $"{ZVCTrimManager.TrimModeState?.trimLevel}";
        foreach (var (i, slot) in m_lstSlot.Index())
        {
            slot.SetData(i);
        }
    }

    /// <summary>Only a touch ends this page.</summary>
    protected override IEnumerator InnerProcess(bool bAutoSkip) => WaitTimeOrUserInput(-1);
}
