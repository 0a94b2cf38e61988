/*
 * A variable that holds a list of integers, read from text with the separators of
 * BTSharedStringList. Numbers gather in a new list that replaces Value only when every part is
 * valid.
 */
using System.Globalization;

namespace Veltrane.Client;

public sealed class BTSharedIntList() : BTSharedZVCValue<List<int>>([])
{
    public static implicit operator BTSharedIntList(List<int> value) => new() { Value = value };

    public override bool TryParse(string text) => TryParse(text, BTSharedStringList.defaultSeperator);

    public bool TryParse(string parameters, params char[] seperator)
    {
        var numbers = new List<int>();
        foreach (var part in parameters.Split(seperator, StringSplitOptions.RemoveEmptyEntries))
        {
            // For "3, x" the second part fails, and Value keeps its former list.
            if (!int.TryParse(part, CultureInfo.InvariantCulture, out var number))
            {
                return false;
            }

            numbers.Add(number);
        }

        // Empty text gets here without numbers and sets an empty list.
        Value = numbers;
        return true;
    }

    public override string ToString() => ZVCDebugUtil.ToDebugString(Value);
}
