namespace Veltrane.Model;

/// <summary>Things of which a custom package holds one.</summary>
public sealed partial class ZVMCustomPackageGroupTemplet(int groupId, IEnumerable<ZVMCustomPackageElement> group) : IZVMTemplet
{
    readonly ZVMCustomPackageElement[] elements = [.. group.OrderBy(element => element.Index)];

    public int Key => groupId;

    public IReadOnlyList<ZVMCustomPackageElement> Elements => elements;

    public static ZVMCustomPackageGroupTemplet? Find(int groupId) => ZVMTempletContainer<ZVMCustomPackageGroupTemplet>.Find(groupId);

    public ZVMCustomPackageElement? Get(int index) => elements.ElementAtOrDefault(index);
}
