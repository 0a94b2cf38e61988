/*
 * Drives a state button together with an image and a label that share one tint. Init must come
 * first, as it hands over the click action and the backgrounds that later state changes switch.
 */
namespace Veltrane.Client;

/// <summary>A button in two colours, one for on and one for off.</summary>
public sealed class ZVCSimpleButton : Component
{
    public ZVCUIComStateButton m_button = null!;
    public SceneObject? m_objBtnBGNormal;
    public SceneObject? m_objBtnBGSelected;
    public SceneObject? m_objBtnBGLocked;
    public Image? m_img;
    public Label? m_txt;
    public Color m_colOff = Color.White;
    public Color m_colOn = Color.White;

    public void Init(Action OnTouch)
    {
        ZVCUtil.SetBindFunction(m_button, OnTouch);
        m_button.m_ButtonBG_Normal = m_objBtnBGNormal;
        m_button.m_ButtonBG_Selected = m_objBtnBGSelected;
        m_button.m_ButtonBG_Locked = m_objBtnBGLocked;
    }

    public void On() => Show(true, m_colOn);

    public void Off() => Show(false, m_colOff);

    /// <summary>
    /// The tint is set even when Select refuses, as it does for a locked button or an unchanged
    /// selection.
    /// </summary>
    void Show(bool selected, Color color)
    {
        ZVCUtil.SetImageColor(m_img, color);
        ZVCUtil.SetLabelTextColor(m_txt, color);
        m_button.Select(selected);
    }
}
