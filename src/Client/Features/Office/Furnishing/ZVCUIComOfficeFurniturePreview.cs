using System.Numerics;

namespace Veltrane.Client;

/// <summary>A piece of furniture as it stands in a room, or the picture of a finish or theme, with its name.</summary>
public sealed class ZVCUIComOfficeFurniturePreview : Component
{
    const float TileSize = 100;

    ZVCOfficeFuniture? m_furniturePreview;

    public Label m_lbName = null!;
    public Label m_lbDesc = null!;
    public SceneObject m_objEnvPoint = null!;
    public Label m_lbEnvPoint = null!;

    /// <summary>What the piece has to fit into, and the parent that is scaled for it.</summary>
    public SceneObject m_rtViewport = null!;
    public SceneObject m_rtFurnitureRoot = null!;

    public Image m_imgBackground = null!;

    /// <summary>Shows the cells that the piece takes.</summary>
    public bool bShowTile;

    public void SetData(ZVMOfficeInteriorTemplet? templet)
    {
        Clear();
        m_lbName.Object.SetActive(templet is not null);
        m_lbDesc.Object.SetActive(templet is not null);
        m_objEnvPoint.SetActive(templet is not null);
        if (templet is null)
        {
            return;
        }

        (m_lbName.Text, m_lbDesc.Text) = (templet.GetItemName(), templet.GetItemDesc());
        m_lbEnvPoint.Text = $"{templet.InteriorScore}";
        // Finishes have no size of their own.
        var isFinish = templet.InteriorCategory == InteriorCategory.DECO;
        m_rtFurnitureRoot.SetActive(!isFinish);
        m_imgBackground.Object.SetActive(isFinish);
        if (isFinish)
        {
            m_imgBackground.Sprite = ZVCResourceUtility.GetOrLoadMiscItemIcon(templet);
            return;
        }

        m_rtFurnitureRoot.LocalScale = Vector3.One;
        m_furniturePreview = ZVCOfficeFuniture.GetInstance(-1, templet, TileSize, m_rtFurnitureRoot);
        if (m_furniturePreview is not { } piece)
        {
            Log.Error($"Furniture {templet.Id} cannot be shown");
            return;
        }

        piece.SetShowTile(bShowTile);
        piece.SetInvert(false, bEditMode: true);
        piece.Object.LocalPosition = Vector3.Zero;
        FitFurnitureToRect(piece);
    }

    public void SetData(ZVMOfficeThemePresetTemplet? templet)
    {
        Clear();
        m_lbName.Object.SetActive(templet is not null);
        m_lbDesc.Object.Show();
        m_objEnvPoint.Hide();
        if (templet is null)
        {
            return;
        }

        m_lbName.Text = ZVCStringTable.GetString(templet.ThemaPresetStringID);
        m_lbDesc.Text = ZVCStringTable.GetString(templet.ThemaPresetDescID);
        m_rtFurnitureRoot.Hide();
        m_imgBackground.Object.Show();
        m_imgBackground.Sprite = templet.Picture;
    }

    public void Clear()
    {
        m_furniturePreview?.CleanUp();
        m_furniturePreview = null;
    }

    /// <summary>Moves the piece into the middle of the viewport, and makes it smaller if need be.</summary>
    public void FitFurnitureToRect(ZVCOfficeFuniture furniture)
    {
        var (rect, view) = (furniture.GetWorldRect(bFurnitureOnly: !bShowTile), m_rtViewport.GetWorldRect());
        var isWide = rect.Width / view.Width > rect.Height / view.Height;
        var scale = Math.Min(1, isWide ? view.Width / rect.Width : view.Height / rect.Height);
        m_rtFurnitureRoot.LocalScale = new Vector3(scale, scale, 1);

        // Before it was scaled, the root had its parent's units.
        var parent = m_rtFurnitureRoot.Parent!;
        var shift = parent.ToLocal(furniture.Object.Position) - parent.ToLocal(new Vector3(rect.Center, furniture.Object.Position.Z));
        m_rtFurnitureRoot.AnchoredPosition = new Vector2(shift.X, shift.Y) * scale;
    }

    protected override void OnDestroyed() => Clear();
}
