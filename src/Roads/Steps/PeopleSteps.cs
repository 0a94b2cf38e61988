/*
 * Handles the characters in the open office room: taps or lifts them, adds one, and watches what
 * they do. Names go without the ZVM_UNIT_ prefix, which Find and LookIn put before them. Call and
 * Lift both rely on PressOn, which keeps trying until the press has hold of the right character;
 * Call then lets go, while Lift drags and leaves the button down for a later Release. Room and
 * Find look things up anew at each use and throw a RoadFailure when nothing is there.
 */
using System.Numerics;

namespace Veltrane.Roads;

/// <summary>Those who live in the room of the office that is open, by their names, such as MAREN.</summary>
public static class PeopleSteps
{
    /// <summary>
    /// Added to the height of a character's position, so that the pointer aims at the body and not
    /// at the point he stands on.
    /// </summary>
    const float ChestHeight = 110;

    /// <summary>Seconds: the longest sleep, and a little more.</summary>
    const float Patience = 60;

    /// <summary>Seconds: whoever walks on from where he was may stand for a few frames.</summary>
    const float Pause = 0.3f;

    [Step("taps somebody in the office")]
    public static void Call(this Road road, string person)
    {
        road.PressOn(person);
        road.Release();
    }

    [Step("lifts somebody in the office and holds him over a piece of furniture")]
    public static void Lift(this Road road, string person, string furniture)
    {
        // Nobody sits down on somebody else.
        var piece = road.Find(furniture).GetComponent<ZVCOfficeFuniture>()!;
        // Frames must run while this waits, or whoever uses the piece would never get up; after 60
        // seconds it goes on regardless.
        for (var end = Time.Now + Patience; piece.IsInteractionOngoing && Time.Now < end; )
        {
            road.Frame();
        }

        road.PressOn(person);
        road.Until(() => Find(person).m_trSDParent.Parent?.Parent == Room.m_Floor.m_rtSelectedFunitureRoot, person + " in hand");
        // A piece without an interaction point is aimed at by its own position.
        var seat = piece.GetInteractionPoint() ?? piece.Object;
        // The pointer holds the chest, but the character's own position has to land on the seat,
        // so the pointer moves by the difference: at (500, 400), with him at (500, 300) and the
        // seat at (700, 350), it goes to (700, 450).
        road.DragTo(road.Hands.Pointer + OnScreen(seat.Position) - OnScreen(Find(person).Object.Position));
    }

    [Step("lets somebody look in, of whatever unit")]
    public static void LookIn(this Road road, string person)
    {
        var id = ZVMUnitManager.GetUnitID("ZVM_UNIT_" + person);
        Room.AddSDCharacter(-id, id, 0);
        road.Frame();
    }

    [Step("waits until somebody in the office does that, such as SIT")]
    public static void ExpectDoing(this Road road, string person, string movement) =>
        road.Until(() => Find(person).GetSpineIllust()?.GetCurrentAnimationName() == movement, $"{person} to {movement}");

    [Step("lets so many seconds pass in the office; nobody may stand stuck, or in the receptionist's desk")]
    public static void LiveOn(this Road road, float seconds)
    {
        // Holds where a character was, what he did and since when. A change in place or movement
        // starts the time anew, so walking through the desk is allowed; standing in it from 10.0
        // on fails once more than 0.3 seconds have passed.
        var last = new Dictionary<ZVCOfficeCharacter, (Vector3 Place, string? Movement, double Since)>();
        for (var end = Time.Now + seconds; Time.Now < end; road.Frame())
        {
            foreach (var one in Room.GetCharacterEnumerator())
            {
                var now = (Place: one.Object.Position, Movement: one.GetSpineIllust()?.GetCurrentAnimationName());
                if (!last.TryGetValue(one, out var before) || (before.Place, before.Movement) != now)
                {
                    last[one] = (now.Place, now.Movement, Time.Now);
                }
                else if (IsInDesk(one) && Time.Now - before.Since > Pause)
                {
                    throw new RoadFailure($"{ZVMUnitManager.GetUnitStrID(one.UnitID)} stands in the receptionist's desk");
                }
                else if (Time.Now - before.Since > Patience)
                {
                    throw new RoadFailure($"{ZVMUnitManager.GetUnitStrID(one.UnitID)} has been in {now.Movement} for {Patience} seconds");
                }
            }
        }
    }

    /// <summary>
    /// Clamping is asked for so that x and y stay inside FloorMap, whose cells below 0 are taken as
    /// the desk.
    /// </summary>
    static bool IsInDesk(ZVCOfficeCharacter person) =>
        Room.CalculateFloorPosition(person.Object.LocalPosition, bClamp: true) is var (x, y) && Room.FloorMap[x, y] < 0;

    static ZVCOfficeBuilding Room => ZVCUIOffice.OpenedInstance?.m_OfficeBuilding ?? throw new RoadFailure("no room of the office is open");

    static ZVCOfficeCharacter Find(string person) =>
        Room.GetCharacterEnumerator().FirstOrDefault(one => ZVMUnitManager.GetUnitStrID(one.UnitID) == "ZVM_UNIT_" + person)
        ?? throw new RoadFailure(person + " is not in the room");

    /// <summary>People walk about and before each other: pressed is once nobody else would be met, whose full heart would be taken.</summary>
    static void PressOn(this Road road, string person)
    {
        // Keeps the press from making a double click with an earlier one.
        road.Frames((float)PointerEvents.DoubleClickSeconds);
        road.Until(
            () =>
            {
                var one = Find(person);
                road.MoveTo(OnScreen(one.Object.Position + new Vector3(0, ChestHeight, 0)));
                if (!ReferenceEquals(Places.HandlerOf(PointerEvents.HitAt(road.Hands.Pointer)), one.Object))
                {
                    return false;
                }

                road.Press();
                // A character whose AI still runs has not been taken hold of, so the press is
                // undone and tried again later.
                if (one.IsInStateAI)
                {
                    road.Release();
                    road.Frames((float)PointerEvents.DoubleClickSeconds);
                    return false;
                }

                return true;
            },
            person + " within reach"
        );
    }

    static Vector2 OnScreen(Vector3 place) => ZVCCamera.GetCamera()!.WorldToScreen(place).AsVector2();
}
