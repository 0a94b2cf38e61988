using static Veltrane.Model.ZVM_UNIT_GRADE;
using static Veltrane.Model.ZVM_UNIT_STYLE_TYPE;

namespace Veltrane.Client;

/// <summary>Who a unit is and how far it has come: the block that stands by its illustration.</summary>
public sealed class ZVCUICharInfoSummary : Component
{
    ZVMUnitData? m_UnitInfo;

    public Label? m_lbCodename;
    public Label? m_lbName;
    public ZVCUIComTextUnitLevel? m_lbLevel;
    public Label? m_lbMaxLevel;
    public Label? m_lbCost;
    public Image? m_imgExpBar;
    public Label? m_lbExp;
    public ZVCUIComStarRank? m_comStarRank;
    public Label? m_lbPowerSummary;
    public SceneObject? m_objUnitClassRoot;
    public SceneObject? m_objClassIconCounter;
    public SceneObject? m_objClassIconMechanic;
    public SceneObject? m_objClassIconSolider;
    public SceneObject? m_objClassIconETC;
    public Label? m_lbClass;
    public SceneObject? m_objTag;
    public Label? m_lbTag;
    public SceneObject? m_objRarityN;
    public SceneObject? m_objRarityR;
    public SceneObject? m_objRaritySR;
    public SceneObject? m_objRaritySSR;
    public Image? m_imgRarity;
    public SceneObject? m_objAwakenSR;
    public SceneObject? m_objAwakenSSR;
    public Image? m_imgRole;
    public Label? m_lbRole;
    public Image? m_imgMoveType;
    public Label? m_lbMoveType;
    public Image? m_imgAttackType;
    public Label? m_lbAttackType;
    public SceneObject? m_objClassStar;
    public ZVCUIComStateButton? m_ZVM_UI_UNIT_CLASS;
    public ZVCUIComStateButton? m_ZVM_UI_UNIT_BATTLE_TYPE;
    public ZVCUIComStateButton? m_ZVM_UI_UNIT_BATTLE_TYPE_ATK;
    public ZVCUIComStateButton? m_ZVM_UI_UNIT_DEFENCE_TYPE;
    public SceneObject? m_ZVM_UI_UNIT_INFO_DESC_SUMMARY_LEVEL;

    public void Init(bool bShowLevel = true)
    {
        ZVCUtil.SetBindFunction(m_ZVM_UI_UNIT_CLASS, OpenInfo);
        ZVCUtil.SetBindFunction(m_ZVM_UI_UNIT_BATTLE_TYPE, OpenInfo);
        ZVCUtil.SetBindFunction(m_ZVM_UI_UNIT_BATTLE_TYPE_ATK, OpenInfo);
        ZVCUtil.SetBindFunction(m_ZVM_UI_UNIT_DEFENCE_TYPE, OpenInfo);
        SetEnableLevelInfo(bShowLevel);
    }

    public void SetData(ZVMUnitData? unitData)
    {
        var templet = unitData is null ? null : ZVMUnitTempletBase.Find(unitData.m_UnitID);
        m_UnitInfo = unitData;
        ShowClass(templet);
        SetUnitRank(templet?.m_ZVM_UNIT_GRADE ?? NUG_COUNT, templet is { m_bAwaken: true });
        m_lbCodename?.Text = templet?.GetUnitTitle() ?? "";
        m_lbName?.Text = templet is null ? "" : templet.GetUnitName() + ZVCUtilString.GetRespawnCountText(templet.m_UnitID);
        m_lbCost?.Text = templet?.StatTemplet is { } stats ? $"{stats.GetRespawnCost(bLeader: false, null)}" : "-";
        m_comStarRank?.SetStarRank(unitData);
        ShowGrowth(unitData);
        ShowKind(templet);
        SetEnableClassStar(true);
    }

    public void SetUnitInfo(int unitID)
    {
        if (ZVMUnitTempletBase.Find(unitID) is { } templet)
        {
            ShowKind(templet);
        }
    }

    public void SetUnitRank(ZVM_UNIT_GRADE grade, bool bAwaken)
    {
        var letters = ZVCUtil.GetSpriteUnitGrade(grade);
        if (letters is null)
        {
            Log.Error("Rarity sprite not found!");
        }

        ZVCUtil.SetImageSprite(m_imgRarity, grade == NUG_COUNT ? null : letters, bDisableIfSpriteNull: true);
        m_objRarityN?.SetActive(grade == NUG_N);
        m_objRarityR?.SetActive(grade == NUG_R);
        m_objRaritySR?.SetActive(grade == NUG_SR);
        m_objRaritySSR?.SetActive(grade == NUG_SSR);
        m_objAwakenSR?.SetActive(bAwaken && grade == NUG_SR);
        m_objAwakenSSR?.SetActive(bAwaken && grade == NUG_SSR);
    }

