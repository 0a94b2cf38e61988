using static Veltrane.Client.ZVCUIForgeTuning.ZVC_TUNING_TAB;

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

    ZVCUIForgeTuning? ShownTuning => m_ZVC_FORGE_TAB == ZVC_FORGE_TAB.NFT_TUNING ? m_ZVCUIForgeTuning : null;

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

    /// <param name="orgData">The piece as it was.</param>
    /// <param name="changedSlotNum">The option that has become perfect, or -1.</param>
    public void DoAfterRefine(ZVMEquipItemData orgData, int changedSlotNum)
    {
        ResetUI();
        ShownTuning?.DoAfterRefine(orgData, changedSlotNum);
    }

    public void DoAfterOptionChanged(int selectedSlot) => ShowResult(NTT_OPTION_CHANGE, TuningEffect.OptionRolled, selectedSlot);

    public void DoAfterOptionChangedConfirm() => ShowResult(NTT_OPTION_CHANGE, TuningEffect.OptionTaken);

    public void DoAfterSetOptionChanged() => ShowResult(NTT_SET_OPTION_CHANGE, TuningEffect.SetRolled);

    public void DoAfterSetOptionChangeConfirm() => ShowResult(NTT_SET_OPTION_CHANGE, TuningEffect.SetTaken);

    protected override void OnFrame()
    {
        if (m_bPlayingAni && Input.IsAnyPressed)
        {
            SkipAnimation();
        }
    }

    void ShowResult(ZVCUIForgeTuning.ZVC_TUNING_TAB tab, TuningEffect effect, int slot = 0)
    {
        ResetUI();
        if (ShownTuning?.GetCurTuningTab() == tab)
        {
            m_ZVCUIForgeTuning.SetEffect(effect, slot);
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
        m_ZVCUIForgeEnchant.ClearEnhanceEffect();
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
