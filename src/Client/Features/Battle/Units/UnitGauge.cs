namespace Veltrane.Client;

/// <summary>The block above a unit: its level, the bars, which unfold when there is something to show, and the icons of its buffs.</summary>
public sealed partial class UnitGauge : Component
{
    public const string SpriteBundle = "AB_UNIT_GAME_ZVM_UNIT_SPRITE";
    const float UnfoldSeconds = 1;

    readonly ZVMTrackingFloat m_GageWide = new();
    float m_fOrgGageSize;
    int buffsShown;

    public SceneObject m_UNIT_SKILL = null!;
    public ZVCUIComButton m_SKILL_BUTTON_Btn = null!;
    public SceneObject m_UNIT_GAGE_PANEL = null!;
    public SceneObject m_UNIT_HP_GAGE = null!;
    public ZVCUIComHealthBar m_UnitHealthBar = null!;
    public ZVCUIComSkillGauge m_SKILL_GAUGE = null!;
    public SceneObject m_UNIT_LEVEL = null!;
    public Image m_UNIT_LEVEL_BG_Image = null!;
    public ZVCUIComTextUnitLevel m_UNIT_LEVEL_TEXT_Text = null!;
    public Image m_UNIT_ARMOR_TYPE_Image = null!;
    public SceneObject m_UNIT_ASSIST = null!;
    public List<ZVCUnitBuffIcon> m_listZVCUnitBuffIcon = [];

    /// <summary>Called once, while the gauge still looks as in its layout.</summary>
    public void Init()
    {
        m_fOrgGageSize = Object.SizeDelta.X;
        (levelWidth, skillPlace) = (m_UNIT_LEVEL.SizeDelta.X, m_UNIT_SKILL.AnchoredPosition);
        buffsShown = m_listZVCUnitBuffIcon.Count;
        m_UnitHealthBar.Init();
    }

    public void SetSide(bool isTheirs)
    {
        var name = isTheirs ? "AB_UNIT_GAME_ZVM_UNIT_LEVEL_BG_ENEMY" : "AB_UNIT_GAME_ZVM_UNIT_LEVEL_BG";
        m_UNIT_LEVEL_BG_Image.Sprite =
            ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(SpriteBundle, name) ?? m_UNIT_LEVEL_BG_Image.Sprite;
        m_UnitHealthBar.SetColor(isTheirs);
        m_FALLING_Image.Color = isTheirs ? Palette.Text : Palette.Harm;
    }

    /// <summary>Resets the gauge for a newly deployed unit.</summary>
    public void GageInit(ZVMUnitTempletBase? unit, bool isAssist)
    {
        SetBrief(false);
        SetFalling(false);
        Fold();
        HideBuffsFrom(0);
        m_UnitHealthBar.ForgetLoss();
        m_SKILL_GAUGE.SetSkillCoolTime(0);
        m_SKILL_GAUGE.SetHyperCoolTime(0);
        ZVCUtil.SetImageSprite(m_UNIT_ARMOR_TYPE_Image, ZVCResourceUtility.GetOrLoadUnitRoleIconInGame(unit), bDisableIfSpriteNull: true);
        m_UNIT_ASSIST.SetActive(isAssist);
    }

    /// <summary>A unit that is unhurt has no bar, unless a barrier guards it.</summary>
    public void ShowHealth(float hp, float barrier, float maxHP)
    {
        // Masked HP lose a fraction on the way, so a full unit may be just below its maximum.
        m_UNIT_HP_GAGE.SetActive(barrier > 0 || (hp > 0 && maxHP - hp > 0.5f));
        m_UnitHealthBar.SetData(hp, barrier, maxHP);
        SetFalling(hp > 0 && hp + barrier < maxHP * FallingRate);
    }

    public void StepPanel(float seconds)
    {
        var hasBars = m_UNIT_HP_GAGE.ActiveSelf || m_SKILL_GAUGE.GetSkillGauge().ActiveSelf || m_SKILL_GAUGE.GetHyperGauge().ActiveSelf;
        if (hasBars && !m_UNIT_GAGE_PANEL.ActiveSelf)
        {
            m_UNIT_GAGE_PANEL.Show();
            m_GageWide.SetTracking(m_fOrgGageSize, UnfoldSeconds, TRACKING_DATA_TYPE.TDT_SLOWER);
            PlaceLevel(0);
        }
        else if (!hasBars && m_UNIT_GAGE_PANEL.ActiveSelf)
        {
            Fold();
        }

        if (m_GageWide.IsTracking())
        {
            m_GageWide.Update(seconds);
            Object.SizeDelta = Object.SizeDelta with { X = m_GageWide.GetNowValue() };
        }

        PlaceSkill();
    }

    /// <summary>Buffs beyond the last slot have no icon.</summary>
    public void ShowBuff(int slot, ZVMBuffData buff, float lifeLeft)
    {
        if (slot < m_listZVCUnitBuffIcon.Count)
        {
            m_listZVCUnitBuffIcon[slot].GageSetBuffIconActive(true, buff, lifeLeft);
            buffsShown = Math.Max(buffsShown, slot + 1);
        }
    }

    public void HideBuffsFrom(int slot)
    {
        while (buffsShown > slot)
        {
            m_listZVCUnitBuffIcon[--buffsShown].GageSetBuffIconActive(false, null, 0);
        }
    }

    void Fold()
    {
        m_UNIT_GAGE_PANEL.Hide();
        m_GageWide.SetNowValue(0);
        Object.SizeDelta = Object.SizeDelta with { X = 0 };
        PlaceLevel(m_UNIT_LEVEL.SizeDelta.X / 2);
    }

    void PlaceLevel(float x) => m_UNIT_LEVEL.AnchoredPosition = m_UNIT_LEVEL.AnchoredPosition with { X = x };
}
