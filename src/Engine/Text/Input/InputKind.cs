namespace Veltrane.Engine;

/// <summary>Which characters an input field takes, and how it shows them.</summary>
public enum InputKind
{
    Any,
    Digits,
    Alphanumeric,

    /// <summary>Shown as dots, and never copied.</summary>
    Password,
}
