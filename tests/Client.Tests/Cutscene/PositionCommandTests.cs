using static Veltrane.Client.CutUnitPosAction;
using static Veltrane.Client.CutUnitPosType;

namespace Veltrane.Client.Tests;

public sealed class PositionCommandTests
{
    [Theory]
    [InlineData("L", LEFT, PLACE, 0, 0, 0)]
    [InlineData("R_D", RIGHT, DARK, 0, 0, 0)]
    [InlineData("L_M_I", LEFT, IN, -1400, 0, 0)]
    [InlineData("C_M_I", CENTER, IN, 1800, 0, 0)]
    [InlineData("C_L_M_O", CENTER, OUT, 0, -1800, 0)]
    [InlineData("R_M_O_DOWN", RIGHT, OUT, 0, 0, -1400)]
    [InlineData("C_F_R", CENTER, MOVE, 0, 0, 0)]
    [InlineData("L_Q", LEFT, CutUnitPosAction.NONE, 0, 0, 0)]
    public void A_command_names_the_place_and_the_way(
        string command,
        CutUnitPosType slot,
        CutUnitPosAction action,
        int from,
        int toX,
        int toY
    )
    {
        var cut = new ZVCCutTemplet();

        Assert.Null(cut.ParsePosCommand(command));

        Assert.Equal(
            (slot, action, from, toX, toY),
            (cut.CutUnitPos, cut.CutUnitAction, cut.m_StartPos.X, cut.m_TargetPos.X, cut.m_TargetPos.Y)
        );
    }

    [Theory]
    [InlineData("X_M_I", "First token")]
    [InlineData("C_L_X_I", "must be 'M'")]
    [InlineData("L_M_X", "'I' or 'O'")]
    [InlineData("L_M_O_UP", "'DOWN'")]
    [InlineData("L_F_X", "next to 'F'")]
    public void A_wrong_one_says_why(string command, string reason) =>
        Assert.Contains(reason, new ZVCCutTemplet().ParsePosCommand(command));
}
