/*
 * Decides whether a unit or skin may take part in an interaction, by matching it against a set of
 * words. Ids are compared as text, while groups go through IsActGroup to Matches, where one
 * fitting word is enough. A null set matches nobody, and an unknown unit is in no group.
 */
using System.Globalization;

namespace Veltrane.Model;

// Who may play an interaction.
public static partial class ZVCOfficeManager
{
    public static bool IsActTarget(int unitID, int skinID, ActTargetType eActTargetType, IReadOnlyCollection<string>? hsActTargetGroupID)
    {
        // Types other than Skin and Group compare unit ids, and a rearmed unit also passes when
        // its base unit is listed.
        return eActTargetType switch
        {
            ActTargetType.Skin => Names(skinID),
            ActTargetType.Group => IsActGroup(unitID, hsActTargetGroupID),
            _ => Names(unitID) || (ZVMUnitManager.GetUnitTempletBase(unitID) is { IsRearmUnit: true } unit && Names(unit.m_BaseUnitID)),
        };

        bool Names(int id) => hsActTargetGroupID?.Contains(id.ToString(CultureInfo.InvariantCulture)) == true;
    }

    public static bool IsActGroup(int unitID, IEnumerable<string>? lstGroup) =>
        IsActGroup(ZVMUnitManager.GetUnitTempletBase(unitID), lstGroup);

    public static bool IsActGroup(ZVMUnitTempletBase? unitTemplet, IEnumerable<string>? lstGroup) =>
        unitTemplet is not null && lstGroup?.Any(word => Matches(unitTemplet, word)) == true;

    /// <summary>
    /// The fixed words are tried first: "SIEGE" is parsed as NURT_SIEGE and compared with the
    /// unit's role. Other words are looked up in the unit's own m_hsActGroup.
    /// </summary>
    static bool Matches(ZVMUnitTempletBase unit, string word) =>
        word switch
        {
            "ALL" => true,
            "COUNTER" or "SOLDIER" or "MECHANIC" or "CORRUPTED" or "REPLACER" => unit.HasUnitStyleType(
                Enum.Parse<ZVM_UNIT_STYLE_TYPE>($"NUST_{word}")
            ),
            "STRIKER" or "RANGER" or "DEFENDER" or "SNIPER" or "SUPPORTER" or "SIEGE" or "TOWER" => unit.m_ZVM_UNIT_ROLE_TYPE
                == Enum.Parse<ZVM_UNIT_ROLE_TYPE>($"NURT_{word}"),
            _ => unit.m_hsActGroup?.Contains(word) == true,
        };
}
