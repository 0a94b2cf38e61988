/*
 * Fills a name plate from the unit that m_UnitStrID names, anew at each activation, and binds the
 * detail button to the collection's view of that unit. When the id leads to no unit, the plate
 * hides itself.
 */
namespace Veltrane.Client;

/// <summary>The name plate of a unit on a banner.</summary>
public sealed class ZVCUIComContractInfo : Component
{
    public string m_UnitStrID = "";
    public Image m_imgRankIcon = null!;
    public SceneObject? m_objAwakenFX;
    public Label m_lbName = null!;
    public Label? m_lbSubName;
    public Image m_imgClass = null!;
    public Label m_lbClass = null!;
    public ZVCUIComStateButton? m_btnDetail;
    public SceneObject? m_objNotHave;

    protected override void OnActivated()
    {
        if (ZVMUnitManager.GetUnitTempletBase(m_UnitStrID) is not { } unit)
        {
            Object.Hide();
            return;
        }

        m_imgRankIcon.Sprite = ZVCUtil.GetSpriteUnitGrade(unit.m_ZVM_UNIT_GRADE);
        m_objAwakenFX?.SetActive(unit.m_bAwaken);
        m_lbName.Text = unit.GetUnitName();
        m_lbSubName?.Text = unit.m_bAwaken ? unit.GetUnitTitle() : "";
        m_imgClass.Sprite = ZVCResourceUtility.GetOrLoadUnitRoleIcon(unit, bSmall: true);
        m_lbClass.Text = ZVCUtilString.GetRoleText(unit);
        // Looked up at activation, so a unit gained while the plate is up changes the mark at the
        // next activation.
        m_objNotHave?.SetActive(!ZVCShopManager.IsHaveUnit(ZVM_REWARD_TYPE.RT_UNIT, unit.m_UnitID));

        // The view is given a dummy at its maximum, so the player can look at a unit that he does
        // not own.
        ZVCUtil.SetBindFunction(
            m_btnDetail,
            () =>
                ZVCUICollectionUnitInfo.CheckInstanceAndOpen(
                    ZVCUtil.MakeDummyUnit(unit.m_UnitID, bSetMaximum: true),
                    upsideMenuMode: ZVCUIUpsideMenu.eMode.BackButtonOnly
                )
        );
    }
}
