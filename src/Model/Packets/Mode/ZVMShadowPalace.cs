namespace ClientPacket.Mode;

public sealed partial class ZVMShadowPalace : ISerializable
{
    public int currentPalaceId;
    public int life;
    public List<ZVMPalaceData> palaceDataList = [];
    public int rewardMultiply = 1;
}