    public void SetUnitClassRootActive(bool value) => m_objUnitClassRoot?.SetActive(value);

    public void SetEnableClassStar(bool value) => m_objClassStar?.SetActive(value);

    public void SetEnableLevelInfo(bool value) => m_ZVM_UI_UNIT_INFO_DESC_SUMMARY_LEVEL?.SetActive(value);

    public void OpenInfo()
    {
        if (m_UnitInfo is not null)
        {
            ZVCPopupUnitRoleInfo.Instance?.OpenPopup(m_UnitInfo);
        }
    }

    void ShowKind(ZVMUnitTempletBase? templet)
    {
        ZVCUtil.SetImageSprite(m_imgRole, ZVCResourceUtility.GetOrLoadUnitRoleIcon(templet), bDisableIfSpriteNull: true);
        ZVCUtil.SetImageSprite(
            m_imgMoveType,
            templet is null ? null : ZVCUtil.GetMoveTypeImg(templet.m_bAirUnit),
            bDisableIfSpriteNull: true
        );
        ZVCUtil.SetImageSprite(m_imgAttackType, ZVCResourceUtility.GetOrLoadUnitAttackTypeIcon(templet), bDisableIfSpriteNull: true);
        m_lbRole?.Text = templet is null ? "" : ZVCUtilString.GetRoleText(templet);
        m_lbMoveType?.Text = templet is null ? "" : ZVCUtilString.GetMoveTypeText(templet.m_bAirUnit);
        m_lbAttackType?.Text = templet is null ? "" : ZVCUtilString.GetAtkTypeText(templet.ShownTargetType);
    }

    void ShowClass(ZVMUnitTempletBase? templet)
    {
        var style = templet?.m_ZVM_UNIT_STYLE_TYPE;
        SetUnitClassRootActive(templet is not null);
        m_objClassIconCounter?.SetActive(style == NUST_COUNTER);
        m_objClassIconMechanic?.SetActive(style == NUST_MECHANIC);
        m_objClassIconSolider?.SetActive(style == NUST_SOLDIER);
        m_objClassIconETC?.SetActive(style == NUST_TRAINER);
        m_lbClass?.Text = templet is null ? "" : ZVCUtilString.GetUnitStyleMarkString(templet);
        m_lbClass?.Color = Palette.OfGrade((int)(templet?.m_ZVM_UNIT_GRADE ?? NUG_N));
        var abilities = templet is null ? "" : ZVCUtilString.GetUnitAbilityName(templet.m_UnitID);
        m_objTag?.SetActive(abilities.Length > 0);
        m_lbTag?.Text = abilities;
    }

    void ShowGrowth(ZVMUnitData? unit)
    {
        ZVCUtil.SetGameobjectActive(m_imgExpBar, unit is not null);
        m_lbPowerSummary?.Text = $"{unit?.CalculateOperationPower(ZVCScenManager.CurrentUserData()?.m_InventoryData):N0}";
        m_lbMaxLevel?.Text =
            unit is not null && ZVMUnitLimitBreakManager.GetLBInfo(unit.m_LimitBreakLevel) is { } cap ? $"/{cap.m_iMaxLevel}" : "";
        m_lbExp?.Text = "";
        if (unit is null)
        {
            m_lbLevel?.SetText("-", bTranscendence: false);
            return;
        }

        m_lbLevel?.SetText(ZVCStringTable.GetString("SI_DP_LEVEL_ONE_PARAM", unit.m_UnitLevel), unit);
        var isAtCap = unit.m_UnitLevel == ZVCExpManager.GetUnitMaxLevel(unit);
        m_imgExpBar?.FillAmount = isAtCap ? 1 : ZVCExpManager.GetUnitNextLevelExpProgress(unit);
        m_lbExp?.Text = isAtCap
            ? ZVCStringTable.GetString("SI_CARD_MAX")
            : $"{ZVCExpManager.GetCurrentExp(unit):N0}/{ZVCExpManager.GetRequiredExp(unit):N0}";
    }
}
