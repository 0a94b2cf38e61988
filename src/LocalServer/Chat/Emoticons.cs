using static Veltrane.Model.ZVM_EMOTICON_TYPE;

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
        var fits = slot >= 0 && slot < preset.Count && ZVMEmoticonTemplet.Find(id)?.m_EmoticonType == type;
        RefusedException.Unless(fits && owned.All.Contains(id), ZVM_ERROR_CODE.NEC_FAIL_INVALID_REQUEST);
        preset[slot] = id;
    }
}
