/*
 * Plays the player's side of a draft by clicking the first card and then the button, once a turn,
 * until the room reaches the state in which opponents' units are banned.
 */
namespace Veltrane.Roads;

public static class DraftSteps
{
    const string FirstCard = nameof(ZVCDeckViewUnitSelectListSlot);

    [Step("picks the first of the list whenever it is the player's turn in a draft, until both sides have their nine")]
    public static void PickUnits(this Road road)
    {
        // The pattern also fails without a room, which ends the loop.
        while (ZVCLeaguePVPMgr.DraftRoomData is { roomState: < DRAFT_PVP_ROOM_STATE.BAN_OPPONENT })
        {
            // The second condition ends the wait after the player's last pick, when no further
            // turn comes.
            road.Until(
                static () => ZVCLeaguePVPMgr.CanPickUnit(ZVCLeaguePVPMgr.MyTeamType) || State >= DRAFT_PVP_ROOM_STATE.BAN_OPPONENT,
                "the player's turn"
            );
            if (State < DRAFT_PVP_ROOM_STATE.BAN_OPPONENT)
            {
                // The count from before the click shows when the pick has been recorded; without
                // that wait the same turn could be played twice.
                var before = Picked;
                road.Click(FirstCard);
                road.Click("Pick");
                road.Until(() => Picked > before, "the unit among the picks");
            }
        }
    }

    static DRAFT_PVP_ROOM_STATE State => ZVCLeaguePVPMgr.DraftRoomData?.roomState ?? DRAFT_PVP_ROOM_STATE.DRAFT_COMPLETE;

    static int Picked => ZVCLeaguePVPMgr.GetMyDraftTeamData()?.pickUnitList.Count ?? 0;
}
