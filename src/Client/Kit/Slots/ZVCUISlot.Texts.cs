/*
 * Writes and reads the texts of a slot, and looks up the name and description of whatever it can
 * show. The shown count has no field of its own: the label is its store, GetCount parses back what
 * Grouped wrote, and SetNewCountAni starts from that number. Text and visibility are handled
 * apart, so a setter may change one and leave the other. The static lookups need no slot and give
 * an empty string when nothing is found.
 */
using System.Globalization;

namespace Veltrane.Client;

public partial class ZVCUISlot
{
    public void SetActiveCount(bool bValue)
    {
        ZVCUtil.SetGameobjectActive(m_objItemCount, bValue);
        ZVCUtil.SetGameobjectActive(m_lbItemCount, bValue);
    }

    public void DisableItemCount() => SetActiveCount(false);

    /// <summary>What the count says; 0 where that is no number.</summary>
    public int GetCount() =>
        int.TryParse(m_lbItemCount?.Text, NumberStyles.AllowThousands, CultureInfo.CurrentCulture, out var count) ? count : 0;

    public void SetSlotItemCount(long count) => ZVCUtil.SetLabelText(m_lbItemCount, Grouped(count));

    /// <summary>
    /// Hiding leaves the old text in the label, so GetCount still returns the hidden number.
    /// </summary>
    public void SetSlotItemCountString(bool bShow, string text)
    {
        SetActiveCount(bShow);
        if (bShow)
        {
            ZVCUtil.SetLabelText(m_lbItemCount, text);
        }
    }

    /// <summary>
    /// Equal ends collapse into one number: 5 and 5 give "5", while 5 and 10 give "5-10", which
    /// GetCount reads as 0.
    /// </summary>
    public void SetCountRange(long min, long max) =>
        SetSlotItemCountString(true, min == max ? Grouped(min) : $"{Grouped(min)}-{Grouped(max)}");

    /// <summary>Counts on to the new number. Mixed digits would promise more than there is for a moment.</summary>
    public void SetNewCountAni(long newCount, float duration)
    {
        if (m_lbItemCount is { } label)
        {
            // Read once before the run, because each step overwrites the label. From 100 to 200, a
            // part of 0.5 shows 150; a text that is no number starts from 0.
            var old = GetCount();
            Tweens.Run(label, 0, 1, duration, part => label.Text = Grouped(old + (long)((newCount - old) * part)));
        }
    }

    public void SetBonusRate(int rate) => ShowText(m_lbItemAddCount, rate > 0, $"(+{rate}%)");

    public void SetAdditionalText(string text, TextAlign align = TextAlign.MiddleCenter)
    {
        // A missing or destroyed label makes the call do nothing.
        if (m_lbAdditionalText is { IsDestroyed: false } label)
        {
            label.Align = align;
            ShowText(label, true, text);
        }
    }

    /// <summary>
    /// Without forceShow the name keeps its visibility; passing false does not hide it.
    /// </summary>
    public void OverrideName(string name, bool supportRichText, bool forceShow = false)
    {
        m_lbName.RichText = supportRichText;
        m_lbName.Text = name;
        if (forceShow)
        {
            m_lbName.Object.Show();
        }
    }

    public string GetName() => m_lbName.Text;

    /// <summary>
    /// The format multiplies by 100, so 0.0125 reads "1.250%". It appends to the present text, so
    /// set the name anew before calling again, or the lines pile up.
    /// </summary>
    public void AddProbabilityToName(float probability) => m_lbName.Text += $"\n{probability:0.000%}";

    public static string GetName(SlotData? slotData) => slotData is null ? "" : GetName(slotData.eType, slotData.ID);

    public static string GetName(eSlotMode type, int ID) =>
        type switch
        {
            eSlotMode.Unit or eSlotMode.UnitCount => ZVMUnitTempletBase.Find(ID)?.GetUnitName(),
            eSlotMode.ItemMisc => ZVMItemManager.GetItemMiscTempletByID(ID)?.GetItemName(),
            eSlotMode.Equip or eSlotMode.EquipCount => ZVCUtilString.GetItemEquipNameWithTier(ZVMItemManager.GetEquipTemplet(ID)),
            eSlotMode.Skin => ZVMSkinManager.GetSkinTemplet(ID)?.GetTitle(),
            eSlotMode.Mold => ZVMItemMoldTemplet.Find(ID)?.GetItemName(),
            eSlotMode.Buff => ZVMCompanyBuffTemplet.Find(ID)?.GetBuffName(),
            eSlotMode.Emoticon => ZVMEmoticonTemplet.Find(ID)?.GetEmoticonName(),
            eSlotMode.DiveArtifact => ZVMDiveArtifactTemplet.Find(ID)?.ArtifactName_Translated,
            eSlotMode.GuildArtifact => GuildDungeonTempletManager.GetArtifactTemplet(ID)?.GetName(),
            _ => null,
        } ?? "";

    public static string GetDesc(SlotData? slotData, bool bFull = false) =>
        slotData is null ? "" : GetDesc(slotData.eType, slotData.ID, bFull);

    /// <summary>
    /// Without bFull, units match no arm of their own and give an empty text, while guild artifacts
    /// fall to their short description.
    /// </summary>
    public static string GetDesc(eSlotMode type, int ID, bool bFull = false) =>
        type switch
        {
            eSlotMode.Unit or eSlotMode.UnitCount when bFull => ZVMUnitTempletBase.Find(ID)?.GetUnitDesc(),
            eSlotMode.ItemMisc => ZVMItemManager.GetItemMiscTempletByID(ID)?.GetItemDesc(),
            eSlotMode.Equip or eSlotMode.EquipCount => ZVMItemManager.GetEquipTemplet(ID)?.GetItemDesc(),
            eSlotMode.Skin => ZVMSkinManager.GetSkinTemplet(ID)?.GetSkinDesc(),
            eSlotMode.Mold => ZVMItemMoldTemplet.Find(ID)?.GetItemDesc(),
            eSlotMode.Buff => ZVMCompanyBuffTemplet.Find(ID)?.GetBuffDescForItemPopup(),
            eSlotMode.Emoticon => ZVMEmoticonTemplet.Find(ID)?.GetEmoticonDesc(),
            eSlotMode.DiveArtifact => ZVMDiveArtifactTemplet.Find(ID)?.ArtifactMiscDesc_1_Translated,
            eSlotMode.GuildArtifact when bFull => GuildDungeonTempletManager.GetArtifactTemplet(ID)?.GetDescFull(),
            eSlotMode.GuildArtifact => GuildDungeonTempletManager.GetArtifactTemplet(ID)?.GetDescShort(),
            _ => null,
        } ?? "";

    /// <summary>
    /// Formats in the current culture, which GetCount also parses with; change both together, or
    /// the count can no longer be read back.
    /// </summary>
    static string Grouped(long count) => $"{count:N0}";
}
