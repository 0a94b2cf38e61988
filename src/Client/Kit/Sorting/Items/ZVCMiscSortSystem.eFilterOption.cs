/*
 * CheckFilter calculates with the positions: InteriorTarget options have to follow the target
 * values, Tier options must run from highest grade to lowest, without gaps.
 */
namespace Veltrane.Client;

public sealed partial class ZVCMiscSortSystem
{
    public enum eFilterOption
    {
        Nothing,
        Everything,
        InteriorTarget_Floor,
        InteriorTarget_Tile,
        InteriorTarget_Wall,
        InteriorTarget_Background,
        InteriorCategory_DECO,
        InteriorCategory_FURNITURE,
        InteriorCanPlace,
        InteriorCannotPlace,
        Theme,
        Have,
        NotHave,
        Tier_SSR,
        Tier_SR,
        Tier_R,
        Tier_N,
    }
}
