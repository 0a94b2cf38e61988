using System.Numerics;

namespace Veltrane.Client;

/// <summary>A character on a canvas, whatever moves it: the large illustration of a unit, or its small figure.</summary>
public abstract partial class ZVCASUIUnitIllust : ZVMObjectPoolData
{
    /// <summary>What the character returns to after everything else.</summary>
    protected eAnimation m_eDefaultAnimation = eAnimation.UNIT_IDLE;

    public abstract Color GetColor();

    public void SetColor(Color color) => SetColor(color.R, color.G, color.B, color.A);

    /// <param name="fR">-1 keeps a channel as it is.</param>
    public abstract void SetColor(float fR, float fG, float fB, float fA);

    public abstract void SetParent(SceneObject? parent, bool worldPositionStays);

    public abstract SceneObject? GetRectTransform();

    public void SetAnchoredPosition(Vector2 pos)
    {
        if (GetRectTransform() is { } rect)
        {
            rect.AnchoredPosition = pos;
        }
    }

    /// <summary>The look of an effect, until the default look returns.</summary>
    public abstract void SetEffectMaterial(ZVCUICharacterView.EffectType effect);

    public abstract void SetDefaultMaterial();

    /// <summary>The lights and sparks before and behind the figure.</summary>
    public abstract void SetVFX(bool bSet);

    public abstract void SetIllustBackgroundEnable(bool bValue);

    public abstract void SetSkinOption(int index);

    /// <summary>Where a speech bubble hangs.</summary>
    public abstract SceneObject? GetTalkTransform(bool bLeft);

    public virtual Vector3 GetBoneWorldPosition(string boneName) => default;

    public virtual void SetTimeScale(float value) { }

    public virtual void SetSkin(string skinName) { }

    public virtual bool HasSkin(string skinName) => false;

    /// <summary>There is something behind the figure that can be left out.</summary>
    public virtual bool HasOwnBackdrop => false;

    public virtual int GetSkinOptionCount() => 0;

    /// <summary>What the figure covers, as of the first time that somebody asked.</summary>
    public virtual Rect GetWorldRect() => default;

    /// <summary>The figure looks different now: measure it anew.</summary>
    public virtual void InvalidateWorldRect() { }
}
