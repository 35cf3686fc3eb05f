namespace Skyline.Ui.Framework.Windows;

/// <summary>A transition between two windows, identified by the exact types of their view models.</summary>
public sealed class WindowTransition(Type from, Type to)
{
    public Type From { get; } = from;

    public Type To { get; } = to;

    public bool Equal(IWindowViewModelBase? from, IWindowViewModelBase? to) => from?.GetType() == From && to?.GetType() == To;
}
