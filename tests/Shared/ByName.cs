using Xunit.Sdk;
using Xunit.v3;

[assembly: TestCollectionOrderer(typeof(Veltrane.Tests.ByName))]
[assembly: TestMethodOrderer(typeof(UnorderedTestMethodOrderer))]
[assembly: TestCaseOrderer(typeof(UnorderedTestCaseOrderer))]

namespace Veltrane.Tests;

/// <summary>
/// Test classes by name and their tests as they are written. By itself xunit takes an order from the folder that the tests lie
/// in, so that each machine would run another one.
/// </summary>
sealed class ByName : ITestCollectionOrderer
{
    public IReadOnlyCollection<T> OrderTestCollections<T>(IReadOnlyCollection<T> testCollections)
        where T : ITestCollection =>
        [.. testCollections.OrderBy(static collection => collection.TestCollectionDisplayName, StringComparer.Ordinal)];
}
