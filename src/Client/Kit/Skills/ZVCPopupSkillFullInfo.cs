namespace Veltrane.Client;

/// <summary>All skills of a unit or ship, side by side.</summary>
public sealed class ZVCPopupSkillFullInfo : ZVCUIBase
{
    static ZVCPopupSkillFullInfo? m_UnitInstance;
    static ZVCPopupSkillFullInfo? m_ShipInstance;

    public SceneObject? m_objRearmUnitTitle;

    /// <summary>For units, the first is kept for the leader skill.</summary>
    public List<ZVCPopupSkillInfo> m_lstSkillInfo = [];
    public Label m_lbTitle = null!;
    public ZVCUIComStateButton m_btnClose = null!;
    public PointerTriggers m_eventTrigger = null!;

    public static ZVCPopupSkillFullInfo? UnitInstance =>
        m_UnitInstance ??= Load("ab_ui_zvm_ui_unit_info", "ZVM_UI_POPUP_SKILL_FULL_INFO", static () => m_UnitInstance = null);

    public static ZVCPopupSkillFullInfo? ShipInstance =>
        m_ShipInstance ??= Load("ab_ui_zvm_ui_ship_info", "ZVM_UI_POPUP_SKILL_SHIP_INFO", static () => m_ShipInstance = null);

    public override eMenutype eUIType => eMenutype.Popup;

    public override string MenuName => "SkillInfo";

    /// <summary>A ship's stars are the thousands of its id.</summary>
    public static int GetShipLevel(int shipID) => shipID < 10000 ? 0 : shipID / 1000 % 10;

    public void OpenForUnit(ZVMUnitData unitData, string unitName, int unitStarGradeMax, int unitLimitBreakLevel, bool bIsRearmUnit = false)
    {
        if (ZVMUnitTempletBase.Find(unitData.m_UnitID) is not { } unit)
        {
            return;
        }

        Prepare(unitName, bIsRearmUnit);
        var next = 1;
        foreach (var skill in ZVMUnitSkillManager.GetUnitAllSkillTemplets(unitData))
        {
            m_lstSkillInfo
                .ElementAtOrDefault(skill.m_ZVM_SKILL_TYPE == ZVM_SKILL_TYPE.NST_LEADER ? 0 : next++)
                ?.OpenForUnit(skill, unitStarGradeMax, unitLimitBreakLevel, unit.m_StopDefaultCoolTime);
        }

        UIOpened();
    }

    /// <param name="shipUID">The player's ship; 0 shows no level as reached, and -1 all.</param>
    public void OpenForShip(int unitID, long shipUID = 0)
    {
        if (ZVMUnitTempletBase.Find(unitID) is not { } ship)
        {
            return;
        }

        Prepare(ship.GetUnitName(), isRearmed: false);
        var owned = ZVCScenManager.CurrentUserData()?.m_ArmyData.GetShipFromUID(shipUID);
        var level = shipUID == -1 ? ZVCUIComStarRank.ShipStars : GetShipLevel(owned?.m_UnitID ?? 0);
        var skillCount = (ZVMShipManager.GetMaxGradeShipTemplet(ship) ?? ship).GetSkillCount();
        foreach (var (slot, card) in m_lstSkillInfo.Take(skillCount).Index())
        {
            card.OpenForShip(slot, unitID, level);
        }

        UIOpened();
    }

    public override void CloseInternal()
    {
        m_lstSkillInfo.ForEach(static card => card.Clear());
        Object.Hide();
    }

    static ZVCPopupSkillFullInfo? Load(string bundle, string asset, Action forget)
    {
        var layer = ZVCUIManager.GetUIBaseRect(ZVCUIManager.eUIBaseRect.UIFrontPopup);
        var popup = ZVCUIManager
            .OpenNewInstance<ZVCPopupSkillFullInfo>(bundle, asset, layer, () => forget(), false)
            .GetInstance<ZVCPopupSkillFullInfo>();
        if (popup is not null)
        {
            ZVCUtil.SetBindFunction(popup.m_btnClose, popup.Close);
            ZVCUtil.SetEventTriggerDelegate(popup.m_eventTrigger, popup.Close);
        }

        return popup;
    }

    void Prepare(string name, bool isRearmed)
    {
        m_lbTitle.Text = ZVCStringTable.GetString("SI_DP_UNIT_SKILL_INFO_ONE_PARAM", name);
        m_objRearmUnitTitle?.SetActive(isRearmed);
        m_lstSkillInfo.ForEach(static card => card.InitUI());
    }
}
