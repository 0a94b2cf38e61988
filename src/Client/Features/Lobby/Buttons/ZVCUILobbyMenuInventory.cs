/*
 * Shows how many miscellaneous items and how much equipment the player holds, the latter against
 * its limit and with a bar. ContentsUpdate stores the counts and PlayAnimation draws them, so the
 * roll can be replayed without reading the inventory again.
 */
using System.Globalization;

namespace Veltrane.Client;

/// <summary>What the player keeps. The dot: something of it can be opened or spent.</summary>
public sealed class ZVCUILobbyMenuInventory : ZVCUILobbyMenuButtonBase
{
    int m_MiscCount;
    int m_EquipCount;
    int m_EquipMaxCount;

    public ZVCUIComStateButton? m_csbtnMenu;
    public SceneObject? m_objNotify;
    public Label? m_lbMiscCount;
    public Label? m_lbCount;
    public Label? m_lbMaxCount;
    public Image? m_imgFillrate;

    public void Init() => ZVCUtil.SetBindFunction(m_csbtnMenu, static () => ZVCScenManager.GoTo(ZVM_SCEN_ID.NSI_INVENTORY));

    public override void PlayAnimation(bool bActive)
    {
        // Miscellaneous items have no limit here, hence no bar.
        CountingLabel.Show(m_lbMiscCount, m_MiscCount, null, 0, bActive);
        // 150 of 300 fills half the bar; a limit of 0 leaves it empty.
        CountingLabel.Show(m_lbCount, m_EquipCount, m_imgFillrate, CountingLabel.GetFillRate(m_EquipCount, m_EquipMaxCount), bActive);
    }

    protected override void ContentsUpdate(ZVMUserData? userData)
    {
        if (userData?.m_InventoryData is { } inventory)
        {
            m_MiscCount = inventory.GetCountMiscExceptCurrency();
            (m_EquipCount, m_EquipMaxCount) = (inventory.GetCountEquipItemTypes(), inventory.m_MaxItemEqipCount);
            ZVCUtil.SetLabelText(m_lbMaxCount, string.Create(CultureInfo.CurrentCulture, $"/{m_EquipMaxCount}"));
            // Has to follow the counts above, since it draws from the fields.
            PlayAnimation(bActive: false);
        }

        // Runs without inventory data too; the counts then stay as they were.
        var hasUse = ZVCAlarmManager.CheckInventoryNotify(userData);
        ZVCUtil.SetGameobjectActive(m_objNotify, hasUse);
        SetNotify(hasUse);
    }
}
