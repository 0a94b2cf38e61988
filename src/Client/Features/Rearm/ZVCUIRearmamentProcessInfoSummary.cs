namespace Veltrane.Client;

/// <summary>A rearmed form's story or its skills, marked in the colour of its recipe. The layout decides which of the two it has.</summary>
public sealed class ZVCUIRearmamentProcessInfoSummary : Component
{
    const string m_defaultColor = "#26216F";

    public Label m_lbRearmUnitName = null!;
    public Label? m_lbRearmUnitDesc;
    public Image? m_imgRearmUnitFaceCard;
    public ZVCUIUnitInfoSkillPanel? m_Skills;
    public List<Image> m_lstPointColor = [];

    public void SetData(int unitID)
    {
        if (ZVMUnitTempletBase.Find(unitID) is not { } form)
        {
            return;
        }

        m_lbRearmUnitName.Text = form.GetUnitTitle();
        m_lbRearmUnitDesc?.Text = form.GetUnitDesc();
        m_imgRearmUnitFaceCard?.Sprite = ZVCResourceUtility.GetorLoadUnitSprite(ZVCResourceUtility.eUnitResourceType.FACE_CARD, form);
        m_Skills?.Init();
        m_Skills?.SetOpenPopupWhenSelected();
        m_Skills?.SetData(ZVCUIRearmamentProcess.MakeForm(unitID));
        var color = ZVCUtil.GetColor(
            ZVMTempletContainer<ZVMUnitRearmamentTemplet>.Find(unitID)?.Color is { Length: > 0 } own ? own : m_defaultColor
        );
        m_lstPointColor.ForEach(mark => mark.Color = color with { A = mark.Color.A });
    }
}
