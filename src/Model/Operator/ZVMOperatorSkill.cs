namespace Veltrane.Model;

public sealed partial class ZVMOperatorSkill : ISerializable
{
    public int id;
    public byte level;
    public int exp;
}
