using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Client.ZVCUIShipInfoRepair;

namespace Veltrane.Client;

/// <summary>The last look at a step of a ship's growth and its price.</summary>
[ScreenLayout("AB_UI_ZVM_UI_HANGAR", "ZVM_UI_POPUP_HANGAR_SHIPYARD", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIHangarShipyardPopup : Popup<ZVCUIHangarShipyardPopup>
{
    Action? dOnConfirm;

    public Label m_lbTitle = null!;
    public Label m_lbDesc = null!;
    public GrowthRow m_Level = null!;
    public ShipLimitPanel m_Limit = null!;
    public List<GrowthRow> m_lstStat = [];
    public ZVCUIShipInfoSkillPanel m_SkillPanel = null!;
    public ZVCUISlot m_CostShipSlot = null!;
    public List<ZVCUIItemCostSlot> m_lstCost = [];
    public ZVCUIComStateButton m_btnOk = null!;
    public ZVCUIComStateButton m_btnCancel = null!;

    public override string MenuName => GetString("SI_DP_POPUP_MENU_NAME_SHIPYARD_CONFIRM");

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.ResourceOnly;

    public void Open(ShipRepairInfo info, Action onConfirm)
    {
        var (before, after, state) = (info.ShipData, info.Step.Preview(), info.eRepairState);
        var name = ZVMUnitTempletBase.Find(before.m_UnitID)?.GetUnitName();
        dOnConfirm = onConfirm;
        m_lbTitle.Text = GetString(TitleKeyOf(state));
        m_lbDesc.Text = state switch
        {
            RepairState.LimitBreak => GetString("SI_DP_SHIP_LIMITBREAK_POPUP_DESC"),
            RepairState.Upgrade => name + GetString("SI_DP_HANGAR_SHIPYARD_POPUP_DESC_UPGRADE"),
            _ => name + GetString("SI_DP_HANGAR_SHIPYARD_POPUP_DESC_LEVEL_UP"),
        };
        m_Level.Object.SetActive(state == RepairState.LevelUp);
        m_Level.SetData(before.m_UnitLevel, after.m_UnitLevel);
        m_Limit.UpdateShipData(info);
        ShipStats.Compare(m_lstStat, before, after);
        m_SkillPanel.Object.SetActive(state == RepairState.Upgrade);
        m_SkillPanel.SetData(before, after);
        ShowCostShip(m_CostShipSlot, info.CostShipUID);
        Bill.Show(
            m_lstCost,
            [.. info.Step.Price.Where(static item => item.Count > 0).OrderBy(static item => item.ItemID != ZVMMain.IMI_CREDIT)]
        );
        UIOpened();
    }

    protected override void InitUI()
    {
        m_SkillPanel.m_lstSkillSlot.ForEach(static slot => slot.Init(null, bCallToolTip: true));
        Bind(m_btnOk, () => CloseThen(dOnConfirm), HotkeyEventType.Confirm);
        Bind(m_btnCancel, Close);
    }
}
