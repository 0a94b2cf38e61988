namespace Veltrane.Client;

// The light of the place is that of the grade.
public sealed partial class ZVCUIModuleSubUIMerge
{
    const string CLICK_TAB = "CLICK_TAB";

    /// <summary>By the place of the tab: what is lit, and what lies around it. The last is for all further tabs.</summary>
    static readonly (Color Common, Color Other)[] Lights =
    [
        (Of("#AAB5BC"), Of("#718787")),
        (Of("#09a9ff"), Of("#1D89D4")),
        (Of("#b409ff"), Of("#B74A9B")),
        (Of("#FFBA44"), Of("#FF6631")),
        (Of("#FFBA44"), Of("#FF6631")),
        (Of("#AAB5BC"), Of("#718787")),
    ];

    public Animator? m_BackAni;
    public List<Image> m_lstCommonImg = [];
    public List<Image> m_lstOtherImg = [];
    public SceneObject? m_objAwakeFX;

    /// <summary>Pictures that bear the name of one of these keep the opacity 0.39 or 0.47.</summary>
    public Image? m_imgAlpha037;
    public Image? m_imgAlpha047;
    public float m_fBlendDelayTime = 0.4f;

    static Color Of(string code) => Color.TryParse(code, out var color) ? color : Color.White;

    void UpdateBackFX()
    {
        m_BackAni?.SetTrigger(CLICK_TAB);
        var place = m_dicRecipeGroup.IndexOf(m_iCurTargetGradeGroupID);
        ZVCUtil.SetGameobjectActive(m_objAwakeFX, place == 4);
        var (common, other) = place < 0 ? (Color.White, Color.White) : Lights[Math.Min(place, Lights.Length - 1)];
        m_lstCommonImg.ForEach(image => Tint(image, common));
        m_lstOtherImg.ForEach(image => Tint(image, other));
    }

    void Tint(Image image, Color color)
    {
        var alpha =
            image.Name == m_imgAlpha037?.Name ? 0.39f
            : image.Name == m_imgAlpha047?.Name ? 0.47f
            : color.A;
        image.TweenColorBlended(color.WithAlpha(alpha), m_fBlendDelayTime);
    }
}
