using System.Diagnostics;

namespace Veltrane.Client;

/// <summary>
/// Reading a large layout takes several frames' time, so those of the large screens are read behind the first loading screen and
/// stay open. That costs a megabyte or two each; their pictures come and go with the screens.
/// </summary>
public static class ReadAheadScreens
{
    static readonly TimeSpan PerFrame = TimeSpan.FromMilliseconds(20);

    /// <summary>A screen belongs here when <c>bench screens</c> finds its first opening slow.</summary>
    static readonly ScreenLayoutAttribute[] Screens =
    [
        ZVCPopupDungeonInfo.Source,
        ZVCPopupEventRace.Source,
        ZVCUIAttendance.Source,
        ZVCUIAttendance.MonthBoard,
        ZVCUIBaseSceneMenu.Source,
        ZVCUICollection.Source,
        ZVCUICollection.UnitTab,
        ZVCUICollectionOperatorInfo.Source,
        ZVCUICollectionShipInfo.Source,
        ZVCUICollectionUnitInfo.Source,
        ZVCUIContractV3.Source,
        ZVCUIDeckViewer.Source,
        ZVCUIEpisodeViewer.Source,
        ZVCUIEvent.Source,
        ZVCUIEventPass.Source,
        ZVCUIForge.Source,
        ZVCUIForgeCraft.Source,
        ZVCUIGameOption.Source,
        ZVCUIGameResultGetUnit.Source,
        ZVCUIInventory.Source,
        ZVCUILab.Source,
        ZVCUIMissionAchievement.Source,
        ZVCUIOperationViewer.Source,
        ZVCUIOperatorInfo.Source,
        ZVCUIPopUpGuide.Source,
        ZVCUIPrepareEventDeck.Source,
        ZVCUIRearmament.Source,
        ZVCUIResult.Source,
        ZVCUIScout.Source,
        ZVCUIShipInfo.Source,
        ZVCUIShop.Source,
        ZVCUIUnitInfo.Source,
        ZVCUIUnitSelectList.Source,
    ];

    static readonly List<ZVCAssetResourceData?> Open = [];

    /// <summary>A frame's share of the reading. True when all are read.</summary>
    public static bool ReadMore()
    {
        if (!Later.WorksAhead)
        {
            return true;
        }

        // The return to the patch scene closes all assets, these included.
        if (Open.Exists(static data => data is { m_RefCount: 0 }))
        {
            Open.Clear();
        }

        var start = Stopwatch.GetTimestamp();
        while (Open.Count < Screens.Length && Stopwatch.GetElapsedTime(start) < PerFrame)
        {
            var screen = Screens[Open.Count];
            var isThere = ZVCAssetResourceManager.IsBundleExists(screen.Bundle, screen.Asset);
            Open.Add(isThere ? ZVCAssetResourceManager.OpenResource<Layout>(screen.Bundle, screen.Asset) : null);
            Open[^1]?.GetAsset<Layout>()?.ReadAhead();
        }

        return Open.Count == Screens.Length;
    }

    /// <summary>After screens have been unloaded: the layouts that nobody else holds let go of their pictures.</summary>
    public static void ForgetAssets()
    {
        foreach (var data in Open.Where(static data => data is { m_RefCount: 1 }))
        {
            data!.GetAsset<Layout>()?.ForgetAssets();
        }
    }
}
