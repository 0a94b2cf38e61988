namespace Veltrane.Client;

/// <summary>Marks or buttons for what a skin brings besides its look.</summary>
public sealed class SkinExtras : Component
{
    public SceneObject m_objVoice = null!;
    public SceneObject m_objSkillCutin = null!;
    public SceneObject m_objEffect = null!;
    public SceneObject m_objStory = null!;
    public Image? m_imgSkillCutIn;

    /// <param name="skin">Null for a unit's own look.</param>
    public void SetData(ZVMSkinTemplet? skin)
    {
        m_objVoice.SetActive(skin?.ChangesVoice() == true);
        m_objSkillCutin.SetActive(skin?.ChangesHyperCutin() == true);
        m_objEffect.SetActive(skin?.m_bEffect == true);
        m_objStory.SetActive(skin?.m_CutscenePurchase.Length > 0);
        m_imgSkillCutIn?.Color = skin?.m_SkinSkillCutIn == SKIN_CUTIN.CUTIN_PRIVATE ? Palette.Accent : Palette.Text;
    }
}
