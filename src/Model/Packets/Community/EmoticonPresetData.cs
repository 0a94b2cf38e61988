/*
 * Holds a user's emoticon preset as separate animation and text id lists.
 */
namespace ClientPacket.Community;

public sealed partial class EmoticonPresetData : ISerializable
{
    public List<int> animationList = [];
    public List<int> textList = [];
}
