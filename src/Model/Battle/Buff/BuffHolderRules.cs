/*
 * Tests a unit's kind against one of the two rule sets of a buff. The constructor picks the set by
 * rangeSon, and Allow checks the flags first and then, through AllowKind, the lists.
 * ZVMUnit.IsBuffAllowed builds one for each question, so nothing is kept between calls.
 */
namespace Veltrane.Model;

/// <summary>Which units may hold a buff. A buff has one set for those it is given to, and one for those it spreads to.</summary>
readonly struct BuffHolderRules
{
    readonly bool allowBoss;
    readonly bool allowAir;
    readonly bool allowLand;
    readonly bool allowAwaken;
    readonly bool allowNormal;
    /// <summary>
    /// Zero or less sets no minimum.
    /// </summary>
    readonly int minRespawnCount;
    /// <summary>
    /// In each pair an empty allowed list lets everybody in, while an empty ignored list keeps
    /// nobody out.
    /// </summary>
    readonly List<int> allowedUnits;
    readonly List<int> ignoredUnits;
    readonly List<ZVM_UNIT_STYLE_TYPE> allowedStyles;
    readonly List<ZVM_UNIT_STYLE_TYPE> ignoredStyles;
    readonly List<ZVM_UNIT_ROLE_TYPE> allowedRoles;
    readonly List<ZVM_UNIT_ROLE_TYPE> ignoredRoles;

    public BuffHolderRules(ZVMBuffTemplet buff, bool rangeSon)
    {
        allowBoss = rangeSon ? buff.m_bRangeSonAllowBoss : buff.m_bAllowBoss;
        allowAir = rangeSon ? buff.m_bRangeSonAllowAirUnit : buff.m_bAllowAirUnit;
        allowLand = rangeSon ? buff.m_bRangeSonAllowLandUnit : buff.m_bAllowLandUnit;
        allowAwaken = rangeSon ? buff.m_bRangeSonAllowAwaken : buff.m_bAllowAwaken;
        allowNormal = rangeSon ? buff.m_bRangeSonAllowNormal : buff.m_bAllowNormal;
        minRespawnCount = rangeSon ? buff.m_AffectSonMultiRespawnMinCount : buff.m_AffectMultiRespawnMinCount;
        (allowedUnits, ignoredUnits) = rangeSon
            ? (buff.m_listRangeSonAllowUnitID, buff.m_listRangeSonIgnoreUnitID)
            : (buff.m_listAllowUnitID, buff.m_listIgnoreUnitID);
        (allowedStyles, ignoredStyles) = rangeSon
            ? (buff.m_listRangeSonAllowStyleType, buff.m_listRangeSonIgnoreStyleType)
            : (buff.m_listAllowStyleType, buff.m_listIgnoreStyleType);
        (allowedRoles, ignoredRoles) = rangeSon
            ? (buff.m_listRangeSonAllowRoleType, buff.m_listRangeSonIgnoreRoleType)
            : (buff.m_listAllowRoleType, buff.m_listIgnoreRoleType);
    }

    /// <summary>
    /// A unit without a templet is refused. When a minimum is set, so is one without a stat
    /// templet, because comparing null with &gt;= gives false. With a minimum of 2, a respawn count
    /// of 1 fails and 2 passes.
    /// </summary>
    public bool Allow(ZVMUnit unit) =>
        unit.m_UnitTemplet?.m_UnitTempletBase is { } kind
        && (allowBoss || !unit.IsBoss())
        && (unit.IsAirUnit() ? allowAir : allowLand)
        && (kind.m_bAwaken ? allowAwaken : allowNormal)
        && (minRespawnCount <= 0 || unit.m_UnitTemplet.m_StatTemplet?.m_RespawnCount >= minRespawnCount)
        && AllowKind(kind);

    /// <summary>
    /// Ignoring beats allowing: an ID that is in both lists is refused. Styles go through HasOne,
    /// where a single match is enough to allow or to refuse, whatever other styles the unit has.
    /// </summary>
    bool AllowKind(ZVMUnitTempletBase kind) =>
        (allowedUnits.Count == 0 || allowedUnits.Contains(kind.m_UnitID))
        && !ignoredUnits.Contains(kind.m_UnitID)
        && (allowedStyles.Count == 0 || HasOne(kind, allowedStyles))
        && !HasOne(kind, ignoredStyles)
        && (allowedRoles.Count == 0 || allowedRoles.Contains(kind.m_ZVM_UNIT_ROLE_TYPE))
        && !ignoredRoles.Contains(kind.m_ZVM_UNIT_ROLE_TYPE);

    static bool HasOne(ZVMUnitTempletBase kind, List<ZVM_UNIT_STYLE_TYPE> styles)
    {
        foreach (var style in styles)
        {
            if (kind.HasUnitStyleType(style))
            {
                return true;
            }
        }

        return false;
    }
}
