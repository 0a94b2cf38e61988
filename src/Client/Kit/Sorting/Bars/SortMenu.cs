namespace Veltrane.Client;

/// <summary>The orders that a list offers, dropping down below its sort button. A click beside it closes it.</summary>
public sealed class SortMenu : Component
{
    readonly List<ZVCUIComToggle> rows = [];

    public ZVCUIComToggle m_pfbRow = null!;
    public SceneObject m_objRows = null!;
    public PointerTriggers m_etOutside = null!;

    /// <summary>The button that opens it, and is on meanwhile.</summary>
    [NotInLayout]
    public ZVCUIComToggle? Opener { get; set; }

    public void Open(IEnumerable<(string Name, bool IsChosen, Action Choose)> orders)
    {
        var count = 0;
        foreach (var (name, isChosen, choose) in orders)
        {
            if (rows.Count == count)
            {
                rows.Add(m_pfbRow.Copy(m_objRows));
            }

            var row = rows[count++];
            row.Object.Show();
            row.SetTitleText(name);
            row.Select(isChosen, bForce: true, bImmediate: true);
            ZVCUtil.SetToggleValueChangedDelegate(row, _ => Choose(choose));
        }

        rows[count..].ForEach(static row => row.Object.Hide());
        ZVCUtil.SetEventTriggerDelegate(m_etOutside, Close);
        Object.Show();
    }

    public void Close()
    {
        Opener?.Select(false, bForce: true, bImmediate: true);
        Object.Hide();
    }

    void Choose(Action choose)
    {
        Close();
        choose();
    }
}
