/*
 * Fills whichever labels, icons and marks the layout has with the facts of one ship; absent ones
 * are skipped. SetShipData is the way in: it resets the deck part, then ShowKind writes class,
 * name and grade, ShowSkills the icons and the passive's text, and the rest follows from the ship
 * itself. The kind and the ship are separate arguments, and either may be null. SetDeckNumber and
 * HideDeckNumber change the deck part alone.
 */
namespace Veltrane.Client;

/// <summary>A ship in a few lines: class, name, grade, level, skills and its deck. A layout has whichever of them it needs.</summary>
public sealed class ZVCUIShipInfoSummary : Component
{
    /// <summary>Its parent holds all that tells of the deck.</summary>
    public SceneObject? m_objNoDeckRoot;
    public Label? m_lbDeckNumber;
    public Image? m_imgShipType;
    public Image? m_imgShipTypeSmall;
    public Label? m_lbShipType;
    public Label? m_lbName;
    public Image? m_imgGrade;

    /// <summary>By grade.</summary>
    public List<SceneObject> m_lstGrade = [];
    public ZVCUIComStarRank? m_StarRank;
    public Label? m_lbLevel;
    public Label? m_lbMaxLevel;
    public List<Image> m_imgSkillIcon = [];
    public SceneObject? m_objPassive;
    public Label? m_lbPassive;
    public SceneObject? m_objBan;
    public Label? m_lbBanLevel;

    /// <summary>The ship's skills, the passive ones first.</summary>
    public static IEnumerable<ZVMShipSkillTemplet> SkillsOf(ZVMUnitTempletBase? kind) =>
        SkillsInOrder(kind).OrderBy(static skill => skill.m_ZVM_SKILL_TYPE != ZVM_SKILL_TYPE.NST_PASSIVE);

    /// <summary>
    /// The order matters: the shorter overload puts the deck part back to "no deck", and
    /// SetDeckNumber then sets it by the index.
    /// </summary>
    public void SetShipData(ZVMUnitData? ship, ZVMUnitTempletBase? kind, ZVMDeckIndex deckIndex, bool bInDeck = false)
    {
        SetShipData(ship, kind, bInDeck);
        SetDeckNumber(deckIndex);
    }

    public void SetShipData(ZVMUnitData? ship, ZVMUnitTempletBase? kind, bool bInDeck = false)
    {
        // The parent is not touched here, so a deck part hidden by HideDeckNumber stays hidden
        // until SetDeckNumber shows the parent again.
        m_objNoDeckRoot?.Show();
        m_lbDeckNumber?.Object.Hide();
        ShowKind(kind, bInDeck);
        ShowSkills(kind);
        // A draft has bans of its own; the week's count in friendly matches only.
        var isFriendlyMatch =
            ZVCScenManager.GetScenManager()?.GetNowScenID()
            is ZVM_SCEN_ID.NSI_GAUNTLET_PRIVATE_READY
                or ZVM_SCEN_ID.NSI_GAUNTLET_PRIVATE_ROOM_DECK_SELECT;
        var showsBans = isFriendlyMatch && ZVCUtil.CheckPossibleShowBan(ZVCUIDeckViewer.DeckViewerMode.PrivatePvPReady);
        BanMark.Show(BanMark.Of(kind, showsBans, showsBoosts: false), m_objBan, m_lbBanLevel);
        var level = ship is null ? "" : ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", ship.m_UnitLevel);
        m_lbLevel?.Text = level;
        // Writes the same text once more, with the colour for a transcended unit. The plain write
        // before it serves a label without this component.
        m_lbLevel?.GetComponent<ZVCUIComTextUnitLevel>()?.SetText(level, ship);
        m_lbMaxLevel?.Text = ship is null ? "" : $"/ {ZVCExpManager.GetUnitMaxLevel(ship)}";
        m_StarRank?.SetStarRank(ship);
    }

