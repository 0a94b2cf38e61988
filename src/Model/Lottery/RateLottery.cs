using System.Globalization;

namespace Veltrane.Model;

/// <summary>
/// Draws a case by its share of 10,000. The share that no case covers belongs to a default value.
/// </summary>
public sealed class RateLottery<T>(T defaultValue) : IRateLottery<T>
{
    public const int MaxRate = 10000;

    readonly List<CaseData> cases = [];
    int totalRate;

    public int TotalRate => totalRate;

    public int CaseCount => cases.Count;

    public bool HasDefaultRate => totalRate < MaxRate;

    public bool HasFullRate => totalRate == MaxRate;

    public CaseData DefaultCase => new(MaxRate - totalRate, MaxRate, defaultValue);

    /// <summary>The cases and, unless they cover everything, the default.</summary>
    public IEnumerable<CaseData> Cases => HasFullRate ? cases : cases.Append(DefaultCase);

    public void AddCase(int rate, T value)
    {
        // The difference cannot overflow, unlike the sum.
        if (rate < 0 || rate > MaxRate - totalRate)
        {
            throw new InvalidOperationException($"rate value overflow. current:{totalRate} add:{rate}");
        }

        if (rate == 0)
        {
            return;
        }

        totalRate += rate;
        cases.Add(new(rate, totalRate, value));
    }

    public T Decide() => DecideDetail().Value;

    /// <summary>False when the default value won.</summary>
    public bool Decide(out T result)
    {
        var won = Decide(out CaseData winner);
        result = winner.Value;
        return won;
    }

    public bool Decide(out CaseData result)
    {
        var drawn = RandomGenerator.Next(MaxRate);
        foreach (var candidate in cases)
        {
            if (drawn >= candidate.AccumulatedRate)
            {
                continue;
            }

            result = candidate;
            return true;
        }

        result = DefaultCase;
        return false;
    }

    public CaseData DecideDetail()
    {
        Decide(out CaseData result);
        return result;
    }

    /// <summary>Whether an added case has the value; the default does not count.</summary>
    public bool HasValue(T value) => cases.Exists(candidate => Equal(candidate.Value, value));

    /// <summary>The share of the first case with that value, the default last.</summary>
    public bool TryGetRatePercent(T value, out float ratePercent)
    {
        foreach (var candidate in Cases)
        {
            if (!Equal(candidate.Value, value))
            {
                continue;
            }

            ratePercent = candidate.RatePercent;
            return true;
        }

        ratePercent = 0;
        return false;
    }

    static bool Equal(T left, T right) => EqualityComparer<T>.Default.Equals(left, right);

    /// <param name="Rate">In 1/10,000.</param>
    /// <param name="AccumulatedRate">The sum of the rates up to and with this one.</param>
    /// <param name="Value">The outcome.</param>
    public readonly record struct CaseData(int Rate, int AccumulatedRate, T Value)
    {
        public float RatePercent => Rate * 0.01f;

        public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Value} ({RatePercent:0.00}%)");
    }
}
