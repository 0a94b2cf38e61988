/*
 * Decides whether a unit, ship or operator carries a ban or boost mark, and puts that mark on a
 * card. The two Of methods ask ZVCBanManager and return null when there is nothing to tell; Show
 * takes that null as the order to hide the plate.
 */
namespace Veltrane.Client;

/// <summary>The words that tell that a unit, ship or operator is banned or boosted in matches.</summary>
public sealed record BanMark(string Text, Color Color)
{
    public static BanMark Ban(int level) => new(ZVCStringTable.GetString("SI_DP_GAUNTLET_BAN_LEVEL", level), Palette.Harm);

    public static BanMark Boost(int level) => new(ZVCStringTable.GetString("SI_DP_GAUNTLET_UP_LEVEL", level), ZVCBanManager.UP_COLOR);

    /// <summary>
    /// A ban wins over a boost: a kind found in both lists, with both switches on, gets only the
    /// ban.
    /// </summary>
    public static BanMark? Of(ZVMUnitTempletBase? kind, bool showsBans, bool showsBoosts) =>
        kind is null ? null
        : showsBans && ZVCBanManager.IsBanUnitByUTB(kind) ? Ban(ZVCBanManager.GetUnitBanLevelByUTB(kind))
        : showsBoosts && ZVCBanManager.IsUpUnitByUTB(kind) ? Boost(ZVCBanManager.GetUnitUpLevelByUTB(kind))
        : null;

    public static BanMark? Of(ZVMOperator? one, bool showsBans) =>
        showsBans && one is not null && ZVCBanManager.IsBanOperator(one.id) ? Ban(ZVCBanManager.GetOperBanLevel(one.id)) : null;

    /// <summary>
    /// Without a mark the label keeps its old words, as only the plate is hidden.
    /// </summary>
    public static void Show(BanMark? mark, SceneObject? plate, Label? label)
    {
        plate?.SetActive(mark is not null);
        if (mark is not null && label is not null)
        {
            (label.Text, label.Color) = (mark.Text, mark.Color);
        }
    }
}
