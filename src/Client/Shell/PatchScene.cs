namespace Veltrane.Client;

/// <summary>The scene that the program starts in and comes back to when its data has to change.</summary>
public static class PatchScene
{
    public static void Open()
    {
        World.Clear();
    }
}
