/*
 * Fills one line of the odds table from a ContractUnitSlotData. The same component serves the
 * fixed lines above the list and the rows inside it; null hides the line, which is how unused
 * fixed lines are cleared.
 */
namespace Veltrane.Client;

/// <summary>A line of the table of odds.</summary>
public sealed class ZVCUIContractPopupRateSlot : Component
{
    public Image m_ZVM_UI_POPUP_CONTRACT_RATE_SLOT_RANK = null!;
    public Image m_imgFace = null!;
    public Label m_ZVM_UI_POPUP_CONTRACT_RATE_SLOT_NAME = null!;
    public Label m_ZVM_UI_POPUP_CONTRACT_RATE_SLOT_TYPE = null!;
    public Label m_ZVM_UI_POPUP_CONTRACT_RATE_SLOT_CLASS = null!;
    public Label m_ZVM_UI_POPUP_CONTRACT_RATE_SLOT_PERCENT = null!;
    public SceneObject m_objNoGet = null!;
    public SceneObject m_ZVM_UI_POPUP_CONTRACT_RATE_SLOT_FEATURED = null!;
    public SceneObject m_ZVM_UI_POPUP_CONTRACT_RATE_SLOT_PERCENTUP2 = null!;

    public void SetData(ContractUnitSlotData? unitData)
    {
        Object.SetActive(unitData is not null);
        if (unitData is not { Unit: var unit })
        {
            return;
        }

        var isOperator = unit.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_OPERATOR;
        m_ZVM_UI_POPUP_CONTRACT_RATE_SLOT_RANK.Sprite = ZVCUtil.GetSpriteUnitGrade(unit.m_ZVM_UNIT_GRADE);
        m_imgFace.Sprite = ZVCResourceUtility.GetOrLoadMinimapFaceIcon(unit);
        m_ZVM_UI_POPUP_CONTRACT_RATE_SLOT_NAME.Text =
            isOperator || unit.m_bAwaken ? $"[{unit.GetUnitTitle()}] {unit.GetUnitName()}" : unit.GetUnitName();
        m_ZVM_UI_POPUP_CONTRACT_RATE_SLOT_TYPE.Text = isOperator ? "" : ZVCUtilString.GetUnitStyleName(unit.m_ZVM_UNIT_STYLE_TYPE);
        m_ZVM_UI_POPUP_CONTRACT_RATE_SLOT_CLASS.Text = isOperator
            ? ZVCStringTable.GetString("SI_PF_OPERATOR_CONTRACT_STYLE")
            : ZVCUtilString.GetRoleText(unit);
        // Percent is a percentage already and is not multiplied again; three decimals are kept, so
        // 1.25 reads 1.250%.
        m_ZVM_UI_POPUP_CONTRACT_RATE_SLOT_PERCENT.Text = $"{unitData.Percent:N3}%";
        m_ZVM_UI_POPUP_CONTRACT_RATE_SLOT_FEATURED.SetActive(unitData.Pickup);
        // The featured mark takes precedence: a unit that is both featured and raised in rate
        // shows that one alone, and this mark is left for units that are raised without being
        // featured.
        m_ZVM_UI_POPUP_CONTRACT_RATE_SLOT_PERCENTUP2.SetActive(unitData is { RatioUp: true, Pickup: false });
        // Comparing with false covers the case of no user: the call then yields null, which is not
        // false, and the mark stays hidden.
        m_objNoGet.SetActive(ZVCScenManager.CurrentUserData()?.m_ArmyData.IsCollectedUnit(unit.m_UnitID) == false);
    }
}
