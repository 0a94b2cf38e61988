/*
 * Puts one record on the screen: texts, stars, grade colours, tag, share button and the two
 * figures of the same unit. Fill runs once for each record that ShowNext takes from the queue, and
 * relies on m_Type and m_CurrentUnitResultData being set by then, since TagOf and ShowShareButton
 * read them rather than take them as arguments. It leaves two things behind for the moment the
 * light comes on, the greeting animation and the active state of the SSR effect, which
 * ActiveSFXStar reads later. CloseIllusts gives both figures back, before new ones are opened as
 * well as when the screen goes.
 */
using DescType = Veltrane.Client.ZVCDescTemplet.ZVC_DESC_TEMPLET_TYPE;

namespace Veltrane.Client;

public sealed partial class ZVCUIGameResultGetUnit
{
    /// <summary>
    /// Level 3 still counts as a limit break, level 4 and above as a transcendence.
    /// </summary>
    const int FirstTranscendence = 4;

    readonly Silhouette m_Silhouette = new();
    ZVCASUIUnitIllust? m_ZVCASUISpineIllust;

    /// <summary>The animation that the figure plays when the light comes on.</summary>
    ZVCASUIUnitIllust.eAnimation m_eGreeting;

    public SceneObject m_SFX_STAR = null!;
    public SceneObject m_SFX_STAR_SSR = null!;
    public SceneObject m_objGameOpenAwakenFX = null!;
    public SceneObject m_objRankAwaken = null!;

    /// <summary>All that takes the colour of the grade.</summary>
    public List<Image> m_lstUnitGradeFX = null!;
    public Image m_imgUnitRank = null!;

    /// <summary>The stars of the intro, and those beside the name.</summary>
    public List<SceneObject> m_lstUnitGradeStar = null!;
    public List<SceneObject> m_lstStar = null!;
    public Label m_lbTitle = null!;
    public Label m_lbName = null!;
    public Label m_lbNameShadow = null!;
    public Label m_lbDailoogue = null!;
    public Image m_imgStyle = null!;
    public Label m_lbStyle = null!;
    public SceneObject m_objClass = null!;
    public Image m_imgClass = null!;
    public Label m_lbClass = null!;

    /// <summary>In the order of <see cref="eUnitTagType"/>, from GetUnit on.</summary>
    public List<SceneObject> m_lstTag = null!;
    public SceneObject m_rtSPINEAREA = null!;
    public SceneObject m_rtSPINEAREA_SHIP = null!;
    public SceneObject m_trRootSpineIllust = null!;
    public SceneObject m_trRootSpineShip = null!;

    /// <summary>
    /// The order is bound to m_lstTag, which is matched by number: a new value needs its object at
    /// the same place in that list.
    /// </summary>
    public enum eUnitTagType
    {
        None,
        GetUnit,
        NewUnit,
        LimitBreak,
        Transcendence,
        GetSkin,
        ShipUpgrade,
        NewShip,
    }

    static void PaintStars(List<SceneObject> stars, GetUnitResultData record)
    {
        // Operators arrive here with -1 for both counts.
        ZVCUtil.SetStarRank(stars, record.limitBreakStarCount, record.StarMaxCount);
        stars.ForEach(star => star.GetComponent<ZVCUIComResultStar>()?.SetTranscendence(record.bFullTranscendence));
    }

    void Fill(GetUnitResultData record, ZVMUnitTempletBase unit)
    {
        // A skin's own title wins; where the skin is unknown or has no title, the title of its
        // wearer stands in.
        m_lbTitle.Text = (record.m_bSkin ? ZVMSkinManager.GetSkinTemplet(record.m_SkinID)?.GetTitle() : null) ?? unit.GetUnitTitle();
        m_lbName.Text = unit.GetUnitName();
        m_lbNameShadow.Text = m_lbName.Text.ToUpperInvariant();
        PaintStars(m_lstUnitGradeStar, record);
        PaintStars(m_lstStar, record);
        ShowGrade(unit);
        ShowSummary(unit);
        ShowShareButton(unit);
        var tag = TagOf(record, unit);
        foreach (var (index, mark) in m_lstTag.Index())
        {
            // The list has no object for None, so its indices lie one below the enum: GetUnit is 1
            // and lights index 0, NewShip is 7 and lights index 6. None is 0 and lights nothing.
            mark.SetActive(index + 1 == (int)tag);
        }

        var line = ZVCDescMgr
            .GetDescTemplet(record.m_UnitID, record.m_SkinID)
            ?[m_Type == Type.LimitBreak ? DescType.NDTT_SUPER : DescType.NDTT_GET_UNIT];
        m_lbDailoogue.Text = line?.GetDesc() ?? "";
        // Without a line the whole parent goes, not just the text in it.
        m_lbDailoogue.Object.Parent!.SetActive(m_lbDailoogue.Text.Length > 0);
        // A missing line or a name that the enum does not know falls back to UNIT_TOUCH. Whether
        // the figure has the animation is checked only when it is to be played.
        m_eGreeting = Enum.TryParse(line?.m_Ani, out ZVCASUIUnitIllust.eAnimation named) ? named : ZVCASUIUnitIllust.eAnimation.UNIT_TOUCH;
        m_Growth.Show(m_Type, record);

        // Must come before the opening below, which overwrites the field: the lit figure of the
        // previous record could no longer be closed after that.
        CloseIllusts();
        var isShip = unit.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_SHIP;
        m_Silhouette.Open(unit, record.m_SkinID, isShip ? m_rtSPINEAREA_SHIP : m_rtSPINEAREA);
        m_ZVCASUISpineIllust = Silhouette.OpenFigure(unit, record.m_SkinID, isShip ? m_trRootSpineShip : m_trRootSpineIllust, Color.White);
    }

