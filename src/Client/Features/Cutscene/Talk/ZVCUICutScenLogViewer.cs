using System.Numerics;

namespace Veltrane.Client;

/// <summary>All that has been said in the cutscene so far.</summary>
public sealed class ZVCUICutScenLogViewer : Component
{
    List<string> m_lstData = [];
    Action? dOnCloseButton;

    public ZVCUICutScenLogViewerSlot m_pfbSlot = null!;
    public LoopingList m_loopScroll = null!;
    public ZVCUIComStateButton m_btnClose = null!;
    public Label m_txtEP = null!;
    public Label m_txtStage = null!;

    public void OpenUI(IEnumerable<string> lines, Action onClose, ZVMStageTemplet? stage)
    {
        Object.Show();
        if (m_loopScroll.GetCell is null)
        {
            InitUI();
        }

        (dOnCloseButton, m_lstData) = (onClose, [.. lines]);
        m_loopScroll.TotalCount = m_lstData.Count;
        m_loopScroll.FillFromEnd();
        var name = stage?.GetDungeonName() ?? "";
        m_txtEP.Text = name.Length > 0 ? stage!.EpisodeTemplet.GetEpisodeTitle() : "";
        m_txtStage.Text = name.Length > 0 ? $"{stage!.Number} {name}" : "";
    }

    public void OnClickClose()
    {
        Object.Hide();
        dOnCloseButton?.Invoke();
    }

    void InitUI()
    {
        _ = new CellPool<ZVCUICutScenLogViewerSlot>(
            m_loopScroll,
            m_pfbSlot,
            (line, i) => line.SetData(m_lstData.ElementAtOrDefault(i) ?? "")
        );
        m_loopScroll.Wheeled = OnScrollEvent;
        m_loopScroll.PrepareCells();
        ZVCUtil.SetScrollHotKey(m_loopScroll);
        ZVCUtil.SetBindFunction(m_btnClose, OnClickClose);
    }

    /// <summary>Scrolling on past the end closes the log, just as the wheel has opened it.</summary>
    void OnScrollEvent(PointerEventData eventData, Vector2 before, Vector2 after)
    {
        if (after.Y >= 1 && before.Y >= 0.999f && eventData.ScrollDelta.Y < 0 && Input.HasWheelBegun)
        {
            OnClickClose();
        }
    }
}
