namespace Veltrane.Client;

public sealed partial class ZVCUIForge
{
    bool m_bPlayingAni;
    int enchantEffectSoundId;

    /// <summary>The hammer: BASE is one blow, ENHANCE three.</summary>
    public Animator m_aniAnvil = null!;

    /// <summary>Lies over everything while the hammer enchants; a click ends that.</summary>
    public PointerTriggers m_touchPanel = null!;

    public SceneObject m_objEnchanted = null!;

    public void PlayEnhanceEffect()
    {
        m_bPlayingAni = true;
        m_touchPanel.Object.Show();
        m_ZVCUIForgeEnchant.PlayEnhanceEffect();
        enchantEffectSoundId = ZVCSoundManager.PlaySound("FX_UI_UNIT_ENCHANT_START", 1, 0, 0);
        m_aniAnvil.Play("ENHANCE");
        CallLater(ResetEquipEnhanceUI, m_aniAnvil.FindClip("ENHANCE")?.Length ?? 0);
    }

    public void ResetEquipEnhanceUI()
    {
        StopAnimation();
        SetLeftEquip(m_LeftEquipUID, bForce: true);
        ForgePanel.Flash(m_objEnchanted);
    }

    /// <summary>The tuning tab while it is shown, for replies.</summary>
    public ZVCUIForgeTuning? ShownTuning => m_ZVC_FORGE_TAB == ZVC_FORGE_TAB.NFT_TUNING ? m_ZVCUIForgeTuning : null;

    protected override void OnFrame()
    {
        if (m_bPlayingAni && Input.IsAnyPressed)
        {
            SkipAnimation();
        }
    }

    void PlaySpineAni()
    {
        if (m_LeftEquipUID != 0 && !m_bPlayingAni)
        {
            ZVCSoundManager.PlaySound("FX_UI_FACTORY_WORK_START", 1, 0, 0);
            m_aniAnvil.Play("BASE");
        }
    }

    void SkipAnimation()
    {
        ZVCSoundManager.StopSound(enchantEffectSoundId);
        m_aniAnvil.Play("BASE_LOOP");
        ResetEquipEnhanceUI();
    }

    protected override void OnDeactivated() => StopAnimation();

    void StopAnimation()
    {
        CancelCalls();
        m_bPlayingAni = false;
        m_touchPanel.Object.Hide();
    }
}
