/*
 * Checks ZVCTopologicalSort with comparers that return whether one item depends on the other and,
 * as a sign, which comes later. It covers chains, loose comparisons, unrelated items and circles,
 * for which DoSort returns false.
 */
namespace Veltrane.Client.Tests;

public class SortTests
{
    /// <summary>Each rule says that the first letter comes after the second one; "a~b" only compares the two.</summary>
    [Theory]
    [InlineData("abc", "ab bc ac", "cba")]
    [InlineData("ab", "a~b", "ba")]
    [InlineData("ab", "", "ba")]
    [InlineData("abcd", "ab dc", "cdba")]
    [InlineData("abc", "ab bc ca", "")]
    public void Everything_comes_after_what_it_depends_on(string things, string rules, string expected)
    {
        var sorted = new List<char>();
        var found = new ZVCTopologicalSort<char>(Compare).DoSort(things.ToList(), sorted);

        // A circle is expected as "". With "ab dc", a follows b and d follows c, giving "cdba";
        // without any rule "ab" comes out reversed.
        Assert.Equal(expected, found ? string.Concat(sorted) : "");

        (bool, int) Compare(char a, char b) =>
            rules.Contains($"{a}{b}", StringComparison.Ordinal) ? (true, 1)
            : rules.Contains($"{b}{a}", StringComparison.Ordinal) ? (true, -1)
            : rules.Contains($"{a}~{b}", StringComparison.Ordinal) ? (false, 1)
            : rules.Contains($"{b}~{a}", StringComparison.Ordinal) ? (false, -1)
            : (false, 0);
    }

    [Fact]
    public void After_a_circle_the_next_sort_works()
    {
        var isCircle = true;
        // While isCircle is set, 1 goes before 2 and 2 before 3, but the pair 1 and 3 is turned
        // round, which closes the circle.
        var sorter = new ZVCTopologicalSort<int>((a, b) => (true, isCircle && Math.Abs(a - b) == 2 ? b - a : a - b));
        var sorted = new List<int>();
        Assert.False(sorter.DoSort([1, 2, 3], sorted));
        isCircle = false;
        // Sorter and list are used again on purpose: leftovers of the failed run in either would
        // spoil the exact result.
        Assert.True(sorter.DoSort([3, 1, 2], sorted));
        Assert.Equal([1, 2, 3], sorted);
    }
}
