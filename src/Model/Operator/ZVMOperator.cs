/*
 * Holds the state of one operator; id leads to its unit templet, and either skill may be null.
 */
namespace Veltrane.Model;

/// <summary>A commander; a deck takes one.</summary>
public sealed partial class ZVMOperator : ISerializable
{
    public int id;
    public long uid;
    public int level;
    public int exp;
    public bool bLock;
    public ZVMOperatorSkill? mainSkill;
    public ZVMOperatorSkill? subSkill;
    public bool fromContract;

    [NotWired]
    public int power;
}
