/*
 * Runs a draft from start to end; DraftTurns subtracts PICK_UNIT_1 from a state to index its
 * turns, so the eight pick states must stay contiguous.
 */
namespace Veltrane.Model;

public enum DRAFT_PVP_ROOM_STATE
{
    INIT,
    BAN_ALL,
    BAN_COMPLETE,
    PICK_UNIT_1,
    PICK_UNIT_2,
    PICK_UNIT_3,
    PICK_UNIT_4,
    PICK_UNIT_5,
    PICK_UNIT_6,
    PICK_UNIT_7,
    PICK_UNIT_8,
    BAN_OPPONENT,
    PICK_ETC,
    DRAFT_COMPLETE,
}
