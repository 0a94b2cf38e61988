/*
 * Passes the unit, inventory changes and the server's reply straight on to the lab's training
 * panel, which holds all the state and is given the packet sender for its upgrade request.
 */
namespace Veltrane.Client;

/// <summary>The lab's skill training as a tab of the unit's file.</summary>
public sealed class ZVCUIUnitInfoSkillTrain : Component
{
    public ZVCUILabSkillTrain m_Panel = null!;

    public void Init() => m_Panel.Init(ZVCPacketSender.Send_Packet_ZVMPacket_UNIT_SKILL_UPGRADE_REQ);

    public void SetData(ZVMUnitData unitData) => m_Panel.SetData(unitData);

    public void OnSkillLevelUp(ZVMPacket_UNIT_SKILL_UPGRADE_ACK reply, GrowthBanner banner) => m_Panel.OnSkillLevelUp(reply, banner);

    public void OnInventoryChange() => m_Panel.OnInventoryChange();

    public void Clear() => m_Panel.Cleanup();
}
