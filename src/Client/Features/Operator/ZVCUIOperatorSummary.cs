namespace Veltrane.Client;

/// <summary>Who an operator is and how far they have come.</summary>
public sealed class ZVCUIOperatorSummary : Component
{
    public Label m_ZVM_UI_UNIT_INFO_DESC_SUMMARY_TITLE = null!;
    public Label m_ZVM_UI_UNIT_INFO_DESC_SUMMARY_NAME = null!;
    public Image m_Rarity_icon = null!;
    public Image? m_ZVM_UI_UNIT_INFO_DESC_SUMMARY_LEVEL_GAUGE;
    public Label? m_ZVM_UI_UNIT_INFO_DESC_SUMMARY_EXP;
    public Label m_ZVM_UI_UNIT_INFO_DESC_SUMMARY_LEVEL_TEXT = null!;
    public Label m_ZVM_UI_UNIT_INFO_DESC_SUMMARY_LEVEL_MAX_TEXT = null!;

    public void SetData(ZVMOperator? opeatorData)
    {
        if (opeatorData is null || ZVMUnitTempletBase.Find(opeatorData.id) is not { m_ZVM_UNIT_TYPE: ZVM_UNIT_TYPE.NUT_OPERATOR } kind)
        {
            return;
        }

        var isGrown = ZVCOperatorUtil.IsMaximumLevel(opeatorData.level);
        m_ZVM_UI_UNIT_INFO_DESC_SUMMARY_TITLE.Text = kind.GetUnitTitle();
        m_ZVM_UI_UNIT_INFO_DESC_SUMMARY_NAME.Text = kind.GetUnitName();
        m_Rarity_icon.Sprite = ZVCUtil.GetSpriteUnitGrade(kind.m_ZVM_UNIT_GRADE);
        m_ZVM_UI_UNIT_INFO_DESC_SUMMARY_LEVEL_TEXT.Text = ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", opeatorData.level);
        m_ZVM_UI_UNIT_INFO_DESC_SUMMARY_LEVEL_MAX_TEXT.Text = $"/{ZVMCommonConst.OperatorConstTemplet.unitMaximumLevel}";
        m_ZVM_UI_UNIT_INFO_DESC_SUMMARY_LEVEL_GAUGE?.FillAmount = isGrown ? 1 : ZVCExpManager.GetOperatorNextLevelExpProgress(opeatorData);
        m_ZVM_UI_UNIT_INFO_DESC_SUMMARY_EXP?.Text =
            $"{(isGrown ? 0 : opeatorData.exp):N0}/{ZVCOperatorUtil.GetRequiredExp(opeatorData):N0}";
        ShowLevelExpGauge(true);
    }

    public void ShowLevelExpGauge(bool bShow)
    {
        m_ZVM_UI_UNIT_INFO_DESC_SUMMARY_LEVEL_GAUGE?.Object.Parent?.SetActive(bShow);
        ZVCUtil.SetGameobjectActive(m_ZVM_UI_UNIT_INFO_DESC_SUMMARY_EXP, bShow);
    }
}