    public void SetDeckNumber(ZVMDeckIndex deckIndex)
    {
        // Only a deck of the normal type counts; an index of another type shows the "no deck"
        // mark.
        var isInDeck = deckIndex.m_eDeckType == ZVM_DECK_TYPE.NDT_NORMAL;
        m_objNoDeckRoot?.Parent?.Show();
        m_objNoDeckRoot?.SetActive(!isInDeck);
        m_lbDeckNumber?.Object.SetActive(isInDeck);
        m_lbDeckNumber?.Text = ZVCUtilString.GetDeckNumberString(deckIndex);
    }

    public void HideDeckNumber() => m_objNoDeckRoot?.Parent?.Hide();

    public void SetGrade(ZVM_UNIT_GRADE grade)
    {
        // The grade's number is the place in the list, so the marks must stand in the order of the
        // enum. A grade beyond the end of the list switches them all off.
        foreach (var (i, mark) in m_lstGrade.Index())
        {
            mark.SetActive(i == (int)grade);
        }

        ZVCUtil.SetImageSprite(m_imgGrade, m_imgGrade is null ? null : ZVCUtil.GetSpriteUnitGrade(grade), bDisableIfSpriteNull: true);
    }

    /// <summary>
    /// Goes by the kind's own index. Without a kind the range is empty, so the lookup never sees
    /// null, and an index without a templet is dropped, which moves later skills forward.
    /// </summary>
    static IEnumerable<ZVMShipSkillTemplet> SkillsInOrder(ZVMUnitTempletBase? kind) =>
        Enumerable
            .Range(0, kind?.GetSkillCount() ?? 0)
            .Select(index => ZVMShipSkillManager.GetShipSkillTempletByIndex(kind!, index))
            .OfType<ZVMShipSkillTemplet>();

    void ShowKind(ZVMUnitTempletBase? kind, bool bInDeck)
    {
        var style = kind?.m_ZVM_UNIT_STYLE_TYPE;
        ZVCUtil.SetImageSprite(m_imgShipType, style is { } large ? ZVCResourceUtility.GetOrLoadUnitStyleIcon(large) : null, true);
        // In a deck the small icon is left out, and further down the class name keeps its colour
        // instead of taking that of the grade.
        var small = style is { } known && !bInDeck ? ZVCResourceUtility.GetOrLoadUnitStyleIcon(known, bSmall: true) : null;
        ZVCUtil.SetImageSprite(m_imgShipTypeSmall, small, bDisableIfSpriteNull: true);
        m_lbShipType?.Text = style is { } named ? ZVCUtilString.GetUnitStyleName(named) : "";
        m_lbName?.Text = kind?.GetUnitName() ?? ZVCStringTable.GetString("SI_DP_UNKNOWN");
        if (kind is null)
        {
            return;
        }

        SetGrade(kind.m_ZVM_UNIT_GRADE);
        if (!bInDeck)
        {
            m_lbShipType?.Color = Palette.OfGrade((int)kind.m_ZVM_UNIT_GRADE);
        }
    }

    void ShowSkills(ZVMUnitTempletBase? kind)
    {
        m_objPassive?.SetActive(kind is not null);
        // Takes the first skill by index, not the first of the sorted list, and falls back to a
        // fixed text if there is no skill or no description.
        m_lbPassive?.Text = kind is null
            ? ""
            : SkillsInOrder(kind).FirstOrDefault()?.GetBuildDesc() ?? ZVCStringTable.GetString("SI_MENU_EXCEPTION_SHIP_PASSIVE_EMPTY");
        var skills = SkillsOf(kind).ToList();
        // Icons beyond the last skill are switched off, and skills beyond the last icon are not
        // shown: with two skills and three icons, the third goes dark.
        foreach (var (i, icon) in m_imgSkillIcon.Index())
        {
            ZVCUtil.SetImageSprite(icon, i < skills.Count ? ZVCUtil.GetSkillIconSprite(skills[i]) : null, bDisableIfSpriteNull: true);
        }
    }
}
