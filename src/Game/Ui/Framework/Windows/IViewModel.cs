using System.ComponentModel;

namespace Skyline.Ui.Framework.Windows;

/// <summary>The data and commands that a view shows and runs.</summary>
public interface IViewModel : INotifyPropertyChanged;
