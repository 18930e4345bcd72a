using Xunit.Abstractions;
using Xunit.Sdk;

[assembly: TestCaseOrderer("Pao.Tests.Share", "Pao.Tests")]

namespace Pao.Tests;

/// <summary>
/// Runs only this process's share of the tests: with PAO_TEST_SHARE=2/3 every third one. Since the engine runs one world in a process,
/// tests run side by side in processes of their own.
/// </summary>
public sealed class Share : ITestCaseOrderer
{
    static readonly int[] share = [.. (Environment.GetEnvironmentVariable("PAO_TEST_SHARE") ?? "1/1").Split('/').Select(int.Parse)];

    public IEnumerable<T> OrderTestCases<T>(IEnumerable<T> testCases) where T : ITestCase =>
        testCases.OrderBy(test => test.UniqueID, StringComparer.Ordinal)
            .Where(test => Convert.ToInt32(test.UniqueID[..6], 16) % share[1] == share[0] - 1);
}
