namespace Veltrane.Client;

/// <summary>A line of the table of odds.</summary>
public sealed class ZVCUIContractPopupRateSlot : Component
{
    public Image m_imgRank = null!;
    public Image m_imgFace = null!;
    public Label m_lbName = null!;
    public Label m_lbType = null!;
    public Label m_lbClass = null!;
    public Label m_lbPercent = null!;
    public SceneObject m_objNoGet = null!;
    public SceneObject m_objFeatured = null!;
    public SceneObject m_objRatioUp = null!;

    public void SetData(ContractUnitSlotData? unitData)
    {
        Object.SetActive(unitData is not null);
        if (unitData is not { Unit: var unit })
        {
            return;
        }

        var isOperator = unit.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_OPERATOR;
        m_imgRank.Sprite = ZVCUtil.GetSpriteUnitGrade(unit.m_ZVM_UNIT_GRADE);
        m_imgFace.Sprite = ZVCResourceUtility.GetOrLoadMinimapFaceIcon(unit);
        m_lbName.Text = isOperator || unit.m_bAwaken ? $"[{unit.GetUnitTitle()}] {unit.GetUnitName()}" : unit.GetUnitName();
        m_lbType.Text = isOperator ? "" : ZVCUtilString.GetUnitStyleName(unit.m_ZVM_UNIT_STYLE_TYPE);
        m_lbClass.Text = isOperator ? ZVCStringTable.GetString("SI_PF_OPERATOR_CONTRACT_STYLE") : ZVCUtilString.GetRoleText(unit);
        m_lbPercent.Text = $"{unitData.Percent:N3}%";
        m_objFeatured.SetActive(unitData.Pickup);
        m_objRatioUp.SetActive(unitData is { RatioUp: true, Pickup: false });
        m_objNoGet.SetActive(ZVCScenManager.CurrentUserData()?.m_ArmyData.IsCollectedUnit(unit.m_UnitID) == false);
    }
}
