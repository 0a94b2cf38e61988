namespace Veltrane.Client;

/// <summary>Introduces one operator on a recruitment banner. It fills itself, and hides where its layout names no operator.</summary>
public sealed class ZVCUIComContractInfoOpr : Component
{
    public string m_OperatorStrID = "";
    public Image m_imgGrade = null!;
    public Label m_lbName = null!;
    public ZVCUIComStateButton? m_btnDetail;
    public ZVCUIOperatorSkill? m_Skill;
    public ZVCUIOperatorTacticalSkillCombo? m_Combo;
    public SceneObject m_objNotHave = null!;

    public void SetData()
    {
        var templet = ZVMUnitManager.GetUnitTempletBase(m_OperatorStrID);
        if (templet is not { m_ZVM_UNIT_TYPE: ZVM_UNIT_TYPE.NUT_OPERATOR } || ZVCOperatorUtil.GetMainSkill(templet.m_UnitID) is null)
        {
            Object.Hide();
            return;
        }

        m_imgGrade.Sprite = ZVCUtil.GetSpriteUnitGrade(templet.m_ZVM_UNIT_GRADE);
        m_lbName.Text = templet.GetUnitName();
        m_Skill?.SetDataForCollection(templet.m_UnitID);
        m_Combo?.SetData(templet.m_UnitID);
        m_objNotHave.SetActive(ZVCScenManager.CurrentUserData()?.m_ArmyData.GetOperatorCountByID(templet.m_UnitID) is null or 0);
    }

    protected override void OnFirstFrame()
    {
        ZVCUtil.SetBindFunction(
            m_btnDetail,
            () =>
                ZVCUICollectionOperatorInfo.Instance?.Open(
                    ZVCOperatorUtil.GetDummyOperator(ZVMUnitManager.GetUnitTempletBase(m_OperatorStrID), bSetMaximum: true),
                    upsideMenuMode: ZVCUIUpsideMenu.eMode.BackButtonOnly
                )
        );
        SetData();
    }
}
