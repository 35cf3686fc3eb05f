/*
 * Supplies the two numbers that ProgressView draws; they may be set in either order, since the
 * view redraws after each one.
 */
using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Framework.Common.Progress;

/// <summary>A value against its target, shown as a bar.</summary>
public sealed class ProgressViewModel : ComponentViewModelBase
{
    [DataBinding("CurrentValue")]
    public IReactiveProperty<int> CurrentValue { get; } = new ReactiveProperty<int>();

    [DataBinding("TargetValue")]
    public IReactiveProperty<int> TargetValue { get; } = new ReactiveProperty<int>();
}
