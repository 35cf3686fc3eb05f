namespace Skyline.Ui.Framework.Windows;

/// <summary>Shows a view model.</summary>
public interface IView
{
    IViewModel ViewModel { get; }
}

/// <summary>Shows a view model of one type.</summary>
public interface IView<T>
{
    T ViewModel { get; }

    /// <summary>Gives the view its view model; done once, right after it was made.</summary>
    void Bind(T viewModel);
}