    void ShowGrade(ZVMUnitTempletBase unit)
    {
        var color = Palette.OfGrade((int)unit.m_ZVM_UNIT_GRADE);
        // Only the hue changes. Each image keeps its own alpha, so a glow at 0.3 stays at 0.3 in
        // any grade.
        m_lstUnitGradeFX.ForEach(light => light.Color = color with { A = light.Color.A });
        m_imgUnitRank.Sprite = ZVCUtil.GetSpriteUnitGrade(unit.m_ZVM_UNIT_GRADE);
        // Stays hidden until the animation reaches ON, where ActiveSFXStar shows it again.
        m_SFX_STAR.Hide();
        m_SFX_STAR_SSR.SetActive(unit.m_ZVM_UNIT_GRADE == ZVM_UNIT_GRADE.NUG_SSR);
        m_objRankAwaken.SetActive(unit.m_bAwaken);
        m_objGameOpenAwakenFX.SetActive(unit.m_bAwaken);
    }

    void ShowSummary(ZVMUnitTempletBase unit)
    {
        SetImageSprite(m_imgStyle, ZVCResourceUtility.GetOrLoadUnitStyleIcon(unit.m_ZVM_UNIT_STYLE_TYPE), bDisableIfSpriteNull: true);
        m_lbStyle.Text =
            unit.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_OPERATOR
                ? ZVCStringTable.GetString("SI_DP_UNIT_STYLE_NAME_NUST_OPERATOR")
                : ZVCUtilString.GetUnitStyleMarkString(unit);
        // Only normal units have a class. Ships and operators skip the icon and text below, which
        // keep their former content out of sight.
        m_objClass.SetActive(unit.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_NORMAL);
        if (m_objClass.ActiveSelf)
        {
            SetImageSprite(m_imgClass, ZVCResourceUtility.GetOrLoadUnitRoleIcon(unit, bSmall: true), bDisableIfSpriteNull: true);
            m_lbClass.Text = ZVCUtilString.GetRoleText(unit);
        }
    }

    /// <summary>
    /// The order of the arms decides. A skin comes first whatever the type, and a growth screen
    /// names the growth even if the unit is also new. The flag that hides the mark matters only in
    /// the last arm, for units not recorded as new.
    /// </summary>
    eUnitTagType TagOf(GetUnitResultData record, ZVMUnitTempletBase unit) =>
        m_Type switch
        {
            _ when record.m_bSkin => eUnitTagType.GetSkin,
            Type.Ship => eUnitTagType.ShipUpgrade,
            Type.LimitBreak => record.m_LimitBreakLevel < FirstTranscendence ? eUnitTagType.LimitBreak : eUnitTagType.Transcendence,
            _ when HaveFirstGetUnit(record.m_UnitID) => unit.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_SHIP
                ? eUnitTagType.NewShip
                : eUnitTagType.NewUnit,
            _ => m_bForceHideGetUnitMark ? eUnitTagType.None : eUnitTagType.GetUnit,
        };

    /// <summary>
    /// Can be called repeatedly, since both fields are null afterwards; Fill, CloseInternal and
    /// OnDestroyed all rely on that.
    /// </summary>
    void CloseIllusts()
    {
        m_Silhouette.Close();
        ZVCResourceUtility.CloseSpineIllust(m_ZVCASUISpineIllust);
        m_ZVCASUISpineIllust = null;
    }
}
