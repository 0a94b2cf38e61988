namespace Veltrane.Packer;

/// <summary>A movement of every illustration.</summary>
/// <param name="Tilt">Degrees that the head is thrown back; below zero it hangs.</param>
/// <param name="Lean">The same for the body.</param>
/// <param name="Bounces">How often the shoulders jump in a round.</param>
sealed record Mood(string Name, Expression Face, float Tilt = 0, float Lean = 0, int Bounces = 0)
{
    /// <summary>Seconds. The same for all, so that one mood goes on where the other stood.</summary>
    public const float Round = 4.8f;

    public static readonly Mood[] Lasting =
    [
        new("IDLE", Expression.Own),
        new("LAUGH", new("laugh", "raised", "laugh", "flush"), 5, 0.5f, 8),
        new("HATE", new("glare", "angry", "shout"), -3, -0.8f),
        new("SERIOUS", new("", "set", "calm"), -1.5f),
        new("SERIOUS2", new("glare", "angry", "sad"), -4, -0.4f),
        new("SURPRISE", new("wide", "high", "gasp"), 3, 1),
        new("PRIDE", new("half", "raised", "beam"), 7, 0.8f),
        new("DESPAIR", new("sad", "worried", "sad", "tear"), -7, -1),
        new("CONFUSION", new("wide", "worried", "wavy", "sweat"), 4),
        new("CONFUSION2", new("laugh", "worried", "beam", "sweat"), -4),
        new("CONFUSION3", new("sad", "worried", "gasp", "flush"), -5, 0.5f),
        new("HURT", new("wince", "worried", "grit", "sweat"), -6, -1.4f),
        new("TIRED", new("half", "worried", "calm"), -6, -0.8f),
    ];

    /// <summary>Played once; they end as the idle movement begins.</summary>
    public static readonly Mood[] Passing =
    [
        new("TOUCH", new("laugh", "raised", "beam", "flush"), 6, 0.9f),
        new("TOUCH2", new("wide", "high", "gasp", "flush"), 3, 1.4f),
        new("START", new("", "raised", "beam"), -5, -0.6f),
        new("THANKS", new("laugh", "raised", "smile"), -8, -1.8f),
        new("SKILL", new("glare", "angry", "shout"), -4, -1.6f),
    ];
}
