namespace Veltrane.Client;

/// <summary>One of several rankings of a kind.</summary>
public sealed class ZVCUILeaderBoardSubTab : Component
{
    public ZVCUIComToggle m_tgl = null!;
    public Label m_lbTitle = null!;

    /// <summary>The board's id.</summary>
    [NotInLayout]
    public int m_tabID { get; private set; }

    public void SetData(ZVMLeaderBoardTemplet board, ZVCUIComToggleGroup? group, Action<int> onChosen)
    {
        m_tabID = board.m_BoardID;
        Object.Name = $"Board{m_tabID}";
        m_lbTitle.Text = board.GetTabName();
        m_tgl.SetTitleText(m_lbTitle.Text);
        m_tgl.SetToggleGroup(group);
        ZVCUtil.SetToggleValueChangedDelegate(
            m_tgl,
            isOn =>
            {
                if (isOn)
                {
                    onChosen(board.m_BoardID);
                }
            }
        );
    }
}
