/*
 * Keeps weighted cases with running totals and draws one by comparing a random number with those
 * totals. AddCase extends the list and totalRatio together, and Decide walks the list in the order
 * of adding. Enumeration yields each case's value once, whatever its weight.
 */
using System.Collections;

namespace Veltrane.Model;

/// <summary>Draws a case in proportion to its weight.</summary>
public sealed class RatioLottery<T> : IRatioLottery<T>, IEnumerable<T>
{
    readonly List<CaseData> cases = [];
    int totalRatio;

    public int TotalRatio => totalRatio;

    public int Count => cases.Count;

    public IEnumerable<T> CaseValues => cases.Select(candidate => candidate.Value);

    public T this[int index] => cases[index].Value;

    /// <summary>A weight of 0 makes a case that counts and never wins.</summary>
    public void AddCase(int ratio, T value)
    {
        if (ratio < 0)
        {
            throw new InvalidOperationException($"invalid ratio data. ratio:{ratio}");
        }

        // On overflow, checked throws before the assignment, so the lottery stays as it was.
        totalRatio = checked(totalRatio + ratio);
        cases.Add(new(ratio, totalRatio, value));
    }

    public T Decide()
    {
        var drawn = RandomGenerator.Next(totalRatio);
        foreach (var candidate in cases)
        {
            // Weights 1, 0, 3 accumulate to 1, 1, 4: a draw of 0 takes the first case, 1 to 3 the
            // third.
            if (drawn < candidate.AccumulatedRatio)
            {
                return candidate.Value;
            }
        }

        throw new InvalidOperationException($"[RatioLottery] pick failed. randomValue:{drawn} totalRatio:{totalRatio}");
    }

    public IEnumerator<T> GetEnumerator() => CaseValues.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public readonly record struct CaseData(int Ratio, int AccumulatedRatio, T Value);
}
