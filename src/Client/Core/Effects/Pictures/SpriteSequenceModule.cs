namespace Veltrane.Client;

/// <summary>The base of modules that may also change which picture is shown.</summary>
public abstract class SpriteSequenceModule : ColorModule
{
    Sprite[] shuffleSprites = [];
    int currentIndex;

    /// <summary>A note for whoever edits the effect: having <see cref="Sprites"/> is what counts.</summary>
    public bool UseSheetAnimation;

    /// <summary>One picture for the whole run.</summary>
    public bool RandomSprite;
    public bool ShuffleStart;
    public bool ShuffleArray;
    public Sprite[] Sprites = [];

    /// <summary>The place in the list over time: "0 4" shows four pictures equally long.</summary>
    public Curve Frame = Rising;

    /// <summary>Null where the module leaves the picture alone.</summary>
    protected Sprite? CurrentSprite =>
        Sprites.Length == 0 ? null
        : RandomSprite ? Sprites[currentIndex]
        : PickFrame(ShuffleArray ? shuffleSprites : Sprites, Frame, ShuffleStart ? currentIndex : null);

    public override void Init() => shuffleSprites = ShuffleArray ? [.. Sprites] : [];

    protected override void DrawLook()
    {
        currentIndex = Random.Shared.Next(Sprites.Length);
        Shuffle(shuffleSprites);
    }
}
