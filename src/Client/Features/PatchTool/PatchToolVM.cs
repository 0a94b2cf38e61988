using System.ComponentModel;
using System.Runtime.CompilerServices;

namespace Veltrane.Client;

/// <summary>What the patch-check tool's window shows.</summary>
public sealed class PatchToolVM : INotifyPropertyChanged
{
    public event PropertyChangedEventHandler? PropertyChanged;

    public PatchCheckController PatchController { get; } = new();

    public string ConfigServerAddress
    {
        get;
        set => Change(ref field, value);
    } = "";

    public string ProtocolVersion
    {
        get;
        set => Change(ref field, value);
    } = "";

    public string Status
    {
        get;
        set => Change(ref field, value);
    } = "";

    public string Log
    {
        get;
        set => Change(ref field, value);
    } = "";

    public string Solution
    {
        get;
        set => Change(ref field, value);
    } = "";

    void Change(ref string held, string value, [CallerMemberName] string property = "")
    {
        if (held != value)
        {
            held = value;
            PropertyChanged?.Invoke(this, new(property));
        }
    }
}
