/*
 * Puts one visual effect at a time on the character, next to an optional pin-up. Holograms are a
 * component of their own, held in m_mbCurrentEffect, while the grey, mask and transparency effects
 * are materials on the illustration and leave that field null. PlayEffect has MakeEffectInstance
 * clear the old effect and add what is needed, then starts the new one. CleanupAllEffect works on
 * the present illustration, so it has to run before that illustration is closed.
 */
namespace Veltrane.Client;

public sealed partial class ZVCUICharacterView
{
    public enum EffectType
    {
        None,
        Hologram,
        HologramClose,
        Gray,
        VersusMaskL,
        VersusMaskR,
        TwopassTransparency,
    }

    EffectType m_eCurrentEffect;
    ZVCUICharacterViewEffectBase? m_mbCurrentEffect;
    ZVCUICharacterViewEffectPinup? m_ZVCUICharacterViewEffectPinup;

    /// <summary>A pin-up cuts what hangs under it, so the character has to hang there.</summary>
    SceneObject? Root => Pinup?.GetRectTransform() ?? m_rectIllustRoot;

    /// <summary>
    /// A pin-up that was found is remembered; while none is found, the next read searches again.
    /// After destruction no search is made.
    /// </summary>
    ZVCUICharacterViewEffectPinup? Pinup =>
        m_ZVCUICharacterViewEffectPinup ??= IsDestroyed
            ? null
            : Object.GetComponentBelow<ZVCUICharacterViewEffectPinup>(withInactive: true);

    public EffectType GetCurrEffectType() => m_eCurrentEffect;

    public void PlayEffect(EffectType type)
    {
        if (type == m_eCurrentEffect)
        {
            return;
        }

        // Asking for None ends here: the call clears the old effect, and no case below matches.
        var isNew = MakeEffectInstance(type);
        switch (type)
        {
            // An existing hologram is being brought back after HologramClose, so it must be told
            // to appear; a new one starts by itself.
            case EffectType.Hologram when !isNew:
                (m_mbCurrentEffect as ZVCUICharacterViewEffectHologram)?.HologramIn();
                break;
            // If there was no hologram, one has just been created, and it is sent out at once.
            case EffectType.HologramClose:
                (m_mbCurrentEffect as ZVCUICharacterViewEffectHologram)?.HologramOut();
                break;
            case EffectType.Gray or EffectType.VersusMaskL or EffectType.VersusMaskR or EffectType.TwopassTransparency:
                m_ZVCASUIUnitIllust?.SetEffectMaterial(type);
                break;
        }
    }

    /// <summary>True when the effect was not there yet and starts by itself.</summary>
    public bool MakeEffectInstance(EffectType type)
    {
        var isHologram = type is EffectType.Hologram or EffectType.HologramClose;
        var makes = isHologram && m_mbCurrentEffect is not ZVCUICharacterViewEffectHologram;
        // Going between Hologram and HologramClose keeps the component, so the same hologram can
        // fade in and out. Other changes begin with a clean character.
        if (makes || !isHologram)
        {
            CleanupAllEffect();
        }

        // Must follow the cleanup, which sets the current effect back to None.
        m_eCurrentEffect = type;
        if (makes && m_ZVCASUIUnitIllust is { } illust && Root is { } root)
        {
            m_mbCurrentEffect = Object.AddComponent<ZVCUICharacterViewEffectHologram>();
            m_mbCurrentEffect.SetEffect(illust, root);
        }

        return makes;
    }

    public void CleanupAllEffect()
    {
        // A component undoes its own work before it is destroyed. Without one, an effect other
        // than None was a material, so the default material is put back.
        if (m_mbCurrentEffect is { } effect)
        {
            effect.CleanUp(m_ZVCASUIUnitIllust, Root);
            effect.Destroy();
        }
        else if (m_eCurrentEffect != EffectType.None)
        {
            m_ZVCASUIUnitIllust?.SetDefaultMaterial();
        }

        (m_mbCurrentEffect, m_eCurrentEffect) = (null, EffectType.None);
        // Runs even when no effect was active, because the pin-up is not recorded in
        // m_eCurrentEffect.
        CleanUpPinupEffect();
    }

    public void CleanUpPinupEffect() => Pinup?.CleanUp(m_ZVCASUIUnitIllust, Root);

    /// <param name="bEasingTime">Seconds.</param>
    public void SetPinup(bool bPinup, float bEasingTime)
    {
        if (bPinup)
        {
            Pinup?.StartPinupEffect(bEasingTime);
        }
        else if (bEasingTime == 0)
        {
            Pinup?.SetDeActive();
        }
        else
        {
            Pinup?.ClosePinupEffect(bEasingTime);
        }
    }
}
