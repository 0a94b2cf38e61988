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

    public static bool Run(string[] arguments) =>
        Figures.OnRoad(
            new RoadOptions { Player = "veteran" },
            static (road, figures) =>
            {
                var growth = new Growth();
                for (var visit = 1; visit <= Visits; visit++)
                {
                    Visit(road);
                    if (visit == FirstVisits)
                    {
                        growth.Begin();
                    }
                }

                growth.End(figures, $"{Visits} visits against {FirstVisits}");
            }
        );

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
