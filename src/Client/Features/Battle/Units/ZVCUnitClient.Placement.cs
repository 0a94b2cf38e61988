using System.Numerics;

namespace Veltrane.Client;

// Where the unit is drawn. It is eased towards the simulated place, which hides the corrections that records bring.
public sealed partial class ZVCUnitClient
{
    const float EaseSeconds = 0.1f;

    /// <summary>Further away, the unit is shown at its place at once.</summary>
    const float LongestEase = 300;

    readonly ZVMTrackingFloat m_ObjPosX = new();
    readonly ZVMTrackingFloat m_ObjPosZ = new();

    /// <summary>Null for what does not fight on foot, such as ships: it is shown where it is.</summary>
    Stand? stand;

    /// <summary>A ship's: others look for a place before her and not behind her sails.</summary>
    Stand? berth;

    float ShownX => m_ObjPosX.GetNowValue();

    float ShownZ => m_ObjPosZ.GetNowValue();

    /// <summary>1 while it faces right, else -1.</summary>
    float Facing => m_UnitSyncData.m_bRight ? 1 : -1;

    float PlaceX => m_UnitSyncData.m_PosX + (stand?.Shift ?? 0);

    float PlaceZ => stand?.Depth ?? m_UnitSyncData.m_PosZ;

    /// <summary>How far it is drawn from its simulated place. What hits or leaves it has to be drawn as far away.</summary>
    public Vector3 Shift =>
        stand is null ? Vector3.Zero : new(stand.Shift, stand.Depth - m_UnitSyncData.m_PosZ, stand.Depth - m_UnitSyncData.m_PosZ);

    /// <summary>Whether the point is on the unit, between its feet and its gauge.</summary>
    public bool IsAt(float x, float y) =>
        Math.Abs(x - ShownX) < Templet.m_UnitSizeX / 2 && y > BodyPoint.Y && y < GaugePoint.Y + (m_UNIT_GAGE.Object.Size.Y / 2);

    public override void Update(float deltaTime)
    {
        var isStopped = IsStopTime();
        base.Update(deltaTime);
        // A blow stops the unit for a moment. Without its place it would leap to another, and people behind their ship.
        if (isStopped && (stand ?? berth) is { } own && IsShown && !IsDyingOrDie())
        {
            JoinFormation(own);
        }
    }

    void SetDataObject(float seconds)
    {
        EaseToPlace(seconds);
        var (templet, body, depthScale) = (Templet, BodyPoint, m_ZVMGame.GetZScaleFactor(ShownZ));
        var size = depthScale * templet.m_SpriteScale;
        root.LocalPosition = body;
        m_SpriteObject.LocalScale = new Vector3(size, size, 1);
        m_SpriteObject.LocalAngles = new Vector3(0, m_UnitSyncData.m_bRight ? 0 : 180, 0);
        m_SpriteObject.LocalPosition = new Vector3(Facing * templet.m_SpriteOffsetX, templet.m_SpriteOffsetY, 0);
        m_ZVCASUnitSpineSprite?.CalcBoneMoveWorldPos();

        SetDataObject_DangerChargeUI(body);
        SetDataObject_Shadow(depthScale);
        SetDataObject_HPGage();
        UpdateGagePos(depthScale, seconds);
        SetDataObject_SkillGage(seconds);
        SetDataObject_MiniMapFace();
    }

    void ChooseStand()
    {
        var templet = Templet;
        var isShip = templet.m_UnitTempletBase?.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_SHIP;
        var own = IsEnv
            ? null
            : new Stand
            {
                Width = templet.m_UnitSizeX,
                Height = templet.m_UnitSizeY,
                BarAt = templet.m_fGageOffsetY,
                IsTheirs = IsTheirs,
                Flies = isShip || IsAirUnit(),
                IsBoss = isShip || IsBoss(),
            };
        stand = isShip ? null : own;
        berth = isShip ? own : null;
    }

    void JoinFormation(Stand stand)
    {
        (stand.X, stand.Up) = (m_UnitSyncData.m_PosX, stand.Flies ? m_UnitSyncData.m_JumpYPos : 0);
        stand.Strikes = m_UnitStateNow is { m_listZVMEventAttack.Count: > 0 };
        m_ZVCGameClient.Formation.Keep(stand);
    }

    void EaseToPlace(float seconds)
    {
        if (berth is not null)
        {
            berth.FixedDepth = m_UnitSyncData.m_PosZ;
        }

        if ((stand ?? berth) is { } own && !IsDyingOrDie())
        {
            JoinFormation(own);
        }

        var (x, z) = (PlaceX, PlaceZ);
        if (Math.Abs(ShownX - x) > LongestEase)
        {
            m_ObjPosX.SetNowValue(x);
            m_ObjPosZ.SetNowValue(z);
        }

        m_ObjPosX.SetTracking(x, EaseSeconds, TRACKING_DATA_TYPE.TDT_SLOWER);
        m_ObjPosZ.SetTracking(z, EaseSeconds, TRACKING_DATA_TYPE.TDT_SLOWER);
        m_ObjPosX.Update(seconds);
        m_ObjPosZ.Update(seconds);
    }

    void SetDataObject_DangerChargeUI(Vector3 body)
    {
        var frame = m_UnitFrameData;
        m_ZVCASDangerChargeUI?.SetPos(body with { Y = body.Y + (Templet.m_UnitSizeY / 2) });
        m_ZVCASDangerChargeUI?.Update(frame.m_fDangerChargeTime, frame.m_fDangerChargeDamage, frame.m_DangerChargeHitCount);
    }

    /// <summary>It stays on the ground, below the bone that a movement may carry away from the unit's place.</summary>
    void SetDataObject_Shadow(float fZScaleFactor)
    {
        var x = m_ZVCASUnitSpineSprite is { m_Bone_Move: not null } sprite
            ? sprite.m_Bone_MovePos.X - (Facing * Templet.m_SpriteOffsetX)
            : ShownX;
        m_ZVCASUnitShadow?.PlaceUnder(Templet, x, ShownZ, m_UnitSyncData.m_JumpYPos, m_UnitSyncData.m_bRight, fZScaleFactor);
    }

    void SetDataObject_MiniMapFace()
    {
        if (m_ZVCASUnitMiniMapFace?.m_RectTransform is not { Parent: { } miniMap } face)
        {
            return;
        }

        if (m_ZVMGame.GetMapTemplet() is { } map)
        {
            face.AnchoredPosition = new Vector2((ShownX - map.m_fMinX) / (map.m_fMaxX - map.m_fMinX) * miniMap.Size.X, 0);
        }

        face.LocalScale = new Vector3(Facing, 1, 1);
        face.SetActive(IsPlaying);
    }
}
