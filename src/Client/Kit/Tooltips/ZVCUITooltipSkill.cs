namespace Veltrane.Client;

/// <summary>Of a ship's skill.</summary>
public sealed class ZVCUITooltipSkill : TooltipBody<ZVCUITooltip.ShipSkillData>
{
    public ZVCUIShipSkillSlot m_slot = null!;
    public Label m_type = null!;
    public Label m_name = null!;

    public override void Init() => m_slot.Init(null, bCallToolTip: false);

    protected override void Show(ZVCUITooltip.ShipSkillData data)
    {
        m_slot.SetData(data.ShipSkillTemplet);
        m_type.Text = ZVCUtilString.GetSkillTypeName(data.ShipSkillTemplet.m_ZVM_SKILL_TYPE);
        m_name.Text = data.ShipSkillTemplet.GetName();
    }
}
