/*
 * Turns the text of m_Pos into a slot, an action and the offsets of the movement. ParsePosCommand
 * splits the text at the underscores, takes the slot from the first token and matches the rest
 * against the known shapes. Does, Walks, Sinks and ComesFrom write the result into the cut and
 * return null, or return the reason for a refusal.
 */
using static Veltrane.Client.CutUnitPosAction;

namespace Veltrane.Client;

// m_Pos: a slot (L, R, C), then _D dark, _F_slot from there, _M_I enter, _M_O leave, _M_O_DOWN sink. _L or _R before _M is the side.
public sealed partial class ZVCCutTemplet
{
    const float UNIT_MOVE_DIST = 1400;
    const float UNIT_MOVE_DIST_FOR_CENTER = 1800;
    const string NeedsDirection = "Token next to 'M' must be 'I' or 'O'.";

    /// <summary>
    /// Depends on the slot, which therefore has to be set before Walks or Sinks runs.
    /// </summary>
    float Distance => m_cutUnitPosType == CutUnitPosType.CENTER ? UNIT_MOVE_DIST_FOR_CENTER : UNIT_MOVE_DIST;

    /// <returns>What is wrong with the command; null when nothing is.</returns>
    public string? ParsePosCommand(string command)
    {
        if (command.Length == 0)
        {
            // No command leaves slot and action at NONE and is no error.
            return null;
        }

        var tokens = command.Split('_');
        m_cutUnitPosType = SlotOf(tokens[0]);
        return m_cutUnitPosType == CutUnitPosType.NONE
            ? "First token must be 'L', 'R', 'C'."
            : tokens[1..] switch
            {
                [] => Does(PLACE),
                ["D"] => Does(DARK),
                ["D", ..] => "'D' Command must have only 2 token.",
                [("L" or "R") and var side, "M", var way] => Walks(way, side),
                ["L" or "R", _, _] => "Token next to 'C_L', 'C_R' must be 'M'.",
                ["L" or "R", ..] => "'C_L_M', 'C_R_M' Command must have only 4 token.",
                ["M"] => "'M' Command must greater than 3.",
                ["M", var way] => Walks(way, tokens[0]),
                ["M", "I", ..] => "'I' Command must less than 3.",
                ["M", "O", var down] => Sinks(down),
                ["M", "O", ..] => "'O' Command must less than 4.",
                ["M", ..] => NeedsDirection,
                ["F", var from] => ComesFrom(from),
                ["F", ..] => "'F' Command must have only 3 token.",
                _ => null,
            };
    }

    static CutUnitPosType SlotOf(string token) =>
        token switch
        {
            "L" => CutUnitPosType.LEFT,
            "R" => CutUnitPosType.RIGHT,
            "C" => CutUnitPosType.CENTER,
            _ => CutUnitPosType.NONE,
        };

    string? Does(CutUnitPosAction action)
    {
        m_cutUnitPosAction = action;
        return null;
    }

    string? Walks(string way, string side)
    {
        // Left is negative and anything else positive, so "C_M_O", whose side is C, leaves to the
        // right with a target X of 1800.
        var outside = side == "L" ? -Distance : Distance;
        switch (way)
        {
            case "I":
                m_StartPos.X = outside;
                return Does(IN);
            case "O":
                m_TargetPos.X = outside;
                return Does(OUT);
            default:
                return NeedsDirection;
        }
    }

    /// <summary>
    /// "L_M_O_DOWN" leaves X alone and sets the target Y to -1400.
    /// </summary>
    string? Sinks(string token)
    {
        Does(OUT);
        if (token != "DOWN")
        {
            return "Token next to 'O' must be 'DOWN'.";
        }

        (m_bMoveVertical, m_TargetPos.Y) = (true, -Distance);
        return null;
    }

    /// <summary>
    /// "R_F_L" ends in the right slot and starts from the left one; the start is kept as a slot,
    /// not as an offset.
    /// </summary>
    string? ComesFrom(string slot)
    {
        Does(MOVE);
        m_StartPosType = SlotOf(slot);
        return m_StartPosType == CutUnitPosType.NONE ? "Token next to 'F' must be 'L' or 'R' or 'C'." : null;
    }
}
