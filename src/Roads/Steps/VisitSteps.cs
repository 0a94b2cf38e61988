/*
 * Walks from one host's house to the next and fails as soon as two look alike. LookOf turns a
 * house into text, and a set of these texts tells whether one has been seen.
 */
namespace Veltrane.Roads;

public static class VisitSteps
{
    [Step("goes on from a host's house to so many others, which all differ: visit others 10")]
    public static void VisitOthers(this Road road, int count)
    {
        var office = road.User.OfficeData;
        // The house where the step begins counts too: a count of 10 needs eleven different looks.
        // Furniture is compared by item and order, not by where it stands.
        HashSet<string> seen = [LookOf(office)];
        for (var visit = 0; visit < count; visit++)
        {
            // Remembered before the clicks, because only a changed host shows that the next house
            // has been loaded.
            var host = office.CurrentFriendUid;
            road.Click("Lounge");
            road.Click("Visit another");
            road.Until(() => office.CurrentFriendUid != host, "another host");
            // Add returns false if the same text is already in the set.
            if (!seen.Add(LookOf(office)))
            {
                throw new RoadFailure($"the house of {office.GetFriendProfile()?.nickname} looks like one before");
            }
        }
    }

    /// <summary>An office as text: rooms, furniture and people, but not the name at the door.</summary>
    static string LookOf(ZVCOfficeData office) =>
        string.Join(
            '\n',
            office
                .GetOpenedRoomIdList()
                .Select(office.GetOfficeRoom)
                .Select(room =>
                    $"{room!.id} {room.floorInteriorId} {room.wallInteriorId} {string.Join(' ', room.furnitures.Select(static piece => piece.itemId))}"
                    + $" {string.Join(' ', room.unitUids.Select(office.GetFriendUnitId))}"
                )
        );
}
