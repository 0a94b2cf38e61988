namespace Veltrane.Client;

/// <summary>The score of a whole run, stage by stage.</summary>
[ScreenLayout("ab_ui_trim", "AB_UI_TRIM_RECORD_POPUP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupTrimScoreResult : Popup<ZVCPopupTrimScoreResult>
{
    Action? m_dOnClose;

    public Label m_lbDungeonName = null!;
    public Label m_lbTrimLevel = null!;
    public Label m_lbTotalScore = null!;
    public Label m_lbBestScore = null!;
    public PointerTriggers? m_eventTrigger;
    public List<ZVCUITrimScoreSlot> m_trimScoreSlot = [];
    public SceneObject m_objNewTag = null!;

    public override string MenuName => "TRIM SCORE RESULT";

    public void Open(TrimModeState? trimModeState, int totalScore, int bestScore, Action? onClose)
    {
        if (trimModeState is null)
        {
            return;
        }

        m_lbDungeonName.Text = NameOf(trimModeState.trimId);
        m_lbTrimLevel.Text = $"{trimModeState.trimLevel}";
        (m_lbTotalScore.Text, m_lbBestScore.Text) = ($"{totalScore:#,0}", $"{bestScore:#,0}");
        m_objNewTag.SetActive(totalScore >= bestScore);
        // The last stage stands beside the list of the earlier ones.
        List<ZVMTrimStageData> stages =
        [
            .. trimModeState.stageList,
            .. trimModeState.lastClearStage is { } last ? [last] : (ZVMTrimStageData[])[],
        ];
        foreach (var (slot, stage) in m_trimScoreSlot.ShowFor(stages))
        {
            slot.SetData(stage);
        }

        m_dOnClose = onClose;
        UIOpened();
    }

    public override void CloseInternal()
    {
        base.CloseInternal();
        m_dOnClose?.Invoke();
    }

    protected override void InitUI() => ZVCUtil.SetEventTriggerDelegate(m_eventTrigger, Close);

    static string NameOf(int trimId)
    {
        if (ZVMTrimTemplet.Find(trimId) is { } trim)
        {
            return ZVCStringTable.GetString(trim.TirmGroupName);
        }

        Log.Error($"PopupTrimScoreResult - Wrong TrimId (TrimModeState.trimId: {trimId})");
        return " - ";
    }
}
