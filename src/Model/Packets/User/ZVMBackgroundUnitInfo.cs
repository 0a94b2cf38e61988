/*
 * Places one unit on a background, with its size, position, face and skin option;
 * ZVMBackgroundInfo holds a list of these.
 */
namespace ClientPacket.User;

public sealed partial class ZVMBackgroundUnitInfo : ISerializable
{
    public long unitUid;
    public ZVM_UNIT_TYPE unitType;
    public float unitSize;
    public int unitFace;
    public float unitPosX;
    public float unitPosY;
    public bool backImage;
    public int skinOption;
}
