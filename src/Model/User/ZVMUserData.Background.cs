/*
 * Reads the chosen background, its music and its units; an absent record and an id of 0 both lead
 * to the default.
 */
namespace Veltrane.Model;

public sealed partial class ZVMUserData
{
    public int BackgroundID => backGroundInfo is { backgroundItemId: not 0 } info ? info.backgroundItemId : ZVMConst.Background.defaultID;

    public int BackgroundBGMID => backGroundInfo is { backgroundBgmId: not 0 } info ? info.backgroundBgmId : ZVMConst.Background.defaultID;

    /// <summary>
    /// Null without a record or list, and for an index outside the list.
    /// </summary>
    public ZVMBackgroundUnitInfo? GetBackgroundUnitInfo(int index) => backGroundInfo?.unitInfoList?.ElementAtOrDefault(index);

    /// <summary>-1 for a unit that is not shown.</summary>
    public int GetBackgroundUnitIndex(long uid) => backGroundInfo?.unitInfoList?.FindIndex(unit => unit.unitUid == uid) ?? -1;
}
