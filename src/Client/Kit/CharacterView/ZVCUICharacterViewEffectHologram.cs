using System.Numerics;

namespace Veltrane.Client;

/// <summary>Projects the character: it opens from a thin line, blue and with stripes of light.</summary>
public sealed class ZVCUICharacterViewEffectHologram : ZVCUICharacterViewEffectBase
{
    const float HOLOGRAM_MASK_SIZE_X = 750;
    const float HOLOGRAM_MASK_SIZE_Y = 3000;
    const float HOLOGRAM_OPEN_CLOSE_TIME = 0.33f;

    ZVCAssetInstanceData? m_asHologramEffect;
    SceneObject? m_objRectMask;
    Mask? m_RectMask;
    OpacityGroup? canvasGroup;

    public override Color EffectColor => new(0.1058f, 0.6f, 1);

    SceneObject? Lights => m_asHologramEffect?.m_Instant;

    public override void SetEffect(ZVCASUIUnitIllust illustration, SceneObject root)
    {
        m_objRectMask ??= new SceneObject("Hologram RectMask", root);
        m_RectMask ??= m_objRectMask.AddComponent<Mask>();
        m_objRectMask.AnchoredPosition = default;
        illustration.SetParent(m_objRectMask, true);
        illustration.SetColor(EffectColor);
        illustration.SetEffectMaterial(ZVCUICharacterView.EffectType.Hologram);

        m_asHologramEffect ??= ZVCAssetResourceManager.OpenInstance<Layout>("ab_fx_ui_hologram", "AB_FX_UI_HOLOGRAM");
        Lights?.SetParent(root, false);
        canvasGroup = Lights?.GetComponent<OpacityGroup>();
        HologramIn();
    }

    public void HologramIn()
    {
        if (m_objRectMask is null || m_RectMask is null)
        {
            return;
        }

        m_objRectMask.SizeDelta = new Vector2(0, HOLOGRAM_MASK_SIZE_Y);
        if (Lights is { } lights)
        {
            lights.Show();
            lights.LocalPosition = default;
            Signal("Start", "Finish");
        }

        // Once it is open, nothing of the character may be cut.
        Widen(HOLOGRAM_MASK_SIZE_X, () => m_RectMask.Enabled = false);
    }

    public void HologramOut()
    {
        Signal("Finish", "Start");
        Widen(0, () => Lights?.Hide());
    }

    public override void CleanUp(ZVCASUIUnitIllust? illustration, SceneObject? root)
    {
        if (illustration is not null)
        {
            illustration.SetColor(Color.White);
            illustration.SetParent(root, true);
            illustration.SetDefaultMaterial();
        }

        if (m_asHologramEffect is { } effect)
        {
            effect.Close();
            effect.Unload();
        }

        Tweens.Stop(m_objRectMask);
        m_objRectMask?.Destroy();
        (m_asHologramEffect, canvasGroup, m_objRectMask, m_RectMask) = (null, null, null, null);
    }

    public override void SetColor(float fR, float fG, float fB, float fA)
    {
        if (fA >= 0)
        {
            canvasGroup?.Alpha = fA;
        }
    }

    void Signal(string trigger, string other)
    {
        if (Lights?.GetComponent<Animator>() is { } animator)
        {
            animator.ResetTrigger(other);
            animator.SetTrigger(trigger);
        }
    }

    void Widen(float width, Action then)
    {
        if (m_objRectMask is null || m_RectMask is null)
        {
            return;
        }

        m_RectMask.Enabled = true;
        Tweens.Stop(m_objRectMask);
        m_objRectMask.TweenSize(new Vector2(width, HOLOGRAM_MASK_SIZE_Y), HOLOGRAM_OPEN_CLOSE_TIME).Then(then);
    }
}
