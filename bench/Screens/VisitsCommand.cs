using Veltrane.Roads;
using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Bench;

/// <summary>Whether memory grows with the time played: the large screens, 30 times each.</summary>
static class VisitsCommand
{
    const int Visits = 30;

    /// <summary>By then all that is kept for good has been read.</summary>
    const int FirstVisits = 3;

    static readonly ZVM_SCEN_ID[] Scenes =
    [
        NSI_TEAM,
        NSI_BASE,
        NSI_CONTRACT,
        NSI_INVENTORY,
        NSI_OPERATION,
        NSI_UNIT_LIST,
        NSI_SHOP,
        NSI_HOME,
    ];

    public static bool Run(string[] arguments)
    {
        var (figures, early, earlyProcess) = (new Figures(), 0L, 0L);
        var code = Road.Play(
            new RoadOptions { Player = "veteran" },
            road =>
            {
                for (var visit = 1; visit <= Visits; visit++)
                {
                    Visit(road);
                    if (visit == FirstVisits)
                    {
                        (early, earlyProcess) = (GC.GetTotalMemory(forceFullCollection: true), Environment.WorkingSet);
                    }
                }

                var (late, lateProcess) = (GC.GetTotalMemory(forceFullCollection: true), Environment.WorkingSet);
                figures.AtMost($"managed memory after {Visits} visits against {FirstVisits}", 100.0 * (late - early) / early, "% more", 10);
                figures.AtMost("the process's memory", 100.0 * (lateProcess - earlyProcess) / earlyProcess, "% more", 10);
            }
        );
        return code == 0 && figures.AllMet;
    }

    static void Visit(Road road)
    {
        foreach (var scene in Scenes)
        {
            road.GoToScene(scene);
            road.Settle();
        }

        foreach (var door in (string[])["Mail", "Missions", "Menu"])
        {
            road.Click(door);
            road.Settle();
            road.Press(Key.Escape);
            road.Settle();
        }

        var unit = road.User.m_ArmyData.m_dicMyUnit.Values.First();
        ZVCUIUnitInfo.Instance!.Open(unit, null);
        road.Settle();
        ZVCUIUnitInfo.Instance.Close();
        road.Settle();
    }
}
