/*
 * Poses a unit's pooled spine sprite and its shadow from a stored place, scale and facing.
 * LoadUnit opens the objects, LoadUnitComplete hooks the figure under its parent and remembers its
 * own layout place, and each Update then writes the stored values to the scene. After an
 * asynchronous LoadUnit the caller has to call LoadUnitComplete itself once the sprite has loaded.
 * Init hands the sprite back to the pool but keeps the shadow for the next unit; Unload releases
 * that too.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>A unit's figure and shadow outside of the simulation: it stands under the card that the player drags over the lane.</summary>
public sealed class ZVCUnitViewer : ZVMObjectPoolData
{
    const ZVM_OBJECT_POOL_TYPE SpriteKind = ZVM_OBJECT_POOL_TYPE.NOPT_ZVCASUnitViewerSpineSprite;

    readonly ZVCAnimSpine m_AnimSpine = new();
    SceneObject? m_Parent;
    ZVCASUnitViewerSpineSprite? m_ZVCASUnitViewerSpineSprite;
    ZVCASUnitShadow? m_ZVCASUnitShadow;
    ZVMUnitTemplet? m_UnitTemplet;

    /// <summary>Place and size of the figure in its layout.</summary>
    (Vector3 Place, Vector3 Scale) m_UnitSpriteOrg;
    /// <summary>
    /// Guards against a second LoadUnitComplete, which would take the already zeroed local position
    /// for the layout's own place.
    /// </summary>
    bool isComplete;

    /// <summary>Along the lane, height, depth.</summary>
    Vector3 m_fPos;
    /// <summary>
    /// Multiplied with the layout's own scale. LoadUnitComplete overwrites it with the templet's
    /// sprite scale, so a SetScale made before that is lost.
    /// </summary>
    Vector2 m_fScale = Vector2.One;
    bool m_bRight = true;
    bool m_bUseAirHigh = true;
    bool m_bRespawnReady;
    long m_UnitUID;

    public ZVCUnitViewer() => m_ZVM_OBJECT_POOL_TYPE = ZVM_OBJECT_POOL_TYPE.NOPT_ZVCUnitViewer;

    /// <summary>
    /// Null until the sprite has loaded, so showing and posing the figure do nothing while an
    /// asynchronous load still runs.
    /// </summary>
    SceneObject? Figure => m_ZVCASUnitViewerSpineSprite is { m_bIsLoaded: true } sprite ? sprite.m_UnitSpineSpriteInstant : null;

    public static ZVCASUnitViewerSpineSprite? OpenUnitViewerSpineSprite(ZVMUnitData? unitData, bool bSub, bool bAsync) =>
        FigureName.Of(unitData, bSub)?.Open(SpriteKind, bAsync) as ZVCASUnitViewerSpineSprite;

    public static ZVCASUnitViewerSpineSprite? OpenUnitViewerSpineSprite(ZVMUnitTempletBase? unitTempletBase, bool bSub, bool bAsync) =>
        FigureName.Of(unitTempletBase, bSub)?.Open(SpriteKind, bAsync) as ZVCASUnitViewerSpineSprite;

    public static ZVCASUnitViewerSpineSprite? OpenUnitViewerSpineSprite(ZVMSkinTemplet? skinTemplet, bool bSub, bool bAsync) =>
        FigureName.Of(skinTemplet, bSub)?.Open(SpriteKind, bAsync) as ZVCASUnitViewerSpineSprite;

    public ZVMUnitTemplet? GetUnitTemplet() => m_UnitTemplet;

    public ZVCASUnitShadow? GetShadow() => m_ZVCASUnitShadow;

    public long GetUnitUID() => m_UnitUID;

    public void SetUnitUID(long unitUID) => m_UnitUID = unitUID;

    public bool GetRespawnReady() => m_bRespawnReady;

    public void SetRespawnReady(bool bReady) => m_bRespawnReady = bReady;

    public void LoadUnit(ZVMUnitData? unitData, bool bSub, SceneObject? parent, bool bAsync)
    {
        // Checked before Init, so a call without data or with an unknown unit leaves the present
        // figure as it is.
        if (unitData is null || ZVMUnitManager.GetUnitTemplet(unitData.m_UnitID) is not { } templet)
        {
            return;
        }

        // Gives the former sprite back and resets the templet, parent, place, UID and respawn
        // mark, so these have to be set after this call, never before LoadUnit.
        Init();
        (m_UnitTemplet, m_Parent) = (templet, parent);
        m_ZVCASUnitViewerSpineSprite = OpenUnitViewerSpineSprite(unitData, bSub, bAsync);
        if (m_ZVCASUnitViewerSpineSprite is null)
        {
            Log.Error("Unit Spine sprite null!!");
        }

        // Opened once and reused for later units. It starts hidden and shows only after
        // SetActiveShadow.
        m_ZVCASUnitShadow ??= ZVCASUnitShadow.OpenHidden();
        if (!bAsync)
        {
            LoadUnitComplete();
        }
    }

    public void LoadUnitComplete()
    {
        // Leaves quietly while the sprite is still loading, so it can be called repeatedly until
        // the figure is there.
        if (isComplete || m_UnitTemplet is null || Figure is not { } figure)
        {
            return;
        }

        isComplete = true;
        // Has to be read before the position is zeroed below: UpdateObject adds this place and
        // multiplies this scale in every pose.
        m_UnitSpriteOrg = (figure.LocalPosition, figure.LocalScale);
        BattleStage.MoveUnder(figure, m_Parent);
        figure.LocalPosition = Vector3.Zero;
        m_AnimSpine.SetAnimObj(figure, bPreload: true);
        m_fScale = new Vector2(m_UnitTemplet.m_SpriteScale);
    }

    public override void Close() => Init();

    public override void Unload()
    {
        // Init hides the shadow through the field, so it runs before the shadow is unloaded and
        // the field cleared.
        Init();
        m_ZVCASUnitShadow?.Unload();
        m_ZVCASUnitShadow = null;
    }

    /// <summary>Gives the figure back; the shadow stays.</summary>
    public void Init()
    {
        m_AnimSpine.ResetParticleSimulSpeedOrg();
        m_AnimSpine.Init();
        SetActiveShadow(false);
        BattleStage.Pool?.CloseObj(m_ZVCASUnitViewerSpineSprite);
        (m_Parent, m_ZVCASUnitViewerSpineSprite, m_UnitTemplet, m_UnitUID, isComplete) = (null, null, null, 0, false);
        (m_fPos, m_fScale, m_bRight, m_bUseAirHigh, m_bRespawnReady) = (Vector3.Zero, Vector2.One, true, true, false);
    }

    public void Update(float fDeltaTime)
    {
        m_AnimSpine.Update(fDeltaTime);
        // The animation advances even for a hidden figure, but pose and shadow are written only
        // for an active one. Values set in the meantime take effect at the next Update after it is
        // shown.
        if (Figure is { ActiveSelf: true } figure && m_UnitTemplet is { } templet)
        {
            UpdateObject(figure, templet);
            // Depth is passed before height here, the reverse of their order in SetPos.
            m_ZVCASUnitShadow?.PlaceUnder(templet, m_fPos.X, m_fPos.Z, m_fPos.Y, m_bRight, 1);
        }
    }

    /// <param name="bUseAirHigh">A flyer is shown at its height above that.</param>
    public void SetPos(float fPosX, float fPosY, float fPosZ, bool bUseAirHigh = true) =>
        (m_fPos, m_bUseAirHigh) = (new Vector3(fPosX, fPosY, fPosZ), bUseAirHigh);

    public void SetScale(float fScaleX, float fScaleY) => m_fScale = new Vector2(fScaleX, fScaleY);

    public void SetRight(bool bRight) => m_bRight = bRight;

    public void SetActiveSprite(bool bActive) => Figure?.SetActive(bActive);

    public void SetActiveShadow(bool bActive) => m_ZVCASUnitShadow?.m_ShadowSpriteInstant?.SetActive(bActive);

    public void Play(string animName, bool bLoop, float fNormalTime = 0) => m_AnimSpine.Play(animName, bLoop, fNormalTime);

    public void SetColor(float fR, float fG, float fB, float fA) => m_ZVCASUnitViewerSpineSprite?.SetColor(fR, fG, fB, fA);

    public void SetLayer(string layerName) => m_ZVCASUnitViewerSpineSprite?.SetSortingLayerName(layerName);

    public void SetShadowType(bool bTeamA)
    {
        if (m_UnitTemplet is { } templet)
        {
            SetShadowType(templet.m_ZVC_TEAM_COLOR_TYPE, bTeamA, templet.m_UnitTempletBase is { IsRearmUnit: true });
        }
    }

    public void SetShadowType(ZVC_TEAM_COLOR_TYPE eZVC_TEAM_COLOR_TYPE, bool bTeamA, bool bRearm) =>
        m_ZVCASUnitShadow?.SetShadowType(eZVC_TEAM_COLOR_TYPE, bTeamA, bRearm);

    void UpdateObject(SceneObject figure, ZVMUnitTemplet templet)
    {
        var (facing, (place, scale)) = (m_bRight ? 1 : -1, m_UnitSpriteOrg);
        // With height 0, sprite offset 20, layout place 5 and air height 150 this gives 175, or 25
        // when the air height is switched off.
        var height = m_fPos.Y + templet.m_SpriteOffsetY + place.Y + (m_bUseAirHigh ? templet.m_fAirHigh : 0);
        // Only the sprite offset is mirrored: at 100 with offset 10 and layout place 3, the figure
        // stands at 113 facing right and at 93 facing left. Depth is also added to the height, so
        // a unit deeper in the lane is drawn higher.
        figure.LocalPosition = new Vector3(m_fPos.X + (facing * templet.m_SpriteOffsetX) + place.X, height + m_fPos.Z, m_fPos.Z);
        // A negative width turns the figure to the left.
        figure.LocalScale = new Vector3(facing * m_fScale.X * scale.X, m_fScale.Y * scale.Y, 1);
    }
}
