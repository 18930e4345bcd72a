using Xunit.Abstractions;
using Xunit.Sdk;

[assembly: TestCaseOrderer("Pao.Tests.Share", "Pao.Tests")]
[assembly: TestCollectionOrderer("Pao.Tests.Share", "Pao.Tests")]

namespace Pao.Tests;

/// <summary>
/// Runs only this process's share of the tests: with PAO_TEST_SHARE=2/3 every third one. Since the engine runs one world in a process,
/// tests run side by side in processes of their own. The order is the same everywhere, so that what fails on one machine fails on all.
/// </summary>
public sealed class Share : ITestCaseOrderer, ITestCollectionOrderer
{
    static readonly int[] share = [.. (Environment.GetEnvironmentVariable("PAO_TEST_SHARE") ?? "1/1").Split('/').Select(int.Parse)];

    public IEnumerable<ITestCollection> OrderTestCollections(IEnumerable<ITestCollection> classes) =>
        classes.OrderBy(one => one.DisplayName, StringComparer.Ordinal);

    /// <summary>Called as a class begins: what an earlier one has stored is gone.</summary>
    public IEnumerable<T> OrderTestCases<T>(IEnumerable<T> testCases) where T : ITestCase
    {
        Preferences.DeleteAll();
        return testCases.OrderBy(test => test.DisplayName, StringComparer.Ordinal)
            .Where(test => test.DisplayName.Sum(letter => letter) % share[1] == share[0] - 1);
    }
}
