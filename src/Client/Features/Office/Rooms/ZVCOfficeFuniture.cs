using System.Numerics;

namespace Veltrane.Client;

/// <summary>
/// A piece of furniture, or one of the pieces that a floor or wall is finished with. Its footprint lies in the plane and turns there;
/// what one sees of it stands upright, as everything on the screen does.
/// </summary>
public partial class ZVCOfficeFuniture : Component, IOfficeFurniture
{
    ZVCAssetInstanceData? m_instanceData;

    /// <summary>The footprint.</summary>
    public SceneObject m_rtFloor = null!;

    /// <summary>What one sees.</summary>
    public SceneObject? m_rtFuniture;

    /// <summary>What one sees of the turned piece. Without it the other one is mirrored.</summary>
    public SceneObject? m_rtInverse;

    /// <summary>Further pictures, such as what lies before whoever sits there.</summary>
    public List<Image> m_aImgFurnitureSub = [];

    public InteriorTarget m_eFunitureType;

    /// <summary>As the pictures are drawn; the table has to say the same.</summary>
    public int m_sizeX;
    public int m_sizeY;

    public SceneObject? m_objInteractionPos;
    public SceneObject? m_objInteractionInvertPos;

    public int m_id { get; private set; }

    /// <summary>-1 for a piece that is still being placed, and for those of a finish.</summary>
    public long UID { get; private set; }

    public ZVMOfficeInteriorTemplet? Templet { get; private set; }

    public float m_fTileSize { get; private set; }

    protected Image? m_imgFloor { get; private set; }
    protected Image? m_imgFuniture { get; private set; }
    protected Image? m_imgInverse { get; private set; }

    ZVMOfficeInteriorTemplet? IOfficeFurniture.m_Templet => Templet;

    long IOfficeFurniture.m_uid => UID;

    /// <summary>The layout that the piece is made of.</summary>
    public static ZVMAssetName AssetOf(ZVMOfficeInteriorTemplet templet) =>
        templet.IsTexture ? new("ab_ui_office", "FNC_FLAT_BASE") : ZVMAssetName.ParseBundleName(templet.PrefabName, templet.PrefabName);

    public static ZVCOfficeFuniture? GetInstance(long uid, ZVMOfficeInteriorTemplet? templet, float tileSize, SceneObject parent)
    {
        if (templet is null)
        {
            return null;
        }

        var name = AssetOf(templet);
        var instance = ZVCAssetResourceManager.OpenInstance<Layout>(name, parent: parent);
        if (instance?.m_Instant?.GetComponent<ZVCOfficeFuniture>() is not { } piece)
        {
            Log.Error($"ZVCUIOfficeFuniture : {name.m_AssetName} not found!");
            ZVCAssetResourceManager.CloseInstance(instance);
            return null;
        }

        (piece.m_instanceData, piece.UID, piece.m_id) = (instance, uid, templet.Id);
        piece.Init();
        piece.SetData(templet, tileSize);
        return piece;
    }

    public static ZVCOfficeFuniture? GetInstance(
        long uid,
        ZVMOfficeInteriorTemplet? templet,
        float tileSize,
        bool bInvert,
        SceneObject parent,
        bool bShowTile
    )
    {
        var piece = GetInstance(uid, templet, tileSize, parent);
        piece?.SetShowTile(bShowTile);
        piece?.SetInvert(bInvert, bEditMode: false);
        piece?.InvalidateWorldRect();
        return piece;
    }

    public virtual void Init()
    {
        const float Solid = 0.5f;
        m_imgFloor = m_rtFloor.GetComponent<Image>();
        m_imgFuniture = m_rtFuniture?.GetComponent<Image>();
        m_imgInverse = m_rtInverse?.GetComponent<Image>();
        foreach (var image in (Image?[])[m_imgFloor, m_imgFuniture, m_imgInverse, .. m_aImgFurnitureSub])
        {
            image?.HitAlpha = Solid;
        }

        m_originalScale = m_rtFuniture?.LocalScale ?? Vector3.One;
    }

    public virtual void SetData(ZVMOfficeInteriorTemplet templet, float tileSize)
    {
        Templet = templet;
        if (
            templet is { IsTexture: false, InteriorCategory: InteriorCategory.FURNITURE }
            && (templet.CellX != m_sizeX || templet.CellY != m_sizeY)
        )
        {
            Log.Error($"{templet.DebugName} / {Name} : Templet 상의 가구 사이즈와 실제 프리팹 사이즈가 다름!");
        }

        SetTileSize(templet.CellX, templet.CellY, tileSize);
        SetFunitureBoxRaycast(templet.Target == InteriorTarget.Floor);

        // What hangs or lies flat is touched by its footprint, and a finish not at all.
        m_imgFloor?.CatchesHits = templet is { InteriorCategory: InteriorCategory.FURNITURE, Target: not InteriorTarget.Floor };
    }

    public void SetTileSize(int x, int y, float tileSize)
    {
        m_fTileSize = tileSize;
        m_rtFloor.SetSize(new Vector2(x, y) * tileSize);
    }

    /// <summary>Gives the piece up, and whoever uses it gets up.</summary>
    public void CleanUp()
    {
        RemoveMask();
        InteractingCharacter?.UnregisterInteraction();
        PutBack();
        SetColor(Color.White);
        dOnDragFuniture = null;
        ZVCAssetResourceManager.CloseInstance(m_instanceData);
        m_instanceData = null;
    }
}
