namespace Veltrane.Client;

/// <summary>The place where a party is. Those who live in the room come to it.</summary>
public sealed class PartyGuests : Component
{
    static readonly string[] moods = ["WIN", "LAUGH", "ASTAND"];

    readonly List<ZVCASUIUnitIllust> figures = [];

    /// <summary>The places where guests stand, the best first.</summary>
    public List<SceneObject> m_lstPlace = [];

    public void Show(IEnumerable<ZVMUnitData> guests)
    {
        foreach (var (number, (place, guest)) in m_lstPlace.Zip(guests).Index())
        {
            var look = ZVCOfficeCharacter.FigureOf(guest.m_UnitID, guest.m_SkinID);
            if (ZVCResourceUtility.OpenSpineSD(look.m_BundleName, look.m_AssetName) is { } figure)
            {
                figures.Add(figure);
                figure.SetParent(place, worldPositionStays: false);
                figure.SetAnchoredPosition(default);
                figure.LoopFromAnywhere(moods[number % moods.Length]);
            }
        }
    }

    protected override void OnDestroyed() => figures.ForEach(ZVCResourceUtility.CloseSpineIllust);
}
