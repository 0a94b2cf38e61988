using System.Numerics;

namespace Veltrane.Client;

// Where an effect stands, how it is turned and how large it is.
public sealed partial class ZVCASEffect
{
    Vector3 scaleOrg = Vector3.One;
    Vector3 m_RotateOrg;
    Vector3 m_fScale;
    Vector3 m_fScaleFactor;
    bool m_bScaleChange;

    public bool m_bRight;
    public float m_OffsetX;
    public float m_OffsetY;
    public float m_OffsetZ;

    /// <summary>Degrees at the start; -1 leaves it turned as it is.</summary>
    public float m_fAddRotate;

    /// <summary>It shrinks with the depth of the lane.</summary>
    public bool m_bUseZScale;

    /// <summary>It turns with its bone, and so is never mirrored.</summary>
    public bool m_bUseBoneRotate;

    /// <summary>The instance, where it is made of canvas parts: those are placed by their anchors and have no depth.</summary>
    public SceneObject? m_RectTransform { get; private set; }

    public void SetPos(Vector3 pos) => SetPos(pos.X, pos.Y, pos.Z);

    public void SetPos(float fX, float fY, float fZ)
    {
        var place = new Vector2(m_bRight || m_bUseBoneRotate ? fX + m_OffsetX : fX - m_OffsetX, fY + m_OffsetY);
        if (m_RectTransform is { } rect)
        {
            rect.AnchoredPosition = place;
        }
        else
        {
            Instance?.LocalPosition = new Vector3(place, fZ + m_OffsetZ);
        }
    }

    public void SetRight(bool bRight)
    {
        m_bRight = bRight;
        if (!m_bUseBoneRotate && Instance is { } effect)
        {
            effect.LocalAngles = effect.LocalAngles with { Y = bRight ? m_RotateOrg.Y : m_RotateOrg.Y + 180 };
        }
    }

    public void SetLookDir(float fAngle) => Instance?.LocalAngles = new Vector3(0, 0, fAngle);

    public void SetRotate(float fAngle) => Instance?.LocalAngles = new Vector3(0, Instance.LocalAngles.Y, fAngle);

    public void SetScale(float fX, float fY, float fZ) => (m_fScale, m_bScaleChange) = (new Vector3(fX, fY, fZ), true);

    public void SetScaleFactor(float fX, float fY, float fZ) => (m_fScaleFactor, m_bScaleChange) = (new Vector3(fX, fY, fZ), true);

    /// <summary>Every step does this; whoever shows the effect before its first step calls it.</summary>
    public void ApplyScale()
    {
        if ((m_bScaleChange || m_bUseZScale) && Instance is { } effect)
        {
            var depthFactor = m_bUseZScale ? BattleStage.Game?.GetZScaleFactor(effect.Position.Z) ?? 1 : 1;
            effect.LocalScale = (m_fScale * m_fScaleFactor * depthFactor) with { Z = effect.LocalScale.Z };
        }

        m_bScaleChange = false;
    }

    /// <summary>Moves the effect out of the battle's screens before those are unloaded.</summary>
    public void ObjectParentWait() => BattleStage.MoveUnder(Instance, ZVCUIManager.m_TR_ZVM_WAIT_INSTANT);

    public void ObjectParentRestore() => BattleStage.MoveUnder(Instance, BattleStage.EffectLayer(m_ZVM_EFFECT_PARENT_TYPE));
}
