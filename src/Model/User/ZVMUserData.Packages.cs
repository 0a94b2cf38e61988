/*
 * Keeps one record per consumer package in a dictionary, which the update and remove methods
 * change and GetConsumerPackageData reads. The overloads for several packages call the single
 * ones, so both follow the same rules.
 */
using System.Diagnostics.CodeAnalysis;

namespace Veltrane.Model;

public sealed partial class ZVMUserData
{
    /// <summary>By product id.</summary>
    [NotWired]
    readonly Dictionary<int, ZVMConsumerPackageData> m_dicConsumerPackageData = [];

    /// <summary>
    /// A null record is ignored, and a later record for the same product replaces the earlier one.
    /// </summary>
    public void UpdateConsumerPackageData(ZVMConsumerPackageData? packageData)
    {
        if (packageData is not null)
        {
            m_dicConsumerPackageData[packageData.productId] = packageData;
        }
    }

    public void UpdateConsumerPackageData(IEnumerable<ZVMConsumerPackageData>? packageDatas)
    {
        foreach (var packageData in packageDatas ?? [])
        {
            UpdateConsumerPackageData(packageData);
        }
    }

    public bool GetConsumerPackageData(int productID, [NotNullWhen(true)] out ZVMConsumerPackageData? data) =>
        m_dicConsumerPackageData.TryGetValue(productID, out data);

    public void RemoveConsumerPackageData(int productID) => m_dicConsumerPackageData.Remove(productID);

    /// <summary>
    /// A null list counts as empty, and ids that are not held are passed over.
    /// </summary>
    public void RemoveConsumerPackageData(IEnumerable<int>? productIDs)
    {
        foreach (var productID in productIDs ?? [])
        {
            RemoveConsumerPackageData(productID);
        }
    }
}
