/*
 * Draws one row of the level list and passes its click on. ProvidePresetData calls SetData first,
 * as SetSelectedState compares with the level stored there. Level and score go to all three of
 * their labels, so no text has to change when the row is selected or locked.
 */
namespace Veltrane.Client;

/// <summary>A level of a trim, with the player's score there.</summary>
public sealed class ZVCUITrimLevelSlot : Component
{
    OnClickSlot? m_dOnClickSlot;
    int m_trimLevel;

    public ZVCUIComStateButton m_csbtnButton = null!;
    public SceneObject m_objNew = null!;
    public Label m_lbTrimLevel = null!;
    public Label m_lbTrimLevelSel = null!;
    public Label m_lbTrimLevelLock = null!;
    public Label m_lbScore = null!;
    public Label m_lbScoreSel = null!;
    public Label m_lbScoreLock = null!;

    public delegate void OnClickSlot(int trimLevel, bool isLocked);

    public void Init()
    {
        // Without this a locked row would stay silent, and the message in OnClickButton could not
        // appear.
        m_csbtnButton.m_bGetCallbackWhileLocked = true;
        ZVCUtil.SetBindFunction(m_csbtnButton, OnClickButton);
    }

    public void SetData(int trimId, int trimLevel, int clearedLevel, OnClickSlot onClickSlot)
    {
        (m_dOnClickSlot, m_trimLevel) = (onClickSlot, trimLevel);
        var record = ZVCScenManager.CurrentUserData()?.TrimData.GetTrimClearData(trimId, trimLevel);
        (m_lbTrimLevel.Text, m_lbTrimLevelSel.Text, m_lbTrimLevelLock.Text) = ($"{trimLevel}", $"{trimLevel}", $"{trimLevel}");
        m_lbScore.Text = m_lbScoreSel.Text = m_lbScoreLock.Text = $"{record?.score ?? 0:#,0}";
        // Only the level right after the cleared one can be new, and only while it has no record:
        // with 7 cleared, that is level 8.
        m_objNew.SetActive(record is null && trimLevel == clearedLevel + 1);
    }

    public void SetSelectedState(int selectedLevel) => m_csbtnButton.Select(selectedLevel == m_trimLevel);

    public void SetLock(bool value) => m_csbtnButton.SetLock(value);

    void OnClickButton()
    {
        if (m_csbtnButton.m_bLock)
        {
            Prompts.Say("SI_DP_TRIM_MAIN_NEXT_LEVEL_TEXT");
        }
        else
        {
            m_dOnClickSlot?.Invoke(m_trimLevel, false);
        }
    }
}
