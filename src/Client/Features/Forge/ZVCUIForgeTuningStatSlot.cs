/*
 * Fills one half of the before-and-after pair: the option's present text, or that of the roll
 * waiting for a decision, with a marker in its place when the text is empty.
 */
namespace Veltrane.Client;

/// <summary>An option as it is, or as it has been rolled.</summary>
public sealed class ZVCUIForgeTuningStatSlot : Component
{
    public Label m_ZVM_UI_FACTORY_TUNING_STAT_TEXT = null!;
    public Label m_STAT_TEXT = null!;
    public SceneObject m_ZVM_UI_FACTORY_TUNING_OPTION_CHANGE_NONE = null!;

    /// <param name="idx">0 or 1.</param>
    public void SetData(bool bBefore, ZVMEquipItemData piece, int idx)
    {
        m_ZVM_UI_FACTORY_TUNING_STAT_TEXT.Text = bBefore
            ? ZVCUtilString.GET_STRING_FORGE_TUNING_STAT_CURRENT
            : ZVCUtilString.GET_STRING_FORGE_TUNING_STAT_CHANGE;
        m_STAT_TEXT.Text = bBefore ? ZVCUIForgeTuning.GetTuningOptionStatString(piece, idx + 1) : RolledText(piece, idx + 1);
        m_ZVM_UI_FACTORY_TUNING_OPTION_CHANGE_NONE.SetActive(m_STAT_TEXT.Text.Length == 0);
    }

    static string RolledText(ZVMEquipItemData piece, int option)
    {
        // There is no text without a user, a waiting roll or a group that contains the rolled
        // type; comparing with true lets a missing group count as a failed lookup.
        if (
            ZVCScenManager.CurrentUserData()?.RolledOption(piece.m_ItemUid, option) is not { } type
            || piece.GroupOf(option)?.TryGetValue(type, out var stat) != true
        )
        {
            return "";
        }

        // The rolled stat is computed at the precision the option has now.
        var line = stat!.GenerateSubStat(piece.PrecisionOf(option));
        return $"<color=#ffdb00>{ZVCUIForgeTuning.GetTuningOptionStatString(line, piece, ZVCUIForgeTuning.IsPercentStat(stat))}</color>";
    }
}
