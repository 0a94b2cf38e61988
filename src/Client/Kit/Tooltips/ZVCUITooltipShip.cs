/*
 * Fills slot, name, style and grade from a UnitData record, the class that the Ship and Unit types
 * share. Init has to prepare the slot before Show fills it, as ZVCUITooltip.Open does.
 */
namespace Veltrane.Client;

public class ZVCUITooltipShip : TooltipBody<ZVCUITooltip.UnitData>
{
    public ZVCUISlot m_slot = null!;
    public Label m_name = null!;
    public Label m_counter = null!;
    public Image m_grade = null!;
    public Sprite? m_spSSR;
    public Sprite? m_spSR;
    public Sprite? m_spR;
    public Sprite? m_spN;

    public override void Init() => m_slot.Init();

    /// <summary>
    /// A grade without a case gives null, as does one whose sprite field is unset; Show passes that
    /// null on to SetImageSprite.
    /// </summary>
    public Sprite? GetGradeSprite(ZVM_UNIT_GRADE grade) =>
        grade switch
        {
            ZVM_UNIT_GRADE.NUG_N => m_spN,
            ZVM_UNIT_GRADE.NUG_R => m_spR,
            ZVM_UNIT_GRADE.NUG_SR => m_spSR,
            ZVM_UNIT_GRADE.NUG_SSR => m_spSSR,
            _ => null,
        };

    protected override void Show(ZVCUITooltip.UnitData data)
    {
        m_slot.SetData(data.Slot, bShowName: false, bShowNumber: false, bEnableLayoutElement: false, null);
        m_name.Text = ZVCUISlot.GetName(data.Slot);
        m_counter.Text = ZVCUtilString.GetUnitStyleName(data.UnitTempletBase.m_ZVM_UNIT_STYLE_TYPE);
        ZVCUtil.SetImageSprite(m_grade, GetGradeSprite(data.UnitTempletBase.m_ZVM_UNIT_GRADE), true);
    }
}
