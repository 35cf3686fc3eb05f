using System.ComponentModel;
using System.Runtime.CompilerServices;

namespace Skyline.Ui.Framework.Windows;

/// <summary>Raises change notifications for plain properties.</summary>
public abstract class ViewModelBase : IViewModel
{
    public event PropertyChangedEventHandler? PropertyChanged;

    protected virtual void OnPropertyChanged([CallerMemberName] string? propertyName = null) =>
        PropertyChanged?.Invoke(this, new PropertyChangedEventArgs(propertyName));
}
