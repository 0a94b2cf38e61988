/*
 * Parses, orders and prints a version made of two single digits and a lower-case letter. Text
 * comes in through Create or TryCreate, which take the first match of Pattern; the constructor
 * itself checks nothing. CompareTo is the single source of order: equality goes through it, and
 * the relational operators reach it by way of Compare, which copes with null operands.
 */
using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Text.RegularExpressions;

namespace Veltrane.Model;

/// <summary>The edition of the data tables, such as 1.2.a.</summary>
public sealed partial class ZVMContentsVersion(int first, int second, char third)
    : IComparable<ZVMContentsVersion>,
        IEquatable<ZVMContentsVersion>
{
    /// <summary>
    /// The integer parts lie far outside the 0 to 9 that Create can yield, so both bounds enclose
    /// every parsed version.
    /// </summary>
    public static readonly ZVMContentsVersion MinValue = new(int.MinValue, int.MinValue, 'a');
    public static readonly ZVMContentsVersion MaxValue = new(int.MaxValue, int.MaxValue, 'z');

    public int First => first;

    public int Second => second;

    public char Third => third;

    public string Literal { get; } = string.Create(CultureInfo.InvariantCulture, $"{first}.{second}.{third}");

    /// <summary>
    /// A null left side makes the call yield null, and then only a null right side counts as equal.
    /// </summary>
    public static bool operator ==(ZVMContentsVersion? left, ZVMContentsVersion? right) => left?.Equals(right) ?? right is null;

    public static bool operator !=(ZVMContentsVersion? left, ZVMContentsVersion? right) => !(left == right);

    public static bool operator <(ZVMContentsVersion? left, ZVMContentsVersion? right) => Compare(left, right) < 0;

    public static bool operator <=(ZVMContentsVersion? left, ZVMContentsVersion? right) => Compare(left, right) <= 0;

    public static bool operator >(ZVMContentsVersion? left, ZVMContentsVersion? right) => Compare(left, right) > 0;

    public static bool operator >=(ZVMContentsVersion? left, ZVMContentsVersion? right) => Compare(left, right) >= 0;

    /// <summary>Null when the text holds no version.</summary>
    public static ZVMContentsVersion? Create(string literal)
    {
        // The pattern is not anchored, so a version inside a longer text is found too. Literal is
        // rebuilt with dots: 1-2-a is read as 1.2.a.
        var match = Pattern().Match(literal);
        return match.Success ? new(Digit(match.Groups[1]), Digit(match.Groups[2]), match.Groups[3].ValueSpan[0]) : null;
    }

    public static bool TryCreate(string literal, [NotNullWhen(true)] out ZVMContentsVersion? version)
    {
        version = Create(literal);
        return version is not null;
    }

    public bool Equals(ZVMContentsVersion? other) => other is not null && CompareTo(other) == 0;

    public override bool Equals(object? obj) => Equals(obj as ZVMContentsVersion);

    /// <summary>
    /// Versions that compare equal build the same Literal, which keeps the hash in step with
    /// Equals.
    /// </summary>
    public override int GetHashCode() => Literal.GetHashCode(StringComparison.Ordinal);

    public override string ToString() => Literal;

    /// <summary>
    /// Tuples compare from the left, so 1.3.a is above 1.2.z. Null sorts first.
    /// </summary>
    public int CompareTo(ZVMContentsVersion? other) =>
        other is null ? 1 : (First, Second, Third).CompareTo((other.First, other.Second, other.Third));

    /// <summary>
    /// The default comparer accepts null on either side: null is below any version, MinValue
    /// included, and two nulls are equal.
    /// </summary>
    static int Compare(ZVMContentsVersion? left, ZVMContentsVersion? right) => Comparer<ZVMContentsVersion>.Default.Compare(left, right);

    /// <summary>
    /// The \d of the pattern also matches decimal digits of other scripts, which subtracting '0'
    /// would turn into wrong numbers.
    /// </summary>
    static int Digit(Group group) => CharUnicodeInfo.GetDecimalDigitValue(group.ValueSpan[0]);

    // The separators may be any character: stored versions are read back as they were written.
    [GeneratedRegex(@"\b([\d]).([\d]).([a-z])\b")]
    private static partial Regex Pattern();
}
