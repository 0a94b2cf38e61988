using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer.Tests;

public class EmoticonTests
{
    [Fact]
    public async Task A_phrase_at_hand_has_to_be_owned_and_is_there_once()
    {
        using var server = new RunningServer();
        using var player = await server.Join();
        (int Place, int Phrase, ZVM_ERROR_CODE Expected)[] steps =
        [
            (0, 5, NEC_OK),
            (0, 5, NEC_FAIL_EMOTICON_PRESET_ALREADY_SET),
            (1, 5, NEC_FAIL_EMOTICON_PRESET_DUPLECATE_SETTING),
            (4, 6, NEC_FAIL_EMOTICON_CHANGE_INVALID_INDEX),
            (1, 107, NEC_FAIL_EMOTICON_INVALID_TYPE),
            (1, 8, NEC_FAIL_EMOTICON_NOT_OWNED),
            (1, 99999, NEC_FAIL_EMOTICON_INVALID_ID),
        ];
        foreach (var (place, phrase, expected) in steps)
        {
            var request = new ZVMPacket_EMOTICON_TEXT_CHANGE_REQ { presetIndex = place, emoticonId = phrase };
            var reply = await player.Ask<ZVMPacket_EMOTICON_TEXT_CHANGE_ACK>(request);
            Assert.Equal((place, phrase, expected), (place, phrase, reply.errorCode));
        }
    }
}
