using System.Numerics;

namespace Veltrane.Client;

// Where the player or the screen has put the character, relative to its place in the layout.
public sealed partial class ZVCUICharacterView
{
    Vector2 m_vCharOffset;
    float m_fCharScale = 1;

    public Vector2 GetOffset() => m_vCharOffset;

    public void SetOffset(Vector2 anchoredPos)
    {
        m_vCharOffset = anchoredPos;
        if (Root is { } root)
        {
            root.AnchoredPosition = m_vRootOrigPosition + anchoredPos;
        }
    }

    public float GetScale() => m_fCharScale;

    public void SetScale(float scale)
    {
        m_fCharScale = scale;
        if (Root is { } root)
        {
            root.LocalScale = m_vRootOrigScale * scale;
        }
    }

    public Vector3 OffsetToWorldPos(Vector2 offset) =>
        Root is { Parent: { } parent } root ? parent.ToWorld(new Vector3(m_vRootOrigPosition + offset, root.LocalPosition.Z)) : default;

    public Vector2 WorldPosToOffset(Vector3 worldPos)
    {
        if (Root?.Parent is not { } parent)
        {
            return default;
        }

        var local = parent.ToLocal(worldPos with { Z = 0 });
        return new Vector2(local.X, local.Y) - m_vRootOrigPosition;
    }

    public Color GetColor() => m_ZVCASUIUnitIllust?.GetColor() ?? Color.Black;

    /// <param name="fR">Below 0 a channel stays as it is.</param>
    /// <param name="bIncludeEffect">The effect over the character takes the colour too.</param>
    public void SetColor(float fR, float fG, float fB, float fA, bool bIncludeEffect = false)
    {
        if (m_ZVCASUIUnitIllust is null)
        {
            return;
        }

        if (m_mbCurrentEffect is { } effect)
        {
            var tint = effect.EffectColor;
            (fR, fG, fB, fA) = (Tinted(fR, tint.R), Tinted(fG, tint.G), Tinted(fB, tint.B), Tinted(fA, tint.A));
            if (bIncludeEffect)
            {
                effect.SetColor(fR, fG, fB, fA);
            }
        }

        m_ZVCASUIUnitIllust.SetColor(fR, fG, fB, fA);
    }

    public void SetColor(Color col, bool bIncludeEffect = false) => SetColor(col.R, col.G, col.B, col.A, bIncludeEffect);

    static float Tinted(float channel, float tint) => channel < 0 ? channel : channel * tint;
}
