/*
 * Groups a player's casting votes into separate unit, ship and operator lists.
 */
namespace ClientPacket.Pvp;

public sealed partial class PvpCastingVoteData : ISerializable
{
    public List<int> unitIdList = [];
    public List<int> shipIdList = [];
    public List<int> operatorIdList = [];
}
