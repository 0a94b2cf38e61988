using System.ComponentModel;
using System.Runtime.CompilerServices;

namespace Veltrane.Client;

/// <summary>A number that tells when it changes, for windows of the tool that are bound to it.</summary>
public sealed class TempModel : INotifyPropertyChanged
{
    int _model;

    public event PropertyChangedEventHandler? PropertyChanged;

    public int Model
    {
        get => _model;
        set
        {
            _model = value;
            NotifyPropertyChanged();
        }
    }

    void NotifyPropertyChanged([CallerMemberName] string name = "") => PropertyChanged?.Invoke(this, new PropertyChangedEventArgs(name));
}
