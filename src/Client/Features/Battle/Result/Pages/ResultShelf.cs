using System.Numerics;

namespace Veltrane.Client;

/// <summary>How things that were won stand on a page: one is as large as a trophy, thirty are a table.</summary>
/// <param name="Cell">With the gaps.</param>
/// <param name="Rows">More have to be scrolled.</param>
/// <param name="Scale">Of the slot, which is 123 wide.</param>
public readonly record struct ResultShelf(int Columns, int Rows, Vector2 Cell, float Scale)
{
    const float SlotSize = 123;
    const float TwoLines = 44;

    static readonly (int Most, ResultShelf Shelf)[] shelves =
    [
        (0, new(1, 1, new(560, 120), 1)),
        (1, new(1, 1, new(560, 400), 2.5f)),
        (2, new(2, 1, new(400, 376), 2.2f)),
        (3, new(3, 1, new(296, 344), 1.95f)),
        (4, new(4, 1, new(224, 280), 1.55f)),
        (5, new(5, 1, new(180, 240), 1.36f)),
        (6, new(3, 2, new(284, 316), 1.9f)),
        (8, new(4, 2, new(224, 284), 1.6f)),
        (10, new(5, 2, new(180, 240), 1.3f)),
        (12, new(6, 2, new(150, 212), 1.1f)),
        (15, new(5, 3, new(180, 212), 1.2f)),
        (18, new(6, 3, new(150, 208), 1.08f)),
    ];

    /// <summary>Where there is height enough.</summary>
    static readonly ResultShelf square = new(2, 2, new(320, 324), 1.95f);

    static readonly ResultShelf table = new(7, 4, new(129, 162), 0.88f);

    /// <summary>Of the name below the slot: it is read, not looked at.</summary>
    public float NameScale => MathF.Max(1, 0.5f + (Scale * 0.5f));

    /// <summary>Above the slot, so that it stands in the middle of its cell together with its name.</summary>
    public float Top => (Cell.Y - (SlotSize * Scale) - (TwoLines * NameScale)) / 2;

    /// <param name="hasHeight">Nothing else is shown above or below.</param>
    public static ResultShelf For(int count, bool hasHeight)
    {
        var found = Array.FindIndex(shelves, shelf => count <= shelf.Most);
        return count == 4 && hasHeight ? square
            : found < 0 ? table
            : shelves[found].Shelf;
    }
}
