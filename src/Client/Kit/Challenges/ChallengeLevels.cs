namespace Veltrane.Client;

/// <summary>How far the player has come with a boss, or anything else that is done level by level.</summary>
public static class ChallengeLevels
{
    /// <param name="images">One for each level, from the first.</param>
    /// <param name="clearLevel">The last that is done, or 0.</param>
    public static void Colour(IEnumerable<Image> images, int clearLevel)
    {
        foreach (var (place, image) in images.Index())
        {
            image.Color =
                place < clearLevel ? Palette.ChallengeCleared
                : place == clearLevel ? Palette.ChallengeNext
                : Palette.ChallengeLater;
        }
    }
}
