namespace Veltrane.Client;

/// <summary>An artifact that an arena holds, won or not.</summary>
public sealed class ZVCPopupGuildCoopArtifactListSlot : Component
{
    public Label m_lbOrderNum = null!;
    public Image m_imgGradeBG = null!;
    public SceneObject m_objGradeGlow = null!;
    public ZVCUISlot m_slot = null!;
    public Label m_lbName = null!;
    public Label m_lbDesc = null!;
    public SceneObject m_objClear = null!;
    public SceneObject m_objCurrent = null!;

    public void Init()
    {
        m_slot.Init();
        m_slot.SetUseBigImg(true);
    }

    public void SetData(GuildDungeonArtifactTemplet templet, bool isWon, bool isNext)
    {
        m_lbOrderNum.Text = $"{templet.artifactOrder}";
        m_imgGradeBG.Sprite = ZVCUtil.GetGuildArtifactBgProbImage(templet.bgProbImage);
        m_objGradeGlow.SetActive(templet.bgProbImage == GuildDungeonArtifactTemplet.ArtifactProbType.HIGH);
        m_slot.SetData(ZVCUISlot.SlotData.MakeGuildArtifactData(templet.artifactId, 1));
        m_slot.ResetOnClick();
        (m_lbName.Text, m_lbDesc.Text) = (templet.GetName(), templet.GetDescFull());
        m_objClear.SetActive(isWon);
        m_objCurrent.SetActive(isNext);
    }
}
