/*
 * Turns the slots of a reward into the rows that wait for the toast. Open calls Add once for each
 * slot; Add takes picture, name and count from it and appends a record to m_queueList, from which
 * FillFreePlaces takes rows in the same order. Enchant modules are merged only while they wait
 * there, so a row already in sight keeps its count.
 */
namespace Veltrane.Client;

public sealed partial class ZVCPopupMessageToastSimple
{
    /// <param name="EnchantModuleId">Modules of one kind share a row; 0 for all else.</param>
    public sealed record MessageData(Sprite? Sprite, string Name, long Count, int EnchantModuleId = 0);

    void Add(ZVCUISlot.SlotData data)
    {
        // The mode is tested first because data.ID names equipment only in these two modes; in
        // another mode the same number could hit unrelated equipment.
        var moduleID = data.eType is ZVCUISlot.eSlotMode.Equip or ZVCUISlot.eSlotMode.EquipCount && IsEnchantModule(data.ID) ? data.ID : 0;
        // Ordinary rows hold 0 as well, so a search for 0 would merge everything into the first of
        // them.
        var same = moduleID == 0 ? -1 : m_queueList.FindIndex(row => row.EnchantModuleId == moduleID);
        if (same >= 0)
        {
            // Each equipment slot counts as 1, so three slots of one module give a single row that
            // goes from 1 to 2 to 3. The copy takes the old place, which keeps the order.
            m_queueList[same] = m_queueList[same] with { Count = m_queueList[same].Count + 1 };
        }
        else
        {
            m_queueList.Add(new MessageData(PictureOf(data), ZVCUISlot.GetName(data), CountOf(data), moduleID));
        }
    }

    /// <summary>
    /// An ID without a templet compares as false and gets a row of its own.
    /// </summary>
    static bool IsEnchantModule(int equipID) =>
        ZVMItemManager.GetEquipTemplet(equipID)?.m_EquipUnitStyleType == ZVM_UNIT_STYLE_TYPE.NUST_ENCHANT;

    /// <summary>Always 1 for what holds another number in its count, such as the level of units and equipment.</summary>
    static long CountOf(ZVCUISlot.SlotData data) =>
        data.eType
            is ZVCUISlot.eSlotMode.Unit
                or ZVCUISlot.eSlotMode.UnitCount
                or ZVCUISlot.eSlotMode.Equip
                or ZVCUISlot.eSlotMode.EquipCount
                or ZVCUISlot.eSlotMode.Skin
                or ZVCUISlot.eSlotMode.Buff
            ? 1
            : data.Count;

    /// <summary>
    /// A mode that is not listed, or an artifact without a templet, gives null; the row then still
    /// shows name and count.
    /// </summary>
    static Sprite? PictureOf(ZVCUISlot.SlotData data) =>
        data.eType switch
        {
            ZVCUISlot.eSlotMode.Unit or ZVCUISlot.eSlotMode.UnitCount => ZVCResourceUtility.GetorLoadUnitSprite(
                ZVCResourceUtility.eUnitResourceType.INVEN_ICON,
                ZVMUnitTempletBase.Find(data.ID)
            ),
            ZVCUISlot.eSlotMode.ItemMisc => ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(data.ID),
            ZVCUISlot.eSlotMode.Equip or ZVCUISlot.eSlotMode.EquipCount => ZVCResourceUtility.GetOrLoadEquipIcon(
                ZVMItemManager.GetEquipTemplet(data.ID)
            ),
            ZVCUISlot.eSlotMode.Skin => ZVCResourceUtility.GetorLoadUnitSprite(
                ZVCResourceUtility.eUnitResourceType.INVEN_ICON,
                ZVMSkinManager.GetSkinTemplet(data.ID)
            ),
            ZVCUISlot.eSlotMode.Mold => ZVCResourceUtility.GetOrLoadMoldIcon(ZVMItemMoldTemplet.Find(data.ID)),
            ZVCUISlot.eSlotMode.Buff => ZVCResourceUtility.GetOrLoadBuffIconForItemPopup(ZVMCompanyBuffTemplet.Find(data.ID)),
            ZVCUISlot.eSlotMode.Emoticon => ZVCResourceUtility.GetOrLoadEmoticonIcon(ZVMEmoticonTemplet.Find(data.ID)),
            ZVCUISlot.eSlotMode.DiveArtifact when ZVMDiveArtifactTemplet.Find(data.ID) is { } artifact =>
                ZVCResourceUtility.GetOrLoadDiveArtifactIcon(artifact.ArtifactMiscIconName),
            ZVCUISlot.eSlotMode.GuildArtifact when GuildDungeonTempletManager.GetArtifactTemplet(data.ID) is { } artifact =>
                ZVCResourceUtility.GetOrLoadGuildArtifactIcon(artifact.artifactMiscIconName),
            _ => null,
        };
}
