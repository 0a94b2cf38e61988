/*
 * Fills one album cell with its category's titles and one slot for each group. The cell is reused
 * for other categories, so SetData sets everything anew and keeps its copies in groups.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>A category of the album with its groups of pictures.</summary>
public sealed class ZVCUICollectionIllustSlot : Component
{
    readonly List<ZVCUIIllustSlot> groups = [];

    public Label m_lbTitle = null!;
    public Label m_lbSubTitle = null!;
    public SceneObject m_objContent = null!;
    public GridGroup m_grid = null!;
    public ZVCUIIllustSlot m_pfUISlot = null!;

    public void SetData(ZVCCollectionIllustTemplet category, Vector2 pictureSize, Action<ZVCCollectionIllustData> onIllustView)
    {
        (m_lbTitle.Text, m_lbSubTitle.Text) = (category.GetCategoryTitle(), category.GetCategorySubTitle());
        m_grid.CellSize = pictureSize;
        // Has to come before the loop, which pairs each group with a copy by position.
        groups.ShowCopies(category.m_dicIllustData.Count, m_pfUISlot, m_objContent);
        foreach (var (group, slot) in category.m_dicIllustData.Values.Zip(groups))
        {
            slot.SetData(group, onIllustView);
        }
    }
}
