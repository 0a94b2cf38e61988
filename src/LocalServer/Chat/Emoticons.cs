/*
 * Lists a player's emoticons and changes which of them lie in the two presets, one for moving and
 * one for written ones. Both change requests go through Put, which holds the checks, and they echo
 * the slot and id once it returns. All of it works on the player's OwnedEmoticons: rewards add to
 * its full set, and Put takes ids from that set alone.
 */
using static Veltrane.Model.ZVM_EMOTICON_TYPE;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

sealed class Emoticons : Feature
{
    public Emoticons(GameServer server)
        : base(server)
    {
        Answer<ZVMPacket_EMOTICON_DATA_REQ>(static (player, _) => List(player.State<OwnedEmoticons>()));
        Change<ZVMPacket_EMOTICON_ANI_CHANGE_REQ>(ChangeMoving);
        Change<ZVMPacket_EMOTICON_TEXT_CHANGE_REQ>(ChangeWritten);
    }

    public override void OnGranted(Player player, ZVMRewardData reward)
    {
        if (reward.emoticonList.Count > 0)
        {
            player.State<OwnedEmoticons>().All.UnionWith(reward.emoticonList);
        }
    }

    static ZVMPacket_EMOTICON_DATA_ACK List(OwnedEmoticons owned) => new() { presetData = owned.ToPreset(), collections = [.. owned.All] };

    static ZVMPacket_EMOTICON_ANI_CHANGE_ACK ChangeMoving(Player player, ZVMPacket_EMOTICON_ANI_CHANGE_REQ request)
    {
        Put(player.State<OwnedEmoticons>(), NET_ANI, request.presetIndex, request.emoticonId);
        return new() { presetIndex = request.presetIndex, emoticonId = request.emoticonId };
    }

    static ZVMPacket_EMOTICON_TEXT_CHANGE_ACK ChangeWritten(Player player, ZVMPacket_EMOTICON_TEXT_CHANGE_REQ request)
    {
        Put(player.State<OwnedEmoticons>(), NET_TEXT, request.presetIndex, request.emoticonId);
        return new() { presetIndex = request.presetIndex, emoticonId = request.emoticonId };
    }

    static void Put(OwnedEmoticons owned, ZVM_EMOTICON_TYPE type, int slot, int id)
    {
        var preset = type == NET_ANI ? owned.Moving : owned.Written;
        // Slots count from 0 and a preset keeps its length: with the four of a new player, 0 to 3
        // pass and 4 is refused. It has to come before preset[slot] is read below.
        RefusedException.Unless(slot >= 0 && slot < preset.Count, NEC_FAIL_EMOTICON_CHANGE_INVALID_INDEX);
        var emoticon = ZVMEmoticonTemplet.Find(id) ?? throw new RefusedException(NEC_FAIL_EMOTICON_INVALID_ID);
        RefusedException.Unless(emoticon.m_EmoticonType == type, NEC_FAIL_EMOTICON_INVALID_TYPE);
        RefusedException.Unless(owned.All.Contains(id), NEC_FAIL_EMOTICON_NOT_OWNED);
        // Must come before the next check, which would catch the same id in the same slot too, but
        // answer with the duplicate error.
        RefusedException.Unless(preset[slot] != id, NEC_FAIL_EMOTICON_PRESET_ALREADY_SET);
        // An id from another slot is refused, not swapped: with 1, 2, 3, 4 at hand, putting 2 into
        // slot 0 fails.
        RefusedException.Unless(!preset.Contains(id), NEC_FAIL_EMOTICON_PRESET_DUPLECATE_SETTING);
        preset[slot] = id;
    }
}
