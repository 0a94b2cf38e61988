namespace Veltrane.Client;

public sealed class ZVCUITooltipUnit : ZVCUITooltipShip
{
    public Image m_roleIcon = null!;
    public Label m_roleText = null!;
    public Image m_attackTypeIcon = null!;
    public Label m_attackTypeText = null!;

    protected override void Show(ZVCUITooltip.UnitData data)
    {
        base.Show(data);
        var unit = data.UnitTempletBase;
        ZVCUtil.SetImageSprite(m_roleIcon, ZVCResourceUtility.GetOrLoadUnitRoleIcon(unit, bSmall: true), true);
        m_roleText.Text = ZVCUtilString.GetRoleText(unit);
        var targets = unit.m_ZVM_FIND_TARGET_TYPE_Desc != 0 ? unit.m_ZVM_FIND_TARGET_TYPE_Desc : unit.m_ZVM_FIND_TARGET_TYPE;
        ZVCUtil.SetImageSprite(m_attackTypeIcon, ZVCResourceUtility.GetOrLoadUnitAttackTypeIcon(targets, bSmall: true), true);
        m_attackTypeText.Text = ZVCUtilString.GetAtkTypeText(targets);
    }
}
