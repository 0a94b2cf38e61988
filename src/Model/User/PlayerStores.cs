namespace Veltrane.Model;

/// <summary>What classes all over the game keep of the one player who is signed in.</summary>
public static class PlayerStores
{
    public static void Drop() => MarkedMethods<DropsPlayerAttribute>.Call();
}
