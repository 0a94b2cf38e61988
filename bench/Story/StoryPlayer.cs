namespace Veltrane.Bench;

/// <summary>Who plays the story.</summary>
enum StoryPlayer
{
    /// <summary>Keeps his first squad, improves nothing, and lets it fight by itself.</summary>
    Idler,

    /// <summary>Lets it fight by itself, too, but spends what the game gives, and takes along who is good against a stage's enemies.</summary>
    Grower,

    /// <summary>Has the grower's company, and plays the cards himself.</summary>
    Thinker,
}
