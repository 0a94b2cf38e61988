/*
 * Passes replies and changes of the player's record on to the tab they concern. Most handlers
 * first check m_curUIState, so that a late reply does not disturb a tab the player has since moved
 * to. When the shown unit's record is replaced, m_ZVMUnitData and the carousel must both receive
 * the new object before UpdateUnitData redraws.
 */
using static Veltrane.Client.ZVCUIUnitInfo.UNIT_INFO_TAB_STATE;

namespace Veltrane.Client;

// Replies have changed the player's record before they come here.
public sealed partial class ZVCUIUnitInfo
{
    public void OnRecv(ZVMPacket_UNIT_SKILL_UPGRADE_ACK sPacket)
    {
        if (m_curUIState == SKILL_TRAIN)
        {
            m_ZVCUIUnitInfoSkillTrain.OnSkillLevelUp(sPacket, m_Banner);
        }
    }

    public void OnRecv(ZVMPacket_LIMIT_BREAK_UNIT_ACK sPacket)
    {
        if (m_curUIState == LIMIT_BREAK && sPacket.unitData is { } unit)
        {
            // While a game event is playing it is handed WaitFinished to call; otherwise there is
            // nothing to go on with.
            ZVCUIGameResultGetUnit.ShowUnitTranscendence(
                unit,
                ZVCGameEventManager.IsEventPlaying() ? ZVCGameEventManager.WaitFinished : null
            );
        }
    }

    public void OnRecv(ZVMPacket_EQUIP_PRESET_LIST_ACK sPacket) => m_ZVCUIUnitInfoInfo.OpenEquipPreset();

    public void ReserveLevelUpFx(NegotiateResultUIData uiData) => m_ZVCUIUnitInfoNegotiation.ReserveLevelUpFx(uiData);

    public void UpdateEquipSlots() => m_ZVCUIUnitInfoInfo.m_Equipment.UpdateEquipSlots();

    /// <summary>A new join has replaced every record, and a reply may have been lost on the way.</summary>
    public void RefreshUIForReconnect()
    {
        // The old record serves only for its UID here; the unit itself is looked up afresh.
        if (m_ZVMUnitData is not { m_UnitUID: var uid })
        {
            return;
        }

        if (ZVCScenManager.CurrentUserData()?.m_ArmyData.GetUnitOrTrophyFromUID(uid) is { } unit)
        {
            m_ZVMUnitData = unit;
            m_Carousel.Prune(uid);
            m_Carousel.Replace(unit);
            UpdateUnitData();
        }
        else
        {
            // The unit is gone from the army, so there is nothing left to show.
            Close();
        }
    }

    public override void OnUnitUpdate(ZVMUserData.eChangeNotifyType eEventType, ZVM_UNIT_TYPE eUnitType, long uid, ZVMUnitData? unitData)
    {
        if (eEventType == ZVMUserData.eChangeNotifyType.Remove)
        {
            // The shown unit itself leaves by a recall, whose result closes the file.
            if (uid != m_ZVMUnitData?.m_UnitUID)
            {
                // Another unit has gone, so the list for leafing has to be brought up to date
                // while the shown one stays. With no unit shown, 0 is passed.
                m_Carousel.Prune(m_ZVMUnitData?.m_UnitUID ?? 0);
            }
        }
        else if (unitData is not null && uid == m_ZVMUnitData?.m_UnitUID)
        {
            m_ZVMUnitData = unitData;
            m_Carousel.Replace(unitData);
            UpdateUnitData();
        }
    }

    /// <summary>
    /// Only the three tabs with costs react; BASE has none to refresh.
    /// </summary>
    public override void RefreshPrices()
    {
        switch (m_curUIState)
        {
            case NEGOTIATION:
                m_ZVCUIUnitInfoNegotiation.Refresh();
                break;
            case LIMIT_BREAK:
                m_ZVCUIUnitInfoLimitBreak.OnInventoryChange();
                break;
            case SKILL_TRAIN:
                m_ZVCUIUnitInfoSkillTrain.OnInventoryChange();
                break;
        }
    }

    public override void OnEquipChange(ZVMUserData.eChangeNotifyType eType, long equipUID, ZVMEquipItemData? equipItem)
    {
        // Pieces of other units are ignored, as are changes while another tab is open.
        if (m_curUIState == BASE && equipItem?.m_OwnerUnitUID == m_ZVMUnitData?.m_UnitUID)
        {
            UpdateUnitData();
        }
    }

    public override void OnCompanyBuffUpdate(ZVMUserData userData) => m_ZVCUIUnitInfoNegotiation.Refresh();

    public override void OnPeriodChange()
    {
        base.OnPeriodChange();
        m_RecallMark.SetData(m_ZVMUnitData);
    }
}
