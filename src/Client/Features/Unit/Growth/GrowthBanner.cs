namespace Veltrane.Client;

/// <summary>Celebrates a step of growth over the unit's picture, with what has changed. It goes away by itself.</summary>
public sealed class GrowthBanner : Component
{
    public Label m_lbTitle = null!;
    public List<GrowthRow> m_lstRow = [];
    public SceneObject m_objLevelUp = null!;

    /// <summary>Figures that have stayed the same are left out.</summary>
    public void Play(string title, bool isLevelUp, params IEnumerable<(string NameKey, int Before, int After)> figures)
    {
        var changed = figures.Where(static figure => figure.Before != figure.After).ToList();
        m_lbTitle.Text = title;
        foreach (var (row, (nameKey, before, after)) in m_lstRow.ShowFor(changed))
        {
            row.SetData(nameKey, before, after);
        }

        m_objLevelUp.SetActive(isLevelUp);
        Object.Hide();
        Object.Show();
    }

    /// <summary>The animator calls it at its end.</summary>
    public void Close() => Object.Hide();
}
