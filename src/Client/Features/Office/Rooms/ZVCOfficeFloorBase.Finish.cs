/*
 * Covers a plane with its finish, either as one tiled sprite on m_imgFloor or as a grid of pieces
 * under m_rtDecorationRoot. SetDecoration shows one and hides the other, clears the old finish and
 * leaves pieces to LayPieces. SetSize has to come first, since the grid is counted from m_sizeX
 * and m_sizeY. CleanUp reaches laid pieces only through m_lstDeco.
 */
namespace Veltrane.Client;

// Boards, tiles and wallpaper: one picture that is repeated, or pieces side by side.
public abstract partial class ZVCOfficeFloorBase
{
    readonly List<ZVCOfficeFuniture> m_lstDeco = [];

    public void SetDecoration(ZVMOfficeInteriorTemplet templet)
    {
        m_imgFloor?.Enabled = templet.IsTexture;
        m_rtDecorationRoot?.SetActive(!templet.IsTexture);
        // Has to come before the new sprite is set, since it also takes the sprite away.
        CleanUp();
        if (templet.IsTexture)
        {
            m_imgFloor?.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(
                ZVMAssetName.ParseBundleName(templet.PrefabName, templet.PrefabName)
            );
            m_imgFloor?.Type = ImageType.Tiled;
        }
        else if (templet.CellX < 1 || templet.CellY < 1)
        {
            // A step of zero cells would keep the loops in LayPieces from ending.
            Log.Error($"Decoration {templet.PrefabName} has no size! id : {templet.Id}");
        }
        else if (m_rtDecorationRoot is { } root)
        {
            LayPieces(templet, root);
        }
    }

    public void CleanUp()
    {
        m_lstDeco.ForEach(static piece => piece.CleanUp());
        m_lstDeco.Clear();
        m_imgFloor?.Sprite = null;
    }

    void LayPieces(ZVMOfficeInteriorTemplet templet, SceneObject root)
    {
        for (var x = 0; x < m_sizeX; x += templet.CellX)
        {
            for (var y = 0; y < m_sizeY; y += templet.CellY)
            {
                if (ZVCOfficeFuniture.GetInstance(-1, templet, m_fTileSize, GetFunitureInvert(), root, bShowTile: false) is not { } piece)
                {
                    Log.Error($"Decoration {templet.PrefabName} not found! id : {templet.Id}");
                    return;
                }

                m_lstDeco.Add(piece);
                (piece.dOnBeginDragFuniture, piece.dOnDragFuniture, piece.dOnEndDragFuniture) = (OnBeginDrag, OnDrag, OnEndDrag);

                // The last row and column may reach past the end.
                var (overflowX, overflowY) = (Math.Max(templet.CellX + x - m_sizeX, 0), Math.Max(templet.CellY + y - m_sizeY, 0));
                // On ten cells with pieces of four, x runs 0, 4, 8. The last overflows by two, so
                // it is placed at 6 with its picture shifted two cells, and the mask cuts the
                // rest.
                piece.Resize(templet, overflowX, overflowY);
                piece.Object.LocalPosition = GetLocalPos(x - overflowX, y - overflowY, templet.CellX, templet.CellY);
            }
        }
    }
}
