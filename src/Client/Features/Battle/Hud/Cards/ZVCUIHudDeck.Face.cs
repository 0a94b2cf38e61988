using static Veltrane.Client.ZVCResourceUtility;
using static Veltrane.Model.ZVM_UNIT_GRADE;

namespace Veltrane.Client;

// What the card shows.
public sealed partial class ZVCUIHudDeck
{
    public const string SpriteBundle = "AB_UI_ZVM_UI_HUD_GAME_HUD_DECK_SPRITE";
    const string EmptyFrame = "FACE_DECK_BG_EMPTY";

    static readonly Color Dimmed = new(0.5f, 0.5f, 0.5f);
    static readonly Dictionary<ZVM_UNIT_GRADE, string> Frames = new()
    {
        [NUG_N] = "FACE_DECK_BG_N",
        [NUG_R] = "FACE_DECK_BG_R",
        [NUG_SR] = "FACE_DECK_BG_SR",
        [NUG_SSR] = "FACE_DECK_BG_SSR",
    };

    ZVMUnitTemplet? m_UnitTemplet;
    Sprite? portrait;
    Sprite? greyPortrait;

    /// <summary>Set for a cost that is not the unit's usual one.</summary>
    Color? costColor;
    bool isReady;

    public Image m_imgFrame = null!;

    /// <summary>All that an empty card lacks.</summary>
    public SceneObject m_objUnit = null!;
    public Image m_imgPortrait = null!;

    /// <summary>The shade that gives way as the supply nears the cost.</summary>
    public Image m_imgWait = null!;
    public Image m_imgCost = null!;
    public Label m_lbCost = null!;
    public Label m_lbName = null!;
    public ZVCUIComTextUnitLevel m_Level = null!;
    public Image m_imgRole = null!;
    public Image m_imgAttackType = null!;
    public SceneObject m_objOnField = null!;
    public SceneObject m_objAuto = null!;
    public SceneObject m_objAssist = null!;
    public SceneObject m_objCombo = null!;
    public ZVCUIMainSkillCool m_SkillCool = null!;
    public Animator m_Awaken = null!;

    public static void PreloadFrames()
    {
        foreach (var frame in Frames.Values.Append(EmptyFrame))
        {
            LoadAssetResourceTemp<Sprite>(SpriteBundle, frame);
        }
    }

    public bool CanRespawn() => isReady;

    /// <summary>For a tutorial to point at.</summary>
    public SceneObject GetRectATKMark() => m_imgAttackType.Object;

    /// <param name="fTime">Seconds in which the card slides in; 0: it is there at once.</param>
    public void SetDeckSprite(ZVMUnitData? unitData, bool bLeader, bool bAssist, bool bAutoRespawn, float fTime)
    {
        if (unitData is null || ZVMUnitManager.GetUnitTemplet(unitData.m_UnitID) is not { m_UnitTempletBase: { } person } templet)
        {
            Init();
            return;
        }

        (m_UnitData, m_UnitTemplet) = (unitData, templet);
        m_objUnit.Show();
        ShowAutoMark(bAutoRespawn);
        m_objAssist.SetActive(bAssist);
        portrait = GetorLoadUnitSprite(eUnitResourceType.INVEN_ICON, unitData);
        greyPortrait = GetorLoadUnitSprite(eUnitResourceType.INVEN_ICON_GRAY, unitData) ?? portrait;
        m_imgFrame.Sprite = GetOrLoadAssetResource<Sprite>(SpriteBundle, Frames.GetValueOrDefault(person.m_ZVM_UNIT_GRADE, EmptyFrame));
        costColor =
            m_ZVCGameHud?.IsBanUnit(unitData.m_UnitID) == true ? Palette.Harm
            : m_ZVCGameHud?.IsUpUnit(unitData.m_UnitID) == true ? Palette.Info
            : bLeader ? Palette.Good
            : null;
        m_lbCost.ShowNumber(CostOf(bLeader));
        m_lbName.Text = person.GetUnitName();
        SetDeckUnitLevel(unitData, 0);
        m_imgRole.Sprite = GetOrLoadUnitRoleIcon(person, bSmall: true);
        m_imgAttackType.Sprite = GetOrLoadUnitAttackTypeIcon(person, bSmall: true);
        m_SkillCool.SetUnitTemplet(templet, unitData);
        m_objOnField.Hide();
        m_objCombo.Hide();
        ShowReady(false);
        UpdateAwakenAni();
        if (fTime > 0)
        {
            m_TrackScale.SetNowValue(0);
            m_TrackScale.SetTracking(1, fTime, TRACKING_DATA_TYPE.TDT_SLOWER);
        }
    }

