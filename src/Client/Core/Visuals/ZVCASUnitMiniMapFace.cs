/*
 * Shows a unit's face as a marker, built from two assets: a layout that all faces share and a
 * sprite that is the unit's own. Load opens both, and LoadComplete puts the sprite into the
 * layout's image. In use the marker hangs under BattleStage.MiniMap; Close moves it under the
 * waiting object without hiding it, and Open brings it back.
 */
namespace Veltrane.Client;

/// <summary>A unit's face on the small map of the battle. While it is not needed it waits apart, still active.</summary>
public sealed class ZVCASUnitMiniMapFace : ZVCASInstance
{
    ZVCAssetResourceData? m_MiniMapFaceSprite;
    Image? m_MiniMapFaceImage;
    SceneObject? m_UNIT_MINI_MAP_FACE_FX;
    Animator? m_UNIT_MINI_MAP_FACE_FX_Animator;

    public ZVCASUnitMiniMapFace(string bundleName, string name, bool bAsync)
        : base(ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASUnitMiniMapFace, bundleName, name)
    {
        m_bUnloadable = true;
        Load(bAsync);
    }

    public SceneObject? m_RectTransform => Instance;

    public SceneObject? m_MarkerGreen { get; private set; }

    public SceneObject? m_MarkerRed { get; private set; }

    /// <summary>
    /// The pool names identify the sprite, so the layout has to be named separately here.
    /// </summary>
    protected override (string Bundle, string Asset) Template => ("AB_UNIT_MINI_MAP_FACE", "AB_UNIT_MINI_MAP_FACE");

    public override void Load(bool bAsync)
    {
        base.Load(bAsync);
        // Gives back the sprite of an earlier load, as the base class does with the layout.
        CloseSprite();
        m_MiniMapFaceSprite = ZVCAssetResourceManager.OpenResource<Sprite>(m_ObjectPoolBundleName, m_ObjectPoolName, bAsync);
    }

    public override bool LoadComplete()
    {
        // Only the layout decides whether loading worked.
        if (Instance is not { } face)
        {
            Log.Error($"ZVCASUnitMiniMapFace:LoadComplete null {m_ObjectPoolBundleName} {m_ObjectPoolName}");
            return false;
        }

        ObjectParentRestore();
        m_MiniMapFaceImage = face.GetComponentBelow<Image>(withInactive: true);
        m_MarkerGreen = face.FindDeep("MINI_MAP_FACE_MARKER_GREEN_Panel");
        m_MarkerRed = face.FindDeep("MINI_MAP_FACE_MARKER_RED_Panel");
        m_UNIT_MINI_MAP_FACE_FX = face.FindDeep("UNIT_MINI_MAP_FACE_FX");
        m_UNIT_MINI_MAP_FACE_FX_Animator = m_UNIT_MINI_MAP_FACE_FX?.GetComponentBelow<Animator>(withInactive: true);
        // Without a loaded sprite the image is given null, and LoadComplete still succeeds.
        m_MiniMapFaceImage?.Sprite = m_MiniMapFaceSprite?.GetAsset<Sprite>();
        return true;
    }

    public override void Open()
    {
        // Moved back before it is shown, so that it does not appear under the waiting object.
        ObjectParentRestore();
        base.Open();
    }

    /// <summary>
    /// Leaves out the base method on purpose of the waiting rule: the object changes its parent but
    /// is not hidden.
    /// </summary>
    public override void Close() => ObjectParentWait();

    public override void Unload()
    {
        base.Unload();
        // The base class knows only the layout; the sprite is a resource of its own and has to be
        // closed separately.
        CloseSprite();
    }

    public void ObjectParentRestore() => BattleStage.MoveUnder(Instance, BattleStage.MiniMap);

    public void ObjectParentWait() => BattleStage.MoveUnder(Instance, ZVCUIManager.m_TR_ZVM_WAIT_INSTANT);

    /// <summary>
    /// The alpha is fixed at 1, so a face cannot be faded this way.
    /// </summary>
    public void SetColor(float fR, float fG, float fB) => m_MiniMapFaceImage?.Color = new Color(fR, fG, fB, 1);

    /// <summary>Lets the face flash for a moment.</summary>
    public void Warnning()
    {
        // An animator on an inactive object has nothing to play, so the flash is left out while
        // the effect is switched off.
        if (m_UNIT_MINI_MAP_FACE_FX is { IsActive: true })
        {
            m_UNIT_MINI_MAP_FACE_FX_Animator?.Play("IDLE");
        }
    }

    void CloseSprite()
    {
        if (m_MiniMapFaceSprite is { } resource)
        {
            ZVCAssetResourceManager.CloseResource(resource);
            m_MiniMapFaceSprite = null;
        }
    }
}
