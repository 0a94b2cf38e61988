namespace Veltrane.Client;

/// <summary>The icon of a ship's skill, with a mark for what an upgrade does to it.</summary>
public sealed class ZVCUIShipSkillSlot : Component
{
    ZVMShipSkillTemplet? m_CurrentSkillTemplet;
    bool m_bToolTip;

    public ZVCUIComStateButton m_cbtnSlot = null!;
    public Image m_imgSkillIcon = null!;
    public SceneObject? m_objHighlighted;
    public SceneObject? m_objLock;
    public SceneObject? m_objUnlock;
    public SceneObject? m_objNew;
    public SceneObject? m_objEnhance;
    public SceneObject? m_objNewGet;
    public Label? m_lbNewGet;
    public Label? m_lbSkillType;
    public Label? m_lbName;
    public Label? m_lbDesc;

    public delegate void OnClickSkillSlot(ZVMShipSkillTemplet? skill);

    public enum eShipSkillSlotStatus
    {
        NONE,
        LOCK,
        UNLOCK,
        NEW,
        ENHANCE,
        NEW_GET_POPUP,
    }

    public int CurrentSkillID => m_CurrentSkillTemplet?.m_ShipSkillID ?? 0;

    public void Init(OnClickSkillSlot? dOnClickSkillSlot, bool bCallToolTip)
    {
        m_bToolTip = bCallToolTip;
        ZVCUtil.SetBindFunction(m_cbtnSlot, () => dOnClickSkillSlot?.Invoke(m_CurrentSkillTemplet));
        SetHighlight(false);
    }

    public void Cleanup() => SetData(null);

    public void SetData(ZVMShipSkillTemplet? skill, eShipSkillSlotStatus status = eShipSkillSlotStatus.NONE)
    {
        m_CurrentSkillTemplet = skill;
        m_imgSkillIcon.Sprite = skill is null
            ? ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("AB_UI_SHIP_SKILL_ICON", "SS_NO_SKILL_ICON")
            : ZVCUtil.GetSkillIconSprite(skill);
        ZVCUtil.SetLabelText(m_lbSkillType, skill is null ? "" : ZVCUtilString.GetSkillTypeName(skill.m_ZVM_SKILL_TYPE));
        m_lbName?.Text = skill?.GetName() ?? "";
        m_lbDesc?.Text = skill?.GetBuildDesc() ?? "";
        SetStatus(status);
    }

    public void SetStatus(eShipSkillSlotStatus status)
    {
        m_objLock?.SetActive(status == eShipSkillSlotStatus.LOCK);
        m_objUnlock?.SetActive(status == eShipSkillSlotStatus.UNLOCK);
        m_objNew?.SetActive(status == eShipSkillSlotStatus.NEW);
        m_objEnhance?.SetActive(status == eShipSkillSlotStatus.ENHANCE);
        m_objNewGet?.SetActive(status == eShipSkillSlotStatus.NEW_GET_POPUP);
    }

    public void SetText(string text) => ZVCUtil.SetLabelText(m_lbNewGet, text);

    public void SetHighlight(bool bValue) => m_objHighlighted?.SetActive(bValue);

    protected override void OnCreated() => m_cbtnSlot.PointerDown.Add(OpenTooltip);

    void OpenTooltip(PointerEventData eventData)
    {
        if (m_bToolTip)
        {
            ZVCUITooltip.Instance?.Open(m_CurrentSkillTemplet, eventData.Position);
        }
    }
}
