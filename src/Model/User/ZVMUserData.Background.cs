namespace Veltrane.Model;

public sealed partial class ZVMUserData
{
    const int DefaultBackground = 9001;

    public int BackgroundID => backGroundInfo is { backgroundItemId: not 0 } info ? info.backgroundItemId : DefaultBackground;

    public int BackgroundBGMID => backGroundInfo is { backgroundBgmId: not 0 } info ? info.backgroundBgmId : DefaultBackground;

    public ZVMBackgroundUnitInfo? GetBackgroundUnitInfo(int index) => backGroundInfo?.unitInfoList?.ElementAtOrDefault(index);

    /// <summary>-1 for a unit that is not shown.</summary>
    public int GetBackgroundUnitIndex(long uid) => backGroundInfo?.unitInfoList?.FindIndex(unit => unit.unitUid == uid) ?? -1;
}
