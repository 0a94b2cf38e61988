/*
 * Sends a row of emblem requests in which each step builds on those before: 3121 is refused in
 * place 2 while it stands in place 1, and accepted there after item 0 has cleared place 1.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public class ProfileTests
{
    [Fact]
    public async Task An_emblem_has_to_be_owned_and_stands_in_one_place()
    {
        using var server = new RunningServer();
        await server.Tell("sample veteran");
        using var player = await server.Join("veteran", "");
        (sbyte Place, int Emblem, ZVM_ERROR_CODE Expected)[] steps =
        [
            (1, 3121, NEC_OK),
            (2, 3121, NEC_FAIL_PROFILE_EMBLEM_DUPLICATED_ITEM_ID),
            (1, 0, NEC_OK),
            (2, 3121, NEC_OK),
            (1, ZVMMain.IMI_CREDIT, NEC_FAIL_PROFILE_EMBLEM_INVALID_ITEM_ID),
            (3, 0, NEC_FAIL_PROFILE_EMBLEM_INVALID_INDEX),
        ];
        foreach (var (place, emblem, expected) in steps)
        {
            var reply = await player.Ask<ZVMPacket_SET_EMBLEM_ACK>(new ZVMPacket_SET_EMBLEM_REQ { index = place, itemId = emblem });
            // Place and emblem stand on both sides so that a failure shows which step it was.
            Assert.Equal((place, emblem, expected), (place, emblem, reply.errorCode));
        }
    }
}
