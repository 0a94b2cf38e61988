/*
 * Shows the people of a room as animated figures at the places of its picture. Show compares the
 * wanted people with those already shown and rebuilds the figures only when the two differ. Clear
 * closes the figures in the object pool, before a rebuild as well as on destruction.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>Those who live in a room, at the places that its picture has for them.</summary>
public sealed class OfficeMapPeople : Component
{
    readonly List<ZVCASUIUnitIllust> figures = [];
    List<(int UnitID, int SkinID)> shown = [];

    /// <summary>Each named after what one does there, such as SIT.</summary>
    public List<SceneObject> Places = [];

    public void Show(IEnumerable<(int UnitID, int SkinID)> people)
    {
        // Whoever comes after the last place is left out. The order counts too, so two people who
        // swap places cause a rebuild.
        List<(int UnitID, int SkinID)> wanted = [.. people.Take(Places.Count)];
        if (wanted.SequenceEqual(shown))
        {
            return;
        }

        // Clear also empties the remembered list, so it must run before the new one is stored.
        Clear();
        shown = wanted;
        foreach (var (person, place) in wanted.Zip(Places))
        {
            var name = ZVCOfficeCharacter.FigureOf(person.UnitID, person.SkinID);
            if (ZVCResourceUtility.OpenSpineSD(name.m_BundleName, name.m_AssetName) is not { } figure)
            {
                continue;
            }

            figure.SetParent(place, worldPositionStays: false);
            figure.SetAnchoredPosition(Vector2.Zero);
            // A place named "SIT 2" asks for the animation "SIT"; a figure without it stands
            // instead.
            var act = place.Name.Split(' ')[0];
            figure.LoopFromAnywhere(figure.HasAnimation(act) ? act : "ASTAND");
            figures.Add(figure);
        }
    }

    protected override void OnDestroyed() => Clear();

    void Clear()
    {
        figures.ForEach(static figure => ZVCScenManager.GetScenManager()?.GetObjectPool()?.CloseObj(figure));
        figures.Clear();
        shown = [];
    }
}
