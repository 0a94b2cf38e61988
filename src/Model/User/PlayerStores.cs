namespace Veltrane.Model;

/// <summary>What classes all over the game keep of the one player who is signed in.</summary>
public static class PlayerStores
{
    /// <summary>Begins on a worker, while the player plays, what the first sign-out would wait for.</summary>
    public static void Prepare() => Task.Run(MarkedMethods<DropsPlayerAttribute>.Find);

    public static void Drop() => MarkedMethods<DropsPlayerAttribute>.Call();
}