    /// <param name="bCanRespawn">Nothing of the unit is on the field.</param>
    /// <param name="fSkillCoolRate">The share of the cool-down that is left.</param>
    /// <param name="cZVMTacticalComboGoal">What the operator's combo needs next.</param>
    public void SetDeckData(
        float fRespawnCostNow,
        bool bCanRespawn,
        bool bLeader,
        float fSkillCoolRate,
        float fHyperSkillCoolRate,
        ZVMTacticalCombo? cZVMTacticalComboGoal
    )
    {
        if (m_UnitTemplet is null)
        {
            return;
        }

        m_bCanRespawn = bCanRespawn;
        var cost = CostOf(bLeader);
        var fill = cost > 0 ? Math.Clamp(fRespawnCostNow / cost, 0, 1) : 1;
        m_imgWait.FillAmount = 1 - fill;
        if (isReady != (fill >= 1 && bCanRespawn))
        {
            ShowReady(!isReady);
        }

        m_objOnField.SetActive(!bCanRespawn);
        m_btnRetreat.Object.SetActive(m_objSelected.ActiveSelf && CanRetreat);
        if (bCanRespawn && m_bRetreatReady)
        {
            UseCompleteDeck(bReturnDeckActive: true);
        }

        m_SkillCool.SetUnitData(fSkillCoolRate, fHyperSkillCoolRate);
        m_objCombo.SetActive(cZVMTacticalComboGoal?.CheckCond(m_UnitTemplet.m_UnitTempletBase, cost) == true);
    }

    /// <param name="buffUnitLevel">What buffs add.</param>
    public void SetDeckUnitLevel(ZVMUnitData? unitData, int buffUnitLevel) =>
        m_Level.SetLevel(m_UnitData, buffUnitLevel, ZVCUtilString.GET_STRING_LEVEL_ONE_PARAM);

    public void ShowAutoMark(bool isShown) => m_objAuto.SetActive(isShown);

    public void UpdateAwakenAni() => ZVCUtil.SetAwakenFX(m_Awaken, m_UnitTemplet?.m_UnitTempletBase);

    int CostOf(bool isLeader) => m_ZVCGameHud?.GetRespawnCost(m_UnitTemplet?.m_StatTemplet, isLeader) ?? 0;

    void ShowEmpty()
    {
        isReady = false;
        m_objUnit.Hide();
        m_imgFrame.Sprite = GetOrLoadAssetResource<Sprite>(SpriteBundle, EmptyFrame);
        m_imgFrame.Color = Color.White;
    }

    void ShowReady(bool ready)
    {
        isReady = ready;
        m_imgPortrait.Sprite = ready ? portrait : greyPortrait;
        m_imgFrame.Color = ready ? Color.White : Dimmed;
        var canPlay = ready && m_Index != ZVCGameHud.NextDeckIndex;
        m_imgCost.Color = canPlay ? costColor ?? Palette.Accent : Palette.Line;
        m_lbCost.Color = canPlay ? Palette.Ink : costColor ?? Palette.Text;
        if (canPlay)
        {
            PlayReady();
        }
    }
}
