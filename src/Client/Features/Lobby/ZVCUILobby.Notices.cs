namespace Veltrane.Client;

// What changes while the lobby is loaded.
public sealed partial class ZVCUILobby
{
    public void RefreshNickname() => m_UIUserInfo.RefreshNickname();

    public void RefreshUserBuff() => m_UIUserInfo.UpdateUserBuffCount(User);

    public override void OnCompanyBuffUpdate(ZVMUserData userData)
    {
        RefreshUserBuff();
        UpdateButton(eUIMenu.Base, userData);
    }

    /// <summary>Events come and go, and so do the red dots of what is free once a day.</summary>
    public override void OnPeriodChange()
    {
        if (User is { } user)
        {
            UpdateAllButtons(user);
            m_UIEventPanel.SetData(user);
            UpdateEventPanel();
        }
    }

    public void RefreshRechargeZeroduze() => m_UIUserInfo.RefreshRechargeZeroduze();

    public override void OnInventoryChange(ZVMItemMiscData itemData)
    {
        m_UIUserInfo.OnResourceValueChange(itemData);
        m_UIUserInfo.UpdateUserBuffCount(User);
        UpdateButton(eUIMenu.Inventory, User);
    }

    public override void OnEquipChange(ZVMUserData.eChangeNotifyType eType, long equipUID, ZVMEquipItemData? equipItem)
    {
        if (eType != ZVMUserData.eChangeNotifyType.Update)
        {
            UpdateButton(eUIMenu.Inventory, User);
        }
    }

    /// <summary>Rewards that find no room lead to more of it from here, too.</summary>
    public override void OnInventoryExpanded(ZVM_INVENTORY_EXPAND_TYPE kind)
    {
        UpdateButton(eUIMenu.Inventory, User);
        UpdateButton(eUIMenu.UnitList, User);
    }

    public override void OnUnitUpdate(ZVMUserData.eChangeNotifyType eEventType, ZVM_UNIT_TYPE eUnitType, long uid, ZVMUnitData? unitData)
    {
        if (eEventType != ZVMUserData.eChangeNotifyType.Update)
        {
            UpdateButton(eUIMenu.UnitList, User);
        }
    }

    /// <summary>A new level may open doors.</summary>
    public override void OnUserLevelChanged(ZVMUserData userData)
    {
        m_UIUserInfo.UpdateLevelAndExp(userData);
        m_UIUserInfo.UpdateUserBuffCount(User);
        UpdateAllButtons(User);
    }

    public override void OnGuildDataChanged()
    {
        m_UIUserInfo.SetGuildData();
        GetButton(eUIMenu.Guild)?.UpdateData(User);
    }

    /// <summary>The day's missions come some seconds after the day.</summary>
    public override void OnMissionUpdated()
    {
        GetButton(eUIMenu.GuideMission)?.UpdateData(User);
        UpdateButton(eUIMenu.Mission, User);
    }

    public override void OnScreenResolutionChanged()
    {
        base.OnScreenResolutionChanged();
        m_UILobby3D?.AdjustPositionByScreenRatio();
    }
}
