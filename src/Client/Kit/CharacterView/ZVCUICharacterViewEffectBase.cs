namespace Veltrane.Client;

/// <summary>Something that lies over the character of a view.</summary>
public abstract class ZVCUICharacterViewEffectBase : Component
{
    /// <summary>Tints the character as long as the effect lasts.</summary>
    public virtual Color EffectColor => Color.White;

    public abstract void SetEffect(ZVCASUIUnitIllust illustration, SceneObject root);

    /// <summary>Puts the character back under the root, looking as before.</summary>
    public abstract void CleanUp(ZVCASUIUnitIllust? illustration, SceneObject? root);

    public void SetColor(Color color) => SetColor(color.R, color.G, color.B, color.A);

    /// <param name="fR">Below 0 a channel stays as it is.</param>
    public abstract void SetColor(float fR, float fG, float fB, float fA);
}
