using static Veltrane.Client.ZVCUIComGuildArtifactContent;

namespace Veltrane.Client;

/// <summary>An artifact, or the headline of an arena.</summary>
public sealed class ZVCPopupGuildCoopArtifactStorageSlot : Component
{
    public SceneObject m_objNormalSlot = null!;
    public ZVCUISlot m_slot = null!;
    public Label m_lbName = null!;
    public Label m_lbDesc = null!;
    public SceneObject m_objTextSlot = null!;
    public Label m_lbArenaNum = null!;

    public void Init() => m_slot.Init();

    public void SetData(ArtifactSlotData slotData)
    {
        Object.SetActive(slotData.bIsArenaNum || slotData.id != 0);
        m_objNormalSlot.SetActive(!slotData.bIsArenaNum);
        m_objTextSlot.SetActive(slotData.bIsArenaNum);
        if (slotData.bIsArenaNum)
        {
            m_lbArenaNum.Text = ZVCStringTable.GetString("SI_DP_CONSORTIUM_DUNGEON_DUNGEON_UI_ARENA_INFO", slotData.id);
        }
        else if (slotData.id != 0)
        {
            m_slot.SetData(ZVCUISlot.SlotData.MakeGuildArtifactData(slotData.id, 1));
            (m_lbName.Text, m_lbDesc.Text) = (slotData.name, slotData.desc);
        }
    }
}
