/*
 * Names the emblem of a PvP tier, which PvpTier reads from the tier's table row.
 */
namespace Veltrane.Model;

public enum LEAGUE_TIER_ICON
{
    LTI_NONE,
    LTI_BRONZE,
    LTI_SILVER,
    LTI_GOLD,
    LTI_PLATINUM,
    LTI_DIAMOND,
    LTI_MASTER,
    LTI_GRANDMASTER,
    LTI_CHALLENGER,
}
