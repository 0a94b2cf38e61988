namespace Veltrane.Client;

/// <summary>A page of the console.</summary>
public abstract class ZVCUIDevConsoleContentBase : Component
{
    public abstract ConsoleMainMenu Menu { get; }
}
