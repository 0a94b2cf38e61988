using System.Globalization;
using System.Text.RegularExpressions;

namespace Veltrane.Roads;

/// <summary>
/// What a press costs has to have stood on the screen. The client works out most prices by itself, and an account only knows what the server
/// has taken.
/// </summary>
sealed partial class PriceCheck
{
    /// <summary>Frames after a press. What is paid later has another cause, such as a battle's end or a step of the road.</summary>
    const int LongestAnswer = 10;

    /// <summary>Presses from the page that names a price to the last question about it.</summary>
    const int MostQuestions = 8;

    readonly Queue<HashSet<long>> seen = new();
    readonly Dictionary<int, List<long>> paid = [];
    Dictionary<int, long> held = [];
    ZVMUserData? payer;
    bool isPressed;
    int framesLeft;

    /// <summary>Before each frame.</summary>
    /// <param name="presses">Whether the pointer or a key is down in it.</param>
    public void Look(ZVMUserData user, bool presses)
    {
        if (user != payer)
        {
            payer = user;
            user.m_InventoryData.dOnMiscInventoryUpdate += Note;
        }

        var begins = presses && !isPressed;
        isPressed = presses;
        if (--framesLeft == 0 || begins)
        {
            Judge();
        }

        if (begins)
        {
            seen.Enqueue([.. Things.Seen().Where(SaysNumber).SelectMany(static one => Numbers(Things.TextOf(one)))]);
            if (seen.Count > MostQuestions)
            {
                seen.Dequeue();
            }

            held = user.m_InventoryData.MiscItems.Values.ToDictionary(static item => item.ItemID, static item => item.TotalCount);
            framesLeft = LongestAnswer;
        }
    }

    void Note(ZVMItemMiscData item)
    {
        var before = held.GetValueOrDefault(item.ItemID);
        held[item.ItemID] = item.TotalCount;
        if (framesLeft > 0 && item.TotalCount < before)
        {
            (paid.TryGetValue(item.ItemID, out var known) ? known : paid[item.ItemID] = []).Add(before - item.TotalCount);
        }
    }

    /// <summary>Of several things bought at once the whole price is told, and of what is partly paid back the price before that.</summary>
    void Judge()
    {
        foreach (var (item, amounts) in paid.Where(one => !IsTold(one.Value.Sum()) && !one.Value.TrueForAll(IsTold)))
        {
            var name = ZVMItemManager.GetItemMiscTempletByID(item)?.m_ItemMiscStrID;
            Log.Error($"The player has paid {string.Join(" and ", amounts)} {name}, and nothing on the screen has told him so.");
        }

        paid.Clear();
    }

    bool IsTold(long amount) => seen.Any(numbers => numbers.Contains(amount));

    static bool SaysNumber(SceneObject one) =>
        one.GetComponent<Label>() is { } label && label.Text.AsSpan().ContainsAnyInRange('0', '9') && Places.IsOnScreen(one);

    static IEnumerable<long> Numbers(string text) =>
        Number()
            .Matches(text)
            .Select(static found => long.TryParse(found.Value.Replace(",", ""), CultureInfo.InvariantCulture, out var number) ? number : 0);

    [GeneratedRegex("[0-9][0-9,]*")]
    private static partial Regex Number();
}
