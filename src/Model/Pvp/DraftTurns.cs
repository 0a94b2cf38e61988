using static Veltrane.Model.DRAFT_PVP_ROOM_STATE;

namespace Veltrane.Model;

/// <summary>In which order both sides of a draft pick their nine units.</summary>
public static class DraftTurns
{
    /// <summary>The places that are filled in each turn. The sides alternate, and the first begins.</summary>
    static readonly int[][] turns =
    [
        [0],
        [0, 1],
        [1, 2, 3],
        [2, 3],
        [4, 5],
        [4, 5, 6],
        [6, 7, 8],
        [7, 8],
    ];

    public static bool IsTurn(DRAFT_PVP_ROOM_STATE state) => state is >= PICK_UNIT_1 and <= PICK_UNIT_8;

    /// <summary>The side whose turn it is; invalid where nobody picks, or both do.</summary>
    public static ZVM_TEAM_TYPE SideOf(DRAFT_PVP_ROOM_STATE state) =>
        !IsTurn(state) ? ZVM_TEAM_TYPE.NTT_INVALID
        : (state - PICK_UNIT_1) % 2 == 0 ? ZVM_TEAM_TYPE.NTT_A1
        : ZVM_TEAM_TYPE.NTT_B1;

    /// <summary>The places of the picks in this turn; empty unless it is that side's turn.</summary>
    public static IReadOnlyList<int> PlacesOf(DRAFT_PVP_ROOM_STATE state, ZVM_TEAM_TYPE side) =>
        IsTurn(state) && SideOf(state) == side ? turns[state - PICK_UNIT_1] : [];
}
