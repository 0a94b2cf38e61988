/*
 * Writes the name, type, count and description of the item into the popup's labels.
 * SetTextFromSlotdata is the entry, called from Open; it asks TypeLine and CountLine for the
 * optional lines, and null from either hides its label. An empty name is taken as a sign that the
 * item's data is missing, and Complaint words the log entry for it.
 */
using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Client;

public sealed partial class ZVCPopupItemBox
{
    public Label m_lbItemName = null!;
    public Label m_lbItemType = null!;
    public Label m_lbItemCount = null!;
    public Label m_lbItemDesc = null!;

    void SetTextFromSlotdata(SlotData data)
    {
        var name = GetName(data);
        if (name.Length == 0 && Complaint(data) is { } complaint)
        {
            Log.Error(complaint);
        }

        // For equipment Count is shown as a level, not as an amount: a Count of 3 turns Sword into
        // Sword +3, while 0 leaves the bare name.
        var isEnhanced = data is { eType: eSlotMode.Equip or eSlotMode.EquipCount, Count: > 0 } && name.Length > 0;
        m_lbItemName.Text = isEnhanced ? $"{name} +{data.Count}" : name;
        m_lbItemDesc.Text = GetDesc(data, bFull: true);
        ShowLine(m_lbItemType, TypeLine(data));
        ShowLine(m_lbItemCount, data.eType == eSlotMode.ItemMisc ? CountLine(data.ID) : null);
    }

    static void ShowLine(Label label, string? text)
    {
        label.Text = text ?? "";
        label.Object.SetActive(text is not null);
    }

    /// <summary>
    /// Null means that an empty name is accepted for this kind, so nothing is logged.
    /// </summary>
    static string? Complaint(SlotData data) =>
        data.eType switch
        {
            eSlotMode.Unit or eSlotMode.UnitCount => $"UnitTemplet Not Found. UnitID : {data.ID}",
            eSlotMode.ItemMisc => $"ItemTemplet Not Found. ItemID : {data.ID}",
            eSlotMode.Equip or eSlotMode.EquipCount => $"EquipTemplet Not Found. EquipID : {data.ID}",
            eSlotMode.Mold => $"ZVMItemMoldTemplet Not Found. moldItemID : {data.ID}",
            eSlotMode.Skin or eSlotMode.Buff or eSlotMode.Emoticon => null,
            _ => "Undefined type",
        };

    /// <summary>
    /// Equipment and skins that are not found fail their when clauses and fall through to null, so
    /// the line is hidden.
    /// </summary>
    static string? TypeLine(SlotData data) =>
        data.eType switch
        {
            eSlotMode.Unit or eSlotMode.UnitCount => ZVMUnitTempletBase.Find(data.ID)?.GetUnitTitle(),
            eSlotMode.Equip or eSlotMode.EquipCount when ZVMEquipTemplet.Find(data.ID) is { } equip => ZVCUtilString.GetEquipTypeString(
                equip
            ),
            eSlotMode.Skin when ZVMSkinManager.GetSkinTemplet(data.ID) is { } skin => ZVCStringTable.GetString(
                "SI_DP_SKIN_ONE_PARAM",
                ZVMUnitTempletBase.Find(skin.m_SkinEquipUnitID)?.GetUnitName()
            ),
            _ => null,
        };

    static string? CountLine(int itemID)
    {
        if (ZVCScenManager.CurrentUserData() is not { } user)
        {
            return null;
        }

        // Interior items are tested first because their numbers come from OfficeData; of them only
        // furniture gets a line, with the free and the owned count.
        if (ZVMItemMiscTemplet.FindInterior(itemID) is { } interior)
        {
            var (free, owned) = (user.OfficeData.GetFreeInteriorCount(itemID), user.OfficeData.GetInteriorCount(itemID));
            return interior.InteriorCategory == InteriorCategory.FURNITURE
                ? ZVCStringTable.GetString("SI_DP_INTERIOR_COUNT_TWO_PARAM", $"{free:N0}", $"{owned:N0}")
                : null;
        }

        var count = itemID switch
        {
            ZVMMain.IMI_WEEKLY_REPEAT_POINT => ZVMMissionManager.GetRepeatMissionDataTimes(ZVM_MISSION_TYPE.REPEAT_WEEKLY),
            ZVMMain.IMI_DAILY_REPEAT_POINT => ZVMMissionManager.GetRepeatMissionDataTimes(ZVM_MISSION_TYPE.REPEAT_DAILY),
            ZVMMain.IMI_ACHIEVE_POINT => user.GetMissionAchievePoint(),
            _ => Holdings.Count(itemID),
        };
        // The pattern fails for a templet that is not found as well as for IMT_VIEW, so both hide
        // the line.
        return ZVMItemMiscTemplet.Find(itemID) is { m_ItemMiscType: not ZVM_ITEM_MISC_TYPE.IMT_VIEW }
            ? ZVCStringTable.GetString("SI_DP_ITEM_COUNT_ONE_PARAM", $"{count:N0}")
            : null;
    }
}
