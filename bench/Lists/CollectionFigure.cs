/*
 * Walks the real collection screens and holds each page's opening time to a limit. Measure goes
 * through the tabs first, then three profiles, then the home scene, where the menu button's
 * recount is timed alone. Visit does the timing for each page, and every opening is timed together
 * with the frame that follows it.
 */
using System.Diagnostics;
using Veltrane.Roads;
using static Veltrane.Client.ZVCUICollection;

namespace Veltrane.Bench;

public sealed class CollectionFigure : ScreenFigure
{
    public override void Measure(Road road, Figures figures)
    {
        road.GoToScene(ZVM_SCEN_ID.NSI_COLLECTION);
        road.Settle();
        var collection = ZVCUICollection.Instance!;
        Visit(road, figures, "team's tab", () => collection.Open(CollectionType.CT_TEAM_UP, ""), collection.Close, isFirst: false);
        for (var tab = CollectionType.CT_UNIT; tab <= CollectionType.CT_STORY; tab++)
        {
            // A for loop shares its variable among all closures, so each pass takes a copy of its
            // own.
            var shown = tab;
            Visit(road, figures, $"{tab}", () => collection.Open(shown, ""), collection.Close);
        }

        foreach (var name in (string[])["MAREN", "SHIP_SWIFT_6", "OPR_JUNE"])
        {
            var kind = ZVMUnitManager.GetUnitTempletBase("ZVM_UNIT_" + name);
            Visit(road, figures, $"{name}'s profile", () => OpenProfile(kind), ClosePages);
        }

        road.GoToScene(ZVM_SCEN_ID.NSI_HOME);
        road.Settle();
        road.Click("Company");
        var button = road.Find<ZVCUILobbyMenuCollection>();
        List<double> counts = [];
        for (var round = 0; round < 21; round++)
        {
            var watch = Stopwatch.StartNew();
            button?.UpdateData(road.User);
            counts.Add(watch.Elapsed.TotalMilliseconds);
        }

        // Once sorted, index 21 / 2 = 10 is the eleventh of 21 times, the median.
        figures.AtMost("home counts the collection", counts.Order().ElementAt(counts.Count / 2), "ms", 1);
    }

    static void ClosePages()
    {
        // The caller does not say which kind of profile it opened, so all three pages are told to
        // close.
        ZVCUICollectionUnitInfo.CheckInstanceAndClose();
        ZVCUICollectionShipInfo.CheckInstanceAndClose();
        ZVCUICollectionOperatorInfo.CheckInstanceAndClose();
    }

    static void Visit(Road road, Figures figures, string what, Action open, Action close, bool isFirst = true)
    {
        close();
        road.Settle();
        if (isFirst)
        {
            figures.AtMost($"the collection's {what} opens for the first time", WithFrame(road, open), "ms", 50);
        }

        // Milliseconds closes the page before each round, not after, so the last opening stays on
        // the screen.
        figures.AtMost($"the collection's {what} opens again", Milliseconds(road, _ => open(), close), "ms", 16);
    }
}
